/*
 * Builds the machine's objects and wires them to the hub and to the fields of the main game. The
 * order does two jobs: nodes made later come later in the drawing order, and several constructors
 * read hub fields that must be set by then. Hub, data, network and sounds therefore come first,
 * then the symbols and what stands around the reels, and last the feature games that use them.
 */
using static Kavora.Client.SoundSystemCommon_Slot;

namespace Kavora.Games.G038;

/// <summary>The whole screen of the machine, in drawing order.</summary>
public sealed partial class G038_SlotMainGame
{
    public G038_SlotMainGame(Node node)
        : base(node)
    {
        var stage = new SlotStage(node, "g038", reels: 5, VisibleRows, hidden: 2 * G038_GameManager.IGNORE_COUNT);
        var (screen, theme) = (stage.Screen, stage.Theme);
        var hub = g038gm = new G038_GameManager(new Node(screen, "logic"));
        Connect(hub, hub.gameData = new G038_GameData(hub.Node), hub.gameNetwork = new G038_Network(hub.Node));
        var sounds = hub.soundSystem = new G038_SoundSystem(new Node(screen, "sounds"));
        cues = sounds.MatchCues();

        // The symbol system goes before G038_PullReelManager, which reads its cells and the view's
        // pictures when it is built.
        hub.winSymbolSystem = new G038_WinSymbolSystem(hub.Node, stage.View, this);
        hub.winSymbolSystem.Serve(this);
        wins.Suspense.SoundEndsWithReel = true;
        hub.pullReelManager = new G038_PullReelManager(stage, hub);
        hub.moneyBowlManager = new G038_MoneyBowlManager(CollectPot.Beside(screen, VisibleRows, 142), theme, cues);
        hub.billionaireManager = new G038_BillionaireManager(stage, sounds);
        // One meter serves the main game and the hub. The lambda reads RunNowNum when it is asked,
        // not now.
        meter = hub.mapManager = Add(new G038_MapManager(stage, hub) { LitInReply = () => Lights.RunNowNum });
        // The sign stays hidden until G038_SlotFreeGame switches it on through the parent of name,
        // so the text has to remain a direct child of this node.
        var sign = new Node(screen, "game-sign") { Active = false }.Stands(new Place(410, 104, 460, 60), new Place(180, 440, 460, 60, .783f));
        var name = sign.Text("", 230, 30, new TextLook(30, Edge: 5), fit: 320);
        stage.Furnish(hub, "Machine_038");
        hub.jackpotLockManager = Add(new JackpotBetLocks(screen, hub, JACKPOT_SEGMENT, (amount, press) => new JackpotLock(amount, press))
        {
            LockSound = hub.soundSystemCommon_Slot.Entry(SlotCommonAudioSource.SE_Slot_Jplock),
            UnlockSound = hub.soundSystemCommon_Slot.Entry(SlotCommonAudioSource.SE_Slot_JPUnlock),
        });
        // The bowl was made without its flights. They must be set before diamonds are collected,
        // and before bAllCollectFinish is asked, since both go through this field.
        hub.moneyBowlManager.flights = new ArcFlights(screen, theme.Own("diamond-0"), 76);
        hub.diamondManager = new G038_DiamondManager(hub);
        hub.wildAddedManager = new G038_WildAddedManager(new ArcFlights(screen, theme.Own("cash-box"), 150), hub);

        // Its constructor seats the tycoon and reads the sounds, so billionaireManager and
        // soundSystem have to be on the hub already.
        chooseGame = new G038_SlotChooseGame(stage, this);
        var board = hub.showMatchManager = new MatchBoard(stage, (node, house, picked) => new G038_DiamondButton(node, house, picked));
        var boards = new FeatureBoards(screen, theme, hub) { Darkness = .8f, HoldAfterCut = new(1), SoundFades = 1 };
        hub.transitionsManager = new G038_TransitionsManager(stage);
        // The free and match games share one set of boards, and the free game also takes the
        // sign's label to write its title there.
        freeGame = new G038_SlotFreeGame(stage, this, boards, name);
        matchGame = new G038_SlotMatchGame(board, this, boards) { fWaitSendNextTime = 0 };
        hub.gameRule = RulePages.Explain(stage, hub, G038_Rules.Book);
    }
}
