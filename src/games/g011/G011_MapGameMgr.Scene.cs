namespace Kavora.Games.G011;

public sealed partial class G011_MapGameMgr
{
    private const float DieSize = 124;

    private static readonly ClipSet DieMotion = new(
        "die",
        new Clip("wait", 1.2f, true, new Track("", Moves.Scale, (0, 1), (.6f, 1.08f), (1.2f, 1)), new Track("", Moves.Angle, (0, -4), (.6f, 4), (1.2f, -4))),
        new Clip("throw", .3f, true, new Track("", Moves.Angle, (0, 0), (.3f, -360, Ease.Linear)), new Track("", Moves.Scale, (0, .8f), (.15f, .95f), (.3f, .8f))),
        new Clip("rest", .3f, false, new Track("", Moves.Scale, (0, 1.3f), (.3f, 1, Ease.OutBack))));

    private static readonly ClipSet ArrowMotion = new("arrow", new Clip("point", .7f, true, new Track("", Moves.X, (0, 0), (.35f, 16), (.7f, 0))));

    private readonly SlotTheme _theme;
    private readonly Meadow _meadow;
    private readonly G011_MapReelPanel _preview;
    private readonly Animator _die;
    private Node _flight = null!;
    private OneShot _arrival = null!;

    internal G011_MapGameMgr(Node screen, G011_GameManager hub, SlotTheme theme)
        : base(new Node(screen, "map").Fill())
    {
        (g011gm, _theme) = (hub, theme);
        etWait = new EasingTimer(new Node(Node, "wait"));
        var root = goMapGameRoot = new Node(Node, "shown") { Active = false }.Fill();
        _meadow = new Meadow(root, theme);
        _preview = new G011_MapReelPanel(root.Box("reels", 0, 0, 240, 136).Stands(new Place(110, 58, 240, 136), new Place(10, 118, 240, 136)), theme);
        txtGetFreeRounds = BarKit.Value(root, "slot_free_games", new Place(360, 88, 170, 76), new Place(40, 256, 180, 72), new TextLook(38, Face.Gold, 5), 38);
        House = new HouseSign(root, theme, new Place(900, 54, 170, 200, .7f), new Place(530, 124, 170, 200));

        var die = root.Box("die", 0, 0, DieSize, DieSize).Stands(new Place(578, 64, DieSize, DieSize), new Place(276, 142, DieSize, DieSize, 1.35f));
        EffectKit.Rays(die, DieSize / 2, DieSize / 2, 260, .7f);
        imgDice = die.Picture(theme.Own("dice-6"), 0, 0, DieSize);
        imgDice.Hit = true;
        _die = new Animator(imgDice.Node, DieMotion, "wait");
        btnDice = new RoundButton(die, null) { CarriesOn = true, Interactable = false };
        btnDice.AddClick(Btn_Dice);
        _throwText = die.Text("", DieSize / 2, DieSize - 4, Looks.Name, fit: 150).Says("g011_throw");
        goArrow = die.Picture("kit/arrow-left", DieSize + 4, 36, 52).Node;
        _ = new Animator(goArrow, ArrowMotion, "point");
    }

    internal HouseSign House { get; }

    /// <summary>What is found flies over the bars.</summary>
    internal void AddFlights(Node screen)
    {
        _flight = screen.Box("found", 0, 0, 0, 0);
        _arrival = OneShotKit.Flash(screen, 0, 0, 260, .6f);
    }
}
