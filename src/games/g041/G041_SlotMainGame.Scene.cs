/*
 * Builds the machine's screen and fills the hub, through which all parts find each other. The
 * order of the steps matters twice: nodes are drawn in the order they stand in, and many
 * constructors read what the hub was given before. Stage, data, network and sounds therefore come
 * first, then the reels, the layers behind them, the layers over them, and last the locks, boards
 * and free games.
 */
using static Kavora.Client.SoundSystemCommon_Slot;
using Sound = Kavora.Games.G041.G041_SoundSystem.Sound;

namespace Kavora.Games.G041;

/// <summary>The whole screen of the machine, in drawing order.</summary>
public sealed partial class G041_SlotMainGame
{
    /// <summary>
    /// Places of bets, counted from 1: at the seventh bet the first two bars are open, and the
    /// others wait for the ninth and the twelfth.
    /// </summary>
    private static readonly int[] ARR_JACKPOT_SEGMENT_INDEX = [6, 7, 9, 12];

    public G041_SlotMainGame(Node node)
        : base(node)
    {
        var stage = new SlotStage(node, "g041", reels: 5, G041_GameManager.Rows, hidden: 2 * G041_GameManager.IGNORE_COUNT);
        var (screen, theme, view) = (stage.Screen, stage.Theme, stage.View);
        var logic = new Node(screen, "logic");
        // Stage is set at once, since the faces, the map and other parts read it in their
        // constructors.
        var hub = g041_gameManager = new G041_GameManager(logic) { Stage = stage, mainGame = this };
        Connect(hub, hub.gameData = new G041_GameData(logic), hub.gameNetwork = new G041_Network(logic, this));
        var sounds = hub.soundSystem = new G041_SoundSystem(new Node(screen, "sounds"));
        hub.reelMgr = ReelBuilder.TextReels(view);
        hub.reelFaces = [.. view.Faces.Select(reel => reel.Select(face => new G041_ReelFaceTail(face, hub)).ToArray())];
        // Both sides are flattened reel by reel in the same order, so each cell's node meets its
        // own face.
        _decorations = view.Faces.SelectMany(reel => reel).Zip(hub.reelFaces.SelectMany(reel => reel))
            .ToDictionary(pair => pair.First.Node, pair => pair.Second);
        foreach (var face in hub.reelMgr.m_vecReel.SelectMany(reel => reel.m_vecReelFace))
        {
            // Every face of the reels must have its node in the table, or this lookup throws.
            face.Beside = _decorations[face.Node].Trail;
        }

        hub.winSymbolSystemBase = hub.winSymbolSystem = new G041_WinSymbolSystem(logic, hub);
        hub.suspense = new ReelSuspense(view, sounds.Entry(Sound.G041_G015_SE_C1ReadyHand).Source) { SoundEndsWithReel = true };

        // Behind the reels: the masks darken all of it that comes before them.
        var beside = stage.Beside = BehindReels("beside");
        var panels = BehindReels("panels");
        var surroundings = BehindReels("surroundings");
        var lights = BehindReels("lights");
        hub.maskManager = new G041_MaskManager(surroundings, view);
        // The condition reads wildHitManager only when it is asked; that manager is made further
        // down.
        StageKit.Mascot(beside, theme, "raccoon", G041_GameManager.Rows, () => hub.winSymbolSystem.IsCelebrating || !hub.wildHitManager.isHitFinish)
            .Place.Stands(new Place(1070, 408, 176, 176), new Place(20, 284, 176, 176, .98f));
        hub.mapManager = Add(new G041_MapManager(beside, hub) { LitInReply = () => hub.gameData.Progress.ProgressScreenLight?.EndNowNum });
        hub.uiManager = new G041_UiManager(beside, panels, hub);

        var raised = new Node(screen, "raised-panels").Fill();
        hub.wildPanelManager = Add(new G041_WildPanelManager(panels, raised, hub));
        var over = new Node(screen, "over-reels").Fill();
        hub.forecastSystem = new G041_ForecastSystem(over, lights, hub);
        hub.wildHitManager = new G041_WildHitManager(over, lights, hub);
        hub.wildCollectManager = new G041_WildCollectManager(over, hub);
        g041_slotWheelGame = new G041_SlotWheelGame(new Node(screen, "wheel-game"), hub);
        stage.Furnish(hub, "Machine_041");
        hub.jackpotLockManager = Add(new G041_JackpotLockManager(screen, hub, ARR_JACKPOT_SEGMENT_INDEX)
        {
            LockSound = hub.soundSystemCommon_Slot.Entry(SlotCommonAudioSource.SE_Slot_Jplock),
            UnlockSound = hub.soundSystemCommon_Slot.Entry(SlotCommonAudioSource.SE_Slot_JPUnlock),
        });
        // Needs the sound system, as the boards take their styles and sounds while they are built.
        hub.panelManager = new G041_PanelManager(new FeatureBoards(screen, theme, hub) { Darkness = .8f, HoldAfterCut = new(1), SoundFades = 1 }, hub);
        FreeGames = new G041_SlotFreeGame(new Node(screen, "free"), hub);
        hub.gameRule = RulePages.Explain(stage, hub, G041_Rules.Book);

        // Each new layer takes the reels' own place and pushes them one up, so later layers lie
        // over earlier ones but still below the reels. The order is beside, panels, surroundings,
        // lights, reels; the dark of surroundings thus covers the first two and leaves the lights
        // bright.
        Node BehindReels(string name) => new Node(screen, name) { SiblingIndex = view.Node.SiblingIndex }.Fill();
    }
}
