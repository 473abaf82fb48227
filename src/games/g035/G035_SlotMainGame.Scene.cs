/*
 * Builds the machine in one constructor and hangs its parts on the hub, through which they reach
 * one another later. The order of the statements does two jobs: it sets the order of drawing, and
 * it makes a part exist before another takes it as an argument. The respin's board, for example,
 * is made early and then shared by the tease, the payout and the respin itself.
 */
using Sound = Kavora.Games.G035.G035_SoundSystem.Sound;

namespace Kavora.Games.G035;

/// <summary>The whole screen of the machine, in drawing order.</summary>
public sealed partial class G035_SlotMainGame
{
    private static readonly int[] JACKPOT_SEGMENT = [6, 7, 9, 11, 12];

    /// <summary>The places of the jackpots, from the greatest on.</summary>
    private static readonly (Place Wide, Place Upright)[] JackpotPlaces =
    [
        (new(20, 57, 280, 54), new(8, 114, 384, 72)),
        (new(308, 57, 260, 54), new(396, 114, 316, 72)),
        (new(576, 57, 240, 54), new(8, 190, 242, 62)),
        (new(824, 57, 220, 54), new(254, 190, 234, 62)),
        (new(1052, 57, 200, 54), new(492, 190, 220, 62)),
    ];

    public G035_SlotMainGame(Node node)
        : base(node)
    {
        var stage = new SlotStage(node, "g035", reels: 5, Rows);
        var (screen, theme, view) = (stage.Screen, stage.Theme, stage.View);
        theme.Golden.Add(G035_GameManager.FEATURE_C3_ID);
        var logic = new Node(screen, "logic");

        // Upright the birds pass above the purse.
        stage.Scenery.Node.Child("air")!.Stands(new Place(0, 36, 1280, 574), new Place(0, 236, 720, 160));
        // The hub has to stand before the parts that take it in their constructors. Its sounds are
        // set here too, because the Sounds property reads them from the hub and is used further
        // down.
        var hub = Hub = new G035_GameManager(logic) { slotMainGame = this, soundSystem = new G035_SoundSystem(new Node(screen, "sounds")) };
        Connect(hub, hub.gameData = new G035_GameData(logic), hub.gameNetwork = new G035_Network(logic, hub));
        hub.reelMgr = ReelBuilder.TextReels(view);
        hub.winSymbolSystemBase = hub.winSymbolSystem = new G035_WinSymbolSystem(logic, view, hub);
        var board = new PurseBoard(view, theme, hub.Purses);
        hub.reelMgrTNX = board.Manager;
        hub.tantalizeReelManager = new G035_TantalizeReelManager(board, view.Symbols, theme, hub.Purses);
        StageKit.Mascot(screen, theme, "fennec-figure", Rows, () => hub.winSymbolSystem.IsCelebrating);
        hub.featureBetNoticBoard = new G035_FeatureBetNoticBoard(screen, theme, Sounds);
        // Reverse turns round the order in which Five gives the amounts, while JackpotPlaces runs
        // from the greatest on. Without it the numbers would be tied to other levels.
        hub.gameJpManager = new SlotGameJpManager(new Node(screen, "jackpot-manager"))
        {
            list_JpNumAni = [.. JackpotKit.Five(screen, JackpotPlaces, JackpotLevel.Maxi).Reverse().Select(amount => new NumberAnimation_GameJp_UGUI(amount.Node))],
        };
        // Made ahead of the wheel so that the signs lie beneath it, though G035_UiManager, which
        // takes them, is not created until near the end.
        var signs = new Node(screen, "respin-signs").Fill();
        hub.wheelManager = new G035_WheelManager(new Node(screen, "wheel").Fill(), stage, hub);
        stage.Furnish(hub, "Machine_035", hasJackpots: false);
        hub.jackpotLockManager = Add(new JackpotBetLocks(screen, hub, JACKPOT_SEGMENT)
        {
            LockSound = Sounds.Entry(Sound.G035_G019_SE_Jplock),
            UnlockSound = Sounds.Entry(Sound.G035_G019_SE_JPUnlock),
        });
        hub.transitionSpineCtrl = new G035_TransitionSpineCtrl(screen, theme);
        // Has to come before the payout, which is given the manager itself and does not look it up
        // on the hub.
        hub.purseManager = new G035_PurseManager(screen, theme);
        hub.winSymbolSystemSpecial = new G035_WinSymbolSystemSpecial(hub, board, hub.purseManager);
        hub.panelManager = new G035_PanelManager(screen, theme, hub);
        hub.slotFreeGame = new G035_SlotFreeGame(new Node(screen, "free"), hub);
        hub.slotSpecialGame = new G035_SlotSpecialGame(new Node(screen, "respin"), hub, board);
        hub.uiManager = new G035_UiManager(stage, hub, signs);
        hub.gameRule = RulePages.Explain(stage, hub, G035_Rules.Book);
    }
}
