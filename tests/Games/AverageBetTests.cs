/*
 * Plays features that pay by an average of several bets and checks that the client shows the right
 * bet meanwhile. Each test plays one round a step below the highest bet and the next at the
 * highest, so that the average differs from the chosen bet. Forced draws, written as name=value
 * pairs, bring the feature about.
 */
using Kavora.Client;
using Kavora.Host;
using Kavora.Tests.Cluster;

namespace Kavora.Tests.Games;

/// <summary>
/// xUnit does not run classes of one collection in parallel with each other.
/// </summary>
[Collection("client")]
public sealed class AverageBetTests
{
    /// <summary>The watches of the run hold what bar and jackpots say against what is paid.</summary>
    [Theory]
    [InlineData(3, "free=1 games=1", "free=1 games=1 super=1 retrogem=0,0,0,0,0 retrogem=1,0,1,0,0")]
    [InlineData(16, "fast=0 meter=0", "fast=0 meter=1")]
    [InlineData(22, "screen=9,9,9/10,10,10/9,9,9/10,10,10/9,9,9 meter=68", "screen=9,9,9/10,10,10/9,9,9/10,10,10/9,9,1 step=0")]
    [InlineData(24, "free=1 meter=8 games=1", "free=1 games=1 jackpot=0 jackpot=1")]
    [InlineData(38, "free=1 meter=13 games=1", "free=1 games=1 jackpot=0 jackpot=1")]
    [MemberData(nameof(Cluster.AverageBetTests.Rounds), MemberType = typeof(Cluster.AverageBetTests))]
    public async Task A_feature_shows_no_other_bet_than_that_by_which_it_pays(int machine, string before, string then)
    {
        // Declared before the run and therefore disposed after it, so the client is gone before
        // its servers close.
        await using var servers = new TestServers();
        using var run = CutRound.Enter(servers, machine);
        run.Bar.Btn_MaxBet();
        run.Bar.Btn_Negative();
        servers.Force(before);
        run.Spin();
        run.PlayToEnd();
        run.Bar.Btn_MaxBet();
        servers.Force(then);
        run.Spin();
        run.PlayToEnd();
    }

    [Theory]
    [InlineData(1, "jackpot=0 meter=0", "jackpot=0 meter=1 step=2 boosters=0")]
    [InlineData(5, "meter=0", "meter=1 step=0 classic=1")]
    [InlineData(10, "meter=0", "meter=1 step=0 wheel=0")]
    public async Task Jackpots_stay_with_the_chosen_bet_where_none_can_be_won(int machine, string before, string then)
    {
        await using var servers = new TestServers();
        using var run = CutRound.Enter(servers, machine);
        run.Bar.Btn_MaxBet();
        run.Bar.Btn_Negative();
        servers.Force(before);
        run.Spin();
        run.PlayToEnd();
        run.Bar.Btn_MaxBet();
        servers.Force(then);
        run.Spin();
        var hub = run.Game.slotGameManager;
        // Both are awaited, since the jackpots are to be read while the feature is on and its
        // average in use.
        run.PlayUntil(() => hub.AverageInPlay is not null && hub.Stage.Feature is not null);
        // Were the two bets equal, the next check could not tell which of them the jackpots
        // follow.
        Assert.NotEqual(hub.AverageInPlay, hub.RoundBet);
        Assert.All(hub.gameJpManager!.list_JpNumAni, jackpot => Assert.Equal(hub.RoundBet, jackpot.decCurrentBet));
        run.PlayToEnd();
    }

    [Fact]
    public async Task A_pay_table_that_is_opened_in_a_feature_tells_what_that_pays_also_after_a_break()
    {
        await using var servers = new TestServers();
        // The run ends here in the middle of the feature while the servers stay up, so the second
        // client can learn the average only from them.
        using (var run = CutRound.Enter(servers, 5))
        {
            run.Bar.Btn_MaxBet();
            run.Bar.Btn_Negative();
            servers.Force("screen=4,5,6/7,8,9/10,11,12/4,5,6/7,8,9");
            run.Spin();
            run.PlayToEnd();
            run.Bar.Btn_MaxBet();
            servers.Force("meter=1 step=1");
            run.Spin();
            run.PlayUntil(() => run.Game.slotGameManager.Stage.Feature == SlotStage.SuperFreeGames);
            Assert.Contains("2.52M", PayTable(run));
        }

        using var back = CutRound.Enter(servers, 5);
        // 2.52M is 28 times the average of 90,000; the chosen bet, being higher, would give
        // another figure.
        Assert.Contains("2.52M", PayTable(back));

        // Cranes on all reels, at an average of 90,000.
        static string PayTable(MachineRun run)
        {
            var rules = run.Game.slotGameManager.gameRule!;
            rules.Show();
            return string.Join(' ', rules.list_Page[0].FindAll<Label>(true).Select(label => label.Text));
        }
    }
}
