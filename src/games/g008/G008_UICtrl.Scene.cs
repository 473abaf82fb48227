using System.Numerics;
using Sound = Kavora.Games.G008.G008_SoundSystem.Sound;

namespace Kavora.Games.G008;

public sealed partial class G008_UICtrl
{
    private const float Guest = 420;
    private const float WispSize = 110;

    private readonly SlotStage _stage;
    private readonly SlotTheme _theme;

    public G008_UICtrl(Node node, SlotStage stage, G008_GameManager hub)
        : base(node)
    {
        (_stage, _theme) = (stage, stage.Theme);
        var boards = new FeatureBoards(node, _theme, hub);
        enterFGBoard = Add("free", BoardStyle.FreeGames("moon-lily"), Sound.FGEnterBoard);
        extraFGBoard = Add("more-free", BoardStyle.MoreGames("moon-lily") with { Hold = 1 }, Sound.FGEnterBoard);
        FGResultBoard = Add("free-result", BoardStyle.FreeTotal("frog-king"), Sound.FGResultBoard);
        enterVTXBoard = Add("respin", BoardStyle.Start("frog-king", "g008_respin", "g008_respin_start") with { Picture = "frog-coin" }, Sound.VTXEnterBoard);
        VTXResultBoard = Add("respin-result", BoardStyle.Win("frog-king", "g008_respin_win") with { SoundFades = 0 }, Sound.VTXResultBoard);
        FGTrans = Mist(node, "sky-free", "moon-lily", 2.7f);
        VTXTrans = Mist(node, "sky-respin", "frog-king", 2.2f);

        AskingBoard Add(string name, BoardStyle style, Sound sound) => boards.Add(name, style with { Sound = hub.soundSys.Entry(sound) });
    }

    /// <summary>Mist rises over the whole screen, with a symbol of what comes, and clears again.</summary>
    private OneShot Mist(Node screen, string sky, string guest, float seconds)
    {
        var node = new Node(screen, "mist").Fill();
        new Image(new Node(node, "sky"), World.Art[_theme.Own(sky)]) { Hit = true }.Node.Stands(new Place(0, 0, 1280, 720), new Place(-778, 0, 2276, 1280));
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
