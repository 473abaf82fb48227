/*
 * Fetches the lobby's free bonuses and checks their amounts, waiting times and order. Time is
 * moved by hand through servers.Clock, and the random parts are fixed with Draws.Force before the
 * request that uses them. Ask stands for a request that succeeds, AskInVain for one that must come
 * back with an error code. Amounts travel as text and are compared after TestPlayer.Coins has
 * parsed them.
 */
namespace Kavora.Tests.Cluster;

public class FreeCoinTests
{
    [Fact]
    public async Task Free_coins_are_paid_once_each_time_as_they_were_announced()
    {
        await using var servers = new TestServers();
        using var player = await TestPlayer.SignIn(servers.Now);
        decimal before = servers.Now.Balance(player.Id);
        // The request claims a huge amount of its own. The checks below hold the payment to what
        // the server announced, so the claim must have no effect.
        var bonus = new Ts.PlayerFreeCoin { ID = (uint)Ts.EnumFreeCoinID.FreeCoinTemp, GetFreeCoins = "999999999999" };

        string announced = (await player.Ask<Ts.PlayerFreeCoinMap>("/lobby/PLAYER_FREE_COIN_MAP")).Body[bonus.ID].GetFreeCoins;
        var paid = await player.Ask<Ts.GetFreeCoinResult>("/lobby/GET_FREE_COIN", bonus);
        Assert.Equal(announced, paid.TotalCoins);
        Assert.Equal(before + TestPlayer.Coins(paid.TotalCoins), servers.Now.Balance(player.Id));

        // The client adds them itself when they have flown there; a balance that came along would count them twice.
        Assert.DoesNotContain(paid.PopList, entry => entry.Command == Ts.EnumRequestCmd.CommandSendPlayerInfo);

        // Asked again with no time passed, the bonus is still waiting and must be refused.
        Assert.Equal(Cs.EnumErrorCode.DataVerifyFailed, await player.AskInVain("/lobby/GET_FREE_COIN", bonus));

        // A client's clock may have it ready a moment before the server's.
        servers.Clock.Now += TimeSpan.FromSeconds(paid.RemainCDSec - 1);
        await player.Ask<Ts.GetFreeCoinResult>("/lobby/GET_FREE_COIN", bonus);
    }

    [Fact]
    public async Task A_clock_that_is_put_back_takes_no_bonus_away_that_the_client_still_shows()
    {
        await using var servers = new TestServers();
        using var player = await TestPlayer.SignIn(servers.Now);
        var bonus = new Ts.PlayerFreeCoin { ID = (uint)Ts.EnumFreeCoinID.FreeCoin3Hour };
        await player.Ask<Ts.GetFreeCoinResult>("/lobby/GET_FREE_COIN", bonus);
        await Pass(4);
        await Pass(-2);
        // Counted from the first fetch, the server has seen 4 hours and is now back at 2. The
        // bonus was ready at 4 and must still be paid.
        await player.Ask<Ts.GetFreeCoinResult>("/lobby/GET_FREE_COIN", bonus);
        await Pass(4);
        await Pass(-2);
        await player.Ask<Ts.BatchPopListResponse>("/lobby/NEW_DAY");
        // The clock again stands 2 hours after the last fetch, having been at 4. This time NEW_DAY
        // was asked in between, and the bonus is refused.
        Assert.Equal(Cs.EnumErrorCode.DataVerifyFailed, await player.AskInVain("/lobby/GET_FREE_COIN", bonus));

        async Task Pass(int hours)
        {
            servers.Clock.Now += TimeSpan.FromHours(hours);
            // The request lets the server see the new time. Without it, the hours forward and back
            // would cancel out unnoticed.
            await player.Ask<Ts.Request>("/timestamp");
        }
    }

