/*
 * Builds the machine in one constructor: the stage first, then the hub, then the parts, most of
 * which are stored on the hub so that others can reach them. Several parts read the hub while they
 * are being built, others only when they are called later. A line may therefore move only if both
 * the drawing order and these reads still hold.
 */
namespace Kavora.Games.G014;

/// <summary>The whole screen of the machine, in drawing order.</summary>
public sealed partial class G014_SlotMainGame
{
    private const int MainReels = 5;

    public G014_SlotMainGame(Node node)
        : base(node)
    {
        var stage = new SlotStage(node, "g014", MainReels, G014_GameManager.Rows);
        var (screen, theme, view) = (stage.Screen, stage.Theme, stage.View);
        var logic = new Node(screen, "logic");
        var hub = g014_GameManager = new G014_GameManager(logic);
        Connect(hub, hub.gameData = new G014_GameData(logic), new G014_Network(logic, hub));
        hub.soundSystem = new G014_SoundSystem(new Node(screen, "sounds"));
        hub.reelMgr = ReelBuilder.PlainReels(view);
        hub.winSymbolSystemBase = hub.winSymbolAniSystem = new G014_WinSymbolSystem(new Node(screen, "wins"), view, hub);
        // Looks up its sound in hub.soundSystem at once, so the sounds must exist by now.
        Suspense = new ReelSuspense(view, hub.soundSystem.Entry(G014_SoundSystem.Sound.G014_SE_ReadyHand).Source) { SoundEndsWithReel = true };
        FreeGames = hub.freeGame = new G014_FreeGame(new Node(screen, "free-game"), stage, hub, this);
        StageKit.Chest(screen, theme, G014_GameManager.Rows);
        // Its OnCreated calls SetGameUI, which reaches hub.freeGame, hub.voltarisUI and
        // hub.voltarisWinSymbolGroup; all three must be set before that callback runs.
        hub.uiManager = new G014_UI_Manager(new Node(screen, "layout"), stage, hub);
        var sides = new Node(screen, "sides").Fill();
        // The delegate binds the present winSymbolAniSystem, which must exist here. The method
        // reads hub.collectBar and hub.flights only when it is called, so the flights can follow
        // further down.
        hub.collectBar = Add(new G014_CollectBar(sides, stage, hub) { SendSymbols = hub.winSymbolAniSystem.ShowTrainCollectAni });
        hub.mapManager = Add(new G014_MapManager(sides, stage, hub, this));

        // When he leaps, his face passes before the map.
        StageKit.Mascot(screen, theme, "station-master-figure", G014_GameManager.Rows, () => hub.winSymbolAniSystem.IsCelebrating)
            .Place.Stands(new Place(3, 364, 145, 176, 1.31f), new Place(188, 267, 145, 176, 1.43f));
        hub.voltarisWinSymbolGroup = new G014_VoltarisWinSymbolGroup(stage, hub);
        hub.voltarisUI = new G014_VoltarisUI(new Node(screen, "express").Fill(), stage, hub);
        hub.voltaris = new G014_Voltaris(new Node(screen, "respin"), hub, this);
        hub.gameSuper = new G014_GameSuper(new Node(screen, "super-game"), hub, this);
        hub.classicSlotsManager = new G014_ClassicSlotsManager(screen, theme, hub);
        stage.Furnish(hub, "Machine_014");
        hub.flights = Flights.Over(screen);
        hub.mapManager.AddMap(screen);
        hub.classicSlotsManager.classicSlots.AddPanels(
            screen, theme, "station-master", "classic-02-seven-gold", "g014_classic", "g014_classic_text", "g014_classic_win");
        hub.panelManager = new G014_PanelManager(screen, theme, hub);
        hub.coinTransition = stage.PassageTo(SlotStage.FreeGames);
        hub.bullionexTransition = stage.PassageTo(SlotStage.Respin);
        hub.gameRule = RulePages.Explain(stage, hub, G014_Rules.Book);
    }
}
