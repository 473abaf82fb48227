using System.Numerics;

namespace Kavora.Client;

/// <summary>A bar over the reels that fills from a certain bet on. Below that it is dimmed, and a press on any part of it raises the bet.</summary>
public class BetLockedMeter : ICollectBarBase, IMachinePart
{
    private const float Way = 100;
    private const float Dimmed = .45f;
    private const float SignWidth = 420;

    private readonly ProgressView _fill;

    /// <summary>What the meter leads to, at its end.</summary>
    [Scene] public Image imgMapSymbol;

    /// <summary>The button at the meter's end. It is off during a round, and with it the whole meter.</summary>
    [Scene] public Button btnCoinIntro;

    /// <param name="goal">The machine's picture at its end.</param>
    public BetLockedMeter(Node on, SlotStage stage, FeatureHub hub, string goal, LockStyle style)
        : this(StageKit.Meter(on, stage.Theme, goal, stage.Rows), StageKit.UprightTop(stage.Rows), hub, style)
    {
    }

    private BetLockedMeter(MeterView view, float uprightTop, FeatureHub hub, LockStyle style)
        : base(view.Node)
    {
        (Hub, Start, Fill, _fill, imgMapSymbol) = (hub, view.Start, view.Fill.Node, view.Fill, view.Goal);
        tfMoveObj = new Node(Node, "marker");
        easingMove = new EasingMove(tfMoveObj) { bUseAnchoredPosition3D = true };
        v3PosMax = new Vector3(Way, 0, 0);

        btnCoinIntro = new Button(imgMapSymbol.Node);
        btnCoinIntro.AddClick(Btn_CoinCollectIntro);
        new Button(view.Track.Node).AddClick(Btn_CoinCollectIntro);
        imgMapSymbol.Hit = view.Track.Hit = true;

        var (wide, upright) = (new Place(430, 111, SignWidth, BetLock.Height), new Place(100, uprightTop - 40, SignWidth, BetLock.Height));
        Lock = new BetLock(Node, wide, upright, hub, style with { Says = "slot_bet_fills_meter" });
        Lock.Changed += FollowLock;
    }

    public BetLock Lock { get; }

    public bool bCoinHintIsShow => Lock.IsLocked;

    /// <summary>Where the coins go into the meter.</summary>
    public Node Start { get; }

    protected Node Fill { get; }

    protected FeatureHub Hub { get; }

    public virtual void Open(bool hasReturned) => btnCoinIntro.Interactable = !hasReturned;

    public void FollowBet(decimal bet, bool isFirst) => Lock.FollowBet(bet, isFirst);

    public virtual void SpinBegins() => btnCoinIntro.Interactable = false;

    public void ReplyCame() => Lock.ReplyCame();

    public virtual IEnumerator<Wait>? BeforeWins() => null;

    public virtual void RoundEnds() => btnCoinIntro.Interactable = true;

    public void Btn_CoinCollectIntro()
    {
        if (!btnCoinIntro.Interactable)
        {
            return;
        }

        if (bCoinHintIsShow)
        {
            Lock.Raise();
        }
        else
        {
            Explain();
        }
    }

    /// <summary>The meter was pressed while it is open.</summary>
    protected virtual void Explain()
    {
    }

    /// <summary>Shows the meter locked; at once when the machine opens.</summary>
    protected virtual void ShowCoinHint(bool bImmediately) => Fill.Alpha = Dimmed;

    /// <summary>Shows the meter open; at once when the machine opens.</summary>
    protected virtual void HideCoinHint(bool bImmediately) => Fill.Alpha = 1;

    /// <summary>Fills the bar as far as its marker has come.</summary>
    protected override void OnFrame() => _fill.Part = tfMoveObj.Position.X / v3PosMax.X;

    private void FollowLock(bool isAtOnce)
    {
        if (bCoinHintIsShow)
        {
            ShowCoinHint(isAtOnce);
        }
        else
        {
            HideCoinHint(isAtOnce);
        }
    }
}
