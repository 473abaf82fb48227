using Kavora.Tests.Cluster;

namespace Kavora.Tests.Games;

[Collection("client")]
public sealed class G036Tests
{
    private const int Machine = 36;

    /// <summary>Each row is a tournament and one spin in it with everything that follows.</summary>
    [Theory]
    [InlineData("qualify=5", "screen=2,7,7,2/7,1,7,7/2,7,7,7 dragons=1 jackpot=0 free=1 games=1 free=1 games=1")]
    [InlineData("qualify=1", "free=1 games=1 jackpot=-1 jackpot=1")]
    [InlineData("qualify=5", "time-left=0")]
    [InlineData("qualify=0 rivals=0 seconds=0", "jackpot=0")]
    public Task A_round_ends_with_the_same_coins_wherever_the_player_was_cut_off(string tournament, string draws) =>
        CutRound.EndsWithTheSameCoins(Machine, draws, before: servers => Join(servers, tournament));

    [Fact]
    public async Task A_spin_that_reaches_the_server_after_the_final_costs_nothing_and_is_the_first_of_the_prize()
    {
        await using var servers = new TestServers();
        await Join(servers, "qualify=0 rivals=0");
        using var run = CutRound.Enter(servers, Machine);
        servers.Clock.Now += TimeSpan.FromHours(1);
        run.Spin();
        run.PlayToEnd();
        Assert.Equal(4, run.Replies);
    }

    private static async Task Join(TestServers servers, string draws)
    {
        using var player = await TestPlayer.SignIn(servers.Now);
        await Cluster.G036Tests.Choose(servers, player, draws);
    }
}
