/*
 * Builds the machine in its constructor and ties the parts together through one hub. The order of
 * the steps counts twice: it decides what is drawn above what, and some parts read hub fields
 * while they are being constructed, so those fields must be filled first. The main and the super
 * reels each have their own view and win system. Forecast makes the overlay that ShowWinForecast
 * plays later.
 */
namespace Kavora.Games.G027;

/// <summary>The whole screen of the machine, in drawing order.</summary>
public sealed partial class G027_SlotMainGame
{
    public G027_SlotMainGame(Node node)
        : base(node)
    {
        var stage = new SlotStage(node, "g027", MainReels, VisibleRows);
        var (screen, theme, view) = (stage.Screen, stage.Theme, stage.View);
        var logic = new Node(screen, "logic");
        var hub = Hub = new G027_GameManager(logic) { slotMainGame = this };
        Connect(hub, hub.gameData = new G027_GameData(logic), hub.gameNetwork = new G027_Network(logic));
        hub.soundSystem = new G027_SoundSystem(new Node(screen, "sounds"));
        hub.reelMgr = ReelBuilder.TextReels(view);
        hub.winSymbolSystemBase = hub.winSymbolAniSystem = new G027_WinSymbolSystem(logic, view, theme, hub);

        var superView = stage.AddReels(MainReels, VisibleRows);
        superView.Node.Name = "super-reels";
        hub.reelMgrSFG = ReelBuilder.PlainReels(superView);
        // One wild control serves both the win system of the super games and, further down, the
        // super free game itself, so both work on the same wild reel.
        var wild = new G027_SuperFreeGameWildControl(superView);
        hub.winSymbolAniSystemSFG = new G027_WinSymbolSystemSFG(new Node(screen, "super-wins"), superView, hub, wild);

        hub.collectBar = Add(new G027_CollectBar(screen, stage, hub));
        // The map's constructor takes the collect bar and the sound entries from the hub, so both
        // must be set before this.
        hub.mapManager = Add(new G027_MapManager(screen, stage, hub, this));

        // When he leaps, his face passes before the map.
        StageKit.Mascot(screen, theme, "rabbit-figure", VisibleRows, () => Wins.IsCelebrating || hub.winSymbolAniSystemSFG.IsCelebrating)
            .Place.Stands(new Place(0, 366, 140, 176, 1.33f), new Place(184, 266, 140, 176, 1.455f));
        hub.uiManager = new G027_UiManager(stage, hub, superView.Node);
        var winner = WinSign.Build(screen, theme.Own("egg-gold"));
        stage.Furnish(hub, "Machine_027");
        Wins.AddEggs(screen);
        hub.collectBar.SendSymbols = Wins.ShowCollectAni;
        _forecast = Forecast(screen, theme);
        hub.mapManager.AddMap(screen);
        hub.panelManager = new G027_PanelManager(screen, theme, hub);
        hub.mapCoinCollect = new G027_MapCoinCollect(new Node(screen, "coin-cell"), hub);
        // Its constructor reads three boards from the panel manager, which therefore has to exist
        // by now.
        hub.lockupGame = new G027_SlotLockupGame(new Node(screen, "lock-up"), hub, winner);
        _superFreeGame = new G027_SuperFreeGame(new Node(screen, "super-free"), hub, wild);
        hub.gameRule = RulePages.Explain(stage, hub, G027_Rules.Book);
    }

    /// <summary>The rabbit peeps out with eggs in a shower of paper.</summary>
    private static OneShot Forecast(Node screen, SlotTheme theme)
    {
        var node = new Node(screen, "forecast");
        PanelKit.Dim(node, .5f);
        var middle = new Node(node, "middle");
        EffectKit.WinBeams(middle, 0, 0, 1000, .7f);
        var rabbit = middle.Box("rabbit", -190, -190, 380, 380);
        rabbit.Figure(theme.Own("rabbit"), 0, 0, 380);
        rabbit.Picture(theme.Own("egg-teal"), -40, 210, 190);
        rabbit.Picture(theme.Own("egg-teal"), 230, 210, 190);
        rabbit.Picture(theme.Own("egg-teal"), 95, 246, 190);
        EffectKit.Confetti(middle, -500, -400, 1000, 700, 50);
        // With ForecastTime at 3.3 s the overlay is full at .3, starts to fade at 3.0 and is gone
        // at 3.3, the same time that ShowWinForecast gives to LandAfter. The rabbit's moves have
        // fixed times and end at 2.4, so a much shorter ForecastTime would fade the overlay while
        // it still bobs.
        return new OneShot(node, new Clip(
            "forecast",
            ForecastTime,
            false,
            new Track("", Moves.Alpha, (0, 0), (.3f, 1), (ForecastTime - .3f, 1), (ForecastTime, 0)),
            new Track("middle/rabbit", Moves.Scale, (0, 0), (.5f, 1, Ease.OutBack)),
            new Track("middle/rabbit", Moves.Y, (.6f, 0), (.9f, 70), (1.2f, 0), (1.5f, 70), (1.8f, 0), (2.1f, 70), (2.4f, 0))));
    }
}
