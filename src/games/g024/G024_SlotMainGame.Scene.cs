/*
 * Builds the screen in one pass: stage, hub, data, network and sounds first, then symbols, bowl
 * and meter, and last the choice, the free games and the match. The main objects are stored on the
 * hub as they are made, and later ones read them from there. Moving a line can therefore break a
 * reference as well as change what covers what.
 */
namespace Kavora.Games.G024;

/// <summary>The whole screen of the machine, in drawing order.</summary>
public sealed partial class G024_SlotMainGame
{
    public G024_SlotMainGame(Node node)
        : base(node)
    {
        var stage = new SlotStage(node, "g024", reels: 5, VisibleRows, hidden: 6);
        var (screen, theme) = (stage.Screen, stage.Theme);
        // Set before the features are made: they read game.g024gm while they are constructed and
        // would keep a null.
        var hub = g024gm = new G024_GameManager(new Node(screen, "logic"));
        Connect(hub, hub.gameData = new G024_GameData(hub.Node), hub.gameNetwork = new G024_Network(hub.Node));
        // The styles of the collect meter and of the choice take their sounds from the hub, so
        // this must come before both.
        var sounds = hub.soundSystem = new G024_SoundSystem(new Node(screen, "sounds"));
        cues = sounds.MatchCues();

        hub.winSymbolAniSystem = new G024_WinSymbolSystem(hub.Node, stage.View, this);
        hub.winSymbolAniSystem.Serve(this);
        StageKit.Mascot(screen, theme, "dragon", VisibleRows, () => wins.Enabled);
        hub.coinBowlControl = new G024_CoinBowlControl(CollectPot.Beside(screen, VisibleRows), theme, cues);
        // LitInReply is a function, so Lights is looked up when the meter asks and not while the
        // screen is being built.
        meter = hub.collectManager = Add(new G024_CollectManager(stage, hub) { LitInReply = () => Lights.EndNowNum });
        stage.Furnish(hub, "Machine_024");
        hub.coinBowlControl.flights = new ArcFlights(screen, theme.Own("coin"), 84);
        var dragons = new ArcFlights(screen, theme.Own("gold-wild"), 170);
        hub.collectManager.lights = new ArcFlights(screen, theme.Own("lamp-on"), 80);
        hub.winSymbolAniSystem.lightning = OneShotKit.Lightning(screen);

        chooseGame = hub.chooseGame = new G024_ChooseGame(stage, this);
        var board = new MatchBoard(stage);
        var boards = new FeatureBoards(screen, theme, hub) { Darkness = .75f, GoesWithPress = true };
        freeGame = hub.freeGame = new G024_SlotFreeGame(stage, this, boards, dragons);
        hub.superFreeGame = new G024_SuperFreeGame(stage, this, boards, dragons);
        matchGame = hub.matchGame = new G024_MatchGame(board, this, boards);
        foreach (string sign in (string[])["sign", "sign-up"])
        {
            stage.HouseOf(SlotStage.SuperFreeGames).Sign(sign).TextInside("", new TextLook(28, Face.Gold, 5), 90, middle: .53f).Says("match_super_free_games");
        }

        hub.gameRule = RulePages.Explain(stage, hub, G024_Rules.Book);
    }
}
