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
    public async Task A_round_pays_the_same_to_a_player_who_is_cut_off_after_every_reply(string draws)
    {
        decimal straight = await Play(draws, null);
        foreach (int framesAfterReply in new[] { 1, 130, 420 })
        {
            Assert.Equal(straight, await Play(draws, framesAfterReply));
        }
    }

    private static async Task<decimal> Play(string draws, int? framesAfterReply)
    {
        await using var servers = new TestServers();
        foreach (string draw in draws.Split(' '))
        {
            servers.Now.Draws.Force(draw.Split('=')[0], draw.Split('=')[1]);
        }

        for (bool isFirst = true; ; isFirst = false)
        {
            using var run = new MachineRun(servers.Now, Machine, world => new GamesModule().Register(world));
            Assert.Empty(run.Filled);
            if (isFirst)
            {
                run.Spin();
            }

            bool isOver = framesAfterReply is null || !run.PlayToReply(framesAfterReply.Value);
            if (isOver)
            {
                run.PlayToRest();
                Assert.Equal((run.Coins.Stored, run.Coins.Stored), (run.Coins.Shown, run.Coins.Known));
                Assert.Empty(servers.Now.Draws.Waiting);
            }

            Assert.Empty(run.Errors);
            if (isOver)
            {
                return run.Coins.Stored;
            }
        }
    }
}
