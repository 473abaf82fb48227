namespace Kavora.Tests.Cluster;

/// <summary>One paid spin under forced draws, played through all that follows from it.</summary>
internal static class ForcedRound
{
    /// <param name="draws">Such as "meter=1 wheel=0".</param>
    /// <param name="met">What the player must have seen before the next paid spin.</param>
    public static async Task PaysTheSameToAPlayerWhoIsCutOffAfterEveryStep(int machine, string draws, string[] met)
    {
        decimal straight = await Play(machine, draws, met, cutOff: false);
        decimal interrupted = await Play(machine, draws, met, cutOff: true);
        Assert.Equal(straight, interrupted);
    }

    private static async Task<decimal> Play(int machine, string draws, string[] met, bool cutOff)
    {
        await using var servers = new TestServers();
        var player = await TestPlayer.SignIn(servers.Now);
        var visitor = new SlotVisitor(machine);
        await visitor.Enter(player);
        servers.Force(draws);

        do
        {
            await visitor.Step();
            if (cutOff)
            {
                player.Dispose();
                player = await TestPlayer.SignIn(servers.Now);
                await visitor.Enter(player);
            }
        }
        while (!visitor.IsRoundOver);

        Assert.Empty(servers.Now.Draws.Waiting);
        Assert.False(servers.Now.HasOpenRound(player.Id));
        Assert.Subset(visitor.Seen, met.ToHashSet());
        Assert.Equal(servers.Now.Balance(player.Id), visitor.Shown);
        player.Dispose();
        return visitor.Shown;
    }
}
