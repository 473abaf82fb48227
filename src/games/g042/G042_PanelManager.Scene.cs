namespace Kavora.Games.G042;

public sealed partial class G042_PanelManager
{
    private static readonly string[] Skies = ["sky", "sky-free", "sky-respin", "sky-super"];
    private static readonly (Place Wide, Place Upright) FreeSign = (new(370, 72, 400, 44, 1.35f), new(40, 150, 400, 44, 1.6f));
    private static readonly (Place Wide, Place Upright) RespinSign = (new(440, 111, 400, 44), new(160, 516, 400, 44));

    private readonly G042_GameManager g042gm;
    private readonly SlotTheme _theme;
    private readonly Image _sky;
    private readonly ViewParts _parts;
    private readonly AnsweredBoard _wheelCollect;
    private readonly BoosterRow _startBoosters;
    private readonly BoosterRow _collectBoosters;
    private readonly OneShot _freePassage;
    private readonly OneShot _respinPassage;
    private (Place Wide, Place Upright) _signPlace = RespinSign;

    internal G042_PanelManager(Node node, G042_GameManager hub, SlotStage stage, ViewParts parts) : base(node)
    {
        (g042gm, _theme, _sky, _parts) = (hub, stage.Theme, stage.Sky, parts);
        var boards = new FeatureBoards(node, _theme);
        FreeStart = Add("free-start", "queen-bee", "slot_free_games", "slot_free_won", "slot_start", 170);
        FreeCollect = Add("free-result", "queen-bee", "slot_total", "slot_in_free_games", "collect");
        VoltarisStart = new AnsweredBoard(node, boards, boards.Add("respin-start", "honey-pot", "g042_respin", "g042_respin_start", null), hub) { Locked = 4.2f };
        VoltarisCollect = Add("respin-result", "honey-pot", "slot_total", "g042_respin_win", "collect");
        JackpotCollect = Add("jackpot", "honey-bear", "slot_jackpot", "", "collect");
        WheelStart = Add("wheel-start", "bee", "g042_wheel", "g042_wheel_start", "slot_start");
        WheelStart.Board.Node.Picture("kit/wheel", 320, 140, 200);
        _wheelCollect = Add("wheel-result", "honey-pot", "slot_you_win", "", "collect");
        SuperFreeStart = Add("super-start", "bee-x2", "g042_super", "", "slot_start", 120);
        SuperFreeCollect = Add("super-result", "bee-x2", "slot_total", "", "collect");
        _startBoosters = AddBoosters(SuperFreeStart.Board);
        _collectBoosters = AddBoosters(SuperFreeCollect.Board);
        _freePassage = PassageKit.Passage(node, _theme, "sky-free", "queen-bee", 3.2f);
        _respinPassage = PassageKit.Passage(node, _theme, "sky-respin", "bee", 4.7f);
        Sign.OnForm(upright => Sign.Put(upright ? _signPlace.Upright : _signPlace.Wide));
        ChangeView(View.Base);

        AnsweredBoard Add(string name, string figure, string title, string caption, string button, float size = 104) =>
            new(node, boards, boards.Add(name, figure, title, caption, button, size), hub);
    }

    public AnsweredBoard FreeStart { get; }

    public AnsweredBoard FreeCollect { get; }

    public AnsweredBoard VoltarisStart { get; }

    public AnsweredBoard VoltarisCollect { get; }

    public AnsweredBoard JackpotCollect { get; }

    public AnsweredBoard WheelStart { get; }

    public AnsweredBoard SuperFreeStart { get; }

    public AnsweredBoard SuperFreeCollect { get; }

    /// <summary>The sign stands below the bars, so it is built before the rest.</summary>
    internal static Label BuildSign(Node screen) => BarKit.Field(screen, 0, 0, 400, 44).Text("", 200, 21, new TextLook(26, Face.Gold, 4.5f), fit: 360);

    private BoosterRow AddBoosters(FeatureBoard board)
    {
        board.Number.MoveTo(420, 200);
        return new BoosterRow(board.Node.Box("boosters", 450, 306, 0, 0), _theme, 84);
    }

    /// <summary>What comes and goes with the views.</summary>
    internal sealed record ViewParts(Label Sign, Node Mascot, Node Chest, Node Meter, Node Jackpots);
}
