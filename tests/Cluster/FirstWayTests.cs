/*
 * Follows the length of the meter on one machine, first for a new player over eight steps and then
 * for a player whose stored state is rewritten. Length and position are read from the reconnect
 * info of a fresh Enter, while the visitor plays the rounds between.
 */
namespace Kavora.Tests.Cluster;

public class FirstWayTests
{
    private const int Machine = 7;

    [Fact]
    public async Task A_new_players_way_begins_short_and_a_player_from_before_goes_on_with_all_that_he_had()
    {
        await using var servers = new TestServers();
        using var player = await TestPlayer.SignIn(servers.Now);
        var visitor = new SlotVisitor(Machine);
        await visitor.Enter(player);
        var lengths = new List<int>();
        for (int step = 0; step < 8; step++)
        {
            // Read before the round, so lengths[0] is what a new player meets first.
            lengths.Add((await player.Enter(Machine)).ReconnectInfo.G007ExtraInfo.Progress.Max);
            servers.Now.Draws.Force("meter");
            await visitor.PlayRound();
        }

        int usual = lengths[^1];
        Assert.True(lengths[0] < lengths[1] && lengths[1] < usual && lengths[2] > usual);
        // What the short steps save is made up by longer ones. With a usual length of 100, the
        // eight steps must add up to between 792 and 800, a tolerance of one per step.
        Assert.InRange(lengths.Sum(), (8 * usual) - lengths.Count, 8 * usual);

        // A store that knows no steps, and a meter that was filled when they were longer.
        await servers.Rewrite("slot.7", """{"Steps": null}""");
        // Three usual lengths in the meter are worth three steps. The loop below expects one step
        // per round, with the position shown staying within 0 and the usual length although more
        // is stored.
        await servers.Rewrite("slot.7.own", $$"""{"Meter": {{3 * usual}}, "MapStep": 0}""");
        using var back = await TestPlayer.SignIn(servers.Now);
        await visitor.Enter(back);
        for (int step = 1; step <= 3; step++)
        {
            await visitor.PlayRound();
            var info = (await back.Enter(Machine)).ReconnectInfo.G007ExtraInfo;
            Assert.Equal((step, usual), (info.MapInfo.MapStep, info.Progress.Max));
            Assert.InRange(info.Progress.Current, 0, usual);
        }
    }
}
