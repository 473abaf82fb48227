using System.Numerics;

namespace Kavora.Games.G008;

public sealed partial class G008_UICtrl
{
    private const float Guest = 420;
    private const float WispSize = 110;

    private static readonly Color Night = Color.Hex(0x9A86C8);

    private readonly SlotTheme _theme;
    private readonly Image _sky;
    private readonly Picture _baseSky;
    private readonly Picture _freeSky;
    private readonly FeatureBoards _boards;

    public G008_UICtrl(Node node, SlotStage stage, ISlotGameManager hub)
        : base(node)
    {
        _theme = stage.Theme;
        _sky = stage.Sky;
        _baseSky = _sky.Picture;
        _freeSky = World.Art[_theme.Own("sky-free")];
        _boards = new FeatureBoards(node, _theme, hub);
        enterFGBoard = _boards.Add("free", "moon-lily", "slot_free_games", "slot_free_won", "slot_start");
        extraFGBoard = _boards.Add("more-free", "moon-lily", "slot_more_free_games", "slot_free_more", null);
        FGResultBoard = _boards.Add("free-result", "frog-king", "slot_total", "slot_in_free_games", "collect", 104);
        enterVTXBoard = _boards.Add("respin", "frog-king", "g008_respin", "g008_respin_start", "slot_start");
        enterVTXBoard.Node.Picture(_theme.Own("frog-coin"), 325, 140, 200);
        VTXResultBoard = _boards.Add("respin-result", "frog-king", "slot_total", "g008_respin_win", "collect", 104);
        FGPrizeAnima = new NumberAnimation_UGUI(FGResultBoard.Number.Node);
        VTXPrizeAnima = new NumberAnimation_UGUI(VTXResultBoard.Number.Node);
        FGTrans = Mist(node, "moon-lily", 2.7f);
        VTXTrans = Mist(node, "frog-king", 2.2f);
    }

    /// <summary>Mist rises over the whole screen, with a symbol of what comes, and clears again.</summary>
    private OneShot Mist(Node screen, string guest, float seconds)
    {
        var node = new Node(screen, "mist").Fill();
        new Image(new Node(node, "sky"), _freeSky) { Hit = true }.Node.Stands(new Place(0, 0, 1280, 720), new Place(-778, 0, 2276, 1280));
        var middle = new Node(node, "middle");
        EffectKit.Rays(middle, 0, 0, 1100, .8f);
        var figure = middle.Figure(_theme.Own(guest), -Guest / 2, -Guest / 2, Guest);
        figure.Name = "guest";
        for (int i = 0; i < Wisps.Length; i++)
        {
            var (x, y) = (Wisps[i].X, Wisps[i].Y);
            var wisp = middle.Picture(_theme.Own("wisp-light"), x, y, WispSize).Node;
            wisp.Stands(new Place(x, y, WispSize, WispSize), new Place(x * .6f, y * 2, WispSize, WispSize));
            wisp.Name = WispName(i);
        }

        return new OneShot(node, new Clip("mist", seconds, false, [.. Movement(seconds), .. Wisps.Select((_, i) => Drift(i, seconds))]));
    }

    private static Vector2[] Wisps { get; } = [new(-460, -210), new(330, -230), new(-400, 120), new(360, 130)];

    private static string WispName(int wisp) => FormattableString.Invariant($"wisp{wisp}");

    private static Track Drift(int wisp, float seconds) =>
        new(WispName(wisp), Moves.Y, (0, -60), (seconds / 2, wisp % 2 == 0 ? 40 : 70, Ease.InOut), (seconds, 120, Ease.InOut));

    private static Track[] Movement(float seconds) =>
    [
        new("", Moves.Alpha, (0, 0), (.5f, 1), (seconds - .6f, 1), (seconds, 0)),
        new("guest", Moves.Scale, (0, .2f), (.6f, 1.1f, Ease.OutBack), (seconds - .6f, 1.2f), (seconds, 2.2f, Ease.In)),
        new("guest", Moves.Angle, (0, -20), (.6f, 6), (seconds / 2, -5), (seconds - .5f, 5), (seconds, 0)),
    ];
}
