/*
 * Builds the machine's screen in one constructor and ties its parts together through the hub. The
 * order of the lines matters: each part is put into the hub as it is made, and later parts are
 * handed what is already there. Links to parts made further down work only because they are
 * followed later, when a callback or property is used.
 */
namespace Kavora.Games.G023;

/// <summary>The whole screen of the machine, in drawing order.</summary>
public sealed partial class G023_SlotMainGame
{
    public G023_SlotMainGame(Node node)
        : base(node)
    {
        var stage = new SlotStage(node, "g023", MainReels, Rows, jackpotReel: true);
        var (screen, theme, view) = (stage.Screen, stage.Theme, stage.View);
        var logic = new Node(screen, "logic");
        // The field is set along with the local, because Hub, and through it Data, Sounds and
        // Wins, read it.
        var hub = g023_GameManager = new G023_GameManager(logic);
        Connect(hub, hub.gameData = new G023_GameData(logic), hub.gameNetwork = new G023_Network(logic));
        hub.soundSystem = new G023_SoundSystem(new Node(screen, "sounds"));
        hub.reelMgr = ReelBuilder.TextReels(view);
        hub.winSymbolSystemBase = hub.winSymbolAniSystem = new G023_WinSymbolSystem(logic, view, hub.reelMgr, theme, hub);
        _suspense = new ReelSuspense(view, hub.soundSystem.Entry(G023_SoundSystem.Sound.G023_SE_ReadyHand).Source);
        // Reels count from 0, so index MainReels (5) is the sixth reel, the one with the jackpots.
        _jackpotReel = new JackpotReelAtRest(view, theme, hub.reelMgr.At(MainReels));
        _lights = new JackpotReelLights(view);
        _ = new FlashJpTopSymAni(view.Node);
        hub.superFreeGame = new G023_SuperFreeGame(stage, hub);

        StageKit.Mascot(screen, theme, "imp", Rows, () => hub.winSymbolAniSystem.Enabled || hub.superFreeGame.Wins.Enabled);
        var sign = new TransformSign(screen, theme, view.Symbols.Pictures, hub.soundSystem);
        // ShowCollectAni uses _flights, which is set only further down, so no symbols may be sent
        // while the screen is still being built.
        hub.collectBar = Add(new G023_CollectBar(screen, stage, hub) { SendSymbols = ShowCollectAni });
        hub.mapManager = Add(new G023_MapManager(screen, stage, hub, this));

        // Upright the meter makes room for the name of the sixth reel.
        hub.collectBar.Node.OnForm(upright => hub.collectBar.Node.Shift = hub.mapManager.Button.Shift = new(0, upright ? 12 : 0));
        hub.reelAction = new G023_ReelAction(screen, theme, hub, sign);
        var classic = hub.classicSlotsManager = new G023_ClassicSlotsManager(screen, theme, hub);
        stage.Furnish(hub, "Machine_023");

        _flights = Flights.Over(screen);
        hub.mapManager.AddMap(screen);
        classic.classicSlots.AddPanels(screen, theme, "imp", "classic-03-seven-gold", "slot_classic", "slot_classic_text", "slot_classic_win");
        hub.panelManager = new G023_PanelManager(screen, theme, hub);
        hub.uiManager = new G023_UiManager(stage, hub);
        // The FreeGames getter gives this one back except while IsFreeSuper holds, when it gives
        // hub.superFreeGame instead.
        FreeGames = new G023_SlotFreeGame(new Node(screen, "free-game"), hub, this);
        hub.gameRule = RulePages.Explain(stage, hub, G023_Rules.Book);
    }
}
