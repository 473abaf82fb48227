/*
 * Builds the machine's scene in one constructor and wires its parts together through the hub. Each
 * part is stored in a hub field as soon as it exists, and later parts read those fields while they
 * are constructed, so the order of statements sets dependencies as well as drawing order. Wins,
 * wheels, map and free games later reach each other through the same fields.
 */
using Sound = Kavora.Games.G018.G018_SoundSystem.Sound;

namespace Kavora.Games.G018;

/// <summary>The whole screen of the machine, in drawing order.</summary>
public sealed partial class G018_SlotMainGame
{
    public G018_SlotMainGame(Node node)
        : base(node)
    {
        var stage = new SlotStage(node, "g018", MainReels, VisibleRows);
        var (screen, theme, view) = (stage.Screen, stage.Theme, stage.View);
        var logic = new Node(screen, "logic");
        // Hub comes before the other parts because Sounds and Wins are only shortcuts to its
        // fields.
        var hub = Hub = new G018_GameManager(logic) { slotMainGame = this };
        Connect(hub, hub.gameData = new G018_GameData(logic), hub.g018_Network = new G018_Network(logic));
        // The suspense, the map and the panel manager read this field while they are built, so it
        // has to be filled before them.
        hub.soundSystem = new G018_SoundSystem(new Node(screen, "sounds"));
        hub.reelMgr = ReelBuilder.TextReels(view);
        hub.winSymbolSystemBase = hub.winSymbolAniSystem = new G018_WinSymbolSystem(logic, view, theme, hub);
        Suspense = new ReelSuspense(view, Sounds.Entry(Sound.G014_SE_ReadyHand).Source);
        var mascot = StageKit.Mascot(screen, theme, "buffalo-figure", VisibleRows, () => Wins.Enabled).Place;
        mascot.Stands(new Place(20, 406, 176, 164, 1.22f), new Place(224, 285, 176, 164, 1.1f));
        hub.baseGame_Wheel = Add(new G018_BaseWheel(stage)).Node;
        hub.collectBar = Add(new G018_CollectBar(screen, stage, hub));
        // The map's base constructor takes hub.collectBar, so the bar must already be there.
        hub.mapManager = Add(new G018_MapGame(screen, stage, hub, this));
        hub.mapManager.Button.SiblingIndex = mascot.SiblingIndex;
        hub.mapManager.Button.OnForm(upright => hub.mapManager.Button.Shift = new(upright ? -12 : 0, 0));
        hub.objFreeGameBoard = new CounterBoard(screen, theme, hub);
        _notice = new ChangeNotice(screen, theme);
        hub.jackpotwheel = new G018_JackpotWheel(stage, hub);
        hub.jPFrame = new Node(screen, "jackpot-frame").Fill();
        stage.Furnish(hub, "Machine_018", jackpotsOn: hub.jPFrame);
        var flights = Flights.Over(screen, (EaseType.EaseOutQuad, EaseType.EaseInQuad));
        // The cells are chosen when SendSymbols is called, not here, so the flights start from the
        // buffalos of that moment.
        hub.collectBar.SendSymbols = () => hub.collectBar.Send(flights, Wins.Fire(symbol => symbol == G018_GameData.Buffalo).Select(one => one.Cell), .6f);
        hub.mapManager.AddMap(screen);

        // It stays open for the wheel of coins.
        stage.OverReels.AddRange(hub.mapManager.Sheets);
        hub.wheelBonus = new G018_WheelBonus(stage, hub);
        var boards = new FeatureBoards(screen, theme, hub) { Darkness = .9f };
        hub.panelManager = new G018_PanelManager(boards, hub);
        hub.g018_SlotFree = new G018_SlotFreeGame(new Node(screen, "free"), boards, isSuper: false);
        _superFreeGame = new G018_SlotFreeGame(new Node(screen, "super-free"), boards, isSuper: true);
        hub.gameRule = RulePages.Explain(stage, hub, G018_Rules.Book);
    }
}
