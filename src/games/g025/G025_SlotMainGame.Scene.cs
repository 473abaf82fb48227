/*
 * Builds the machine once, in its constructor: the stage and hub first, then data, network and
 * sounds, the pictures beside the reels, both sets of reels, and last the flights, boards and
 * feature games. Later parts read earlier ones through the hub, so the order of the lines is both
 * the order of need and the order of drawing. AddSet makes a set of reels and keeps its foot in
 * place when it is scaled.
 */
using System.Numerics;

namespace Kavora.Games.G025;

/// <summary>The whole screen of the machine, in drawing order.</summary>
public sealed partial class G025_SlotMainGame
{
    private const int Rows = 3;
    private const int FreeRows = 6;

    /// <summary>The fuses stand over the reels.</summary>
    private const float BaseScale = .84f;

    public G025_SlotMainGame(Node node)
        : base(node)
    {
        var stage = new SlotStage(node, "g025", reels: 5, Rows);
        var (screen, theme) = (stage.Screen, stage.Theme);
        var logic = new Node(screen, "logic");
        // g025gm is assigned before anything else is made, because the network and AddSet reach
        // the hub through this game.
        var hub = g025gm = new G025_GameManager(logic) { Stage = stage, mainGame = this };
        Connect(hub, hub.gameData = new G025_GameData(logic), hub.gameNetwork = new G025_Network(logic, this));
        hub.soundSystem = new G025_SoundSystem(new Node(screen, "sounds"));

        // The meters stand in front of the mule.
        var beside = stage.Beside = new Node(screen, "beside") { SiblingIndex = stage.View.Node.SiblingIndex }.Fill();
        // The lambda asks for the set at each call, so the mule follows whichever reels are in
        // use.
        hub.MinerAni = StageKit.Mascot(beside, theme, "mule-figure", Rows, () => Set.IsCelebrating);
        hub.MinerAni.Place.Stands(new Place(2, 342, 162, 176, 1.48f), new Place(200, 311, 162, 176, 1.04f));
        hub.MinerAni.Teach(G025_Miner.Clips);
        beside.Picture(theme.Own("mine-cart"), 0, 0).Node.Stands(new Place(1050, 410, 186, 186), new Place(406, 326, 166, 166));
        var lamps = new LampLook("lamp-on", 50).Times(LightWheelGame.AllLamps);
        // Belongs to the node beside the reels and therefore vanishes with it when
        // G025_PanelManager shows the free games.
        hub.collectManager = Add(new LampRow(beside, theme, new Place(252, 112, 776, 40), new Place(52, 268, 616, 40), lamps, "slot_super_wheel")
        {
            LitInReply = () => Data.Lights.EndNowNum,
        });
        _ = JackpotKit.Above(hub.collectManager.Node);
        hub.BaseSet = AddSet(stage.View, BaseScale);
        // As wide as the frame after scaling: a frame of 900 gives 756.
        SceneryKit.HangSkirt(stage.Scenery.Node, BaseScale * stage.View.Wide.Frame.Width);
        hub.FreeSet = AddSet(ReelKit.Reels(screen, theme, 5, FreeRows, FreeRows + 4, cellWidth: 120), wide: 1.1f);
        // Has to wait for both sets, since it shows one and hides the other.
        hub.Use(hub.BaseSet);
        hub.TNTmanager = Add(new G025_TNTManager(hub));
        hub.TNTmanager.StandOver(hub.BaseSet, 1);
        hub.panelManager = new G025_PanelManager(screen, hub);
        // A node of its own, made before Furnish puts the jackpots on it, so the panel manager can
        // hide them apart from the rest.
        hub.JPGroup = new Node(screen, "jackpot-bars").Fill();
        stage.Furnish(hub, "Machine_025", jackpotsOn: hub.JPGroup);

        hub.Flights = Flights.Over(screen);
        // One set of boards serves the wheel and both kinds of free games. Made after the flights,
        // it is drawn over them.
        var boards = new FeatureBoards(screen, theme, hub) { Darkness = .75f, ClosesFor = 1, GoesWithPress = true };
        hub.wheelGame = new G025_WheelGame(new Node(screen, "wheel-game"), hub, boards);
        hub.freeGame = new G025_SlotFreeGame(new Node(screen, "free"), boards, hub);
        hub.superfreeGame = new G025_SuperFreeGame(new Node(screen, "super-free"), boards, hub);
        hub.gameRule = RulePages.Explain(stage, hub, G025_Rules.Book);
    }

    /// <param name="wide">How large it is in that form; it keeps its foot.</param>
    private G025_WinSymbolSystem AddSet(ReelsView view, float wide)
    {
        view.Node.OnForm(isUpright =>
        {
            float scale = isUpright ? 1 : wide;
            view.Node.Scale = new Vector2(scale);
            // The scale works about height 360. For a foot at 660 and the base scale of .84 the
            // shift is 300 * -.16 = -48: the foot had risen by 48 and goes back down.
            view.Node.Position = new Vector2(0, (view.Wide.Frame.Y + view.Wide.Frame.Height - 360) * (scale - 1));
        });
        return new G025_WinSymbolSystem(view, Hub);
    }
}
