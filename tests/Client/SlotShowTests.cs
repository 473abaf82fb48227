/*
 * Checks what a slot machine shows around its rounds: the big win effect, the rule pages, short
 * pay texts and the pick bonus. The tests with moving parts build them in a fresh client world,
 * start them by the calls a button or the game would make, and step frames by hand. Sixty frames
 * are taken as one second, so frame counts stand for times. Parts that need their fields filled
 * before they wake are built on a dormant node and attached afterwards.
 */
using Kavora.Client;
using Kavora.Host;

namespace Kavora.Tests.Client;

[Collection("client")]
public sealed class SlotShowTests : IDisposable
{
    private readonly ClientRun _run = new();

    private World World => _run.World;

    public void Dispose() => _run.Dispose();

    /// <summary>
    /// Without a tap the count ends after its set seconds, at once for 0. In the second case it
    /// would last 6 seconds, but the tap at 2.5 ends it there.
    /// </summary>
    [Theory]
    [InlineData(2, 3, 0, 3)]
    [InlineData(2, 6, 2.5f, 2.5f)]
    [InlineData(2, 0, 0, 0)]
    [InlineData(5, 3, 0, 3)]
    public void A_big_win_counts_holds_and_goes_and_leaves_nothing_in_the_way(int tier, int counts, float tapAt, float end)
    {
        var effect = BareMachine.Build(World).slotGameManager.winEffectManager;
        World.Run(3);
        // Both delays get the same value, so a case need not know which of them its tier reads.
        effect.m_iWinDelay_Huge = effect.m_iWinDelay_Apocalyptic = counts;
        var calls = new List<double>();
        double start = World.RealTime;
        // The first callback marks the end of the count, the second the end of the hold. Their
        // times go into one list, in the order they come.
        effect.ShowWinEffectForTS(tier, 500, () => calls.Add(World.RealTime - start), () => calls.Add(World.RealTime - start));
        for (int frame = 1; frame <= 600; frame++)
        {
            World.RunFrame();
            // A tapAt of 0 means no tap; 2.5 falls on frame 150.
            if (tapAt > 0 && frame == (int)(tapAt * 60))
            {
                Assert.True(effect.m_btnWinEffect.Enabled);
                effect.Btn_RollingWinNumImmediately();
            }
        }

        Assert.Equal(2, calls.Count);
        Assert.Equal(end, calls[0], .1);
        // The win is held for half a second after the count, also when a tap cut the count short.
        Assert.Equal(.5, calls[1] - calls[0], .05);
        Assert.False(effect.m_btnWinEffect.Enabled || effect.m_rimgDarkBg.Enabled || effect.Enabled);
    }

    [Fact]
    public void A_big_win_goes_also_behind_a_panel_that_holds_the_machine()
    {
        var machine = new Clock();
        // The screen has a clock of its own, so the callback below can halt the machine while the
        // world runs on.
        var screen = new Node(World.Root, "screen") { Clock = machine };
        var effect = WinEffectBuilder.WinEffects(screen, new SlotTheme(World, "g001"), 3);
        World.Run(3);
        effect.ShowWinEffectForTS(2, 500, null, () =>
        {
            machine.Stands = true;
            GamePauseSystem.SetActType("a panel", GamePauseSystem.ActType.HighestLevel, true);
        });
        World.Run(600);
        // Proves that the callback ran and the clock still stands; otherwise the effect might have
        // gone without meeting any panel.
        Assert.True(machine.Stands);
        Assert.False(effect.Enabled);
    }

    [Fact]
    public void A_big_win_makes_nothing_new_while_it_counts()
    {
        var effect = WinEffectBuilder.WinEffects(new Node(World.Root, "screen"), new SlotTheme(World, "g001"), 3);
        World.Run(3);
        effect.m_iWinDelay_Apocalyptic = 10;
        effect.ShowWinEffectForTS(4, 123_456_789, null, null);
        // The first 150 frames may allocate while things are set up. The 300 measured ones, from
        // 2.5 to 7.5 seconds, lie inside the ten second count.
        World.Run(150);
        // The counter belongs to the calling thread, so work on other threads cannot disturb the
        // result.
        long before = GC.GetAllocatedBytesForCurrentThread();
        World.Run(300);
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
    }

