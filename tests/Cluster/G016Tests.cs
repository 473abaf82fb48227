/*
 * Checks the free games and the picks of machine 16. Each test forces a screen and draws, wins the
 * feature with one paid spin, and then reads the amounts from the following replies. The picks are
 * spin requests with a number, and they are also tested on a saved state that is rewritten between
 * two sign-ins.
 */
namespace Kavora.Tests.Cluster;

public class G016Tests
{
    private const int Machine = 16;

    [Fact]
    public async Task Each_cat_pays_the_coins_that_won_the_free_games_times_both_multipliers()
    {
        await using var servers = new TestServers();
        using var player = await TestPlayer.SignIn(servers.Now);
        await player.Enter(Machine);
        servers.Force("screen=0,6,6/0,7,7/0,8,8/0,9,9/0,6,6 coin=1 coin=1 coin=1 coin=1 coin=1 fast=6 screen=1,6,6/1,7,7/8,8,8/9,9,9/6,6,6 fast=7");

        var won = await player.Spin(Machine);
        var free = await player.Spin(Machine);

        // At a bet of 10000 each cat is worth ten bets, and the free game brings the total to six
        // times that.
        Assert.Equal(("10000", "100000", "600000"), (won.CurrentBetCoins, won.G016ExtraInfo.FgExtraInfo.EachCatCoins, free.TotalWin));
    }

    /// <summary>An earlier version cleared the bets behind them with the first pick.</summary>
    [Fact]
    public async Task Picks_that_an_earlier_version_has_begun_keep_their_bet()
    {
        await using var servers = new TestServers();
        using (var player = await TestPlayer.SignIn(servers.Now))
        {
            await player.Enter(Machine);
            servers.Force("screen=6,6,6/7,7,7/8,8,8/9,9,9/6,6,6 fast=0 step=1 meter=1");
            await player.Spin(Machine);
        }

        // The state is replaced after the first player is disposed, and the next sign-in has to
        // play on from it: one pick made, a bet of 17000 and no bets to average.
        await servers.Rewrite("slot.16.own", """{"Picked": 1, "PickBet": 17000, "Bets": {"Sum": 0, "Count": 0}}""");
        using var back = await TestPlayer.SignIn(servers.Now);

        // With a sum and count of zero no average can be formed, so the bet must come from the
        // saved pick.
        Assert.Equal("17000", (await back.Spin(Machine)).CurrentBetCoins);
    }

    [Fact]
    public async Task Picks_only_go_forward_and_the_last_building_leads_back_to_the_start()
    {
        await using var servers = new TestServers();
        using var player = await TestPlayer.SignIn(servers.Now);
        await player.Enter(Machine);
        servers.Force("screen=6,6,6/7,7,7/8,8,8/9,9,9/6,6,6 fast=0 step=19 meter=1");
        var prizes = (await player.Spin(Machine)).G016ExtraInfo.PickInfo.AllCoins;

        await Pick(3);
        // The same number again and a number past the last are refused, and the round must survive
        // both for the next pick to work.
        await Assert.ThrowsAnyAsync<Exception>(() => Pick(3));
        await Assert.ThrowsAnyAsync<Exception>(() => Pick(prizes.Count + 1));
        var last = await Pick(prizes.Count);

        // Only pick 3 and the last one were made, yet the win is the sum of all prizes, those
        // passed over included.
        Assert.Equal(prizes.Sum(TestPlayer.Coins), TestPlayer.Coins(last.CollectWin));
        // The forced step 19 is the last of the map, so it returns to 0 and the meter is empty.
        Assert.Equal((0, 0), (last.G016ExtraInfo.MapInfo.MapStep, last.G016ExtraInfo.ProgressCoins.Current));

        Task<Gs.APISpinResponse> Pick(int number)
        {
            var request = TestPlayer.SpinRequest(Machine);
            request.G016Input = new Gs.G016PickInput { PickedRound = number };
            return player.Ask<Gs.APISpinResponse>("/game/spin", request);
        }
    }
}
