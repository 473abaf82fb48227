/*
 * Checks the flowers, letters, wheel and butterfly picks of machine 33. Each test begins with the
 * Enter helper, which puts a plain screen before the test's own draws. Letters count only at a
 * sufficient bet, so the tests of the bonus pass LetterBet and then spin, collect and spin before
 * they send their picks. The picks go in a single request as a list of positions.
 */
namespace Kavora.Tests.Cluster;

public class G033Tests
{
    private const int Machine = 33;
    private const int LetterBet = 6;
    private const string Plain = "screen=4,5,6/7,8,9/10,11,12/4,5,6/7,8,9";

    [Fact]
    public async Task Ten_flowers_open_a_set_of_reels_with_the_next_spin_and_add_two_games()
    {
        await using var servers = new TestServers();
        using var player = await Enter(servers, "books=1 wheel=1 flowers=9 flowers=1 flowers=25 flowers=10");
        await player.Spin(Machine);
        await player.Spin(Machine);

        List<Gs.APISpinResponse> spins = [await player.Spin(Machine), await player.Spin(Machine), await player.Spin(Machine), await player.Spin(Machine)];

        // A set opens one spin after its ten flowers are complete: 9 and 1 make ten in the second
        // game, and the third shows three sets.
        Assert.Equal([2, 2, 3, 4], spins.Select(spin => spin.ScreenChildList.List.Count + 1));
        // The second game earns 2 for the first ten. The 25 flowers bring the sum to 35, two more
        // tens and 4 games, and the last ten earns none.
        Assert.Equal([0u, 2, 4, 0], spins.Select(spin => spin.G033ExtraInfo.FgCommonInfo.ExtraRound));
    }

    [Fact]
    public async Task A_low_bet_collects_no_letters_and_wins_a_jackpot_without_its_growth()
    {
        await using var servers = new TestServers();
        using var player = await Enter(servers, "letters=13 books=0 books=1 wheel=2");

        // Thirteen letters are forced, yet at the default bet the game goes on as usual.
        Assert.Equal(Gs.EnumGameType.GameBase, (await player.Spin(Machine)).NextGame);
        await player.Spin(Machine);
        var wheel = await player.Spin(Machine);

        // The prize is compared with the base amount, so any growth paid out would fail here.
        Assert.Equal(wheel.G033ExtraInfo.JpBaseEachPrize[0], wheel.CollectWin);
    }

    /// <summary>The marker jumps over what butterflies have won; picks that are repeated, unknown or too many count for nothing.</summary>
    [Theory]
    [InlineData("find=2 rung=1 find=1 find=0 find=0", 4, 4 + 5)]
    [InlineData("find=2 rung=8 find=1 find=1 find=1 find=1 find=1 find=1 find=1 find=1", 9, 50 + 100)]
    public async Task The_bonus_pays_its_butterflies_and_the_rung_of_the_marker(string finds, int picks, int odds)
    {
        await using var servers = new TestServers();
        using var player = await Enter(servers, "letters=13 " + finds);
        decimal bet = TestPlayer.Coins((await player.Spin(Machine, bet: LetterBet)).CurrentBetCoins);
        await player.Spin(Machine);
        await player.Collect(Machine);
        await player.Spin(Machine);
        var request = TestPlayer.SpinRequest(Machine);
        // The second 3 and the 99 are dropped, which leaves 3 and 4 to 15. With four find draws
        // only 3, 4, 5, 6 count, and with nine the positions 3 to 11.
        request.G033Input = new() { ClientClickedPosList = { 3, 3, 99, Enumerable.Range(4, 12) } };

        var end = await player.Ask<Gs.APISpinResponse>("/game/spin", request);

        Assert.Equal(Enumerable.Range(3, picks), end.G033ExtraInfo.WheelStepInfo.ClientClickedPosList);
        Assert.Equal(odds * bet, TestPlayer.Coins(end.CollectWin));
    }

    /// <summary>Clients go from the letters straight on to the picks, and show nothing great between them.</summary>
    [Fact]
    public async Task Many_letters_and_few_picks_are_one_great_win()
    {
        await using var servers = new TestServers();
        const int Spins = 8;
        // Each repeat ends with the plain screen of the following spin. With the one from Enter
        // that makes nine screens for the nine spins of the loop.
        using var player = await Enter(servers, string.Concat(Enumerable.Repeat($"letters=12 {Plain} ", Spins)) + "letters=13 find=0 find=0");
        for (int spin = 0; spin <= Spins; spin++)
        {
            await player.Spin(Machine, bet: LetterBet);
        }

        await player.Spin(Machine);
        await player.Collect(Machine);
        await player.Spin(Machine);
        var request = TestPlayer.SpinRequest(Machine);
        request.G033Input = new() { ClientClickedPosList = { Enumerable.Range(5, 4) } };
        await player.Ask<Gs.APISpinResponse>("/game/spin", request);

        var end = await player.Collect(Machine);

        // The whole total must be reported as the big win, not just the part that the picks have
        // won.
        Assert.Equal((Gs.EnumBigWinType.BigwinBig, end.TotalWin), (end.BigWinType, end.BigWinCoins));
    }

    /// <summary>
    /// The draws are forced after the entry, and the caller disposes of the player.
    /// </summary>
    private static async Task<TestPlayer> Enter(TestServers servers, string draws)
    {
        var player = await TestPlayer.SignIn(servers.Now);
        await player.Enter(Machine);
        servers.Force($"{Plain} {draws}");
        return player;
    }
}
