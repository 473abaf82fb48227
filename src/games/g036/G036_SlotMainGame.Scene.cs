/*
 * Builds the machine's node tree and managers in the constructor and stores the managers in the
 * hub, through which they reach one another. Child nodes are created in drawing order, so moving a
 * line can change what covers what. Order matters for dependencies too: many constructors receive
 * the hub while members assigned further down are still unset, so they must not read those yet.
 */
using static Kavora.Games.G036.G036_GameManager;
using Sound = Kavora.Games.G036.G036_SoundSystem.Sound;

namespace Kavora.Games.G036;

/// <summary>The whole screen of the machine, in drawing order.</summary>
public sealed partial class G036_SlotMainGame
{
    /// <summary>Narrow enough for the leaderboard.</summary>
    private const float CellWidth = 136;

    private const float SymbolHeight = 94;
    private const int FirstFiller = 7;
    /// <summary>
    /// Ends the filler range and is itself left out: 7..15 covers 7 to 14.
    /// </summary>
    private const int AfterFiller = 15;

    public G036_SlotMainGame(Node node) : base(node)
    {
        var stage = new SlotStage(node, "g036", Columns, G036_GameManager.Rows, cellWidth: CellWidth, hidden: -G036_GameManager.Rows);
        var (screen, theme) = (stage.Screen, stage.Theme);
        var logic = new Node(screen, "logic");
        var hub = Hub = new G036_GameManager(logic) { mainGame = this };
        Connect(hub, hub.gameData = new G036_GameData(logic), hub.gameNetwork = new G036_Network(logic, hub));
        hub.soundSystem = new G036_SoundSystem(new Node(screen, "sounds"));
        hub.battleEventManager = new G036_BattleEventManager(new Node(screen, "clock"), hub);

        // The reel manager is built from the cells, so the callback puts it into the hub.
        hub.cells = new MainCells(stage.View, theme, SymbolHeight, FirstFiller..AfterFiller, cells => hub.reelMgr = ReelBuilder.TextCells(cells));
        hub.panelManager = new G036_PanelManager(new Node(screen, "tournament").Fill(), hub, stage);
        // The condition is a lambda because the win symbol system is assigned further down;
        // reading it here directly would come too early.
        StageKit.Mascot(screen, theme, "dragon-flying", G036_GameManager.Rows, () => hub.winSymbolSystemBase.Enabled).Place
            .Stands(new Place(1038, 392, 176, 149, 1.3f), new Place(340, 273, 176, 149, 1.05f));
        hub.jackpotLockManager = new G036_JackpotLockManager(screen, hub);
        hub.topMessageBarManager = new G036_TopMessageBarManager(new Node(screen, "message-bar").Fill(), hub, theme);
        hub.RankManager = new G036_RankManager(new Node(screen, "leaderboard").Fill(), hub, theme);
        hub.winSymbolSystemBase = hub.winSymbolAniSystem = new G036_WinSymbolSystem(logic, hub, theme, new Node(screen, "air").Fill());
        Suspense = new ReelSuspense(stage.View, hub.soundSystem.Entry(Sound.G036_G023_SE_ReadyHand).Source);
        hub.freeGame = new G036_SlotFreeGame(new Node(screen, "free-game"), hub);
        hub.superFreeGame = new G036_SuperFreeGame(new Node(screen, "super-free-game"), hub);
        hub.betManager = new G036_BetManager(new Node(screen, "bet-choice").Fill(), hub, theme);

        stage.Furnish(hub, "Machine_036", hasJackpots: false, jackpotsOn: screen.Child("jackpots"));
        // Added after the bet choice and the stage's furnishings, so this node comes later in the
        // screen than they do.
        hub.panelManager.AddPanels(new Node(screen, "panels").Fill());
        hub.gameRule = RulePages.Explain(stage, hub, G036_Rules.Book);
    }
}
