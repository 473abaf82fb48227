/*
 * Cuts a round off after the server's reply, has the server settle it by a skip request, and
 * enters the machine again. The order matters: the first run is disposed before the skip is asked,
 * and the second enters only afterwards, so it finds no round to resume. Rounds supplies a row for
 * each machine by reflection over the test classes of this namespace, so a new machine is covered
 * once its class has the table method.
 */
using System.Globalization;
using System.Reflection;
using Kavora.Tests.Cluster;

namespace Kavora.Tests.Games;

/// <summary>A player who comes back may have his interrupted round settled unseen.</summary>
[Collection("client")]
public sealed class SkippedRoundTests
{
    private const string Tournament = "qualify=5";

    /// <summary>The longest round of each machine's own table.</summary>
    public static IEnumerable<object[]> Rounds =>
        from type in typeof(CutRound).Assembly.GetTypes()
        let table = type.GetMethod(nameof(G001Tests.A_round_ends_with_the_same_coins_wherever_the_player_was_cut_off))
        where type.Namespace == typeof(CutRound).Namespace && table is not null
        let draws = Array.FindIndex(table.GetParameters(), parameter => parameter.Name == "draws")
        let rounds = table.GetCustomAttributes<InlineDataAttribute>().Select(row => (string)row.GetData(table).Single()[draws])
        select new object[] { int.Parse(type.Name[1..4], CultureInfo.InvariantCulture), rounds.MaxBy(round => round.Length)! };

    /// <summary>
    /// The longest round is the one whose draws text has the most characters, not the one that
    /// plays for the most frames.
    /// </summary>
    [Theory]
    [MemberData(nameof(Rounds))]
    public async Task A_skipped_round_is_paid_and_the_machine_goes_on(int machine, string draws)
    {
        await using var servers = new TestServers();
        using (var player = await TestPlayer.SignIn(servers.Now))
        {
            // Machine 36 has its tournament chosen by a signed-in player before the client enters
            // it.
            if (machine == 36)
            {
                await Cluster.G036Tests.Choose(servers, player, Tournament);
            }
        }

        using (var run = CutRound.Enter(servers, machine))
        {
            CutRound.Force(servers, draws);
            run.Spin();
            // If the round ended before the cut there would be nothing to skip, so the result is
            // asserted.
            Assert.True(run.PlayToReply(1, 1));
        }

        using (var player = await TestPlayer.SignIn(servers.Now))
        {
            await player.Ask<Gs.APISkipReconnectResponse>("/game/skip", new Gs.APISkipReconnectRequest { SlotType = (Gs.EnumSlotType)machine });
        }

        using var back = CutRound.Enter(servers, machine);
        back.WaitUntil(() => back.IsAtRest);
        // No replies on the way to rest show that the round was not played on, while the coins
        // shown already include what the server stored.
        Assert.Equal((back.Coins.Stored, 0), (back.Coins.Shown, back.Replies));
        back.Spin();
        back.PlayToRest();
        back.AssertNoErrors();
        Assert.Equal((back.Coins.Stored, back.Coins.Stored), (back.Coins.Shown, back.Coins.Known));
    }
}
