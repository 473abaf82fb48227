using static Kavora.Client.SoundSystemCommon_Slot;
using Sound = Kavora.Games.G041.G041_SoundSystem.Sound;

namespace Kavora.Games.G041;

/// <summary>The whole screen of the machine, in drawing order.</summary>
public sealed partial class G041_SlotMainGame
{
    private static readonly int[] ARR_JACKPOT_SEGMENT_INDEX = [6, 7, 9, 12];

    public G041_SlotMainGame(Node node)
        : base(node)
    {
        var stage = new SlotStage(node, "g041", reels: 5, G041_GameManager.Rows, hidden: 2 * G041_GameManager.IGNORE_COUNT);
        var (screen, theme, view) = (stage.Screen, stage.Theme, stage.View);
        var logic = new Node(screen, "logic");
        var hub = g041_gameManager = new G041_GameManager(logic) { Stage = stage };
        slotGameManager = hub;
        slotStateBase = new SlotStateBase(logic);
        hub.gameData = new G041_GameData(logic);
        hub.gameNetworkBase = new G041_Network(logic, this) { slotGameData = hub.gameData, slotGameManager = hub };
        var sounds = hub.soundSystem = new G041_SoundSystem(new Node(screen, "sounds"));
        hub.reelMgr = ReelBuilder.TextReels(view);
        hub.reelData = hub.reelMgr.m_vecReel[0].m_reelData;
        hub.winSymbolSystemBase = hub.winSymbolSystem = new SlotWinSymbols(logic, view, hub, stepTime: 2);
        hub.wildCells = new G041_WildCells(hub);
        hub.suspense = new ReelSuspense(view, sounds.Entry(Sound.G041_G015_SE_C1ReadyHand).Source);
        hub.shake = new ScreenShake(new Node(logic, "shake"), view.Node);

        var mascot = StageKit.Mascot(
            screen, theme, "raccoon", G041_GameManager.Rows, () => hub.winSymbolSystem.Enabled || !hub.wildHitManager.isHitFinish).Place;
        mascot.Stands(new Place(1070, 408, 176, 176), new Place(4, 362, 176, 176, .55f));
        stage.Beside = new Node(screen, "beside").Fill();
        hub.mapManager = Add(new G041_MapManager(hub.Stage.Beside, hub) { Lit = () => hub.gameData.Progress.ProgressScreenLight.EndNowNum });
        hub.wildPanelManager = Add(new G041_WildPanelManager(screen, hub));
        g041_slotWheelGame = new G041_SlotWheelGame(new Node(screen, "wheel-game"), this);
        stage.Furnish(hub, "Machine_041", jackpotsOn: hub.JPGroup = new Node(screen, "jackpot-bars").Fill());
        hub.jackpotLockManager = Add(new JackpotBetLocks(screen, hub, ARR_JACKPOT_SEGMENT_INDEX)
        {
            LockSound = hub.soundSystemCommon_Slot.Entry(SlotCommonAudioSource.SE_Slot_Jplock),
            UnlockSound = hub.soundSystemCommon_Slot.Entry(SlotCommonAudioSource.SE_Slot_JPUnlock),
        });

        hub.forecastSystem = new G041_ForecastSystem(new Node(screen, "forecast").Fill(), hub);
        hub.wildHitManager = new G041_WildHitManager(new Node(screen, "wild-hits").Fill(), hub);
        hub.wildCollectManager = new G041_WildCollectManager(hub.wildHitManager.Node, hub);
        var boards = new FeatureBoards(screen, theme, hub);
        g041_slotWheelGame.Jackpot = boards.Add("jackpot", BoardStyle.Jackpot("hex-lantern") with
        {
            Caption = "slot_on_wheel",
            Sound = hub.soundSystem.Entry(G041_SoundSystem.Sound.G041_LSE_JPResult),
        });
        var cover = new SceneCover(PassageKit.Passage(screen, theme, "sky-free", "moth", 2, Plot.Flight), sounds.Entry(Sound.G041_G006_SE_HalvexPushA), 1.4f);
        Free = new G041_SlotFreeGame(new Node(screen, "free"), boards, this, cover);
        hub.gameRule = RulePages.Explain(stage, hub, G041_Rules.Book);
    }
}
