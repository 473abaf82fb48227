/*
 * Puts the machine together once, in its constructor: the stage and hub first, then reels, win
 * display, boards and features, each stored on the hub where the others find it. Nodes are drawn
 * in the order they are made, so moving a line can change what covers what. Moving one can also
 * break a part that reads another from the hub while it is being built.
 */
namespace Kavora.Games.G009;

/// <summary>The whole screen of the machine, in drawing order.</summary>
public sealed partial class G009_SlotMainGame
{
    public G009_SlotMainGame(Node node)
        : base(node)
    {
        var stage = new SlotStage(node, "g009", reels: 5, Rows);
        var (screen, theme, view) = (stage.Screen, stage.Theme, stage.View);
        theme.Golden.Add((int)G009_SymbolEnum.INGOT_HIGH);
        var logic = new Node(screen, "logic");
        // Both the local and g009gm are set here, because Hub reads g009gm and the property
        // Sounds, used a few lines below, goes through Hub.
        var hub = g009gm = new G009_GameManager(logic) { soundSystem = new G009_SoundSystem(new Node(screen, "sounds")) };
        Connect(hub, hub.gameData = new G009_GameData(logic), new G009_Network(logic));
        hub.reelMgr = ReelBuilder.TextReels(view);
        hub.winSymbolSystemBase = hub.winSymbolSystem = new G009_WinSymbolSystem(logic, stage, hub);
        Suspense = new ReelSuspense(view, Sounds.Entry(G009_SoundSystem.Sound.G009_LSE_ReadyHand).Source);
        // The range runs from 3 to 12 and, as a Range leaves out its end, covers TREE to TEN: the
        // plain symbols, without lion, god or ingots.
        var board = new CoinGrid(view, theme, hub.BoardIngots, (int)G009_SymbolEnum.TREE..(int)G009_SymbolEnum.INGOT_HIGH, hub.Ingots.IsCoin);
        StageKit.Mascot(screen, theme, "lion-left", Rows, () => hub.winSymbolSystem.Enabled);
        AddSecondLion(screen, theme);
        var onBoard = new Node(screen, "signs").Fill();
        stage.Furnish(hub, "Machine_009");
        var signs = new G009_VoltarisUICtrl(screen, onBoard, theme, hub);
        // Made before the panel manager, whose constructor hooks its boards to the special game's
        // Close.
        hub.specialGame = new G009_SpecialGame(new Node(screen, "lion-dance").Fill(), theme, hub);
        // The node is made ahead of the boards so that the rockets fly below them, though the
        // transition manager that fills it comes last.
        var fireworks = new Node(screen, "fireworks").Fill();
        hub.panelManager = new G009_PanelManager(new FeatureBoards(screen, theme, hub), theme, hub);
        hub.freeGame = new G009_SlotFreeGame(new Node(screen, "free"), hub.panelManager);
        hub.voltaris = new G009_Voltaris(new Node(screen, "respin"), hub, board, signs);
        hub.voltarisIngotGroup = new G009_VoltarisIngotGroup(board, hub);
        hub.mainUICtrl = new G009_UICtrl(logic, stage);
        hub.m_TransitionManager = new G009_TransitionManager(fireworks, theme);
        hub.gameRule = RulePages.Explain(stage, hub, G009_Rules.Book);
    }

    private void AddSecondLion(Node screen, SlotTheme theme)
    {
        var picture = World.Art[theme.Own("lion-right")];
        // Keeps the picture's proportions at a width of 164: one of 200 by 300 becomes 246 high.
        // Both places subtract the height, enlarged by 1.2 when upright, so the feet stay at 574
        // or 530 whatever the picture.
        float height = 164 * picture.Height / picture.Width;
        var place = screen.Box("second-lion", 0, 0, 1, 1)
            .Stands(new Place(1108, 574 - height, 164, height), new Place(440, 530 - height * 1.2f, 164, height, 1.2f));
        var figure = place.Figure(picture.Name, 0, 0, 164);
        figure.TurnAbout(82, height);
        _ = new Mascot(figure, picture, () => Hub.winSymbolSystem.Enabled);
    }
}
