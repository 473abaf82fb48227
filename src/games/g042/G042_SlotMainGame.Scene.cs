/*
 * Builds the machine's screen and fills the hub through which its parts find each other. Nodes are
 * created in drawing order, while some constructors already read hub members, so a step can move
 * only if both orders still hold. Parts that meet only during play, such as the respin and the
 * pick game, look each other up in the hub later and may be created in either order.
 */
namespace Kavora.Games.G042;

/// <summary>The whole screen of the machine, in drawing order.</summary>
public sealed partial class G042_SlotMainGame
{
    public G042_SlotMainGame(Node node) : base(node)
    {
        var stage = new SlotStage(node, "g042", 5, VisibleRows);
        var (screen, theme, view) = (stage.Screen, stage.Theme, stage.View);
        var logic = new Node(screen, "logic");
        var hub = g042gm = new G042_GameManager(logic) { mainGame = this, spRenderBG = stage.Sky };
        // Arguments are evaluated from left to right, so the hub has its game data before the
        // network is constructed.
        Connect(hub, hub.gameData = new G042_GameData(logic), hub.gameNetwork = new G042_Network(logic, hub));
        hub.soundSystem = new G042_SoundSystem(new Node(screen, "sounds"));
        hub.reelMgr = ReelBuilder.TextReels(view);
        hub.winSymbolSystemBase = hub.winSymbolAniSystem = new G042_WinSymbolSystem(logic, stage, hub);
        hub.voltaris = new G042_Voltaris(new Node(screen, "respin"), hub, view);

        var mascot = StageKit.Mascot(screen, theme, "bee", VisibleRows, () => hub.winSymbolSystemBase.Enabled).Place;
        var meter = new Node(screen, "meter-and-map").Fill();
        hub.collectBar = Add(new G042_CollectBar(meter, stage, hub));
        hub.mapManager = Add(new G042_MapManager(meter, stage, hub, this));
        var ladder = new JackpotLadder(screen, theme);
        hub.gameJpManager = ladder.Amounts;
        hub.freeGame = new G042_SlotFreeGame(new Node(screen, "free-game"), hub, new WildBees(logic, view, hub, mascot));
        // Its reelMgr starts out as the hub's main reels, so hub.reelMgr has to be set by now.
        hub.superFreeGame = new G042_SuperFreeGame(new Node(screen, "super-free-game").Fill(), hub, stage, mascot);
        var dark = G042_PanelManager.BuildDark(view);
        hub.repeatGame = new G042_RepeatGame(new Node(screen, "pick-game"), hub, stage, ladder);
        // Made here for its place in the drawing order, and handed to the panel manager further
        // down.
        var sign = G042_PanelManager.BuildSign(screen);
        stage.Furnish(hub, "Machine_042", hasJackpots: false);

        var flights = Flights.Over(screen, Flights.Evenly);
        hub.collectBar.SendSymbols = () => hub.collectBar.Send(flights, Wins.HoneyPlaces(), .4f, .1f);
        hub.repeatGame.AddFlights(screen);
        hub.mapManager.AddMap(screen);
        stage.OverReels.AddRange(hub.mapManager.Sheets);
        // The wheel's constructor takes ShowMapPoint from hub.mapManager, so the map has to exist
        // first.
        hub.wheelGame = new G042_WheelGame(new Node(screen, "wheel").Fill(), hub, stage);
        hub.panelManager = new G042_PanelManager(new Node(screen, "panels").Fill(), hub, stage, new(sign, dark, mascot, meter, ladder));
        hub.gameRule = RulePages.Explain(stage, hub, G042_Rules.Book);
    }
}
