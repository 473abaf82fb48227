/*
 * Builds the scene of the machine and ties its parts together through one G003_GameManager. The
 * hub comes first, because most parts take it in their constructors and find each other through it
 * later. The order of the statements is therefore also an order of dependencies, not only of
 * drawing.
 */
namespace Kavora.Games.G003;

/// <summary>The whole screen of the machine, in drawing order.</summary>
public sealed partial class G003_SlotMainGame
{
    public G003_SlotMainGame(Node node)
        : base(node)
    {
        var stage = new SlotStage(node, "g003", MainReels, Rows);
        var (screen, theme, view) = (stage.Screen, stage.Theme, stage.View);
        SceneryKit.Arrange(stage.Scenery, StageKit.UprightTop(Rows), ceiling: 180);
        var logic = new Node(screen, "logic");
        var hub = g003_GameManager = new G003_GameManager(logic);
        Connect(hub, hub.gameData = new G003_GameData(logic), hub.gameNetwork = new G003_Network(logic));
        hub.soundSys = new G003_SoundSystem(new Node(screen, "sounds"));
        hub.reelMgr = ReelBuilder.TextReels(view);
        // The constructor fetches a sound from hub.soundSys, so the sound system has to be set by
        // now.
        hub.winSymbolSystemBase = hub.winSymbolAniSystem = new G003_WinSymbolSystem(logic, view, hub);
        hub.spriteStore = new G003_SpriteStore(stage, hub);

        var corner = screen.Box("mascot-corner", 0, 0, 1, 1).Stands(new Place(0, 0, 1280, 720), new Place(9, 70, 720, 1280, .8f));
        StageKit.Mascot(corner, theme, "mole", Rows, () => hub.winSymbolAniSystem.IsCelebrating).Teach(DrumRoll.Clips);
        hub.superBonusCtrl = new G003_UltraBonusCtrl(screen, theme);
        hub.rapidJpMgr = new G003_RapidJPManager(screen, theme, hub);
        hub.retrogemGame = new G003_RetrogemGame(stage, hub);
        hub.topJpMgr = new G003_TopJpManager(screen, view, hub);
        // The bar hangs on retrogemGame, so that has to exist first; the diamond flight reaches
        // the bar by this path.
        hub.retrogemGame.classicTopMgr = new G003_ClassicTopBarManager(screen);
        // G003_TopJpManager makes the jackpot-boards node, so the lookup finds it only after
        // topJpMgr is built.
        hub.winSymbolAniSystem.AddFlights(screen.Child("jackpot-boards")!);
        stage.Furnish(hub, "Machine_003", hasJackpots: false, jackpotsOn: screen.Child("jackpot-boards"));

        hub.panelManager = new G003_PanelManager(screen, theme, hub);
        FreeGames = new G003_SlotFreeGame(new Node(screen, "free-game"), hub);
        _rapid = new G003_SlotRapidGame(hub);
        hub.gameRule = RulePages.Explain(stage, hub, G003_Rules.Book);
    }
}
