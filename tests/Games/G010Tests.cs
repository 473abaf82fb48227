/*
 * Checks machine 10: its respin with red moons, chosen extra spins and one or two boards, and its
 * free and super free games. Whole rounds run through CutRound.EndsWithTheSameCoins, while the
 * other tests cut or stop a run at a numbered reply and inspect the managers below
 * G010_GameManager. Reply numbers count from the paid spin within one run, so a change in how many
 * requests a feature makes shifts them. Several tests alter replies through OtherServer to reach
 * states that the draws alone do not give.
 */
using Kavora.Games.G010;
using Kavora.Tests.Cluster;

namespace Kavora.Tests.Games;

[Collection("client")]
public sealed class G010Tests
{
    private const int Machine = 10;

    /// <summary>A player who comes back learns what red moons are worth from the next spin.</summary>
    private static OtherServer Barest => OtherServer.Barest()
        .Omits<Gs.G010ExtraInfo>("voltaris_all_coins")
        .Changes<Gs.ReConnectInfo>(round => round.G010ExtraInfo.SpecialCoin = "")
        .Keeps<Gs.CommonFreeGameInfo>("curr_round max_round extra_round reel_screen_table")
        .Changes<Gs.APISpinResponse>(reply =>
        {
            if (reply.CurrGame == Gs.EnumGameType.GameVoltaris)
            {
                reply.G010ExtraInfo.SelectGame = null;
                // ToList copies only the references, so clearing ExtraInfo here changes the
                // symbols inside the reply itself. No worth can then be read from the board during
                // the respin.
                reply.CurrReelScreenTable.Screens.SelectMany(column => column.Symbols).ToList().ForEach(symbol => symbol.ExtraInfo = "");
            }
        });

    /// <summary>
    /// The free game counts are exempt from the careless treatment and are added as an empty
    /// message where they are missing, so the client sees zero rounds there instead of null.
    /// </summary>
    private static OtherServer Careless => OtherServer
        .Careless<Gs.G010ExtraInfo>(besides: "jp_base_each_prize jp_rand_each_prize special_coin", except: "fg_common_info")
        .Changes<Gs.G010ExtraInfo>(info => info.FgCommonInfo ??= new());

    /// <summary>Each row is one paid spin with everything that follows it. From level 40 on the lowest bet plays one board.</summary>
    [Theory]
    [InlineData("respin=1 coin=2 coin=2 land=1 land=9 moon=1 select=1 more=1", Server.Ours | Server.Others)]
    [InlineData("level=40 respin=1 land=1 land=8 moon=1", Server.Others)]
    [InlineData("free=1 free=1 games=1 games=2 respin=0 respin=0 respin=1 land=9 land=9", Server.Others)]
    [InlineData("respin=1 meter=1 free=1 land=9 land=9 games=1", Server.Others)]
    [InlineData("meter=1 step=19 free=1 games=2 games=2 games=1", Server.Others)]
    public Task A_round_ends_with_the_same_coins_wherever_the_player_was_cut_off(string draws, Server against) =>
        CutRound.EndsWithTheSameCoins(Machine, draws, against, Barest, Careless);

    /// <summary>
    /// Runs against Barest, whose respin replies lack both the symbols' worth and the choice. The
    /// client has to take the worth from elsewhere and remember the choice by itself.
    /// </summary>
    [Fact]
    public async Task Worth_comes_from_the_score_table_and_the_chosen_spins_are_kept()
    {
        await using var servers = new TestServers();
        using var run = CutRound.Enter(servers, Machine, Barest);
        var hub = G010_GameManager.Instance;
        servers.Force("respin=1 land=2 moon=0 moon=1 select=1 more=2");
        run.Spin();
        run.PlayToReply(10, 1);
        // Kept before the round is played out, as the expected amount on the red moon bar at its
        // end.
        decimal win = hub.gameData.decCollectGameWin;

        run.PlayToEnd();

        // The forced more=2 comes out as 3 extra spins, and the number must still be there after
        // the round.
        Assert.Equal((3, win), (hub.voltaris.iSelectExtraNum, hub.redMoonBar.Amount));
    }

    /// <summary>
    /// The respin starts at a level where the bet plays two boards and is cut after its second
    /// reply. Reaching level 40 at machine 9 would give the same bet one board, yet the unfinished
    /// round must keep the two it was started with.
    /// </summary>
    [Fact]
    public async Task Both_boards_come_back_to_a_player_who_has_outgrown_their_bet_at_another_machine()
    {
        await using var servers = new TestServers();
        using (var cut = CutRound.Enter(servers, Machine))
        {
            servers.Force("respin=1");
            cut.Spin();
            cut.PlayToReply(2, 1);
        }

        using (var elsewhere = CutRound.Enter(servers, 9))
        {
            servers.Force("level=40");
            elsewhere.Spin();
            elsewhere.PlayToEnd();
        }

        using var back = CutRound.Enter(servers, Machine);
        back.PlayToEnd();

        Assert.True(G010_GameManager.Instance.voltaris.bIsDouble);
    }

