/*
 * Builds the machine in a single constructor: first the hub with its data, network and sounds,
 * then what stands round the reels, then the map, and last the features with their boards. The
 * parts find each other through the hub, and several read it while they are being constructed, so
 * the order of the statements is part of the code.
 */
namespace Kavora.Games.G022;

/// <summary>The whole screen of the machine, in drawing order.</summary>
public sealed partial class G022_SlotMainGame
{
    public G022_SlotMainGame(Node node)
        : base(node)
    {
        var stage = new SlotStage(node, "g022", reels: 5, G022_GameManager.Rows);
        var (screen, theme) = (stage.Screen, stage.Theme);
        // The 6 is a count, not a last id: C2 and the five ids after it become golden.
        theme.Golden.UnionWith(Enumerable.Range(G022_GameManager.C2, 6));
        // The field is set in the same statement because features made below, such as
        // G022_MatchGame, read game.g022gm in their own constructors.
        var hub = g022gm = new G022_GameManager(new Node(screen, "logic"));
        Connect(hub, hub.gameData = new G022_GameData(hub.Node), hub.gameNetwork = new G022_Network(hub.Node));
        var sounds = hub.soundSystem = new G022_SoundSystem(new Node(screen, "sounds"));
        hub.mainGame = this;
        cues = sounds.MatchCues();

        new G022_WinSymbolSystem(hub.Node, stage.View, this).Serve(this);
        hub.brimlock = new G022_Brimlock(stage, this);
        var superReels = new Node(screen, "high-reels").Fill();
        var baseView = new Node(screen, "base-view").Fill();
        hub.hat_Control = new G022_Hat_Control(baseView, theme, cues);
        // Has to exist before the map, whose constructor passes hub.collectBar on to its base.
        hub.collectBar = Add(new G022_CollectBar(baseView, stage, hub) { SendSymbols = hub.winSymbolAniSystem.ShowCrystalBallBarCollectAni });
        hub.mapManager = Add(new G022_MapManager(baseView, stage, hub, this));

        // When he leaps, his face passes before the map.
        StageKit.Mascot(baseView, theme, "penguin-figure", G022_GameManager.Rows, () => wins.Enabled)
            .Place.Stands(new Place(1, 364, 150, 176, 1.28f), new Place(184, 266, 150, 176, 1.46f));
        // Takes baseView as its stage, so ChangeView hides everything hung on that node when a
        // feature begins.
        hub.panelManager = new G022_PanelManager(screen, theme, baseView);
        stage.Furnish(hub, "Machine_022");
        hub.hat_Control.flights = new ArcFlights(screen, theme.Own("dove"), 120) { BeatsWings = true };
        hub.meterBalls = Flights.Over(screen, Flights.Evenly);
        hub.lightCircles = new ArcFlights(screen, theme.Own("magic-light"), 110);

        hub.mapManager.AddMap(screen);

        // The machine is black behind the map, but its bars are not. On the wide screen the map stands behind them too, so that SPIN is whole.
        var (dark, map) = (hub.mapManager.Sheets.First(), hub.mapManager.Sheets.Last());
        // Read before either sheet is moved, as this is the place the map returns to when the
        // screen is upright.
        int overBars = map.SiblingIndex;
        dark.SiblingIndex = hub.barBottomGame.Node.SiblingIndex;
        map.OnForm(upright => map.SiblingIndex = upright ? overBars : dark.SiblingIndex + 1);
        hub.chooseGame = new G022_ChooseGame(stage, this);
        var board = new MatchBoard(stage, (node, place, picked) => new G022_MatchObj(node, theme, place, picked));
        var boards = new FeatureBoards(screen, theme, hub) { Darkness = .75f, ClosesFor = 1, GoesWithPress = true };
        // The brimlock is made before the boards are, so it gets its GRAND board only here.
        hub.brimlock.TopUp_GrandCollect = boards.Add("grand", G022_SlotFreeGame.GrandStyle(hub));
        hub.mapCoinCollect = new G022_MapCoinCollect(new Node(screen, "box-game"), this, boards);
        hub.ChooseGame_Trans = stage.PassageTo(SlotStage.Respin);
        freeGame = hub.freeGame = new G022_SlotFreeGame(stage, this, boards);
        hub.superfreeGame = new G022_SuperFreeGame(stage, this, boards, superReels);
        matchGame = hub.matchGame = new G022_MatchGame(board, this, boards);
        hub.gameRule = RulePages.Explain(stage, hub, G022_Rules.Book);
    }
}
