/*
 * Builds the machine's screen once, in its constructor, and hangs every part on the hub, through
 * which the parts find each other later. The order matters twice: nodes are added in drawing
 * order, and several constructors read from the hub what earlier lines have put there.
 */
namespace Kavora.Games.G017;

/// <summary>The whole screen of the machine, in drawing order.</summary>
public sealed partial class G017_SlotMainGame
{
    public G017_SlotMainGame(Node node)
        : base(node)
    {
        var stage = new SlotStage(node, "g017", MainReels, Rows);
        var (screen, theme, view) = (stage.Screen, stage.Theme, stage.View);
        var logic = new Node(screen, "logic");
        var hub = g017gm = new G017_GameManager(logic);
        // The game data comes early because the pick game's manager reads its plan while being
        // built.
        Connect(hub, hub.gameData = new G017_GameData(logic), hub.gameNetwork = new G017_Network(logic));
        hub.soundSystem = new G017_SoundSystem(new Node(screen, "sounds"));
        hub.reelMgr = ReelBuilder.TextReels(view, ReelPace.Normal with { Focus = FocusTimes });
        hub.winSymbolSystemBase = hub.winSymbolAniSystem = new G017_WinSymbolSystem(logic, view, hub);
        var link = new G017_FreeGameLink(view, theme, hub);
        hub.FgreelMgr = new G017_Text_ReelMgr_FreeGame(new Node(screen, "link-reels"));
        hub.reelData_FreeGameLink = G017_FG_Reel.Settings(hub.FgreelMgr.Node, theme);
        hub.goL1_Effects = new G017_L1_Effects(view, theme, hub.soundSystem);
        StageKit.Mascot(screen, theme, "smith-figure", Rows, () => hub.winSymbolAniSystem.Enabled);
        StageKit.Chest(screen, theme, Rows);
        // The method is bound here and now, so the win system must already exist.
        hub.collectBar = Add(new G017_CollectBar(screen, stage, hub) { SendSymbols = hub.winSymbolAniSystem.ShowCoinCollectAni });
        hub.mapManager = Add(new G017_MapManager(screen, stage, hub, this));
        hub.stepGame = new G017_StepGame(stage, hub);
        hub.pickBonusGameManager = new G017_PickBonusGameManager(stage, hub);
        stage.Furnish(hub, "Machine_017");
        hub.winSymbolAniSystem.AddCoins(screen, view);
        hub.mapManager.AddMap(screen);
        stage.OverReels.AddRange(hub.mapManager.Sheets);
        // Must stand before the free games, whose constructor takes its boards from here.
        hub.panelManager = new G017_PanelManager(screen, theme, hub);
        hub.mapCoinCollect = new G017_MapCoinCollect(logic, hub);
        // Gets its manager directly, but reaches the map, the boards and the sounds through the
        // hub only when it plays.
        hub.pickBonusGame = new G017_PickBonusGame(logic, hub.pickBonusGameManager, hub);
        hub.slotfreeGame = new G017_SlotFreeGame(stage, link, hub);
        hub.gameRule = RulePages.Explain(stage, hub, G017_Rules.Book);
    }
}
