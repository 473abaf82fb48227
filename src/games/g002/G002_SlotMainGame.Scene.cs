namespace Kavora.Games.G002;

/// <summary>The whole screen of the machine, in drawing order.</summary>
public sealed partial class G002_SlotMainGame
{
    public G002_SlotMainGame(Node node)
        : base(node)
    {
        var stage = new SlotStage(node, "g002", MainReels, VisibleRows);
        var (screen, theme, view) = (stage.Screen, stage.Theme, stage.View);
        var logic = new Node(screen, "logic");
        var hub = m_G002_GameManager = new G002_GameManager(logic);
        Connect(hub, hub.m_G02_GameData = new G002_GameData(logic), hub.gameNetwork = new G002_Network(logic));
        hub.soundSys = new G002_SoundSystem(new Node(screen, "sounds"));
        hub.reelMgr = ReelBuilder.TextReels(view);
        hub.winSymbolSystemBase = hub.winSymbolAniSystem = new G002_WinSymbolAniSystem(logic, view, hub, theme);
        StageKit.Mascot(screen, theme, "peacock", VisibleRows, () => hub.winSymbolAniSystem.Enabled);
        var jackpots = _coins = new G002_Special_JpGame(new Node(screen, "jackpot-game").Fill(), stage);
        var panel = new Node(screen, "jackpots-and-bowl").Fill();
        hub.jpPanelAndBowl = new G002_JpPanelAndBowl(panel, theme);
        stage.Furnish(hub, "Machine_002", jackpotsOn: panel);
        (hub.m_rtBarTopGame, hub.m_rtBarBottomGame) = (hub.barTopGame.Node, hub.barBottomGame.Node);
        hub.m_sprDarkBG = new Image(new Node(screen, "dark").Fill(), theme.World.Art.White) { Color = new Color(0, 0, 0, .5f), Enabled = false };
        jackpots.AddCoins(screen, theme);
        var boards = new FeatureBoards(screen, theme, hub);
        FreeGames = new G002_SlotFreeGame(new Node(screen, "free-game"), boards, theme, hub);
        jackpots.AddBoard(boards, theme);
        hub.transtionCtrl = CarpetCurtain.Build(screen, theme);
        hub.gameRule = RulePages.Explain(stage, hub, G002_Rules.Book);
    }
}
