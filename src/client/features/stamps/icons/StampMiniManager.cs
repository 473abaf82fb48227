using System.Globalization;

namespace Kavora.Client;

/// <summary>The stamp icon: how many stamps have come, and the way to them.</summary>
public sealed class StampMiniManager : Component
{
    private const float GainSeconds = .51f;
    private const int MostShown = 99;

    private static readonly ClipSet Motion = new(
        "stamp-icon",
        new Clip("01", .5f, false, new Track("", Moves.Scale, (0, 1), (.15f, 1.3f), (.35f, .92f), (.5f, 1)),
            new Track("", Moves.Angle, (0, 0), (.12f, 9), (.25f, -9), (.4f, 0))));

    public Node m_RedBallObj;
    public Label m_Number;

    /// <summary>What moves when a stamp comes.</summary>
    public Figure mSpine;

    private StampSystem? _stampSystem;
    private UIControlSystem? _uiControlSystem;

    /// <summary>The badge stands at the upper right of what the icon is drawn on.</summary>
    public StampMiniManager(Node node, Node picture, float badgeX, float badgeY, float badge = 48)
        : base(node)
    {
        mSpine = new Figure(picture, Motion);
        m_Number = BadgeKit.Count(node, badgeX, badgeY, 0, badge);
        m_RedBallObj = m_Number.Node.Parent!;
    }

    private int Count => _stampSystem is { Destroyed: false } album ? album.GetStampRecordData().Count : 0;

    /// <summary>The icon in the row of a running machine.</summary>
    public static StampMiniManager InGame(Node node)
    {
        node.Sized(46, 46).Name = "Button_MiniStamp";
        var picture = node.Picture("kit/album", 0, 0, 46);
        picture.Hit = true;
        var icon = new StampMiniManager(node, picture.Node, 22, -5, 34);
        new Button(node, picture).AddClick(icon.OnClick);
        return icon;
    }

    /// <summary>The album's place in the lobby.</summary>
    public static Node InLobby(Node entry)
    {
        var icon = new StampMiniManager(entry, entry.Child("album")!, 130, -2);
        entry.Get<Button>()!.AddClick(icon.OnClick);
        return entry;
    }

    public void UpdateIcon()
    {
        int count = Count;
        m_RedBallObj.Active = count > 0;
        m_Number.Text = count <= MostShown ? count.ToString(CultureInfo.InvariantCulture) : "...";
    }

    public void OnStampGain()
    {
        if (Count == 0)
        {
            UpdateIcon();
            return;
        }

        mSpine.Play("01");
        Delay(GainSeconds, OnAnimationEnd);
    }

    public void OnAnimationEnd() => UpdateIcon();

    public void OnClick()
    {
        if (_uiControlSystem is { } screens && !screens.IsCallUI(UIControl.STAMP_HELPER))
        {
            StampKit.PlayPress();
            screens.CallUI(UIControl.STAMP_HELPER);
        }
    }

    protected override void OnFirstFrame()
    {
        if (GameManager.Instance is { Destroyed: false } manager)
        {
            _stampSystem = manager.GetStampSystem();
            _uiControlSystem = manager.GetUIControlSystem();
            _stampSystem.m_MiniStamp = OnStampGain;

            // Not every server keeps an album.
            Node.Active = _stampSystem.GetCurSeason() is not null;
        }

        UpdateIcon();
    }

    /// <summary>The next scene's icon may stand already.</summary>
    protected override void OnDestroyed()
    {
        if (_stampSystem is { Destroyed: false } album && album.m_MiniStamp == OnStampGain)
        {
            album.m_MiniStamp = null;
        }
    }
}
