using System.Numerics;

namespace Kavora.Games.G030;

/// <summary>
/// The little machine that is played, large enough to watch: its name above three reels that start one after another, a lever, and a window for
/// what it wins. It comes up out of the pond and dives again.
/// </summary>
internal sealed class ClassicCabinet : Component
{
    private const int Size = 3;
    private const float Shown = .62f;
    private const float RiseTime = .35f;
    internal const float DiveTime = .2f;
    private const float BetweenStarts = .12f;

    /// <summary>Where the machine lies out of sight, in the pond.</summary>
    private static readonly Vector2 Below = new(0, -1200);

    private static readonly int[] Tape = [5, 4, 1];

    /// <summary>The symbols on each reel before the first spin, from the top.</summary>
    private static readonly int[] AtRest = [5, 1, 4];
    private static readonly string[] PictureNames =
        ["golden-pot", "classic-1-seven", "frog", "umbrella", "classic-4-bell", "classic-5-cherries", "rubber-duck", "water-lily"];
    private static readonly string[] Kinds = ["minor", "major", "grand"];

    private static readonly ClipSet Lever = new(
        "lever",
        new Clip("pull", .6f, false, new Track("arm", Moves.Angle, (0, 0), (.2f, -75, Ease.Out), (.6f, 0, Ease.OutBack))));

    private readonly ReelSet _set;
    internal readonly Text_Delay_ReelMgr reelMgr;
    private readonly Image _body;
    private readonly Image _sign;
    private readonly Label _name;
    private readonly Animator _lever;
    private readonly Node _lightEffect;
    private readonly Label _winText;

    /// <param name="landed">Hears of each reel that lands.</param>
    public ClassicCabinet(Node screen, SlotTheme theme, Action landed)
        : base(new Node(new Node(screen, "stand").Stands(new Place(790, 350, 0, 0, Shown), new Place(306, 738, 0, 0, Shown)), "cabinet") { Active = false })
    {
        _lightEffect = EffectKit.WinBeams(Node, 0, 0, 1100).Node;
        _lever = new Animator(Node.Figure(theme.Own("machine-lever"), 286, -150, 100), Lever);
        _body = Node.Bar("slot-kit/jackpot-board-minor", -310, -310, 620, 670);
        _set = new ReelSet(Node, theme, Size, Size, ReelPace.Normal with { First = 18, Rest = 8 }, G030_WinSymbolSystem.ChangeWinTime);
        _sign = Node.Bar("slot-kit/jackpot-ribbon-minor", -260, -352, 520, 112);
        _name = _sign.Node.TextInside("", new TextLook(58, Edge: 10), 110, .45f);
        var window = BarKit.Field(Node, -230, 238, 460, 92);
        window.Text("", 82, 46, new TextLook(36, Edge: 6), fit: 130).Says("slot_you_win");
        _winText = window.Text("", 290, 46, new TextLook(70, Face.Gold, 11), fit: 300);

        var reels = _set.Reels;
        reelMgr = new Text_Delay_ReelMgr(new Node(Node, "starts"))
        {
            m_vecReel = reels.m_vecReel,
            m_iCanShowStopTimes = reels.m_iCanShowStopTimes,
            m_iFirstStopTimes = reels.m_iFirstStopTimes,
            m_iRestStopTimes = reels.m_iRestStopTimes,
            m_StartReelDelayTime = BetweenStarts,
            etWait = new EasingTimer(new Node(Node, "start-timer")),
        };
        reels.m_vecReel[0].m_reelData.m_vecReelSprite = [.. PictureNames.Select(name => theme.Symbol(name, _set.View.Wide.CellHeight, "classic"))];
        foreach (var reel in reels.m_vecReel)
        {
            reel.m_pbReelSymbolGridle = new Gs.ReelTape { Symbols = { Tape.Select(id => new Gs.ReelSymbol { Id = id }) } };
            reel.m_actWaitStopOver = _ => landed();
        }
    }

    public IReelRow Reels => reelMgr;

    public static string PictureOf(int symbol) => PictureNames[symbol];

    /// <param name="kind">0 MINOR, 1 MAJOR, 2 GRAND.</param>
    /// <param name="played">The rows on which its reels have stopped, if they have.</param>
    public void ComeUp(int kind, Gs.ReelScreenTable? played = null)
    {
        (_body.Picture, _sign.Picture) = (World.Art["slot-kit/jackpot-board-" + Kinds[kind]], World.Art["slot-kit/jackpot-ribbon-" + Kinds[kind]]);
        _name.Text = JackpotNames.All[kind + 1];
        _winText.Text = "";
        _set.Wins.WinSymbolInit();
        foreach (var (place, reel) in _set.Reels.m_vecReel.Index())
        {
            int[] rows = played?.Screens.ElementAtOrDefault(place)?.Symbols is { Count: Size } stopped ? [.. stopped.Select(symbol => symbol.Id)] : AtRest;
            reel.SetReelFaceInit([.. reel.Faces.Select((_, face) => new Gs.ReelSymbol { Id = rows[(face + 1) % Size] })]);
        }

        (Node.Active, _lightEffect.Active, Node.Position) = (true, true, Below);
        World.Tweens.Move(Node, Vector2.Zero, RiseTime).Eased(Ease.OutBack);
    }

    /// <summary>The lever is pulled, and the reels start one after another as soon as they are moved.</summary>
    public void Start()
    {
        _lever.Play("pull", 0);
        reelMgr.m_bWaitDelayTime = true;
    }

    public void DimLight() => _lightEffect.Active = false;

    public void ClassicShowWinGrid(ISlotGameData data)
    {
        (_set.Wins.AllWinTable, _set.Wins.WinTables) = (data.winAllFacePos, data.vecWinFacePos);
        _set.Wins.ShowWinSymbol();
    }

    /// <summary>The lines give way to the amount.</summary>
    public void ClassicReelShowWin(decimal decWin)
    {
        _set.Wins.WinSymbolInit();
        _winText.Text = G030_ClassicSlotCtrl.Short(decWin);
        _winText.Node.PopIn();
    }

    /// <summary>The machine dives; the next one comes up once it is gone.</summary>
    public Wait Dive()
    {
        World.Tweens.Move(Node, Below, DiveTime).Eased(Ease.In);
        return DiveTime;
    }
}
