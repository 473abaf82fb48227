/*
 * Builds the machine's screen and fills the hub with its parts. The constructor starts with the
 * hub, its data, network and sounds, goes on to the cells, and then to the features and panels,
 * which take the hub and in some cases the view that AddCells returns. Nodes come to the screen in
 * the order of these calls, so moving a call can change what lies on top.
 */
using Sound = Kavora.Games.G011.G011_SoundSystem.Sound;

namespace Kavora.Games.G011;

/// <summary>The whole screen of the machine, in drawing order.</summary>
public sealed partial class G011_SlotMainGame
{
    /// <summary>A cell cuts its symbol off, so symbols are smaller than a row.</summary>
    private const float SymbolHeight = 91;

    public G011_SlotMainGame(Node node)
        : base(node)
    {
        var stage = new SlotStage(node, "g011", CellColumns.Columns, CellColumns.Rows);
        var (screen, theme) = (stage.Screen, stage.Theme);
        theme.Golden.Add(G011_GameManager.HighCoin);
        var logic = new Node(screen, "logic");
        var hub = g011gm = new G011_GameManager(logic);
        Connect(hub, hub.gameData = new G011_GameData(logic), hub.gameNetwork = new G011_Network(logic));
        hub.soundSystem = new G011_SoundSystem(new Node(screen, "sounds"));

        // What works on cells further down needs this view, because stage.View still holds the
        // faces of the strips.
        var view = AddCells(stage, hub);
        hub.winSymbolSystemBase = hub.winSymbolAniSystem = new G011_WinSymbolSystem(logic, view, hub);
        _suspense = new ReelSuspense(view, hub.soundSystem.Entry(Sound.G011_LSE_ReadyHand).Source) { SoundEndsWithReel = true };
        hub.green = new VillageGreen(stage, hub);
        hub.voltaris = new G011_Voltaris(stage, hub, view);
        hub.freeGame = new G011_SlotFreeGameMgr(screen, hub, theme);
        hub.mapGame = new G011_MapGameMgr(screen, hub, theme);

        stage.Furnish(hub, "Machine_011");
        hub.tfJpGroup = screen.Child("jackpots")!;
        hub.footMarkMgr = new G011_FootMarkMgr(screen, hub, view, theme);
        hub.mapGame.AddFlights(screen);
        hub.housePanel = new G011_CollectBonusPanelMgr(screen, hub, theme);
        hub.panelManager = new G011_PanelManager(screen, hub, theme);
        hub.gameRule = RulePages.Explain(stage, hub, G011_Rules.Book);
    }

    /// <summary>Cells take the place of the strips; the answer shows their symbols to whatever lifts them out.</summary>
    private static ReelsView AddCells(SlotStage stage, G011_GameManager hub)
    {
        var symbols = stage.View.Symbols with { Pictures = stage.Theme.Symbols(SymbolHeight), Plates = stage.Theme.Plates(SymbolHeight) };
        var view = stage.View with { Symbols = symbols };
        var strips = view.Node.Child("window")!;
        var cells = CellKit.Cells(view, stage.Theme);
        // Taken over before the strips are destroyed, so that the cells are drawn at the same
        // depth.
        cells.Node.SiblingIndex = strips.SiblingIndex;
        strips.DestroyNow();
        hub.reelMgr = ReelBuilder.TextCells(cells, ReelPace.Normal with { First = 18 });
        hub.reelMgr.Fillers = 3..13;
        // Symbol ids are the indexes of the pictures; the die and the coins are picked out as
        // special.
        hub.reelData.m_vecSpecialSymbol = [.. Enumerable.Range(0, symbols.Pictures.Length).Where(id => id == Scatter || hub.IsCoin(id))];
        hub.reelData.m_vecSpecialSymbolAddOrder = hub.listCoinAddOrder_BG;
        // A cell carries a list of faces, and the last one stands for the cell, so Faces becomes
        // one array per column, indexed by row.
        return view with { Faces = [.. cells.Faces.Select(column => column.Select(cell => cell[^1]).ToArray())] };
    }
}
