using Kavora.Games;
using Kavora.Host;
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
        var round = new Round(machine, draws, prefers, atMaxBet, before);
        decimal coins = await round.Coins();
        (Server Kind, OtherServer? Server)[] all = [(Server.Ours, null), (Server.Barest, barest), (Server.Careless, careless), (Server.Liberal, OtherServer.Liberal())];
        foreach (var (kind, server) in all.Where(one => against.HasFlag(one.Kind)))
        {
            try
            {
                await round.EndsWith(coins, server);
            }
            catch (Exception fault) when (server is not null)
            {
                throw new InvalidOperationException($"against the {kind} server", fault);
            }
        }
    }

    /// <param name="server">Against this one the round must pay what it pays against ours. Without it only ours is played against.</param>
    public static async Task EndsWithTheSameCoins(int machine, string draws, OtherServer? server = null, string? prefers = null)
    {
        var round = new Round(machine, draws, prefers);
        await round.EndsWith(await round.Coins(), server);
    }

    public static MachineRun Enter(TestServers servers, int machine, OtherServer? server = null)
    {
        var run = new MachineRun(servers.Now, machine, world => new GamesModule().Register(world), server);
        Assert.Empty(run.Filled);
        return run;
    }

    private sealed record Round(int Machine, string Draws, string? Prefers = null, bool AtMaxBet = false, Func<TestServers, Task>? Before = null)
    {
        /// <summary>The coins with which the spin ends on our server when nobody cuts it off: once wide, once upright with slow replies.</summary>
        public async Task<decimal> Coins()
        {
            decimal? coins = await Play(int.MaxValue, null);
            Assert.Equal(coins, await Play(int.MaxValue, null, isSlow: true));
            return coins!.Value;
        }

        public async Task EndsWith(decimal coins, OtherServer? server)
        {
            if (server is not null)
            {
                Assert.Equal(coins, await Play(int.MaxValue, server));
            }

            for (int replies = 1; await Play(replies, server) is { } paid; replies++)
            {
                Assert.Equal(coins, paid);
            }

            Assert.True(server?.HasDiffered != false, "the other server has changed no reply");
        }

        /// <summary>Cuts the player off once, some time after a reply, and lets him come back and play on; none when the round was over before.</summary>
        private async Task<decimal?> Play(int replies, OtherServer? server, bool isSlow = false)
        {
            await using var servers = new TestServers();
            await (Before?.Invoke(servers) ?? Task.CompletedTask);
            server?.Forget();
            using (var run = Enter(servers, Machine, server))
            {
                servers.Force(Draws);
                (run.Prefers, run.IsSlow) = (Prefers, isSlow);
                if (isSlow)
                {
                    run.World.Screen.Turn(Orientation.Portrait);
                    run.WaitUntil(() => run.World.Screen.Upright);
                }

                if (AtMaxBet)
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

            using var back = Enter(servers, Machine, server);
            back.Prefers = Prefers;
            return back.PlayToEnd();
        }
    }
}
