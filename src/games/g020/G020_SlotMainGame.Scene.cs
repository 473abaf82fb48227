/*
 * Builds the machine in one constructor: the stage, the hub with its data, network and sounds, and
 * then the features that play on them. The order of the statements counts twice. Nodes are made
 * back to front, and later objects read what earlier ones have put on the hub. Features get the
 * hub or this game handed over and share state through it.
 */
namespace Kavora.Games.G020;

/// <summary>The whole screen of the machine, in drawing order.</summary>
public sealed partial class G020_SlotMainGame
{
    public G020_SlotMainGame(Node node)
        : base(node)
    {
        var stage = new SlotStage(node, "g020", reels: 5, Rows);
        var (screen, theme, view) = (stage.Screen, stage.Theme, stage.View);
        var logic = new Node(screen, "logic");
        // The field is set here, together with the local, because G020_WheelGame reads g020gm and
        // its Stage in its constructor.
        var hub = g020gm = new G020_GameManager(logic) { Stage = stage };
        Connect(hub, hub.gameData = new G020_GameData(logic), hub.gameNetwork = new G020_Network(logic));
        var sounds = hub.soundSystem = new G020_SoundSystem(new Node(screen, "sounds"));
        hub.reelMgr = ReelBuilder.TextReels(view);
        // Must follow the sounds, since the constructor takes its two suspense sounds from
        // hub.soundSystem.
        hub.winSymbolSystemBase = hub.winSymbolAniSystem = new G020_WinSymbolSystem(logic, view, theme, hub);

        var beside = stage.Beside = new Node(screen, "beside").Fill();
        var santa = StageKit.Mascot(beside, theme, "santa-figure", Rows, () => hub.winSymbolAniSystem.Enabled).Place;
        santa.Stands(new Place(4, 350, 122, 176, 1.42f), new Place(192, 268, 122, 176, 1.49f));
        beside.Picture(theme.Own("tree"), 0, 0).Node.Stands(new Place(1108, 340, 170, 238), new Place(470, 278, 170, 238));
        hub.collectMgr = Add(new G020_CollectMgr(beside, hub) { LitInReply = () => Data.extraInfo.ProgressSfg.Current });
        _gifts = new G020_DeSymGame(new Node(screen, "gifts").Fill(), hub);
        var wheels = new G020_WheelStage(stage);
        stage.Furnish(hub, "Machine_020");

        var coins = new Flights(new Node(screen, "coins").Fill(), "kit/coin", 56);
        var boards = new FeatureBoards(screen, theme, hub) { Darkness = .75f, DarkensIn = 1, ClosesFor = 1.5f, HoldAfterCut = new(.5f, FromPress: true) };
        base.FreeGames = new G020_FreeGame(new Node(screen, "free"), boards, this, _gifts);
        _wheels = new G020_WheelGame(new Node(screen, "wheel-game"), this, wheels, boards, coins);
        hub.gameRule = RulePages.Explain(stage, hub, G020_Rules.Book);
    }
}
