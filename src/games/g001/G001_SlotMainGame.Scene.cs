/*
 * Builds the machine's screen and fills the hub that its parts share. The order of the steps sets
 * what is drawn over what, and also what exists when a later part asks the hub for it. Reels come
 * before the win symbols and bars, and the panels before the free game, which reads them in its
 * constructor. The wheel's buttons are joined last.
 */
namespace Kavora.Games.G001;

/// <summary>The whole screen of the machine, in drawing order.</summary>
public sealed partial class G001_SlotMainGame
{
    private readonly Mascot _mascot;
    private readonly JackpotReelAtRest _jackpotReel;

    public G001_SlotMainGame(Node node)
        : base(node)
    {
        var stage = new SlotStage(node, "g001", MainReels, Rows, true);
        var screen = stage.Screen;
        var theme = stage.Theme;
        var logic = new Node(screen, "logic");
        var hub = g001_GameManager = new G001_GameManager(logic);
        Connect(hub, new G001_GameData(logic), new G001_Network(logic, hub));
        hub.spriteStore = new G001_SpriteStore(logic, theme, stage.View.Wide.CellHeight);
        hub.soundSys = new G001_SoundSystem(new Node(screen, "sounds"));
        hub.reelMgr = ReelBuilder.TextReels(stage.View);
        // The main reels are 0 to 4, so index MainReels is the sixth, the jackpot reel.
        _jackpotReel = new JackpotReelAtRest(stage.View, theme, hub.reelMgr.At(MainReels));
        hub.winSymbolSystemBase = new G001_WinSymbolSystem(logic, stage.View, theme, hub);
        // Reads winSymbolAniSystem at once, so the win symbol system has to be made first.
        hub.coinCollectBar = Add(new G001_CoinCollectBar(screen, stage, hub) { SendSymbols = hub.winSymbolAniSystem.ShowFreeCoinCollectAni });
        _ = new FlashJpTopSymAni(screen);
        _mascot = StageKit.Mascot(screen, theme, "pig", Rows, () => hub.winSymbolAniSystem.Enabled);
        StageKit.Chest(screen, theme, Rows);
        // Made before the map, wheel and panels so that the free game's sign, added to it later,
        // lies beneath them.
        var signs = new Node(screen, "signs").Fill();
        hub.mapManager = Add(new G001_MapManager(screen, stage, hub, this));
        hub.superFreeGameMgr = new G001_SuperFreeGameMgr(stage, hub);
        stage.Furnish(hub, "Machine_001");
        hub.winSymbolAniSystem.AddCoins(screen, stage.View);
        hub.mapManager.AddMap(screen);
        hub.wheelBonus = new G001_WheelBonus(new Node(screen, "wheel").Fill(), stage, hub);
        hub.panelManager = new G001_PanelManager(screen, theme, hub);
        hub.gameRule = RulePages.Explain(stage, hub, G001_Rules.Book);
        FreeGames = new G001_SlotFreeGame(new Node(screen, "free-game"), signs, theme, hub);
        // Both the panels and the wheel must exist by now, since the handlers are bound to the
        // wheel held at this moment.
        hub.panelManager.WheelStart.Answered += hub.wheelBonus.Btn_WheelBonusStart;
        hub.panelManager.WheelCollect.Answered += hub.wheelBonus.Btn_WheelBonusCollect;
    }
}
