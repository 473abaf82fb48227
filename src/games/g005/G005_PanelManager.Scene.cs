/*
 * Builds the boards of the free games, the super free games and the respin, and stores their
 * nodes, numbers and buttons in the fields through which they are later filled and shown. The
 * constructor makes two groups: free and super free boards share one, the respin board has its
 * own. Clicks are passed on to the running free or super free game.
 */
namespace Kavora.Games.G005;

public sealed partial class G005_PanelManager
{
    private const string Tiger = "cloud-tiger";

    private readonly PanelGroup _games;
    private readonly PanelGroup _respin;

    public G005_PanelManager(Node node, SlotTheme theme, G005_GameManager hub)
        : base(node)
    {
        g005gm = hub;
        spDarkBG.Hit = true;
        etWait = new EasingTimer(new Node(node, "wait"));
        _games = new PanelGroup(node, "games");
        AddFreeBoards(theme);
        AddSuperBoards(theme);
        _respin = new PanelGroup(node, "respin");
        // This board has no button, so nothing here is wired to close it by a press.
        var respin = _respin.Add(FeatureKit.Board(_respin.Root, theme, Tiger, hasButton: false).Says("g005_respin", "g005_respin_start"), "intro");
        respin.Caption.FitWidth = 480;
        respin.Caption.MoveTo(460, 376);
        respin.Node.Picture(theme.Own("tiger-coin"), 325, 140, 200);
    }

    private void AddFreeBoards(SlotTheme theme)
    {
        // Go is read with ! because hasButton is true; the two must stay together, as a click is
        // added to the button below.
        var start = _games.Add(FeatureKit.Board(_games.Root, theme, Tiger, hasButton: true).Says("slot_free_games", "slot_free_won", "slot_start"), "free-start");
        (goFreeStart, txtFreeStartRounds, btnFreeStart) = (start.Node, start.Number, start.Go!);
        var extra = _games.Add(FeatureKit.Board(_games.Root, theme, Tiger, hasButton: false).Says("slot_more_free_games", "slot_free_more"), "free-extra");
        (goFreeExtra, txtFreeExtraRounds) = (extra.Node, extra.Number);
        // The number's node is wrapped in a NumberAnimation_UGUI, so the win is written through
        // naniFreeWin and not through the label itself.
        var total = _games.Add(FeatureKit.Board(_games.Root, theme, Tiger, hasButton: true).Says("slot_total_win", "slot_in_free_games", "collect"), "free-collect");
        (goFreeCollect, naniFreeWin, btnFreeCollect) = (total.Node, new NumberAnimation_UGUI(total.Number.Node), total.Go!);
        // Instance is looked up at the press and not here, so the free game may be created after
        // the panels, as the main game does.
        btnFreeStart.AddClick(() => G005_SlotFreeGame.Instance.Btn_FreeStart());
        btnFreeCollect.AddClick(() => G005_SlotFreeGame.Instance.Btn_FreeCollect());
    }

    private void AddSuperBoards(SlotTheme theme)
    {
        var start = _games.Add(FeatureKit.Board(_games.Root, theme, Tiger, hasButton: true).Says("g005_super_free", "slot_free_won", "slot_start"), "super-start");
        (goSFG_Start, txtSFG_StartRounds, btnSFG_Start) = (start.Node, start.Number, start.Go!);
        // Number and caption sit at 196 and 274 to leave room for the odds title at 328 and the
        // odds at 384.
        start.Number.MoveTo(420, 196);
        start.Caption.MoveTo(420, 274);
        start.Node.Text("", 420, 328, Looks.Small with { Size = 26 }, fit: 420).Says("g005_wild_odds");
        var odds = new TextLook(56, Face.Gold, 9);
        // The range is three labels side by side. The least and the most are kept to be filled in
        // later; the dash between them stays as it is.
        txtMinOdds = start.Node.Text("", 350, 384, odds, fit: 160);
        start.Node.Text("-", 420, 384, odds);
        txtMaxOdds = start.Node.Text("", 500, 384, odds, fit: 180);
        var total = _games.Add(FeatureKit.Board(_games.Root, theme, Tiger, hasButton: true).Says("slot_total_win", "g005_super_free_win", "collect"), "super-collect");
        (goSFG_Collect, naniSFG_Win, btnSFG_Collect) = (total.Node, new NumberAnimation_UGUI(total.Number.Node), total.Go!);
        // There is no amount to show, so only the node and the button are kept, and the message is
        // a label of its own.
        var nothing = _games.Add(FeatureKit.Board(_games.Root, theme, Tiger, hasButton: true).Says("g005_super_free", "", "slot_ok"), "super-nothing");
        (goSFG_BetterNext, btnSFG_BetterNext_Ok) = (nothing.Node, nothing.Go!);
        nothing.Node.Text("", 420, 280, Looks.Name with { Size = 48 }, fit: 560).Says("g005_better_next");
        btnSFG_Start.AddClick(() => G005_SuperFreeGame.Instance.Btn_Start());
        btnSFG_Collect.AddClick(() => G005_SuperFreeGame.Instance.Btn_Collect());
        btnSFG_BetterNext_Ok.AddClick(() => G005_SuperFreeGame.Instance.Btn_BetterNextOK());
    }
}
