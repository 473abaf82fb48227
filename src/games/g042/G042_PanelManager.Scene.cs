/*
 * Builds the boards of the features and places sign and mascot for wide and upright screens. The
 * constructor makes the boards through two small helpers, hooks Lay to the form of the screen and
 * ends with ChangeView, which runs Lay for the first view. Lay depends on both form and view, so
 * it has to run again when either changes.
 */
using Sound = Kavora.Games.G042.G042_SoundSystem.Sound;

namespace Kavora.Games.G042;

public sealed partial class G042_PanelManager
{
    private static readonly (Place Wide, Place Upright) FreeSign = (new(370, 72, 400, 44, 1.35f), new(40, 150, 400, 44, 1.6f));
    private static readonly (Place Wide, Place Upright) RespinSign = (new(440, 111, 400, 44), new(160, 516, 400, 44));

    private readonly SlotTheme _theme;
    private readonly ViewParts _parts;
    private readonly AskingBoard _jackpotCollect;
    private readonly AskingBoard _superFreeStart;
    private readonly AskingBoard _superFreeCollect;
    private readonly AskingBoard _wheelCollect;
    private readonly BoosterRow _startBoosters;
    private readonly BoosterRow _collectBoosters;
    private readonly OneShot _particleSystemCtrlAddRound;
    /// <summary>
    /// Kept because a turn of the screen calls Lay with the form alone.
    /// </summary>
    private View _view;

    internal G042_PanelManager(Node node, G042_GameManager hub, SlotStage stage, ViewParts parts) : base(node)
    {
        (Hub, _theme, _parts) = (hub, stage.Theme, parts);
        var boards = new FeatureBoards(node, _theme, hub) { Darkness = .75f, ClosesFor = .25f, GoesWithPress = true };
        FreeStart = Add("free-start", BoardStyle.FreeGames("bee"), Sound.G042_LSE_FreeGames_Intro);
        FreeCollect = AddWin("free-result", BoardStyle.FreeTotal("queen-bee"), Sound.G042_LSE_FreeGames_Result);
        VoltarisStart = Add(
            "respin-start",
            new BoardStyle("honey-pot", "g042_respin", "g042_respin_start", null) { GoesAfter = 4.2f, Symbol = "honey-coin" },
            Sound.G042_LSE_HoneycombRespin_Intro);
        VoltarisCollect = AddWin("respin-result", BoardStyle.Win("honey-pot", "g042_respin_win"), Sound.G042_LSE_HoneycombRespin_Result);
        _jackpotCollect = AddWin("jackpot", BoardStyle.Jackpot("honey-bear") with { Call = JackpotCall.Nobody }, Sound.G042_LSE_Jackpot_Result);
        // AwaitsJackpotBoard in the pick game reads this store to decide whether the board is
        // still due.
        _jackpotCollect.Answered += StoredPicks.StoreJackPotCollect;
        WheelStart = Add("wheel-start", BoardStyle.Start("bee", "g042_wheel", "g042_wheel_start") with { Symbol = "kit/wheel" });
        // Picture and caption depend on the prize, so ShowWheelCollect sets both before it asks.
        _wheelCollect = AddWin("wheel-result", BoardStyle.Win("honey-pot", ""), Sound.G042_LSE_WheelGame_Result);
        _superFreeStart = Add("super-start", BoardStyle.SuperGames("bee-x2") with { Title = "g042_super", NumberSize = 104 }, Sound.G042_LSE_SuperFreeGames_Intro);
        _superFreeCollect = AddWin("super-result", BoardStyle.SuperTotal("bee-x2") with { NumberSize = 100 }, Sound.G042_LSE_SuperFreeGames_Result);
        // Each super free board has its own row, which ShowBoosters fills just before the board is
        // shown.
        _startBoosters = AddBoosters(_superFreeStart.Board);
        _collectBoosters = AddBoosters(_superFreeCollect.Board);
        // Hangs on the sign, so it moves along wherever Lay puts it.
        _particleSystemCtrlAddRound = HoneyKit.Splash(Sign, _theme, 150);
        Sign.OnForm(Lay);
        // Needs Hub.Stage with its respin house, and _parts for Lay, so all of these must be set
        // by now.
        ChangeView(View.Base);

        // The lock is applied last and so replaces any LockedFor in the style that was passed in.
        AskingBoard Add(string name, BoardStyle style, Sound? sound = null) => boards.Add(name, style with { LockedFor = 2.2f }, sound);

        // Goes through Add, so a win board gets the hold and the lock. Its sound is required,
        // while a start board may have none.
        AskingBoard AddWin(string name, BoardStyle style, Sound sound) => Add(name, style with { Hold = .8f }, sound);
    }

    private G042_GameManager Hub { get; }

    public AskingBoard FreeStart { get; }

    public AskingBoard FreeCollect { get; }

    public AskingBoard VoltarisStart { get; }

    public AskingBoard VoltarisCollect { get; }

    /// <summary>The start board of the wheel. It is silent by itself, so that it is not announced again to a player who comes back.</summary>
    public AskingBoard WheelStart { get; }

    /// <summary>The sign stands below the bars, so it is built before the rest.</summary>
    internal static Label BuildSign(Node screen) => BarKit.Field(screen, 0, 0, 400, 44).Text("", 200, 21, new TextLook(26, Face.Gold, 4.5f), fit: 360);

    /// <summary>Darkens sky and reels, and leaves the honey and the jackpots bright.</summary>
    internal static Node BuildDark(ReelsView view)
    {
        // Starts inactive at alpha 0, so that ShowDarkBG_VTX can switch it on without a jump and
        // fade it in.
        var dark = new Node(view.NewLayer("respin-dark"), "dark") { SizeDelta = new(3000), Active = false, Alpha = 0 };
        _ = new Image(dark, dark.World.Art.White) { Color = PanelKit.Dark };
        return dark;
    }

    /// <summary>Upright the bee comes close between map and meter, and makes room for the jackpots in the respin.</summary>
    private void Lay(bool isUpright)
    {
        // The base view takes the respin place too, which does not show, as ChangeView turns the
        // sign off there.
        bool isFree = _view is View.Free or View.SuperFree;
        var sign = isFree ? FreeSign : RespinSign;
        Sign.Put(isUpright ? sign.Upright : sign.Wide);
        // Only the upright base and respin views have a scale of their own. An upright free view
        // gives (0, 50, 1), the same as a wide one, and a wide respin gives (0, 0, 1).
        var (right, up, size) = (isUpright, _view) switch
        {
            (true, View.Respin) => (-200, -88, .48f),
            (true, View.Base) => (76, -4, 1.32f),
            _ => (0, isFree ? 50 : 0, 1),
        };
        _parts.Mascot.Shift = new(right, up);
        _parts.Mascot.Stretch = new(size);
    }

    private BoosterRow AddBoosters(FeatureBoard board)
    {
        // Number, caption and boosters share x 420, so they form one column at 176, 254 and 306.
        board.Number.MoveTo(420, 176);
        board.Caption.MoveTo(420, 254);
        return new BoosterRow(board.Node.Box("boosters", 420, 306, 0, 0), _theme, 84);
    }

    /// <summary>What comes and goes with the views.</summary>
    internal sealed record ViewParts(Label Sign, Node Dark, Node Mascot, Node Meter, JackpotLadder Jackpots);
}