    [Fact]
    public async Task Spins_that_were_to_be_chosen_come_without_a_choice_to_a_player_who_was_cut_off()
    {
        await using var servers = new TestServers();
        using (var cut = CutRound.Enter(servers, Machine))
        {
            servers.Force("respin=1 select=1 more=2");
            cut.Spin();
            // PlayToReply tells whether the reply was reached. Without this check a round that
            // ended early would pass with no cut at all.
            Assert.True(cut.PlayToReply(6, 1));
        }

        using var back = CutRound.Enter(servers, Machine);
        var hub = G010_GameManager.Instance;
        bool isAsked = false;
        // The left side is evaluated first in each check, so a selection panel that shows at all
        // is noted even if the number is set at the same moment. The wait ends on either event.
        back.PlayUntil(() => (isAsked |= hub.panelManager.SelectNumber.Node.Active) || hub.voltaris.iSelectExtraNum == 3);
        back.PlayToEnd();

        Assert.False(isAsked);
    }

    [Fact]
    public async Task A_jackpot_whose_worth_the_server_never_tells_is_paid_all_the_same()
    {
        await using var servers = new TestServers();
        using var run = CutRound.Enter(servers, Machine, new OtherServer().Omits<Gs.G010ExtraInfo>("jp_base_each_prize jp_rand_each_prize"));
        servers.Force("respin=1 coin=2 coin=5");
        var told = new List<string>();
        // Listens before the spin, so that no message of the round is missed.
        run.World.Log.Written += entry => told.Add(entry.Text);
        run.Spin();
        run.PlayToEnd();
        // Both messages report sums that do not match: the first the red moon show against the
        // server, the second the score board against decCollectGameWin. They are expected here,
        // and the round still has to play to its end.
        Assert.Contains("<color=red>紅月演出金額總和與Server金額總和不合，請確認</color>", told);
        Assert.Contains("<color=red>記分板與decCollectGameWin金額不同，請檢查</color>", told);
    }

    [Fact]
    public async Task More_super_free_games_are_told_on_a_board_of_their_own()
    {
        await using var servers = new TestServers();
        using var run = CutRound.Enter(servers, Machine, new OtherServer().Changes<Gs.APISpinResponse>(reply =>
        {
            // Rewrites the reply to the first super free game so that one round is the maximum and
            // that same round counts as extra.
            if (reply.G010ExtraInfo.FgCommonInfo is { CurrRound: 1 } rounds)
            {
                (rounds.MaxRound, rounds.ExtraRound) = (1, 1);
            }
        }));
        servers.Force("meter=1 step=1 games=2");
        run.Spin();
        run.PlayToReply(2, 1);

        run.WaitUntil(() => G010_GameManager.Instance.panelManager.SuperFreeExtra.Board.Node.Active);
        run.PlayToEnd();
    }

    [Fact]
    public async Task Free_games_that_super_free_games_have_interrupted_go_on_without_a_press()
    {
        var server = new OtherServer().Changes<Gs.APIEntryResponse>(entry =>
        {
            // Only an entry that leads from super free games back into free games is changed. It
            // is given a count of 3 out of 10, as if free games had been under way before.
            if (entry is { CurrGame: Gs.EnumGameType.GameSuperfree, NextGame: Gs.EnumGameType.GameFree })
            {
                entry.ReconnectInfo.G010ExtraInfo.FgCommonInfo = new() { CurrGame = Gs.EnumGameType.GameFree, CurrRound = 3, MaxRound = 10 };
            }
        });
        await using var servers = new TestServers();
        using (var run = CutRound.Enter(servers, Machine))
        {
            servers.Force("meter=1 step=19 free=1 games=2 games=2");
            run.Spin();

            // The paid spin, two super free games and their collect.
            run.PlayToReply(4, 1);
        }

        using var back = CutRound.Enter(servers, Machine, server);
        // Replies starts at zero for each run, so 1 means that the client has sent the next free
        // game's request after coming back.
        back.WaitUntil(() => back.Replies == 1);
        // Makes sure that the entry really was altered. Otherwise the test would pass without ever
        // meeting the interrupted free games.
        Assert.True(server.HasDiffered);
    }
}
