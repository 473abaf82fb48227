/*
 * Builds the machine in one constructor and ties its parts together through the hub. The parts are
 * given the hub and are stored in it, so the order matters: a constructor can use only those hub
 * members that are set above it. Hub, data and network come first, then sounds, reels and wins,
 * then the features, and last the boards and the free games that need them.
 */
namespace Kavora.Games.G010;

/// <summary>The whole screen of the machine, in drawing order.</summary>
public sealed partial class G010_SlotMainGame
{
    private const int MainReels = 5;

    public G010_SlotMainGame(Node node)
        : base(node)
    {
        var stage = new SlotStage(node, "g010", MainReels, G010_GameManager.Rows);
        var (screen, theme, view) = (stage.Screen, stage.Theme, stage.View);
        theme.Golden.Add(G010_GameManager.RedCoin);
        var logic = new Node(screen, "logic");
        var hub = g010_GMgr = new G010_GameManager(logic, stage);
        // The assignment among the arguments has set hub.gameData before Connect runs.
        Connect(hub, hub.gameData = new G010_GameData(logic), new G010_Network(logic, hub));
        hub.soundSystem = new G010_SoundSystem(new Node(screen, "sounds"));
        hub.reelMgr = ReelBuilder.TextReels(view);
        // Both hub members hold the same object.
        hub.winSymbolSystemBase = hub.winSymbolAniSystem = new G010_WinSymbolSystem(new Node(screen, "wins"), stage, hub);
        Suspense = new ReelSuspense(view, hub.soundSystem.Entry(G010_SoundSystem.SE.G010_SE_C1ReadyHand).Source);
        StageKit.Mascot(screen, theme, "owl", G010_GameManager.Rows, () => hub.winSymbolAniSystem.IsCelebrating);
        var sides = hub.goBaseOnly = new Node(screen, "sides").Fill();
        sides.Picture(theme.Own("moon"), 0, 0).Node.Stands(new Place(1118, 216, 144, 144), new Place(472, 266, 116, 116));
        // The delegate binds to the win system that exists now, so that must be made above.
        hub.meterBar = Add(new G010_MeterBar(sides, stage, hub) { SendSymbols = hub.winSymbolAniSystem.ShowCoinCollectAni });
        hub.mapManager = Add(new G010_MapManager(sides, stage, hub, this));
        // The boards do not exist yet; the respin fetches them from the hub when it needs them.
        hub.voltaris = new G010_Voltaris(new Node(screen, "respin").Fill(), stage, hub, this);
        stage.Furnish(hub, "Machine_010");
        hub.flights = Flights.Over(screen);
        hub.mapManager.AddMap(screen);
        hub.wheelBonus = new G010_WheelBonus(new Node(screen, "wheel").Fill(), stage, hub);
        var panels = hub.panelManager = new G010_PanelManager(screen, theme, hub);
        // Both kinds of free games are one class; the flag picks the boards and the behaviour.
        g010_SlotFree = new G010_SlotFreeGame(new Node(screen, "free-game"), hub, panels, isSuper: false);
        _superFree = new G010_SlotFreeGame(new Node(screen, "super-free-game"), hub, panels, isSuper: true);
        hub.gameRule = RulePages.Explain(stage, hub, G010_Rules.Book);
    }
}
