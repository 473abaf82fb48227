/*
 * Checks machine 14 in rounds that are cut off after every step, and follows a respin until a
 * train arrives. The second test depends on the number of spins: one wins the respin, the next
 * shows the board, and the arrival comes three spins after that board.
 */
namespace Kavora.Tests.Cluster;

public class G014Tests
{
    private const int Machine = 14;

    /// <summary>Forced draws for one paid spin, and what the player must have met before the next one.</summary>
    [Theory]
    [InlineData("respin=1 meter=1 free=1 large=2", "collect GameVoltaris", "collect GameClassic")]
    [InlineData("meter=1 step=19 land=1 land=8", "collect GameSuper", "BigwinApocalyptic")]
    public Task A_round_pays_the_same_to_a_player_who_is_cut_off_after_every_step(string draws, params string[] met)
    {
        return ForcedRound.PaysTheSameToAPlayerWhoIsCutOffAfterEveryStep(Machine, draws, met);
    }

    /// <summary>Also when chance would let none land: the last spin brings one.</summary>
    [Fact]
    public async Task A_train_that_arrives_pays_the_prizes_that_were_there_before_it()
    {
        await using var servers = new TestServers();
        using var player = await TestPlayer.SignIn(servers.Now);
        await player.Enter(Machine);
        servers.Force("screen=2,2,2/2,2,2/6,7,8/6,7,8/6,7,8 land=0 land=0 land=0");
        await player.Spin(Machine);
        // Symbols with an id above 0 are the trains whose prizes count; they are taken from this
        // early reply, before another one arrives.
        var board = (await player.Spin(Machine)).CurrReelScreenTable.Screens.SelectMany(screen => screen.Symbols).Where(symbol => symbol.Id > 0);
        await player.Spin(Machine);
        await player.Spin(Machine);

        var arrival = (await player.Spin(Machine)).G014ExtraInfo;
        var reveal = (await player.Spin(Machine)).G014ExtraInfo;

        // The prize is the second quoted text of each train's extra info, and their sum must equal
        // what the arrival collects.
        Assert.Equal(board.Sum(train => TestPlayer.Coins(train.ExtraInfo.Split('"')[3])), TestPlayer.Coins(arrival.RerivevCollectCoins));
        // The spin after the arrival repeats the collected amount and shows three rounds left.
        Assert.Equal((3, arrival.RerivevCollectCoins), (reveal.VoltarisRemainRound, reveal.RerivevCollectCoins));
    }
}
