/*
 * Builds and wires the whole machine in its constructor. The hub comes first, since the other
 * parts receive it and find one another through its fields. The order of the lines sets both what
 * is drawn on top and what later constructors can already read, so a line moved can change the
 * picture or meet an empty field.
 */
namespace Kavora.Games.G016;

/// <summary>The whole screen of the machine, in drawing order.</summary>
public sealed partial class G016_SlotMainGame
{
    public G016_SlotMainGame(Node node)
        : base(node)
    {
        var stage = new SlotStage(node, "g016", MainReels, Rows, jackpotReel: true);
        var (screen, theme, view) = (stage.Screen, stage.Theme, stage.View);
        var logic = new Node(screen, "logic");
        var hub = g016_GameManager = new G016_GameManager(logic);
        Connect(hub, hub.gameData = new G016_GameData(logic), hub.gameNetwork = new G016_Network(logic));
        hub.soundSys = new G016_SoundSystem(new Node(screen, "sounds"));
        // The sixth reel is left out here because FastReel runs it, and gets the view unchanged.
        hub.reelMgr = ReelBuilder.TextReels(view with { JackpotReel = null });
        hub.fastReel = new FastReel(view, theme, hub);
        hub.winSymbolSystemBase = hub.winSymbolAniSystem = new G016_WinSymbolSystem(logic, view, theme, hub);

        StageKit.Mascot(screen, theme, "clay-cat", Rows, () => hub.winSymbolAniSystem.Enabled);
        StageKit.Chest(screen, theme, Rows);
        // The delegate is bound at once to the win symbol system, which must therefore be set
        // above.
        hub.coinCollectBar = Add(new G016_CoinCollectBar(screen, stage, hub) { SendSymbols = hub.winSymbolAniSystem.ShowFreeCoinCollectAni });
        _ = new FlashJpTopSymAni(screen);
        hub.mapManager = Add(new G016_MapManager(screen, stage, hub, this));
        // Made before the bars of Furnish so that the signs lie beneath them; the free games fill
        // it later.
        var signs = new Node(screen, "signs").Fill();
        hub.pickGame = new G016_PickGame(stage, hub);
        stage.Furnish(hub, "Machine_016");

        hub.winSymbolAniSystem.AddCoins(screen, view, theme);
        hub.mapManager.AddMap(screen);
        hub.panelManager = new G016_PanelManager(screen, theme, hub);
        hub.mapCoinCollect = new G016_MapCoinCollect(logic, hub);
        hub.pickGameManager = new G016_PickGameManager(stage, hub);
        // Reads the boards of panelManager while it is being built, so it has to come after it.
        FreeGames = new G016_SlotFreeGame(stage, signs, hub);
        hub.gameRule = RulePages.Explain(stage, hub, G016_Rules.Book);
    }
}
