/*
 * Builds the machine's parts and hangs them on the hub, through which they find each other. The
 * constructor makes the stage and the hub first, then data, sounds and reels, then the respin, the
 * collect bar, the map, the features and last the boards and rules. The order matters twice:
 * several constructors read hub fields that must be filled by then, and nodes are added in the
 * order in which they are drawn.
 */
namespace Kavora.Games.G005;

/// <summary>The whole screen of the machine, in drawing order.</summary>
public sealed partial class G005_SlotMainGame
{
    private const int MainReels = 5;
    private const string Tiger = "cloud-tiger";

    public G005_SlotMainGame(Node node)
        : base(node)
    {
        var stage = new SlotStage(node, "g005", MainReels, Rows);
        var (screen, theme, view) = (stage.Screen, stage.Theme, stage.View);
        theme.Golden.Add(HighCoin);
        var logic = new Node(screen, "logic");
        // The hub is created before its parts, because most of them take it in their constructors.
        var hub = g005gm = new G005_GameManager(logic);
        Connect(hub, new G005_GameData(logic), new G005_Network(logic, hub));
        hub.spriteStore = new G005_SpriteStore(logic, view.Symbols);
        hub.soundSystem = new G005_SoundSystem(new Node(screen, "sounds"));
        hub.reelMgr = ReelBuilder.TextReels(view);
        AddRespin(hub, stage);
        // The win symbols are looked up when the lambda runs, so the mascot can be made before the
        // win symbol system.
        StageKit.Mascot(screen, theme, "tiger", Rows, () => hub.winSymbolAniSystem.Enabled);
        StageKit.Chest(screen, theme, Rows);
        hub.goTigerGroup = new Node(screen, "base-display").Fill();
        hub.collectBar = Add(new G005_CollectBar(hub.goTigerGroup, stage, hub) { SendSymbols = () => hub.winSymbolAniSystem.ShowCoinCollectAni() });
        // The map manager reads the hub's collect bar and sound system while it is constructed, so
        // both must be set above.
        hub.mapManager = Add(new G005_MapManager(screen, stage, hub, this));
        hub.goTigerCoinBar = hub.collectBar.Node;
        hub.winSymbolSystemBase = new G005_WinSymbolSystem(logic, view, hub);
        var tiger = new G005_SuperFgWildCtrl(view.NewLayer("tiger"), view, theme);
        hub.superFreeGame = new G005_SuperFreeGame(new Node(screen, "super-free"), hub) { superFgWildCtrl = tiger };
        hub.AddRespinDisplay(screen);
        hub.AddRespinStart(screen);
        // The classic machine's view is built first and given to its manager; its panels are added
        // further down, after the map.
        var classic = ClassicBuilder.Classic(screen, theme, G005_ClassicSlotsManager.Lines);
        hub.classicSlotsManager = new G005_ClassicSlotsManager(new Node(screen, "classic-manager"), hub, classic);
        stage.Furnish(hub, "Machine_005");
        var superPassage = stage.PassageTo(SlotStage.SuperFreeGames);
        (superPassage.Heard, superPassage.LastsHome) = ([], new WayTime(.3f, .6f));
        hub.winSymbolAniSystem.AddCoins(screen, view);
        hub.voltarisCoinGroup.AddFlights(screen, view, hub.goWinGroup);
        // The manager has existed since the collect bar was made; the map is added only now, so
        // that it comes after the reels and coins in drawing order.
        hub.mapManager.AddMap(screen);
        classic.AddPanels(screen, theme, Tiger, "tiger-seven", "slot_classic", "slot_classic_text", "slot_classic_win");
        // The free game's constructor takes its boards from the panel manager, so these two lines
        // cannot be swapped.
        hub.panelManager = new G005_PanelManager(new Node(screen, "panels").Fill(), theme, hub);
        hub.freeGame = new G005_SlotFreeGame(new Node(screen, "free-game"), hub);
        hub.gameRule = RulePages.Explain(stage, hub, G005_Rules.Book);
    }

    /// <summary>
    /// Makes the respin's own cells beside the main reels. The hub keeps both groups, so that one
    /// can be shown in place of the other.
    /// </summary>
    private static void AddRespin(G005_GameManager hub, SlotStage stage)
    {
        var cells = CellKit.Cells(stage.View, stage.Theme);
        // The parent of the first main reel is the node that holds the main reels together.
        hub.goWheelGroup = stage.View.Reels[0].Parent!;
        hub.goVoltarisWheelGroup = cells.Node;
        var reels = ReelBuilder.TextCells(cells);
        // Cells that pass show only plain symbols, so no scatter or coin comes from the filling.
        reels.Fillers = Fillers;
        // Taken from the first reel of the first group.
        hub.reelData_Voltaris = reels.vecReelGroup[0].vecReel[0].m_reelData;
        hub.voltaris = new G005_Voltaris(new Node(stage.Screen, "respin"), hub, reels);
        hub.voltarisCoinGroup = new G005_VoltarisCoinGroup(stage.View.NewLayer("locked-coins"), stage.View, hub);
    }
}
