/*
 * Checks machine 12: the choice between respin and free games, the prize wheel, and how wins reach
 * the bar. Whole rounds go to CutRound.EndsWithTheSameCoins, with the name of the preferred button
 * where the player has to choose. The other tests set Prefers before Spin when they steer that
 * choice, stop at a counted reply and compare the game data with the bar. Two of them rewrite
 * replies to lead the client along another path through the same round.
 */
using Kavora.Games.G012;
using Kavora.Tests.Cluster;

namespace Kavora.Tests.Games;

[Collection("client")]
public sealed class G012Tests
{
    private const int Machine = 12;
    /// <summary>
    /// Eleven choice and eleven respin draws, one for the paid spin and one for each of ten free
    /// games. The final respin=1 therefore falls in the tenth game. The space that ends the first
    /// part keeps the two lists apart.
    /// </summary>
    private const string RespinInLastGame = "choice=1 choice=0 choice=0 choice=0 choice=0 choice=0 choice=0 choice=0 choice=0 choice=0 choice=0 "
        + "respin=0 respin=0 respin=0 respin=0 respin=0 respin=0 respin=0 respin=0 respin=0 respin=0 respin=1 land=10";

    private static OtherServer Barest => OtherServer.Barest()
        .Omits<Gs.G012ExtraInfo>("titanex_add_points is_jp_grand jp_base_each_prize")
        .Keeps<Gs.CommonFreeGameInfo>("curr_round max_round extra_round")
        .Omits<Gs.APISpinResponse>("curr_reel_screen_table", when: reply => reply.CurrGame == Gs.EnumGameType.GameBase)
        .Omits<Gs.APISpinResponse>(
            "curr_reel_screen_table curr_reel_screen_init_table win_tables", when: reply => reply.CurrGame == Gs.EnumGameType.GameWheel)
        .Changes<Gs.G012WheelGame>(wheel =>
        {
            // PrizeType and PrizeCoins run in parallel, so the place of a type is also the place
            // of its amount. A prize whose type does not contain "Coins" loses its amount.
            foreach (var (place, _) in wheel.PrizeType.Index().Where(prize => !prize.Item.Contains("Coins")))
            {
                wheel.PrizeCoins[place] = "";
            }
        });

    private static OtherServer Careless => OtherServer
        .Careless<Gs.G012ExtraInfo>(besides: "titanex_all_win_table", except: "fg_common_info reel_action_list")
        .Changes<Gs.G012WheelGame>(wheel =>
        {
            // The wheel may come without amounts, and setting index 0 of an empty list would
            // throw. Where there are some, the first becomes a text that is no number.
            if (wheel.PrizeCoins.Count > 0)
            {
                wheel.PrizeCoins[0] = "?";
            }
        });

    /// <summary>Each row is one paid spin with everything that follows it.</summary>
    [Theory]
    [InlineData("respin=1 land=2 land=0 land=0 land=0", Server.Others)]
    [InlineData("respin=1 land=10 prize=7")]
    [InlineData("choice=1 land=4 land=11 prize=2", Server.Others, "choose-respin-button")]
    [InlineData("choice=1 choice=0 macaw=0 macaw=0 macaw=0 macaw=0 macaw=1 macaw=1 respin=0 respin=1 land=10", Server.Others, "choose-free-button")]
    [InlineData(RespinInLastGame, Server.Others, "choose-free-button")]
    public Task A_round_ends_with_the_same_coins_wherever_the_player_was_cut_off(string draws, Server against = Server.Ours, string? prefers = null) =>
        CutRound.EndsWithTheSameCoins(Machine, draws, against, Barest, Careless, prefers);

    [Fact]
    public async Task A_respin_in_free_games_is_on_the_bar_before_the_next_game()
    {
        await using var servers = new TestServers();
        using var run = CutRound.Enter(servers, Machine);
        servers.Force("choice=1 respin=0 respin=1 land=10");
        run.Prefers = "choose-free-button";
        run.Spin();

        // The paid spin, the choice, a game, the board, a respin, its chilli, the collect and the next game.
        run.PlayToReply(8, 1);
        var data = G012_GameManager.Instance.gameData;
        // The eighth reply is that of the next game, whose own win is not on the bar yet. With a
        // total of 900 and 100 won in this game, the bar must already show 800, the respin
        // included.
        Assert.Equal((Gs.EnumGameType.GameFree, data.decTotalWinNum - data.decWinNum), (data.currentGameType, run.Bar.GetBotBarCurrentMoney()));
        run.PlayToEnd();
    }

