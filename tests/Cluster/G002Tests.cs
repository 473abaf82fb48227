/*
 * Plays machine 2 under forced draws, with its free games and its jackpot game of twelve coins.
 * Complete rounds go through ForcedRound, with and without interruptions. The coin test spins into
 * the jackpot game and then sends the touched positions itself, in several requests, to check that
 * the drawn order decides what the coins show and not the places chosen.
 */
namespace Kavora.Tests.Cluster;

public class G002Tests
{
    private const int Machine = 2;

    /// <summary>Forced draws for one paid spin, and what the player must have met before the next one.</summary>
    [Theory]
    [InlineData("free=1 free=1", "collect GameFree")]
    [InlineData("jackpot=1 prize=0", "collect GameJp", "BigwinBig")]
    [InlineData("jackpot=1 prize=3 free=1", "collect GameJp", "BigwinApocalyptic", "collect GameFree")]
    [InlineData("free=1 free=1 jackpot=0 jackpot=1", "collect GameJp", "collect GameFree")]
    [InlineData("free=1 jackpot=0 jackpot=0 jackpot=0 jackpot=0 jackpot=0 jackpot=0 jackpot=0 jackpot=0 jackpot=0 jackpot=0 jackpot=1", "collect GameJp", "collect GameFree")]
    public Task A_round_pays_the_same_to_a_player_who_is_cut_off_after_every_step(string draws, params string[] met)
    {
        return ForcedRound.PaysTheSameToAPlayerWhoIsCutOffAfterEveryStep(Machine, draws, met);
    }

    [Fact]
    public async Task The_coins_show_what_was_drawn_wherever_the_player_touches()
    {
        await using var servers = new TestServers();
        using var player = await TestPlayer.SignIn(servers.Now);
        await player.Enter(Machine);
        servers.Now.Draws.Force("jackpot");
        servers.Now.Draws.Force("prize", "2");
        var spilled = (await player.Spin(Machine)).QuivanneExtraInfo;
        var order = spilled.JpGames.Symbol;
        // The third MAJOR ends the game, so it must be the last name in the order, and no other
        // name may have come three times before it.
        Assert.Equal(3, order.Count(name => name == "MAJOR"));
        Assert.Equal("MAJOR", order[^1]);
        Assert.All(order.GroupBy(name => name), names => Assert.True(names.Key == "MAJOR" || names.Count() < 3));

        var first = (await Touch(12, 5)).QuivanneExtraInfo.JpGames;
        // Pos has one place for each name in the order, filled in the sequence of the touches,
        // with 0 for those still to come. An order of 7 names gives 12, 5 and five zeros.
        Assert.Equal([12, 5, .. Enumerable.Repeat(0, order.Count - 2)], first.Pos);
        // 12 has been touched already, while 0 and 13 lie outside the positions 1 to 12.
        foreach (int wrong in new[] { 12, 0, 13 })
        {
            await Assert.ThrowsAnyAsync<Exception>(() => Touch(wrong));
        }

        // Touches as many other coins as the order still needs in a single request, which must
        // finish the game.
        var last = await Touch([.. Enumerable.Range(1, 12).Except([12, 5]).Take(order.Count - 2)]);
        var info = last.QuivanneExtraInfo;
        Assert.Equal((Gs.EnumCollectGameType.CollectQuivanneJp, info.JpEachPrize[2]), (last.CollectGame, info.JpWin));
        // Touched and remaining coins together must cover the positions 1 to 12 without a gap or a
        // repeat.
        Assert.Equal(Enumerable.Range(1, 12), info.JpGames.Pos.Concat(info.RemainingJpGames.Pos).Order());
        // Over all twelve coins each name appears three times, which makes four names. The coins
        // left over are thus consistent with those turned.
        Assert.All(info.JpGames.Symbol.Concat(info.RemainingJpGames.Symbol).GroupBy(name => name), names => Assert.Equal(3, names.Count()));

        Task<Gs.APISpinResponse> Touch(params int[] coins)
        {
            var request = TestPlayer.SpinRequest(Machine);
            // The initializer adds the whole array to the repeated field, so one request can carry
            // several touches in their order.
            request.QuivanneJpInputInfo = new Gs.QuivanneJPGameInputInfo { Pos = { coins } };
            return player.Ask<Gs.APISpinResponse>("/game/spin", request);
        }
    }
}
