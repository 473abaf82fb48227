/*
 * Checks on machine 22 that a game waits for the player's choice, and what follows it. Both tests
 * begin with the Enter helper, spin until the choice is due and answer it with a request from
 * Choice, which a plain spin could not do. The first then compares the coins of the balls with the
 * board before them; the second goes on through the collects to the end of the map.
 */
namespace Kavora.Tests.Cluster;

public class G022Tests
{
    private const int Machine = 22;

    [Fact]
    public async Task Violet_balls_gather_before_golden_ones_and_each_golden_one_doubles_the_board()
    {
        await using var servers = new TestServers();
        using var player = await Enter(servers, "free=1 games=1 land=3 ball=1 ball=0 ball=1");
        // The board's worth is read before the choice, so that it can serve as the measure for the
        // last reply.
        decimal blue = TestPlayer.Coins((await player.Spin(Machine)).G022ExtraInfo.TopupInfo.TotalCoins);
        // Choice 2 is refused, yet the choice stays open and is answered by the next request.
        Assert.Equal(Cs.EnumErrorCode.RequestParamInvalid, await player.AskInVain("/game/spin", Choice(2)));
        await player.Ask<Gs.APISpinResponse>("/game/spin", Choice(1));

        var last = await player.Spin(Machine);
        // Eight times the first board is three doublings, as many as there are forced balls.
        Assert.Equal((Gs.EnumCollectGameType.CollectG022TopupGame, 8 * blue), (last.CollectGame, TestPlayer.Coins(last.CollectWin)));
    }

    [Fact]
    public async Task A_full_meter_waits_for_the_choice_and_the_last_building_starts_the_map_anew()
    {
        await using var servers = new TestServers();
        using var player = await Enter(servers, "free=1 meter=191 step=19 games=1 games=1 land=0");
        Assert.Equal(Gs.EnumGameType.GameChoose, (await player.Spin(Machine)).NextGame);
        await player.Ask<Gs.APISpinResponse>("/game/spin", Choice(1));
        await player.Spin(Machine);
        await player.Collect(Machine);

        // This screen is forced only now, so that the spins before the collect cannot use it up.
        servers.Now.Draws.Force("screen", "9,9,9/10,10,10/9,9,9/9,9,9/9,9,9");
        Assert.Equal(Gs.EnumGameType.GameSuperfree, (await player.Spin(Machine)).NextGame);
        var high = await player.Spin(Machine);
        Assert.Equal(7 + 4, high.CurrReelScreenTable.Screens[0].Symbols.Count);
        await player.Collect(Machine);
        // The map is read by a new entry, after the super free games have been collected.
        Assert.Equal(0, (await player.Enter(Machine)).ReconnectInfo.ProgressScreenList.List[0].ProgressScreenMap.RunData.NowCellIdx);
    }

    /// <summary>
    /// The caller owns the player that is returned and has to dispose of it.
    /// </summary>
    private static async Task<TestPlayer> Enter(TestServers servers, string draws)
    {
        var player = await TestPlayer.SignIn(servers.Now);
        await player.Enter(Machine);
        servers.Force(draws);
        return player;
    }

    private static Gs.APISpinRequest Choice(int choice)
    {
        var request = TestPlayer.SpinRequest(Machine);
        request.G022Input = new Gs.G022Input { ChooseIdx = choice };
        return request;
    }
}
