/*
 * Builds the machine's screen and wires its systems to one hub. The constructor makes the stage
 * first, then data, network and sound, then reels and win symbols, and last the features, panels
 * and rule pages, most of which it hangs on the hub. Nodes are added in drawing order, so moving a
 * statement can change what covers what. The order also serves the references: the later
 * constructors take the hub, sign, stage and view that earlier lines have made.
 */
namespace Kavora.Games.G007;

/// <summary>The whole screen of the machine, in drawing order.</summary>
public sealed partial class G007_SlotMainGame
{
    private const int MainReels = 5;

    /// <summary>The bubble trembles and swells until it bursts, and its drops fly apart.</summary>
    private static readonly Clip Bursting = new(
        SymbolMotions.Win,
        1.15f,
        false,
        new Track("ball", Moves.ScaleX, (0, 1), (.15f, 1.12f), (.3f, 1), (.45f, 1.2f), (.6f, 1.1f), (.7f, 1.25f), (.8f, 1.5f)),
        new Track("ball", Moves.ScaleY, (0, 1), (.15f, .92f), (.3f, 1.15f), (.45f, 1.02f), (.6f, 1.22f), (.7f, 1.25f), (.8f, 1.5f)),
        new Track("ball", Moves.Alpha, (.7f, 1), (.8f, 0)),
        new Track("splash", Moves.Scale, (.68f, .5f), (1.15f, 1.5f, Ease.Out)),
        new Track("splash", Moves.Alpha, (.68f, 0), (.72f, 1), (.95f, 1), (1.15f, 0)),
        new Track("drops", Moves.Scale, (0, 1), (.7f, .7f), (1.15f, 1.6f, Ease.Out)),
        new Track("drops", Moves.Alpha, (.95f, 1), (1.15f, 0)));

    public G007_SlotMainGame(Node node)
        : base(node)
    {
        var stage = new SlotStage(node, "g007", MainReels, Rows);
        var (screen, theme, view) = (stage.Screen, stage.Theme, stage.View);
        // Burst waits .7 and then .45 seconds before it changes the faces, together the 1.15 of
        // this clip, so the two must be changed alike.
        theme.Teach(Bubble, Bursting);
        var logic = new Node(screen, "logic");
        var hub = g007_gameManager = new G007_GameManager(logic);
        Connect(hub, new G007_GameData(logic), new G007_Network(logic, hub));
        hub.soundSystem = g007_soundSystem = new G007_SoundSystem(new Node(screen, "sounds"));
        hub.reelMgr = ReelBuilder.TextReels(view);
        // The callback looks the bar up through the hub only when it is called, so it can name the
        // very object that is being built here.
        hub.coinMeterBar = Add(new G007_CoinMeterBar(screen, stage, hub) { SendSymbols = () => hub.coinMeterBar.ShowMeterBarMove() });
        hub.winSymbolSystemBase = new G007_WinSymbolSystem(logic, view, hub);
        StageKit.Mascot(screen, theme, "sorbelin", Rows, () => hub.winSymbolAniSystem.Enabled);
        StageKit.Chest(screen, theme, Rows);
        // One sign serves the respin, the super free games and the free games, so a text left by
        // one feature stays until another writes its own.
        var sign = SpinsLeftSign.Build(screen);
        (hub.FreeSpinsRemaining, hub.txtFreeSpinsRemainingCount) = (sign.Node, sign.Number);
        hub.voltaris = new G007_Voltaris(new Node(screen, "respin").Fill(), hub, sign, stage, view.Reels[0].Parent!);
        hub.voltarisCoinGroup = new G007_VoltarisCoinGroup(view.NewLayer("locked-coins"), view, hub.Labels);
        hub.superFreeGame = new G007_SuperFreeGame(new Node(screen, "super-free"), hub, sign, stage);
        hub.mapManager = Add(new G007_MapManager(screen, stage, hub, this));
        var jackpots = new Node(screen, "jackpot-bars").Fill();
        stage.Furnish(hub, "Machine_007", jackpotsOn: jackpots);
        hub.winSymbolAniSystem.AddCoins(screen, view);
        hub.mapManager.AddMap(screen);
        hub.wheelBonus = new G007_WheelBonus(new Node(screen, "wheel").Fill(), stage, hub);
        hub.panelManager = new G007_PanelManager(screen, theme, hub);
        FreeGames = new G007_SlotFreeGame(new Node(screen, "free-game"), hub, sign);
        hub.gameRule = RulePages.Explain(stage, hub, G007_Rules.Book);
    }
}
