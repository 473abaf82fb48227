/*
 * Checks the village of machine 11, where points earned by spins buy houses on four pages. Earn
 * gives a new player the points, Purchase builds the spin request that buys a house, and Skip ends
 * the game which that purchase has begun, so that the next one can follow. The state of the
 * village is read by entering the machine again. Pages and houses are counted from 1 in requests,
 * but houses from 0 in the lists of the reply.
 */
using static Pb.GsProtocol.G011HousePageInfo.Types;

namespace Kavora.Tests.Cluster;

public class G011Tests
{
    private const int Machine = 11;
    /// <summary>
    /// Five reels of four rows, each filled with a symbol that no other reel shows, so nothing can
    /// match from reel to reel.
    /// </summary>
    private const string NoWin = "3,3,3,3/4,4,4,4/5,5,5,5/6,6,6,6/7,7,7,7";

    [Theory]
    [InlineData(100, 1, 1)]
    [InlineData(50_000, 2, 1)]
    [InlineData(50_000, 1, 9)]
    public async Task A_house_that_is_too_dear_or_locked_or_none_is_refused(int points, int page, int house)
    {
        await using var servers = new TestServers();
        using var player = await Earn(servers, points);
        // The three cases differ in one point each: 100 points buy nothing, page 2 is locked for a
        // new player, and house 9 lies beyond the eight of a page.
        Assert.Equal(Cs.EnumErrorCode.RequestParamInvalid, await player.AskInVain("/game/spin", Purchase(page, house)));
        // A refused purchase must not leave a round behind that the player would have to finish.
        Assert.False(servers.Now.HasOpenRound(player.Id));
    }

    [Fact]
    public async Task A_page_holds_one_map_and_one_respin_is_played_for_the_bet_of_its_points_and_opens_the_next()
    {
        await using var servers = new TestServers();
        using var player = await Earn(servers, 50_000);
        var bought = new Gs.APISpinResponse();
        for (int house = 1; house <= 8; house++)
        {
            decimal before = servers.Now.Balance(player.Id);
            bought = await player.Ask<Gs.APISpinResponse>("/game/spin", Purchase(1, house));
            // The balance grows by exactly the coins of the house, so the purchase itself takes
            // nothing from it.
            Assert.Equal(before + TestPlayer.Coins(bought.G011ExtraInfo.HousePageInfo.Page01[house - 1].Coins), servers.Now.Balance(player.Id));
            // The request asks for bet 5, but the round is played for the bet at which the points
            // were earned.
            Assert.Equal("10000", bought.CurrentBetCoins);
            await Skip(player);
            // A house that is already built must be refused, even though points are left.
            await player.AskInVain("/game/spin", Purchase(1, house));
        }

        Assert.Equal(Gs.EnumGameType.GameSuperfree, bought.NextGame);
        var village = (await player.Enter(Machine)).ReconnectInfo.G011ExtraInfo.HousePageInfo;
        // A full first page opens page 2 only; true means locked.
        Assert.Equal([false, false, true, true], village.PageLocker);
        // One house of each special kind is left once the coin houses are taken out, which makes
        // six coin houses of the eight. Sorting lets the special ones stand anywhere on the page.
        Assert.Equal(
            [EnumHouseGridStatus.HouseOpenDenmoor, EnumHouseGridStatus.HouseOpenVoltaris],
            village.Page01.Select(house => house.Status).Where(status => status != EnumHouseGridStatus.HouseOpenCoins).Order());
    }

    [Fact]
    public async Task The_village_is_built_anew_when_all_its_pages_are_full()
    {
        await using var servers = new TestServers();
        using var player = await Earn(servers, 50_000);
        servers.Force($"screen={NoWin} village=4");
        await player.Spin(Machine);
        await player.Ask<Gs.APISpinResponse>("/game/spin", Purchase(4, 1));
        await Skip(player);
        // This one purchase completes the village that the forced draw had prepared, so all four
        // pages must be empty again.
        Assert.Equal([0, 0, 0, 0], await Built());

        for (int house = 1; house <= 8; house++)
        {
            await player.Ask<Gs.APISpinResponse>("/game/spin", Purchase(4, house));
            await Skip(player);
        }

        // Page 4 can still be bought from after the rebuilding, and a single full page does not
        // empty the village once more.
        Assert.Equal([0, 0, 0, 8], await Built());

        async Task<IEnumerable<int>> Built()
        {
            var village = (await player.Enter(Machine)).ReconnectInfo.G011ExtraInfo.HousePageInfo;
            return new[] { village.Page01, village.Page02, village.Page03, village.Page04 }.Select(page => page.Count(house => house.Status != EnumHouseGridStatus.HouseClose));
        }
    }

    private static Task Skip(TestPlayer player) =>
        player.Ask<Gs.APISkipReconnectResponse>("/game/skip", new Gs.APISkipReconnectRequest { SlotType = (Gs.EnumSlotType)Machine });

    private static Gs.APISpinRequest Purchase(int page, int house)
    {
        var request = TestPlayer.SpinRequest(Machine, bet: 5);
        request.G011Input = new Gs.G011HouseGameInputInfo { TargetPage = page, OpenHouse = house };
        return request;
    }

    /// <summary>
    /// Plays one spin at the default bet with a screen that does not match and a forced number of
    /// points; that bet is the one later purchases are played for.
    /// </summary>
    private static async Task<TestPlayer> Earn(TestServers servers, int points)
    {
        var player = await TestPlayer.SignIn(servers.Now);
        await player.Enter(Machine);
        servers.Now.Draws.Force("screen", NoWin);
        servers.Now.Draws.Force("paws", points.ToString(System.Globalization.CultureInfo.InvariantCulture));
        await player.Spin(Machine);
        return player;
    }
}
