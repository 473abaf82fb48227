/*
 * Builds the boards of the free games, the map features and the respin, and hands their buttons,
 * numbers and flags to the fields that the rest of the class works with. The constructor makes
 * only the backgrounds and the timer; AddBoards must follow before a board is used. Each feature
 * has its own group, whose control is kept to steer its boards.
 */
namespace Kavora.Games.G007;

public sealed partial class G007_PanelManager
{
    /// <summary>
    /// The names under which the boards are added to their groups.
    /// </summary>
    private const string FreeStart = "FGStart";
    private const string ExtraFree = "ExFree";
    private const string FreeCollect = "FGCollect";
    private const string WheelStart = "WheelStart";
    private const string WheelCollect = "WheelCollect";
    private const string SuperStart = "SFGStart";
    private const string SuperCollect = "SFGCollect";
    private const string RespinStart = "VTXStart";
    private const string RespinCollect = "VTXCollect";

    private readonly SlotTheme _theme;

    /// <summary>
    /// Groups and labels are null until AddBoards has run.
    /// </summary>
    private BoardGroup _free = null!;
    private BoardGroup _map = null!;
    private BoardGroup _respin = null!;
    private Label _freeTimes = null!;

    /// <summary>What lies behind panels and wheel.</summary>
    public G007_PanelManager(Node node, SlotTheme theme)
        : base(node)
    {
        _theme = theme;
        spWheelBonusBG = new Image(new Node(node, "wheel-sky").Fill(), theme.World.Art[theme.Own("sky-free")]);
        spDarkBG.Node.MoveTo(node);
        // Clear but open to hits, so it can catch presses without being seen.
        imgDarkBGCover = new Image(new Node(node, "cover").Fill(), theme.World.Art.White) { Color = Color.Clear, Hit = true };
        imgWinDarkBG = new Image(new Node(node, "win-dark").Fill(), theme.World.Art.White);
        etWait = new EasingTimer(new Node(node, "wait"));
    }

    /// <summary>The boards stand over the wheel.</summary>
    internal void AddBoards(Node screen, Picture highCoin)
    {
        // The boards hang from the given screen node rather than from this panel's own.
        var boards = new Node(screen, "boards").Fill();
        AddFreeBoards(boards);
        AddMapBoards(boards);
        AddRespinBoards(boards, highCoin);
    }

    private void AddFreeBoards(Node on)
    {
        _free = new BoardGroup(on, "free");
        (rtFreeGameGroup, aniCtrl_FreePanel) = (_free.Node, _free.Control);
        // Go exists because the board was given a button text; that is what the null-forgiving
        // mark relies on.
        var start = _free.Add(FreeStart, Board(_free, "slot_free_games", "slot_free_won", "slot_start"));
        (goFreeGameStart, _freeTimes, btnFreeStart) = (Flag(start), start.Number, start.Go!);
        // This board has no button, so only its flag and number are kept.
        var extra = _free.Add(ExtraFree, Board(_free, "slot_more_free_games", "slot_free_more", null));
        (goExtraFree, txtExtraTimes) = (Flag(extra), extra.Number);
        // The number is wrapped so that the win can count up on the board's own label.
        var collect = _free.Add(FreeCollect, Result("slot_in_free_games"));
        (goFreeGameCollect, numAniFreeWin, btnFreeCollect) = (Flag(collect), Rolling(collect), collect.Go!);

        FeatureBoard Result(string caption) => Board(_free, "slot_total", caption, "collect", 104);
    }

    private void AddMapBoards(Node on)
    {
        _map = new BoardGroup(on, "map-feature");
        aniCtrl_MapFeature = _map.Control;
        var wheel = _map.Add(WheelStart, Board(_map, "g007_wheel", "g007_wheel_text", "slot_start"));
        btnWheelBonusStart = wheel.Go!;
        // A picture of 190 from 330 has its middle at 425, the same as the shell of 200 from 325
        // on the respin's board.
        wheel.Node.Picture(_theme.Own("treasury-open"), 330, 144, 190);
        var prize = _map.Add(WheelCollect, Board(_map, "slot_you_win", "g007_wheel_win", "collect", 104));
        (btnWheelBonusCollect, numAniWheelBonusWin) = (prize.Go!, Rolling(prize));
        // Only the wheel's prize moves its number and caption away from where the board puts them.
        prize.Number.MoveTo(420, 220);
        prize.Caption.MoveTo(420, 326);
        var super = _map.Add(SuperStart, Board(_map, "g007_super_free", "g007_super_free_start", "slot_start"));
        (tfSuperFreeStart, txtSuperFreeTimes, btnSuperFreeStart) = (super.Node, super.Number, super.Go!);
        var total = _map.Add(SuperCollect, Board(_map, "slot_total", "g007_super_free_win", "collect", 104));
        (tfSuperFreeCollect, btnSuperFreeCollect, numAniSuperFreeWin) = (total.Node, total.Go!, Rolling(total));
        // Clicks are tied here for the super free boards, but not for the wheel's two buttons,
        // which are only kept in fields.
        btnSuperFreeStart.AddClick(Btn_SuperFreeStart);
        btnSuperFreeCollect.AddClick(Btn_SuperFreeCollect);
    }

    private void AddRespinBoards(Node on, Picture highCoin)
    {
        _respin = new BoardGroup(on, "respin");
        aniCtrl_VoltarisPanel = _respin.Control;
        var start = _respin.Add(RespinStart, Board(_respin, "g007_respin", "g007_respin_start", "slot_start"));
        (voltarisStart, btnVoltarisStart) = (Flag(start), start.Go!);
        // Takes the name of the picture handed in, so the board shows whichever high coin the
        // caller uses.
        start.Node.Picture(highCoin.Name, 325, 140, 200);
        var collect = _respin.Add(RespinCollect, Board(_respin, "slot_total", "g007_respin_win", "collect", 104));
        (voltarisCollect, btnVoltarisCollect, numAniVoltarisWin) = (Flag(collect), collect.Go!, Rolling(collect));
        // Both respin buttons get their handlers as soon as the boards exist.
        btnVoltarisStart.AddClick(btn_VoltarisStartClick);
        btnVoltarisCollect.AddClick(Btn_VoltarisCollectClick);
    }

    /// <summary>
    /// A null button makes a board without one; the empty text then only fills the argument.
    /// </summary>
    private FeatureBoard Board(BoardGroup group, string title, string caption, string? button, float size = 170) =>
        FeatureKit.Board(group.Node, _theme, "sorbelin", button is not null).Says(title, caption, button ?? "");

    /// <summary>Tells whether the panel counts as open; its board is still seen while it closes.</summary>
    private static Node Flag(FeatureBoard board) => new(board.Node, "open");

    /// <summary>
    /// Wraps the node of the existing number, so no second label is made.
    /// </summary>
    private static NumberAnimation_UGUI Rolling(FeatureBoard board) => new(board.Number.Node);
}