    [Fact]
    public void Pages_turn_in_a_ring_and_the_game_pauses_exactly_while_they_are_open()
    {
        var rules = new GameRuleManager_Slot(Node.Dormant(World.Root, "rules")) { list_Page = [.. Enumerable.Range(0, 3).Select(i => new Node(World.Root, $"{i}"))] };
        SceneFiller.Fill(rules.Node);
        rules.Node.Attach();
        World.Run(2);
        // Show is called three times, twice at once and once when open, yet the single Hide below
        // must lift the pause.
        rules.Show();
        rules.Show();
        World.Run(30);
        rules.Show();
        Assert.False(GamePauseSystem.CheckActTypeCanRun(GamePauseSystem.ActType.LowLevel));
        // From page 0 a left turn wraps to 2, and right turns go on to 0 and 1. The second call
        // comes during the move and must be ignored: two lefts from 0 would end on 1.
        foreach (var (turn, page) in new (Action, string)[] { (rules.Btn_Left, "2"), (rules.Btn_Right, "0"), (rules.Btn_Right, "1") })
        {
            turn();
            turn();
            World.Run(30);
            Assert.Equal(page, Assert.Single(rules.rtMid.Children).Name);
        }

        rules.Hide();
        World.Run(30);
        Assert.True(GamePauseSystem.CheckActTypeCanRun(GamePauseSystem.ActType.LowLevel));
    }

    /// <summary>
    /// At most three digits remain: 123450 loses its decimals, 12340 keeps one, and 12050 shows no
    /// zero after the point. Pays are given as text because an attribute cannot hold a decimal.
    /// </summary>
    [Theory]
    [InlineData("123450", "123K")]
    [InlineData("12340", "12.3K")]
    [InlineData("12050", "12K")]
    [InlineData("1500000", "1.5M")]
    [InlineData("123.45", "123")]
    [InlineData("40", "40")]
    public void Pays_of_the_small_machine_are_short(string pay, string text) =>
        Assert.Equal(text, ClassicSlots.CheckNumberShow(decimal.Parse(pay, System.Globalization.CultureInfo.InvariantCulture)));

    [Fact]
    public void Every_pick_is_sent_once_one_after_another_and_the_last_ends_the_bonus()
    {
        var game = new Picks(Node.Dormant(World.Root, "picks")) { slotGameManager = BareMachine.Build(World).slotGameManager };
        game.dropObjectPool = new PickGameDropObjectPool(new Node(game.Node)) { template = new Template<PickGameDropObjectBase>(node => new PickGameDropObjectBase(node) { btnGo = new Node(node) }) };
        game.waitTimeSpin = new EasingTimer(new Node(game.Node));
        game.generatedPosition = [.. Enumerable.Range(0, 4).Select(_ => new Node(game.Node))];
        game.Node.Attach();
        World.Run(3);
        bool over = false;
        game.RegisterFinishedEvent(() => over = true);
        game.InitailGame(["1", "2", "3"]);
        game.StartGame();
        // The tokens are clicked with no frame between them, over a copy of the list, so a click
        // may change the list itself.
        foreach (var token in game.outputDropObjects.ToArray())
        {
            token.OnClickEvent();
        }

        World.Run(60);
        // All three picks are counted and the bonus is over, but only one request has left; the
        // other two wait for permission.
        Assert.Equal((1, 3, true), (game.Sent, game.playerPickProgress, over));
        for (int i = 0; i < 5; i++)
        {
            // Setting the flag by hand plays the part of an answered request. Five permissions
            // meet two waiting picks, so the count has to stop at 3.
            game.enableToSendSpin = true;
            World.Run(10);
        }

        Assert.Equal(3, game.Sent);
    }

    /// <summary>
    /// Replaces the sending with a counter, so the queue of the base class is tested without a
    /// server.
    /// </summary>
    private sealed class Picks(Node node) : PickGameSystemBase(node)
    {
        public int Sent { get; private set; }

        protected override void SendSpinRequest() => Sent++;
    }
}