    /// <summary>
    /// The choice is made but no respin has been played when the player leaves. The entry alone
    /// must restore all 8 spins, which is why Replies is still 0 in the comparison.
    /// </summary>
    [Fact]
    public async Task A_player_who_is_cut_off_after_choosing_the_respin_finds_all_its_spins()
    {
        await using var servers = new TestServers();
        using (var run = CutRound.Enter(servers, Machine))
        {
            servers.Force("choice=1");
            run.Prefers = "choose-respin-button";
            run.Spin();
            run.PlayToReply(2, 1);
        }

        using var back = CutRound.Enter(servers, Machine);
        Assert.Equal((8, 0), (G012_GameManager.Instance.gameData.titanexRemainingTimes, back.Replies));
    }

    [Fact]
    public async Task A_collect_that_waits_outside_the_respin_is_that_of_the_free_games()
    {
        var server = new OtherServer().Changes<Gs.APIEntryResponse>(entry =>
        {
            // After the last free game the entry is changed to stay in free games and to name the
            // wheel's collect. The client must take it for the collect of the free games all the
            // same.
            if (entry is { CurrGame: Gs.EnumGameType.GameFree, NextGame: Gs.EnumGameType.GameBase })
            {
                (entry.NextGame, entry.ReconnectInfo.CollectGame) = (Gs.EnumGameType.GameFree, Gs.EnumCollectGameType.CollectG012Wheel);
            }
        });
        await using var servers = new TestServers();
        using (var run = CutRound.Enter(servers, Machine))
        {
            // One screen for the paid spin and ten for the free games, so no game is left to
            // chance.
            servers.Force("choice=1" + string.Concat(Enumerable.Repeat(" screen=11,8,9/11,4,5/11,4,5/3,6,7/3,6,7", 11)));
            run.Prefers = "choose-free-button";
            run.Spin();

            // The paid spin, the choice and ten games.
            run.PlayToReply(12, 1);
        }

        using var back = CutRound.Enter(servers, Machine, server);
        back.PlayToEnd();
        // One reply after coming back means that the collect was sent and nothing else, neither a
        // further game nor a second collect.
        Assert.Equal((true, 1), (server.HasDiffered, back.Replies));
    }

    [Fact]
    public async Task A_paid_spin_that_leads_straight_into_free_games_counts_its_stars()
    {
        // Our server takes the first spin after it for the choice, which passes as a game without a win.
        var server = new OtherServer().Changes<Gs.APISpinResponse>(reply =>
        {
            // Skips the choice: the reply leads straight into ten free games, and the stars' win
            // is taken out of CurrentWin, so that the client has to add it from the record.
            if (reply.NextGame == Gs.EnumGameType.GameChoose)
            {
                // Read before CurrentWin is replaced below: 700 with 200 for the stars leaves
                // "500". The invariant format keeps the text the same under every culture.
                decimal stars = TestPlayer.Coins(reply.LastSpGameRec[(int)Gs.EnumGameType.GameBase].WinSpGames[0].HitWinCoins);
                (reply.NextGame, reply.CurrentWin) = (Gs.EnumGameType.GameFree, FormattableString.Invariant($"{TestPlayer.Coins(reply.CurrentWin) - stars}"));
                reply.G012ExtraInfo.FgCommonInfo = new Gs.CommonFreeGameInfo { MaxRound = 10 };
            }

            // Comes last, so that the reply to the choice passes as a free game too.
            reply.CurrGame = reply.CurrGame == Gs.EnumGameType.GameChoose ? Gs.EnumGameType.GameFree : reply.CurrGame;
        });
        await using var servers = new TestServers();
        using var run = CutRound.Enter(servers, Machine, server);
        servers.Force("choice=1");
        run.Spin();
        var hub = G012_GameManager.Instance;
        run.WaitUntil(() => hub.IsInFreeGame);

        // Total, current win and bar must agree once the free games begin. Had the stars been left
        // out or counted twice in one of them, the pairs would differ.
        Assert.Equal((hub.gameData.decTotalWinNum, hub.gameData.decTotalWinNum), (hub.gameData.decWinNum, run.Bar.GetBotBarCurrentMoney()));
        run.PlayToEnd();
    }

    /// <summary>
    /// Amounts are rounded, and the unit is picked before that: 9,999,999 is 9,999.999 thousand and
    /// gives 10,000K, not 10M. Up to 999,999 the number is written in full.
    /// </summary>
    [Theory]
    [InlineData(999999, "999,999")]
    [InlineData(9999999, "10,000K")]
    [InlineData(1234567890, "1,235M")]
    public void Amounts_on_prizes_are_short(decimal coins, string text) => Assert.Equal(text, G012_SlotMainGame.CheckCoinNumShow(coins));
}
