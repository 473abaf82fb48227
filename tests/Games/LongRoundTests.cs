/*
 * Plays the longest known round of each machine to its end or skips it. Rounds finds the test
 * classes of this namespace that have the common theory, takes the machine from the class name, as
 * 39 from G039Tests, and picks the row whose draws are the longest text, not the most spins. Two
 * theories share these rows, and a third forces a rise in level on machine 1.
 */
using System.Globalization;
using System.Reflection;
using Kavora.Tests.Cluster;

namespace Kavora.Tests.Games;

/// <summary>The longest rounds of all machines.</summary>
[Collection("client")]
public sealed class LongRoundTests
{
    private const string Tournament = "qualify=5";

    /// <summary>From each machine's own table.</summary>
    public static IEnumerable<object[]> Rounds =>
        from type in typeof(CutRound).Assembly.GetTypes()
        let table = type.GetMethod(nameof(G001Tests.A_round_ends_with_the_same_coins_wherever_the_player_was_cut_off))
        where type.Namespace == typeof(CutRound).Namespace && table is not null
        let draws = Array.FindIndex(table.GetParameters(), parameter => parameter.Name == "draws")
        let rounds = table.GetCustomAttributes<InlineDataAttribute>().Select(row => (string)row.GetData(table).Single()[draws])
        select new object[] { int.Parse(type.Name[1..4], CultureInfo.InvariantCulture), rounds.MaxBy(round => round.Length)! };

    /// <summary>
    /// The body compares no amounts itself. A fall has to come to light through the run, so
    /// AssertNoErrors must follow once the machine is at rest.
    /// </summary>
    [Theory]
    [MemberData(nameof(Rounds))]
    public async Task No_jackpot_falls_unless_it_is_won(int machine, string draws)
    {
        await using var servers = new TestServers();
        using var player = await SitDown(servers, machine);
        using var run = CutRound.Enter(servers, machine);
        servers.Force(draws);
        run.Spin();
        run.PlayToRest();
        run.AssertNoErrors();
    }

    /// <summary>The server names neither a show nor a reward for it, only the balance.</summary>
    [Theory]
    [InlineData("level=5")]
    [InlineData("level=5 free=1")]
    public async Task A_level_that_nothing_shows_brings_its_coins_with_the_round(string draws)
    {
        await using var servers = new TestServers();
        // Both hints are removed from the update, so the coins of the level can only be noticed by
        // the balance. The second row adds free games to the same spin.
        var server = new OtherServer().Changes<Gs.PlayerUpdInfo>(static update => (update.LvUpType, update.CurrLvReward) = (Gs.EnumLevelUpType.LvupNone, null));
        using var run = CutRound.Enter(servers, 1, server);
        servers.Force(draws);
        run.Spin();
        run.PlayToEnd();
    }

    /// <summary>A player who comes back may have his interrupted round settled unseen.</summary>
    [Theory]
    [MemberData(nameof(Rounds))]
    public async Task A_skipped_round_is_paid_and_the_machine_goes_on(int machine, string draws)
    {
        await using var servers = new TestServers();
        using var player = await SitDown(servers, machine);
        using (var run = CutRound.Enter(servers, machine))
        {
            servers.Force(draws);
            run.Spin();
            // The assertion makes sure that a reply arrived before the client is closed; otherwise
            // there would be no round to skip.
            Assert.True(run.PlayToReply(1, 1));
        }

        // The skip is asked by a separate sign-in between the two clients, so neither of them sees
        // the round being settled.
        using (var back = await TestPlayer.SignIn(servers.Now))
        {
            await back.Ask<Gs.APISkipReconnectResponse>("/game/skip", new Gs.APISkipReconnectRequest { SlotType = (Gs.EnumSlotType)machine });
        }

        using var next = CutRound.Enter(servers, machine);
        next.WaitUntil(() => next.IsAtRest);
        // The balance shown already equals the stored one, and no reply has come in, so nothing of
        // the old round was played again.
        Assert.Equal((next.Coins.Stored, 0), (next.Coins.Shown, next.Replies));
        next.Spin();
        next.PlayToRest();
        next.AssertNoErrors();
        // After a new spin the stored balance must match both what is shown and what the client
        // knows.
        Assert.Equal((next.Coins.Stored, next.Coins.Stored), (next.Coins.Shown, next.Coins.Known));
    }

    /// <summary>
    /// Must run before the client enters: machine 36 needs its tournament chosen first. The caller
    /// owns the player and disposes of it.
    /// </summary>
    internal static async Task<TestPlayer> SitDown(TestServers servers, int machine)
    {
        var player = await TestPlayer.SignIn(servers.Now);
        if (machine == 36)
        {
            await Cluster.G036Tests.Choose(servers, player, Tournament);
        }

        return player;
    }
}
