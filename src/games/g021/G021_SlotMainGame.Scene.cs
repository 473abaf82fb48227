/*
 * Builds the machine's node tree and fills the hub's fields, all within the constructor. The order
 * matters, because many parts read the hub while they are being made: the hub comes first, then
 * data, network and sounds, then the base reels and their win system. AddSides and AddTwins run
 * inside the initializer of the UI manager and supply the meter, the map and the feature games.
 * Map, wheel, boards, flights and passages follow, and the rule pages come last.
 */
namespace Kavora.Games.G021;

/// <summary>The whole screen of the machine, in drawing order.</summary>
public sealed partial class G021_SlotMainGame
{
    private const int MainReels = 5;
    private const int VisibleRows = G021_GameManager.Rows;

    public G021_SlotMainGame(Node node)
        : base(node)
    {
        // The faces before this index lie hidden above the window, so the four visible rows are
        // Above to Above + 3.
        const int Above = G021_WinSymbolSystem.FirstVisibleFace;
        (iReelWinFacePos_0, iReelWinFacePos_1, iReelWinFacePos_2, iReelWinFacePos_3) = (Above, Above + 1, Above + 2, Above + 3);
        // Twice Above leaves as many hidden faces below the window as above it.
        var stage = new SlotStage(node, "g021", MainReels, VisibleRows, hidden: 2 * Above);
        var (screen, theme, view) = (stage.Screen, stage.Theme, stage.View);
        theme.Golden.Add(G021_GameManager.HighPumpkin);
        var logic = new Node(screen, "logic");
        // The field is set together with the local, because the Hub property reads it and
        // SetBaseReelCB below already uses Hub.
        var hub = g021_GameManager = new G021_GameManager(logic);
        Connect(hub, hub.gameData = new G021_GameData(logic), hub.gameNetwork = new G021_Network(logic, hub));
        // Must exist before the suspense, the meter and the map, whose constructors ask it for
        // their sounds.
        hub.soundSystem = new G021_SoundSystem(new Node(screen, "sounds"));
        hub.reelMgr = TallReels(view, theme);
        // Needs reelMgr from the line above, since it hangs the label writer on each of its reels.
        SetBaseReelCB();
        // Must precede the UI manager: AddSides binds a method of this object to the meter at
        // once.
        hub.winSymbolSystemBase = hub.winSymbolAniSystem = new G021_WinSymbolSystem(logic, view, hub);
        Suspense = new ReelSuspense(view, hub.soundSystem.Entry(G021_SoundSystem.Sound.G021_SE_ReadyHand).Source) { SoundEndsWithReel = true };
        hub.uiManager = new G021_UiManager(new Node(screen, "layout"), stage, hub)
        {
            objBaseGameGroup = AddSides(stage, hub),
            pSysFreeGameEffect = EffectKit.Confetti(screen, 0, 0, 1280, 720).Node.Parent!,
            objTwinGroup = AddTwins(stage, hub),
        };
        stage.Furnish(hub, "Machine_021");
        // The map manager was made by AddSides, in the initializer above.
        hub.mapManager.AddMap(screen);
        hub.wheelBonus = new G021_WheelBonus(new Node(screen, "wheel").Fill(), stage, hub);
        hub.panelManager = new G021_PanelManager(screen, theme, hub);
        hub.flights = Flights.Over(screen);
        hub.glassShoesTransition = stage.PassageTo(SlotStage.FreeGames);
        hub.pumpkinTransition = stage.PassageTo(SlotStage.Respin);
        hub.gameRule = RulePages.Explain(stage, hub, G021_Rules.Book);
    }

    /// <summary>The heroine is as tall as the window, and slimmer on the narrow reels of the upright form.</summary>
    private static LongSymbol_Text_ReelMgr TallReels(ReelsView view, SlotTheme theme)
    {
        var reels = ReelBuilder.Row(
            view,
            node => new LongSymbol_Text_ReelMgr(node),
            node => new LongSymbol_Text_Reel(node) { longSymbolID = [G021_GameManager.Heroine], leastSymbolCount = VisibleRows, longSymbolMax = VisibleRows },
            node => new LongSymbol_ReelData(node),
            ReelBuilder.TextFace);
        var data = reels.m_vecReel[0].m_reelData;
        // Picks the picture anew for each form: 112 wide when upright, 149 otherwise.
        view.Node.OnForm(upright =>
            data.m_vecReelSprite_Long = [upright ? theme.Symbol("heroine-slim", 112, "high") : theme.Symbol("heroine-tall", 149, "high")]);
        return reels;
    }

    private Node AddSides(SlotStage stage, G021_GameManager hub)
    {
        var (group, theme) = (new Node(stage.Screen, "sides").Fill(), stage.Theme);
        var heroine = StageKit.Mascot(group, theme, "heroine", VisibleRows, () => hub.winSymbolAniSystem.IsCelebrating).Place;
        heroine.Stands(new Place(3, 410, 176, 176), new Place(212, 272, 176, 176, 1.1f));
        var hedge = heroine.Picture(theme.Own("rose-hedge"), -10, 140, 200).Node;

        // Upright the meter is before her.
        hedge.OnForm(upright => hedge.Active = !upright);
        StageKit.Chest(group, theme, VisibleRows);
        hub.collectBar = Add(new G021_CollectBar(group, stage, hub) { SendSymbols = hub.winSymbolAniSystem.ShowPumpkinCollectAni });
        // Comes after the collect bar, which the map manager hands to its base constructor.
        hub.mapManager = Add(new G021_MapManager(group, stage, hub, this));
        return group;
    }

    private Node AddTwins(SlotStage stage, G021_GameManager hub)
    {
        var (screen, theme) = (stage.Screen, stage.Theme);

        // The frames are mirrors of the ballroom: their crests and the dancer's hands lie on them.
        int place = stage.View.Node.SiblingIndex;
        // With the base reels at index 3, the frames go to 4 and the free sets to 5: frames over
        // the base reels, free reels over their frames.
        var group = new Node(screen, "twins") { SiblingIndex = place + 1 }.Fill();
        var frames = new Node(group, "free-frames").Fill();
        var upper = TwinKit.Frame(frames, theme, VisibleRows, isSecond: true, TwinLayout.High);
        var lower = TwinKit.Frame(frames, theme, VisibleRows, isSecond: false, TwinLayout.High);
        hub.winSymbolAniSystemFree = new G021_WinSymbolSystemFree(new Node(screen, "free-sets") { SiblingIndex = place + 2 }.Fill(), lower, upper, hub, theme) { Frames = frames };
        // The feature games get their own nodes on the screen, not in the group, so hiding the
        // returned group does not hide them.
        hub.freeGame = new G021_FreeGame(new Node(screen, "free-game"), hub, this);
        hub.superFreeGame = new G021_SuperFreeGame(new Node(screen, "super-free-game").Fill(), theme, hub, this);
        hub.voltaris = new G021_Voltaris(new Node(screen, "respin").Fill(), theme, hub, this);
        return group;
    }
}
