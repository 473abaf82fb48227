/*
 * Builds the machine's node tree and connects its parts in a single constructor. The hub is made
 * first and passed on, and each part is stored in it as soon as it exists. The order therefore
 * matters twice: for what is drawn over what, and for what a later constructor can already find in
 * the hub.
 */
using Sound = Kavora.Games.G033.G033_SoundSystem.Sound;

namespace Kavora.Games.G033;

/// <summary>The whole screen of the machine, in drawing order.</summary>
public sealed partial class G033_SlotMainGame
{
    private static readonly int[] JACKPOT_SEGMENT = [6, 7, 9, 12];

    public G033_SlotMainGame(Node node)
        : base(node)
    {
        (iReelWinFacePos_0, iReelWinFacePos_1, iReelWinFacePos_2) = (WoodSymbols.Above, WoodSymbols.Above + 1, WoodSymbols.Above + 2);
        var stage = new SlotStage(node, "g033", WoodSymbols.Reels, Rows, hidden: 2 * WoodSymbols.Above);
        var (screen, theme, view) = (stage.Screen, stage.Theme, stage.View);
        var logic = new Node(screen, "logic");
        var hub = new G033_GameManager(logic) { slotMainGame = this };
        Connect(hub, hub.gameData = new G033_GameData(logic), hub.gameNetwork = new G033_Network(logic));
        // Must stand before the jackpot bars, which fetch their lock and unlock sounds from it
        // while they are built.
        hub.soundSystem = new G033_SoundSystem(new Node(screen, "sounds"));
        hub.reelMgr = ReelBuilder.TextReels(view);
        hub.winSymbolSystem = new G033_WinSymbolSystem(logic, view, hub);
        hub.winSymbolSystemBase = hub.winSymbolSystem.Wins;

        var side = stage.Beside = new Node(screen, "side").Fill();
        // The celebration is asked for through a lambda, so the mascot sees its present state and
        // not that at building time.
        StageKit.Mascot(side, theme, "sprigglet-figure", Rows, () => hub.winSymbolSystem.Wins.IsCelebrating);
        StageKit.Chest(side, theme, Rows);
        hub.wordMapManager = Add(new G033_WordMapManager(side, theme, hub));
        hub.slotWheelGame = new G033_SlotWheelGame(stage, hub);
        // Its constructor also fills hub.freeGameManager, which is therefore not set here.
        hub.slotFreeGame = new G033_SlotFreeGame(screen, theme, hub);
        hub.slotSpecialGame = new G033_SlotSpecialGame(stage, hub);

        stage.Furnish(hub, "Machine_033");
        hub.jackpotLockManager = Add(new JackpotBetLocks(screen, hub, JACKPOT_SEGMENT)
        {
            LockSound = hub.soundSystem.Entry(Sound.G033_G019_SE_Jplock),
            UnlockSound = hub.soundSystem.Entry(Sound.G033_G019_SE_JPUnlock),
        });
        // The finds of the mushroom bonus fly on this manager's node, which they look up at the
        // moment of flight.
        hub.tipManager = new G033_TipManager(stage, hub);
        hub.panelManager = new G033_PanelManager(screen, theme, hub);
        hub.uiManager = new G033_UiManager(stage, hub);
        hub.gameRule = RulePages.Explain(stage, hub, G033_Rules.Book);
    }
}
