using System.Numerics;

namespace Kavora.Client;

/// <summary>A strip over reels of three rows on which a machine shows what it collects. While it is locked, that moves up for the sign.</summary>
public class LockedStrip : Component, IMachinePart
{
    /// <summary>How wide <see cref="Content"/> is before it makes room for the sign.</summary>
    public const float Width = 704;
    public const float Height = 40;

    private static readonly Place Wide = new(178, 113, 924, Height);
    private static readonly Place Upright = new(8, 513, Width, Height);

    private readonly Node _notice;
    private readonly float _signWidth;
    private StepTask? _closing;

    /// <param name="notice">Key of what a press explains while it is open.</param>
    /// <param name="signWidth">Of the sign that says the bet. What is collected has the rest.</param>
    public LockedStrip(Node on, string name, string notice, FeatureHub hub, LockStyle style, float signWidth = BetLock.Width)
        : base(BarKit.Field(on, 0, 0, Width, Height).Stands(Wide, Upright))
    {
        _signWidth = signWidth;
        Node.Name = name;
        Node.Get<Image>()!.Hit = true;
        Content = Node.Box("content", 0, 0, Width, Height);
        Lock = new BetLock(Node, BetLock.AtEndOf(Wide, signWidth), BetLock.AtEndOf(Upright, signWidth), hub, style);
        Lock.Changed += isAtOnce => Arrange(isAtOnce ? 0 : BetLock.FadeTime);
        _notice = TipKit.Bubble(Content, "", Width / 2, Height, 560, 100, below: true).Says(notice).Node.Parent!;
        _notice.Active = false;
        _notice.Find<Image>()!.Hit = true;
        new Button(_notice).AddClick(CloseMapNoticeBoard);
        btnCoinIntro = new Button(Node);
        btnCoinIntro.AddClick(() => (bCoinHintIsShow ? Lock.Raise : _notice.Active ? CloseMapNoticeBoard : (Action)Explain)());
        Node.OnForm(_ => Arrange(0));
    }

    public BetLock Lock { get; }

    public Button btnCoinIntro { get; }

    public bool bCoinHintIsShow => Lock.IsLocked;

    protected Node Content { get; }

    /// <summary>Seconds until the explanation closes by itself, if it does.</summary>
    protected virtual float? NoticeStays => 5;

    public virtual void Open(bool hasReturned) => btnCoinIntro.Interactable = !hasReturned;

    public virtual void FollowBet(decimal bet, bool isFirst) => Lock.FollowBet(bet, isFirst);

    public void ReplyCame() => Lock.ReplyCame();

    public void SpinBegins()
    {
        CloseMapNoticeBoard();
        btnCoinIntro.Interactable = false;
    }

    public void RoundEnds() => btnCoinIntro.Interactable = true;

    public void CloseMapNoticeBoard()
    {
        _closing?.Stop();
        _notice.Active = false;
    }

    /// <summary>The strip was pressed while it is open.</summary>
    protected virtual void Explain()
    {
        _notice.Active = true;
        _notice.SiblingIndex = Content.Children.Count - 1;
        _closing = NoticeStays is { } seconds ? Delay(seconds, () => _notice.Active = false) : null;
    }

    private void Arrange(float seconds)
    {
        float room = (World.Screen.Upright ? Upright : Wide).Width - (bCoinHintIsShow ? _signWidth : 0);
        World.Tweens.Kill(Content);
        World.Tweens.Move(Content, new Vector2(room / 2, -Height / 2), seconds);
        World.Tweens.Scale(Content, Math.Min(1, room / Width), seconds);
    }
}
