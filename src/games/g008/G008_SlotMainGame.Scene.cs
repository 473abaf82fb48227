/*
 * Builds the machine in one constructor: first the stage and the hub g008gm, then the parts, which
 * are stored on the hub. The parts reach one another through the hub, so a constructor can read
 * only what a line above it has stored there. Moving a line therefore changes what later parts
 * find as well as the drawing order.
 */
namespace Kavora.Games.G008;

/// <summary>The whole screen of the machine, in drawing order.</summary>
public sealed partial class G008_SlotMainGame
{
    private const int MainReels = 5;

    public G008_SlotMainGame(Node node)
        : base(node)
    {
        var stage = new SlotStage(node, "g008", MainReels, VisibleRows);
        var (screen, theme, view) = (stage.Screen, stage.Theme, stage.View);
        G008_WinSymbolSystem.TeachLily(theme);
        // The common parent of the main reels, which the respin switches on and off as one.
        var mainReels = view.Reels[0].Parent!;
        var logic = new Node(screen, "logic");
        var hub = g008gm = new G008_GameManager(logic);
        Connect(hub, hub.gameData = new G008_GameData(logic), new G008_Network(logic));
        hub.soundSys = new G008_SoundSystem(new Node(screen, "sounds"));
        hub.reelMgr = ReelBuilder.TextReels(view);
        var freeReels = new JoinedReels(view, theme);
        hub.freeGame = new G008_FreeGame(new Node(screen, "free-game"), hub, freeReels, mainReels);
        hub.winSymbolSystemBase = hub.winSymbolAniSystem = new G008_WinSymbolSystem(logic, view, freeReels, hub);
        Suspense = new ReelSuspense(view, hub.soundSys.Entry(G008_SoundSystem.Sound.ReadyHand).Source);
        hub.voltaris = new G008_Voltaris(new Node(screen, "respin"), hub, stage, mainReels);
        StageKit.Mascot(screen, theme, "frog-king", VisibleRows, () => hub.winSymbolAniSystem.Enabled);
        StageKit.Chest(screen, theme, VisibleRows);
        StartSign.Add(stage, node.World.Art[theme.Own("coin")]);
        // Coins and signs of the respin go through vtxUICtrl, so no respin may start before this
        // is set.
        hub.voltaris.vtxUICtrl = new G008_VoltarisUICtrl(screen, hub, stage);
        stage.Furnish(hub, "Machine_008");
        hub.mainUICtrl = new G008_UICtrl(new Node(screen, "boards").Fill(), stage, hub);
        hub.gameRule = RulePages.Explain(stage, hub, G008_Rules.Book);
    }
}
