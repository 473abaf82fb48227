/*
 * Builds the machine in one constructor and enters its parts in the hub, through which they find
 * each other later. The order carries meaning: it sets what is drawn over what, and several parts
 * read hub fields while they are made, as the panel manager does with the sounds.
 */
using Sound = Kavora.Games.G032.G032_SoundSystem.Sound;

namespace Kavora.Games.G032;

/// <summary>The whole screen of the machine, in drawing order.</summary>
public sealed partial class G032_SlotMainGame
{
    private static readonly int[] JACKPOT_SEGMENT = [6, 7, 9, 12];

    public G032_SlotMainGame(Node node)
        : base(node)
    {
        var stage = new SlotStage(node, "g032", reels: 5, Rows);
        var (screen, theme, view) = (stage.Screen, stage.Theme, stage.View);
        var logic = new Node(screen, "logic");
        // Hub and its sounds are set before all else, since Sounds reads through Hub further down.
        var hub = Hub = new G032_GameManager(logic) { slotMainGame = this, soundSystem = new G032_SoundSystem(new Node(screen, "sounds")) };
        Connect(hub, hub.gameData = new G032_GameData(logic), hub.gameNetwork = new G032_Network(logic, hub));
        hub.reelMgr = ReelBuilder.TextReels(view);
        hub.winSymbolSystemBase = hub.winSymbolSystem = new G032_WinSymbolSystem(logic, view, hub);
        // Suspense picks one of these two by bScatterFocus, each with a sound of its own.
        _scatterSuspense = new ReelSuspense(view, Sounds.Entry(Sound.G032_G008_SE_ReadyHand).Source);
        _featureSuspense = new ReelSuspense(view, Sounds.Entry(Sound.G032_G011_LSE_ReadyHand).Source) { Frame = "slot-kit/win-frame" };
        hub.winSymbolSystemCR = new G032_WinSymbolSystemCR(screen, theme, hub);
        // Puts the board right above the reels, whatever was made in between.
        hub.winSymbolSystemCR.Node.SiblingIndex = view.Node.SiblingIndex + 1;
        hub.uiManager = new G032_UiManager(stage, hub.winSymbolSystemCR.Node);
        var boxes = new RespinBoxes(stage);
        hub.zuveVeVudazCtrl = new G032_ZuveVeVudazCtrl(stage, hub);
        // Made here for its place in the drawing order, though only the free games below use it.
        var wilds = new BuffWilds(screen, view);
        stage.Furnish(hub, "Machine_032");
        hub.jpBarManager = Add(new JackpotBetLocks(screen, hub, JACKPOT_SEGMENT)
        {
            LockSound = Sounds.Entry(Sound.G032_G019_SE_Jplock),
            UnlockSound = Sounds.Entry(Sound.G032_G019_SE_JPUnlock),
        });
        var flights = Flights.Over(screen, Flights.Evenly);
        hub.panelManager = new G032_PanelManager(screen, theme, hub);
        hub.slotFreeGame = new G032_SlotFreeGame(new Node(screen, "free"), hub.Boards, hub, wilds);
        hub.slotCoinsRespinGame = new G032_SlotCoinsRespinGame(new Node(screen, "respin"), hub, boxes, flights);
        hub.gameTransition = stage.PassageTo(SlotStage.Respin);
        hub.gameRule = RulePages.Explain(stage, hub, G032_Rules.Book);
    }
}
