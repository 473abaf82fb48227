/*
 * Builds the screen of the dice map: the meadow with its stones, the signs, the die and the arrow
 * beside it. It all hangs under goMapGameRoot, which starts inactive. The die, its whirl and the
 * arrow each get an animator with named clips. The flights are made apart from this, by
 * AddFlights, on the screen node it is given.
 */
namespace Kavora.Games.G011;

public sealed partial class G011_MapGameMgr
{
    private const float DieSize = 124;
    private const float ThrowTime = .4f;
    private const float ArrowTime = .3f;

    /// <summary>
    /// Keys are time and value. The clips join without a jump: "throw" ends at scale 1.3, where
    /// "rest" begins, and its last angle of -360 looks the same as 0.
    /// </summary>
    private static readonly ClipSet DieMotion = new(
        "die",
        new Clip("wait", 1.2f, true, new Track("", Moves.Scale, (0, 1), (.6f, 1.08f), (1.2f, 1)), new Track("", Moves.Angle, (0, -4), (.6f, 4), (1.2f, -4))),
        new Clip(
            "throw",
            ThrowTime,
            false,
            new Track("", Moves.Angle, (0, 0), (.12f, 25), (ThrowTime, -360, Ease.In)),
            new Track("", Moves.Scale, (0, 1), (.12f, .75f), (ThrowTime, 1.3f))),
        new Clip("rest", .3f, false, new Track("", Moves.Scale, (0, 1.3f), (.3f, 1, Ease.OutBack))));

    /// <summary>
    /// One full, even turn, so the loop shows no seam.
    /// </summary>
    private static readonly ClipSet WhirlMotion = new("whirl", new Clip("turn", .3f, true, new Track("", Moves.Angle, (0, 0), (.3f, -360, Ease.Linear))));

    /// <summary>
    /// "come" ends at X = 0, where "point" begins and ends and "go" sets out, so they can follow
    /// one another smoothly.
    /// </summary>
    private static readonly ClipSet ArrowMotion = new(
        "arrow",
        new Clip("come", ArrowTime, false, new Track("", Moves.X, (0, 60), (ArrowTime, 0, Ease.OutBack)), new Track("", Moves.Alpha, (0, 0), (.15f, 1))),
        new Clip("point", .7f, true, new Track("", Moves.X, (0, 0), (.35f, 16), (.7f, 0))),
        new Clip("go", ArrowTime, false, new Track("", Moves.X, (0, 0), (ArrowTime, 60, Ease.InBack)), new Track("", Moves.Alpha, (.1f, 1), (ArrowTime, 0))));

    private readonly SlotTheme _theme;
    private readonly Meadow _meadow;
    private readonly G011_MapReelPanel _preview;
    private readonly Animator _die;
    private readonly Animator _arrow;
    private readonly Label _layout;
    private readonly OneShot _goal;

    internal G011_MapGameMgr(Node screen, G011_GameManager hub, SlotTheme theme)
        : base(new Node(screen, "dice-map").Fill())
    {
        (g011gm, _theme) = (hub, theme);
        etWait = new EasingTimer(new Node(Node, "wait"));
        var root = goMapGameRoot = new Node(Node, "shown") { Active = false }.Fill();
        _meadow = new Meadow(root, theme);
        var signs = _meadow.Signs;
        // The first Place is for the wide form and the second for the upright one, as for the
        // signs and the die below.
        tfReelPanelGroup = signs.Box("reels", 0, 0, 156, 136).Stands(new Place(420, 60, 156, 136), new Place(39, 116, 156, 136));
        _preview = new G011_MapReelPanel(tfReelPanelGroup, theme);
        var gold = new TextLook(38, Face.Gold, 5);
        txtGetFreeRounds = BarKit.Value(signs, "slot_free_games", new Place(12, 88, 150, 76), new Place(520, 256, 190, 72), gold, 38);
        _layout = BarKit.Value(signs, "g011_reels", new Place(168, 88, 204, 76), new Place(10, 256, 230, 72), gold with { Size = 27 }, 28);
        House = new HouseSign(signs, theme, new Place(932, 54, 170, 200, .7f), new Place(560, 112, 170, 200, .7f));
        // Hangs on the last stone, so the meadow must have made its stones by now.
        _goal = OneShotKit.Flash(_meadow.Points[^1].Node, 0, -20, 420, 1.2f);
        var die = signs.Box("die", 0, 0, DieSize, DieSize).Stands(new Place(732, 64, DieSize, DieSize), new Place(276, 142, DieSize, DieSize, 1.35f));
        // Made before the picture of the die, so that the beams lie behind it.
        EffectKit.WinBeams(die, DieSize / 2, DieSize / 2, 260, .7f);
        imgDice = die.Picture(theme.Own("dice-6"), 0, 0, DieSize);
        imgDice.Hit = true;
        _die = new Animator(imgDice.Node, DieMotion, "wait");
        // Starts 28 outside the die and is 124 + 56 = 180 wide, which leaves 28 on each side and
        // keeps it centred.
        goDiceWhirlEft = die.Picture(theme.Own("dice-whirl"), -28, -28, DieSize + 56).Node;
        _ = new Animator(goDiceWhirlEft, WhirlMotion, "turn");
        goDiceWhirlEft.Active = false;
        // Starts switched off, so the die takes no throw until it is made interactable.
        btnDice = new RoundButton(die, null) { CarriesOn = true, Interactable = false };
        btnDice.AddClick(Btn_Dice);
        _throwText = die.Text("", DieSize / 2, DieSize - 4, Looks.Name, fit: 150).Says("g011_throw");
        // Stands 4 to the right of the die and at its middle height: (124 - 52) / 2 = 36.
        goArrow = die.Picture("kit/arrow-left", DieSize + 4, 36, 52).Node;
        _arrow = new Animator(goArrow, ArrowMotion, "point");
    }

    /// <summary>
    /// The panel writes its count on this sign too, and the paws thrown on the map fly to that
    /// label.
    /// </summary>
    internal HouseSign House { get; }

    /// <summary>What is found flies over the bars.</summary>
    internal void AddFlights(Node screen)
    {
        // These three are not set by the constructor, so this has to be called before a reward or
        // throw uses them.
        winCoin = new G011_MapPointWinCoinCtrl(screen, Hub);
        winItem = new G011_MapPointWinItemCtrl(screen, Hub, _theme);
        footMarkToHouse = new G011_MapFootMarkToHouse(screen, Hub, _theme);
    }
}
