using static Kavora.Client.SoundSystemCommon_Slot;
using Sound = Kavora.Games.G038.G038_SoundSystem.Sound;

namespace Kavora.Games.G038;

/// <summary>The whole screen of the machine, in drawing order.</summary>
public sealed partial class G038_SlotMainGame
{
    public G038_SlotMainGame(Node node)
        : base(node)
    {
        var stage = new SlotStage(node, "g038", reels: 5, VisibleRows);
        var (screen, theme) = (stage.Screen, stage.Theme);
        var hub = g038gm = new G038_GameManager(new Node(screen, "logic"));
        Connect(hub, hub.gameData = new G038_GameData(hub.Node), hub.gameNetwork = new G038_Network(hub.Node));
        var sounds = hub.soundSystem = new G038_SoundSystem(new Node(screen, "sounds"));
        cues = sounds.MatchCues();

        new MatchWinSymbols(hub.Node, stage.View, this).Serve(this);
        hub.billionaireManager = new G038_BillionaireManager(screen, theme);
        hub.moneyBowlManager = new G038_MoneyBowlManager(Hoard.Beside(screen, VisibleRows, 142), theme, cues);
        meter = Add(new G038_MapManager(stage, hub, cues) { Lit = () => Lights.EndNowNum });
        stage.Furnish(hub, "Machine_038");
        hub.jackpotLockManager = Add(new JackpotBetLocks(screen, hub, JACKPOT_SEGMENT, (amount, press) => new JackpotLock(amount, press))
        {
            LockSound = hub.soundSystemCommon_Slot.Entry(SlotCommonAudioSource.SE_Slot_Jplock),
            UnlockSound = hub.soundSystemCommon_Slot.Entry(SlotCommonAudioSource.SE_Slot_JPUnlock),
        });
        hub.moneyBowlManager.flights = new BowFlights(screen, theme.Own("diamond-0"), 76);
        var boxes = new BowFlights(screen, theme.Own("cash-box"), 150);

        chooseGame = new G038_SlotChooseGame(screen, theme, this);
        var board = new MatchBoard(screen, theme, new MatchLook("sky-match", "diamond-0", null, "tycoon-figure", "bowl-3"));
        var boards = new FeatureBoards(screen, theme, hub);
        freeGame = new G038_SlotFreeGame(stage, this, boards, boxes)
        {
            interlude = SceneCover.Passage(screen, theme, "sky-free", "tycoon", 3.4f, sounds.Entry(Sound.G038_LES_FreeGame_CutSense)),
        };
        matchGame = new G038_SlotMatchGame(board, this, boards)
        {
            interlude = SceneCover.Passage(screen, theme, "sky-match", "bowl-3", 2.6f, sounds.Entry(Sound.G038_LSE_JackpotMatch_CutSence)),
            fWaitSendNextTime = 0,
        };
        hub.gameRule = RulePages.Explain(stage, hub, G038_Rules.Book);
    }
}
