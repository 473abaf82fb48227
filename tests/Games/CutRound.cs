using Kavora.Games;
using Kavora.Tests.Cluster;

namespace Kavora.Tests.Games;

/// <summary>Plays a paid spin with everything that follows it, cut off once at every place.</summary>
internal static class CutRound
{
    /// <summary>A row of a machine's table, against each of the servers that it names.</summary>
    public static async Task EndsWithTheSameCoins(
        int machine, string draws, Server against, OtherServer barest, OtherServer careless,
        string? prefers = null, bool atMaxBet = false, Func<TestServers, Task>? before = null)
    {
        (Server Kind, OtherServer? Server)[] all = [(Server.Ours, null), (Server.Barest, barest), (Server.Careless, careless), (Server.Liberal, OtherServer.Liberal())];
        foreach (var (kind, server) in all.Where(one => against.HasFlag(one.Kind)))
        {
            try
            {
                await EndsWithTheSameCoins(machine, draws, prefers, atMaxBet, before, server);
            }
            catch (Exception fault) when (server is not null)
            {
                throw new InvalidOperationException($"against the {kind} server", fault);
            }
        }
    }

    /// <param name="server">The round is played against this one, and must pay what it pays against ours.</param>
    public static async Task EndsWithTheSameCoins(
        int machine, string draws, string? prefers = null, bool atMaxBet = false, Func<TestServers, Task>? before = null, OtherServer? server = null)
    {
        decimal? straight = await Play(int.MaxValue, null);
        Assert.Equal(straight, await Play(int.MaxValue, null, isSlow: true));
        if (server is not null)
        {
            Assert.Equal(straight, await Play(int.MaxValue, server));
        }

        for (int replies = 1; await Play(replies, server) is { } coins; replies++)
        {
            Assert.Equal(straight, coins);
        }

        Assert.True(server?.HasDiffered != false, "the other server has changed no reply");

        // Cuts the player off once, some time after a reply, and lets him come back and play on; none when the round was over before.
        async Task<decimal?> Play(int replies, OtherServer? other, bool isSlow = false)
        {
            await using var servers = new TestServers();
            await (before?.Invoke(servers) ?? Task.CompletedTask);
            other?.Forget();
            using (var run = Enter(servers, machine, other))
            {
                servers.Force(draws);
                (run.Prefers, run.IsSlow) = (prefers, isSlow);
                if (atMaxBet)
                {
                    run.Bar.Btn_MaxBet();
                }

                run.Spin();
                if (!run.PlayToReply(replies, replies % 3 * 150 + 1))
                {
                    return replies == int.MaxValue ? run.PlayToEnd() : null;
                }

                run.AssertNoErrors();
            }

            using var back = Enter(servers, machine, other);
            back.Prefers = prefers;
            return back.PlayToEnd();
        }
    }

    public static MachineRun Enter(TestServers servers, int machine, OtherServer? server = null)
    {
        var run = new MachineRun(servers.Now, machine, world => new GamesModule().Register(world), server);
        Assert.Empty(run.Filled);
        return run;
    }
}
