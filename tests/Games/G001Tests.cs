/*
 * Plays rounds on machine 1 against test servers and checks that coins, bar amounts and the
 * wheel's state survive a player being cut off. The theory and the last two facts hand their draws
 * to CutRound.EndsWithTheSameCoins, along with OtherServer variants that drop or alter record
 * fields. The remaining facts drive a run by hand: enter, Force the draws, Spin, then step to the
 * state under test. To come back, a test disposes its first run and enters again on the same
 * TestServers, which still hold the open round.
 */
using Kavora.Games.G001;
using Kavora.Tests.Cluster;

namespace Kavora.Tests.Games;

/// <summary>
/// xUnit does not run the tests of one collection in parallel. The static G001_GameManager.Instance
/// needs that, as two clients at a time would share it.
/// </summary>
[Collection("client")]
public sealed class G001Tests
{
    private const int Machine = 1;

    /// <summary>
    /// The free game record is left out only while CurrRound is 0, so the count is there from the
    /// first free game on. A spin reply loses its screen only when the wheel itself was played.
    /// </summary>
    private static OtherServer Barest => OtherServer.Barest()
        .Omits<Gs.CommonFreeGameInfo>("curr_game")
        .Omits<Gs.PelloranExtraInfo>("fg_common_info", when: record => record.FgCommonInfo is { CurrRound: 0 })
        .Keeps<Gs.WinSPGame>("hit_game hit_win_table")
        .Omits<Gs.ReConnectInfo>("curr_reel_screen_table last_feature_bet_record")
        .Omits<Gs.APISpinResponse>("curr_reel_screen_table", when: reply => reply.CurrGame == Gs.EnumGameType.GameWheel);

    /// <summary>
    /// A count of played games says that they wait to be collected, so that record alone is emptied. The map's wheel has twice as many slices.
    /// </summary>
    private static OtherServer Careless => OtherServer.Careless<Gs.PelloranExtraInfo>(besides: "fastjp_win_symbol", except: "fg_common_info")
        .Changes<Gs.PelloranExtraInfo>(record => record.FgCommonInfo ??= new())
        .Changes<Gs.PelloranMapWheelInfo>(wheel => wheel.WinLocate += 12);

    /// <summary>Each row is one paid spin with everything that follows it.</summary>
    [Theory]
    [InlineData("jackpot=0")]
    [InlineData("jackpot=1")]
    [InlineData("free=1 extra=2 extra=0")]
    [InlineData("free=1 jackpot=2 jackpot=0 jackpot=4", Server.Others)]
    [InlineData("meter=1 wheel=0")]
    [InlineData("meter=1 step=16 jackpot=3 wheel=10", Server.Others)]
    [InlineData("meter=1 step=2 boosters=0")]
    [InlineData("meter=1 step=6 boosters=5")]
    [InlineData("meter=1 step=11 boosters=8")]
    [InlineData("meter=1 step=17 boosters=31 jackpot=1", Server.Others)]
    [InlineData("screen=1,1,1/1,1,1/1,1,1/1,1,1/1,1,1")]
    public Task A_round_ends_with_the_same_coins_wherever_the_player_was_cut_off(string draws, Server against = Server.Ours) =>
        CutRound.EndsWithTheSameCoins(Machine, draws, against, Barest, Careless);

    [Fact]
    public async Task A_free_spin_whose_jackpot_waits_is_counted_again_from_what_was_won_before_it()
    {
        await using var servers = new TestServers();
        decimal before;
        // The amount is read inside this block because the run is disposed at its end, and that
        // disposal is what cuts the player off.
        using (var run = CutRound.Enter(servers, Machine))
        {
            servers.Force("free=1 jackpot=0 jackpot=0 jackpot=4");
            run.Spin();
            run.PlayToReply(3, 1);
            before = run.Bar.m_decShowWinNum;
        }

        using var back = CutRound.Enter(servers, Machine);
        // Two zeros would be equal as well, so this makes sure that something had been won before
        // the cut.
        Assert.NotEqual(0, before);
        Assert.Equal(before, back.Bar.m_decShowWinNum);
    }

    [Fact]
    public async Task The_wheels_win_is_counted_on_from_that_of_its_spin()
    {
        await using var servers = new TestServers();
        using var run = CutRound.Enter(servers, Machine);
        // The screen is forced too, since the spin needs a win of its own for the wheel to count
        // on from. Without one, the check of the earlier amount against zero would fail.
        servers.Force("screen=10,2,3/10,4,5/10,6,7/8,9,2/3,4,5 jackpot=0 meter=1 wheel=4");
        run.Spin();
        run.PlayUntil(() => G001_GameManager.Instance.wheelBonus.bShowWheelBonusWin);
        decimal before = run.Bar.GetBotBarCurrentMoney();
        Assert.NotEqual(0, before);
        // The assertion sits inside the condition, so it is made at each poll and not only on the
        // final amount. A bar that fell back and climbed again would fail even if it ended right.
        run.WaitUntil(() =>
        {
            Assert.InRange(run.Bar.GetBotBarCurrentMoney(), before, decimal.MaxValue);
            return run.IsAtRest;
        });
        run.PlayToEnd();
    }

    [Fact]
    public async Task A_wheel_that_has_turned_before_the_player_was_cut_off_does_not_turn_again()
    {
        await using var servers = new TestServers();
        using (var run = CutRound.Enter(servers, Machine))
        {
            servers.Force("meter=1 wheel=4");
            run.Spin();
            run.PlayToReply(2, 1);
        }

        using var back = CutRound.Enter(servers, Machine);
        // A win already held by the wheel, together with a dead spin button, shows that the turn
        // was restored and is not offered again.
        Assert.NotEqual(0, G001_GameManager.Instance.wheelBonus.decTempCollectWin);
        Assert.False(G001_GameManager.Instance.wheelBonus.btnWheelSpin.Interactable);
        back.PlayToEnd();
    }

    [Fact]
    public async Task The_meter_of_an_interrupted_round_is_open_whatever_the_server_keeps_of_old_bets()
    {
        await using var servers = new TestServers();
        using (var run = CutRound.Enter(servers, Machine))
        {
            servers.Force("meter=1");
            run.Spin();
            Assert.True(run.PlayToReply(1, 1));
        }

        // Only the second entry goes through the altered server: the round is opened normally, and
        // its old bets vanish when the player returns.
        using var back = CutRound.Enter(servers, Machine, new OtherServer().Changes<Gs.ReConnectInfo>(round => round.LastFeatureBetRecord.Clear()));
        back.WaitUntil(() => G001_GameManager.Instance.bIsRecover);
        Assert.False(G001_GameManager.Instance.coinCollectBar.bCoinHintIsShow);
        back.PlayToEnd();
    }

    [Fact]
    public Task A_jackpot_without_a_name_is_collected_all_the_same() => CutRound.EndsWithTheSameCoins(
        Machine, "jackpot=1", server: new OtherServer().Changes<Gs.PelloranExtraInfo>(record => record.FastjpWinSymbol = "NullJP"));

    /// <summary>
    /// The assignment reaches through record.MapInfo, so that must be present in the records it
    /// changes. The average bet becomes an empty text, while the wheel's record becomes null.
    /// </summary>
    [Fact]
    public Task A_map_wheel_without_its_amounts_is_collected_all_the_same() => CutRound.EndsWithTheSameCoins(
        Machine,
        "meter=1 wheel=4",
        server: new OtherServer().Changes<Gs.PelloranExtraInfo>(record => (record.MapWheelInfo, record.MapInfo.MapAvgBetCoins) = (null, "")));
}