    [Fact]
    public async Task No_game_after_a_longer_wait_pays_less_than_the_box_and_the_shop_sells_more()
    {
        await using var servers = new TestServers();
        using var player = await TestPlayer.SignIn(servers.Now);
        await player.Enter(1);
        await player.Spin(1, bet: 6);
        decimal box = 0;
        for (int day = 0; day < 5; day++)
        {
            // The multiplier grows meanwhile.
            servers.Clock.Now += TimeSpan.FromDays(1);
            // Fetched anew each day, so the ball game is compared with the box of the same day.
            // After the loop the variable holds the fifth day's amount, which the roulette and the
            // shop packages must reach.
            box = await Fetch(Ts.EnumFreeCoinID.FreeCoin3Hour);
            servers.Now.Draws.Force("ball", "0");
            Assert.InRange(await Fetch(Ts.EnumFreeCoinID.FreeCoinJpballFree), box, decimal.MaxValue);
        }

        servers.Now.Draws.Force("roulette", "0");
        Assert.InRange(await Fetch(Ts.EnumFreeCoinID.FreeCoinTrinomenFree), box, decimal.MaxValue);
        var shop = await player.Ask<Ts.EnterShopListResponse>("/lobby/ENTER_SHOP_LIST");
        Assert.All(shop.ShopBuyCoin.List, package => Assert.InRange(TestPlayer.Coins(package.BuyCoins), box, decimal.MaxValue));

        async Task<decimal> Fetch(Ts.EnumFreeCoinID bonus) =>
            TestPlayer.Coins((await player.Ask<Ts.GetFreeCoinResult>("/lobby/GET_FREE_COIN", new Ts.PlayerFreeCoin { ID = (uint)bonus })).TotalCoins);
    }

    [Fact]
    public async Task Three_ball_games_open_the_roulette()
    {
        await using var servers = new TestServers();
        using var player = await TestPlayer.SignIn(servers.Now);
        var roulette = new Ts.PlayerFreeCoin { ID = (uint)Ts.EnumFreeCoinID.FreeCoinTrinomenFree };
        for (int game = 0; game < 3; game++)
        {
            // Asked before each ball game, that is after 0, 1 and 2 of them, and refused each
            // time. The request after the loop succeeds because the third has been played.
            Assert.Equal(Cs.EnumErrorCode.DataVerifyFailed, await player.AskInVain("/lobby/GET_FREE_COIN", roulette));
            var ball = new Ts.PlayerFreeCoin { ID = (uint)Ts.EnumFreeCoinID.FreeCoinJpballFree };
            // A day is enough for the ball game to be ready again.
            servers.Clock.Now += TimeSpan.FromDays(1);
            Assert.NotNull((await player.Ask<Ts.GetFreeCoinResult>("/lobby/GET_FREE_COIN", ball)).JbPremium);
        }

        // The small wheel's second slice carries a key, the medium wheel's first does not.
        servers.Now.Draws.Force("roulette", "1");
        servers.Now.Draws.Force("roulette", "0");
        var result = await player.Ask<Ts.GetFreeCoinResult>("/lobby/GET_FREE_COIN", roulette);
        // A slice with a key holds two prizes, its own and the key, and a slice without one holds
        // a single prize. So 2 and 1 mean that the second wheel was reached and was the last to
        // pay.
        Assert.Equal([2, 1], result.TrnWheel.WheelRound[0].Wheels.Take(2).Select(wheel => wheel.Cells[wheel.HitCellIndex].Prizes.Count));
        // The multipliers of the two wheels are added, 2 + 3 = 5, not multiplied.
        Assert.Equal(2 + 3, result.Multiplier);

        // With two pointers on neighbouring slices, and a key needed on the first two wheels.
        var bought = (await player.Ask<Ts.PlayerFreeCoinMap>("/lobby/PLAYER_FREE_COIN_MAP")).Body[(uint)Ts.EnumFreeCoinID.FreeCoinTrinomenPremium];
        // The three wheels contribute 3, 13 and 110, together 126 times the base: base coins of
        // 1000 give a highest prize of 126000.
        Assert.Equal(TestPlayer.Coins(bought.BaseCoins) * (3 + 13 + 110), TestPlayer.Coins(result.TrnWheel.HighestPrizeCoins));
    }
}
