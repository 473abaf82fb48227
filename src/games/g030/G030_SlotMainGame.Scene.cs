/*
 * Builds the machine's object graph: the stage, the hub with its data, network and sounds, then
 * the reels, side figures, jackpots and the feature games. The hub is the shared meeting point,
 * and each part is stored in one of its fields so that the others can find it. Order counts,
 * because later constructors read hub fields that earlier lines filled. The stage is furnished
 * once the four feature games are in the hub, and the panel manager and rule pages follow.
 */
using Sound = Kavora.Games.G030.G030_SoundSystem.Sound;

namespace Kavora.Games.G030;

/// <summary>The whole screen of the machine, in drawing order.</summary>
public sealed partial class G030_SlotMainGame
{
    private static readonly int[] JackpotSegments = [6, 9, 12];

    public G030_SlotMainGame(Node node)
        : base(node)
    {
        (iReelWinFacePos_0, iReelWinFacePos_1, iReelWinFacePos_2) = (PondSymbols.Above, PondSymbols.Above + 1, PondSymbols.Above + 2);
        // Counts the hidden faces on both sides of the window: three above and three below make
        // six.
        var stage = new SlotStage(node, "g030", PondSymbols.Reels, Rows, hidden: 2 * PondSymbols.Above);
        var (screen, theme, view) = (stage.Screen, stage.Theme, stage.View);
        var logic = new Node(screen, "logic");
        // The hub goes into g030gm first, since the Hub property of this class only returns that
        // field.
        var hub = g030gm = new G030_GameManager(logic) { mainGame = this };
        Connect(hub, hub.gameData = new G030_GameData(logic), hub.gameNetwork = new G030_Network(logic));
        hub.soundSystem = new G030_SoundSystem(new Node(screen, "sounds"));
        hub.reelMgr = ReelBuilder.TextReels(view);
        // One object serves both fields. Its constructor takes hub.reelMgr and entries of
        // hub.soundSystem, so both must be set before this line.
        hub.winSymbolSystemBase = hub.winSymbolAniSystem = new G030_WinSymbolSystem(logic, view, hub);

        var side = new Node(screen, "side").Fill();
        StageKit.Mascot(side, theme, "frog-figure", Rows, () => hub.winSymbolAniSystem.Enabled);
        StageKit.Chest(side, theme, Rows);
        hub.collectManager = Add(new G030_CollectManager(side, hub, theme));
        AddJackpots(screen, hub);
        // One counter is shared by the three free games; each is given the same object.
        var pots = new PotCounter(new Node(screen, "pots").Fill(), theme);
        hub.freeGame = new G030_SlotFreeGame(screen, hub, theme, pots);
        hub.megaFreeGame = new G030_MegaFreeGame(screen, hub, theme, pots);
        hub.superFreeGame = new G030_SuperFreeGame(screen, hub, theme, pots);
        hub.classicGame = new G030_ClassicGame(stage, hub);

        stage.Furnish(hub, "Machine_030", hasJackpots: false);
        var superPassage = stage.PassageTo(SlotStage.SuperFreeGames);
        superPassage.Heard = [(0, nameof(G030_SoundSystem.Sound.G030_SE_ClassicCutSence))];
        superPassage.Lasts = superPassage.LastsHome = new WayTime(.95f, 2.15f);
        hub.panelManager = new G030_PanelManager(stage, hub, side);
        hub.gameRule = RulePages.Explain(stage, hub, G030_Rules.Book);
    }

    private void AddJackpots(Node screen, G030_GameManager hub)
    {
        // The list runs opposite to the order in which ThreeJackpots gives the amounts, so an
        // index here doesn't match an index there.
        hub.gameJpManager = new SlotGameJpManager(new Node(screen, "jackpot-manager"))
        {
            list_JpNumAni = [.. JackpotKit.ThreeJackpots(screen).Reverse().Select(amount => new NumberAnimation_GameJp_UGUI(amount.Node))],
        };
        hub.jackpotLockManager = Add(new JackpotBetLocks(screen, hub, JackpotSegments, static (amount, press) => new G030_JackpotLock(amount, press))
        {
            LockSound = hub.soundSystem.Entry(Sound.G030_G019_SE_Jplock),
            UnlockSound = hub.soundSystem.Entry(Sound.G030_G019_SE_JPUnlock),
        });
    }
}
