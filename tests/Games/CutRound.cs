using Kavora.Games;
using Kavora.Tests.Cluster;

namespace Kavora.Tests.Games;

/// <summary>Plays a paid spin with everything that follows it, cut off once at every place.</summary>
internal static class CutRound
{
    public static async Task EndsWithTheSameCoins(int machine, string draws, string? prefers = null, bool atMaxBet = false, Func<TestServers, Task>? before = null)
    {
        decimal? straight = await Play(machine, draws, int.MaxValue, prefers, atMaxBet, before);
        for (int replies = 1; await Play(machine, draws, replies, prefers, atMaxBet, before) is { } coins; replies++)
        {
            Assert.Equal(straight, coins);
        }
    }

    /// <summary>Cuts the player off once, some time after a reply, and lets him come back and play on; none when the round was over before.</summary>
    private static async Task<decimal?> Play(int machine, string draws, int replies, string? prefers, bool atMaxBet, Func<TestServers, Task>? before)
    {
        await using var servers = new TestServers();
        await (before?.Invoke(servers) ?? Task.CompletedTask);
        using (var run = Enter(servers, machine))
        {
            Force(servers, draws);
            run.Prefers = prefers;
            if (atMaxBet)
            {
                run.Bar.Btn_MaxBet();
            }

            run.Spin();
            if (!run.PlayToReply(replies, replies % 3 * 150 + 1))
            {
                return replies == int.MaxValue ? End(run) : null;
            }

            Assert.Empty(run.Errors);
        }

        using var back = Enter(servers, machine);
        back.Prefers = prefers;
        return End(back);
    }

    public static void Force(TestServers servers, string draws)
    {
        foreach (string draw in draws.Split(' '))
        {
            servers.Now.Draws.Force(draw.Split('=')[0], draw.Split('=')[1]);
        }
    }

    public static MachineRun Enter(TestServers servers, int machine)
    {
        var run = new MachineRun(servers.Now, machine, world => new GamesModule().Register(world));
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
