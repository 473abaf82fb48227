using Kavora.Games;
using Kavora.Tests.Cluster;

namespace Kavora.Tests.Games;

[Collection("client")]
public sealed class G001Tests
{
    private const int Machine = 1;

    /// <summary>Each row is one paid spin with everything that follows it.</summary>
    [Theory]
    [InlineData("jackpot=0")]
    [InlineData("jackpot=1")]
    [InlineData("free=1 extra=2 extra=0")]
    [InlineData("free=1 jackpot=2 jackpot=0 jackpot=4")]
    [InlineData("meter=1 wheel=0")]
    [InlineData("meter=1 step=16 jackpot=3 wheel=10")]
    [InlineData("meter=1 step=2 boosters=0")]
    [InlineData("meter=1 step=6 boosters=5")]
    [InlineData("meter=1 step=11 boosters=8")]
    [InlineData("meter=1 step=17 boosters=31 jackpot=1")]
    [InlineData("screen=1,1,1/1,1,1/1,1,1/1,1,1/1,1,1")]
    public async Task A_round_ends_with_the_same_coins_wherever_the_player_was_cut_off(string draws)
    {
        decimal? straight = await Play(draws, int.MaxValue);
        for (int replies = 1; await Play(draws, replies) is { } coins; replies++)
        {
            Assert.Equal(straight, coins);
        }
    }

    /// <summary>Cuts the player off once, some time after a reply, and lets him come back and play on; none when the round was over before.</summary>
    private static async Task<decimal?> Play(string draws, int replies)
    {
        await using var servers = new TestServers();
        using (var run = Enter(servers))
        {
            foreach (string draw in draws.Split(' '))
            {
                servers.Now.Draws.Force(draw.Split('=')[0], draw.Split('=')[1]);
            }

            run.Spin();
            if (!run.PlayToReply(replies, replies % 3 * 150 + 1))
            {
                return replies == int.MaxValue ? End(run) : null;
            }

            Assert.Empty(run.Errors);
        }

        using var back = Enter(servers);
        return End(back);
    }

    private static MachineRun Enter(TestServers servers)
    {
        var run = new MachineRun(servers.Now, Machine, world => new GamesModule().Register(world));
        Assert.Empty(run.Filled);
        return run;
    }

    private static decimal End(MachineRun run)
    {
        run.PlayToRest();
        Assert.Empty(run.Errors);
        Assert.Equal((run.Coins.Stored, run.Coins.Stored), (run.Coins.Shown, run.Coins.Known));
        return run.Coins.Stored;
    }
}
