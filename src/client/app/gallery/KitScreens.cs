/*
 * Registers a builder under a key for each sample, so nothing is built until a scene is asked for.
 * Whole screens are components of their own and register directly. Single pieces go through Add,
 * which lays the night behind them and returns a plain Sample as the scene's component. Boards,
 * wins and hints all use the look of g001, and the last two put a still machine behind the piece.
 */
namespace Kavora.Client;

/// <summary>The screens that show what the kits can do.</summary>
public sealed class KitScreens : IClientModule
{
    /// <summary>
    /// Each inner array is one reel and needs at least Rows symbols, since SlotSample reads that
    /// many. The first machine must stay g001: the win and hint samples take it by index, while
    /// Theme names g001 itself.
    /// </summary>
    private static readonly SlotFacts[] Machines =
    [
        new("g001", "PELLORAN VAULT", 3, "pig", "building-2", [[6, 1, 0], [2, 8, 4], [5, 3, 9], [0, 2, 6], [7, 1, 10]], "450K", true),
        new("g007", "SORBELIN REEF", 3, "sorbelin", "building-4", [[4, 1, 13], [10, 0, 8], [7, 9, 14], [11, 6, 0], [5, 12, 7]], "1.2M"),
        new(
            "g041",
            "WISP LANTERNS",
            4,
            "raccoon",
            "panel-1",
            [[6, 19, 21, 14], [20, 16, 10, 3], [15, 23, 17, 22], [1, 18, 20, 8], [22, 11, 14, 21]],
            "WILD",
            true),
    ];

    public void Register(World world)
    {
        var scenes = world.Scenes;
        scenes.Register("gallery", node => new Gallery(node));
        scenes.Register("gallery/components", node => new ComponentGallery(node));
        scenes.Register("sample/screens", node => new ScreenSample(node));
        scenes.Register("sample/missions", node => new MissionSample(node));
        scenes.Register("sample/settings", node => new SettingsSample(node));
        foreach (var machine in Machines)
        {
            // Each turn of the loop has its own machine variable, so a builder that runs later
            // still gets the right one.
            scenes.Register("sample/slot-" + machine.Game, node => new SlotSample(node, machine));
        }

        Add(scenes, "sample/reward", node => RewardKit.Reward(node, "LEVEL BONUS").Amount.Set(2_500_000m));
        Add(
            scenes,
            "sample/question",
            node => TipKit.Question(node, "LEAVE?", "Your free games are still running. Leave the machine anyway?", "STAY", "LEAVE"));
        foreach (var dress in Enum.GetValues<BoardDress>())
        {
            Add(
                scenes,
                $"sample/board-{dress.ToString().ToLowerInvariant()}-g001",
                node => ShowBoard(node).Says("slot_total", "slot_in_round", "collect").Frame.Wear(dress));
        }

        foreach (var jackpot in Enum.GetValues<JackpotLevel>())
        {
            // The key uses the kit's name for the level, not the enum's, so a change in NameOf
            // also changes the key.
            Add(
                scenes,
                $"sample/jackpot-{JackpotKit.NameOf(jackpot)}-g001",
                node => ShowBoard(node).Says("slot_jackpot", "slot_well_done", "collect").Frame.Wear(jackpot));
        }

        foreach (var grade in WinGrade.All)
        {
            // The key is made from the title's text key: a title "slot_big_win" would give
            // "sample/big-win-g001".
            Add(scenes, $"sample/{grade.Title.Replace("slot_", "").Replace('_', '-')}-g001", node => ShowWin(node, grade));
        }

        Add(scenes, "sample/hints-g001", ShowHints);
    }

    private static SlotTheme Theme(Node node) => new(node.World, "g001");

    /// <summary>
    /// Register wants a component back, but the kits' pieces are only drawn on the node, so Sample
    /// stands in as the result. The night is laid before build runs, so that the piece comes after
    /// it.
    /// </summary>
    private static void Add(Scenes scenes, string key, Action<Node> build) => scenes.Register(key, node =>
    {
        PanelKit.Night(node);
        build(node);
        return new Sample(node);
    });

    /// <summary>
    /// Returns the board with its number already set, so that callers only add the words and the
    /// dress.
    /// </summary>
    private static FeatureBoard ShowBoard(Node node)
    {
        PanelKit.Dim(node);
        var board = FeatureKit.Board(node, Theme(node), "pig", hasButton: true);
        var won = new NumberAnimation_UGUI(board.Number.Node);
        won.SetNumberImmediately(12_450_000, false);
        board.Feast.Count(won, 1_000_000);
        return board;
    }

    /// <summary>
    /// The order of making is the order on the node: the machine, then the night, then the win.
    /// Moving the machine down would put it after the win it should stand behind.
    /// </summary>
    private static void ShowWin(Node node, WinGrade grade)
    {
        _ = new SlotSample(node, Machines[0]);
        var night = new WinNight(new Node(node, "night").Fill());
        var win = WinKit.BigWin(node, Theme(node), grade, 3);
        new WinFeast(win.Node, win, grade, night, node).Begin(2_847_365, 12);
        Array.ForEach(win.Coins, coins => coins.PlaysAtOnce = true);
    }

    private static void ShowHints(Node node)
    {
        // The sample is made for what its constructor adds to the node, so the result isn't kept.
        _ = new SlotSample(node, Machines[0]);
        // Opened by hand, as nobody presses the button that would do it.
        BottomBarKit.AutoChoices(node, "10", "25", "50", "100", "500").Node.Active = true;
        TipKit.Bubble(node, "Bet more to unlock the GRAND jackpot!", 312, 116, 300, 96, below: true);
        TipKit.Bubble(node, "Press and hold for automatic spins", 560, 600, 300, 96);
    }

    /// <summary>A kit's piece alone, without logic.</summary>
    private sealed class Sample(Node node) : Component(node);
}
