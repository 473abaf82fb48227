/*
 * Checks the banners and the tournaments of machine 36. Choose enters the machine, forces draws
 * and begins a tournament; the tests then spin, move the servers' clock past the qualifying time
 * and enter again to see how it ended. Entering a second time is what shows the result, so the
 * clock has to move before it.
 */
namespace Kavora.Tests.Cluster;

public class G036Tests
{
    private const int Machine = 36;
    /// <summary>
    /// Ranks count from one, so the bet of a rank is found at index Rank - 1.
    /// </summary>
    private const int Rank = 3;
    /// <summary>
    /// Each column has a symbol of its own, so this screen adds no line and no banner.
    /// </summary>
    private const string Blank = "screen=7,7,7,7/8,8,8,8/9,9,9,9/10,10,10,10/11,11,11,11 dragons=0";

    /// <summary>Begins a tournament with the third bet.</summary>
    internal static async Task<Gs.G036Battle> Choose(TestServers servers, TestPlayer player, string draws)
    {
        await player.Enter(Machine);
        servers.Force(draws);
        var request = TestPlayer.SpinRequest(Machine);
        request.G036Input = new Gs.G036Input { BetRank = Rank };
        return (await player.Ask<Gs.APISpinResponse>("/game/spin", request)).G036ExtraInfo.Battle;
    }

    [Fact]
    public async Task Banners_stand_for_three_spins_and_fire_fills_the_gaps_between_them()
    {
        await using var servers = new TestServers();
        using var player = await TestPlayer.SignIn(servers.Now);
        await player.Enter(Machine);
        servers.Force($"screen=2,7,7,2/8,8,8,8/2,9,9,9/10,10,10,10/11,11,11,11 {Blank} {Blank} {Blank}");

        var wilds = new List<int>();
        for (int spin = 0; spin < 4; spin++)
        {
            wilds.Add((await player.Spin(Machine)).CurrBuffRunList.List.Count);
        }

        // Three banners are forced. The fire fills two cells between those in the first column and
        // one between the first and third columns in the top row, 3 + 2 + 1 = 6. The fourth spin
        // shows none.
        Assert.Equal([6, 6, 6, 0], wilds);
    }

    [Theory]
    [InlineData(1, true)]
    [InlineData(2, false)]
    public async Task Only_a_player_who_has_qualified_in_time_wins_and_he_cannot_choose_his_prize_away(int spins, bool wins)
    {
        await using var servers = new TestServers();
        using var player = await TestPlayer.SignIn(servers.Now);
        var first = await Choose(servers, player, FormattableString.Invariant($"qualify={spins} rivals=4 {Blank}"));
        // During the tournament a spin with another bet is refused.
        Assert.Equal(Cs.EnumErrorCode.PlayerBetLevelError, await player.AskInVain("/game/spin", TestPlayer.SpinRequest(Machine, Rank + 1)));
        servers.Force(Blank);
        await player.Spin(Machine, bet: Rank);
        servers.Clock.Now += TimeSpan.FromHours(1);

        var found = (await player.Enter(Machine)).ReconnectInfo.G036ExtraInfo;
        // One spin is played, so qualify=1 is met and qualify=2 is missed. Exactly one of the two
        // flags must be set.
        Assert.Equal((wins, !wins), (found.Battle.IsGotSfg, found.Battle.IsFinalEnd));
        // A loser has no free games at all, so both sides are null.
        Assert.Equal(wins ? first.RankGift[5].List[^1] + 1 : null, (int?)found.FgCommonInfo?.MaxRound);
        // Choosing again gives the winner the same tournament, known by its beginning, and the
        // loser a new one.
        Assert.Equal(wins, (await Choose(servers, player, "rivals=2")).QualifyingBegin == first.QualifyingBegin);
    }

    [Fact]
    public async Task After_a_missed_tournament_the_next_is_played_with_the_bet_that_was_offered_though_the_player_has_risen()
    {
        await using var servers = new TestServers();
        using var player = await TestPlayer.SignIn(servers.Now);
        // Five spins are needed and one is played, so this tournament is missed.
        await Choose(servers, player, $"qualify=5 rivals=2 level=100 {Blank}");
        await player.Spin(Machine, bet: Rank);
        servers.Clock.Now += TimeSpan.FromHours(1);

        // The offer is read before the second choice, because the new tournament has to keep to
        // it.
        var offered = (await player.Enter(Machine)).ReconnectInfo.G036ExtraInfo.FeatureBet;
        Assert.Equal(offered[Rank - 1], (await Choose(servers, player, "rivals=2")).CurrentBetCoins);
    }
}
