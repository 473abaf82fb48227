/*
 * Tests machine 27, where free games are played as a lock-up game with frames and a map can open
 * in between. Several tests change the replies or the entry through lambdas that share local
 * variables, so that one message can carry what an earlier one said. Tests of a returning player
 * end a first client in a using block and enter again on the same servers. The others force a
 * round, stop at a point of interest and then play to the end.
 */
using Kavora.Client;
using Kavora.Games.G027;
using Kavora.Tests.Cluster;

namespace Kavora.Tests.Games;

[Collection("client")]
public sealed class G027Tests
{
    private const int Machine = 27;

    /// <summary>No jackpot prizes are named, frames come with the round, not with the record, and a collect does not tell of the lock-up game that goes on after it.</summary>
    private static OtherServer Barest => OtherServer.Barest()
        .Keeps<Gs.G027ExtraInfo>("fg_common_info sfg_wild_odds map_game_avgbet jp_rand_each_prize lock_up_game_info")
        .Keeps<Gs.CommonFreeGameInfo>("curr_round max_round reel_screen_table")
        .Omits<Gs.G027SymbolExtraInfo>("jp_type jp_coins", when: prize => prize.JpCoins == "0")
        .Omits<Gs.APISpinResponse>("last_sp_game_rec collect_game")
        .Changes<Gs.G027ExtraInfo>(record => record.JpRandEachPrize[0] = "")
        .Changes<Gs.APISpinResponse>(reply => reply.G027ExtraInfo.LockUpGameInfo?.BufferScreen = null)
        .Changes<Gs.APISpinResponse>(reply => reply.G027ExtraInfo.LockUpGameInfo?.ScoreScreen = null)
        .Changes<Gs.APICollectResponse>(reply => reply.G027ExtraInfo.LockUpGameInfo = null);

    /// <summary>A collect goes on naming what it has collected. Between two games their records are there, empty: a count in them means that one is under way.</summary>
    private static OtherServer Careless
    {
        get
        {
            // Links two kinds of messages: a spin reply stores what is to be collected, and the
            // next collect reply names it again. The variable is made anew with each read of the
            // property, so two servers do not share it, and a collect before the first spin would
            // name CollectNone.
            var due = Gs.EnumCollectGameType.CollectNone;
            return OtherServer.Careless<Gs.G027ExtraInfo>(except: "fg_common_info lock_up_game_info")
                .Changes<Gs.G027ExtraInfo>(record => record.FgCommonInfo ??= new())
                .Changes<Gs.G027ExtraInfo>(record => record.LockUpGameInfo ??= new())
                .Changes<Gs.APISpinResponse>(reply => due = reply.CollectGame)
                .Changes<Gs.APICollectResponse>(reply => reply.CollectGame = due);
        }
    }

    /// <summary>Each row is one paid spin with everything that follows it.</summary>
    [Theory]
    [InlineData("free=1 free=1 free=1 free=1 games=1 games=1 games=1 games=0 jackpot=2", Server.Others)]
    [InlineData("free=1 games=2 meter=1 meter=1", Server.Others)]
    [InlineData("step=0 step=27 free=1 games=2 games=1 meter=0 meter=1", Server.Ours | Server.Others)]
    [InlineData("step=1 free=1 games=1 games=1 meter=0 meter=1", Server.Others)]
    public Task A_round_ends_with_the_same_coins_wherever_the_player_was_cut_off(string draws, Server against) =>
        CutRound.EndsWithTheSameCoins(Machine, draws, against, Barest, Careless);

    [Fact]
    public async Task A_coin_of_the_map_counts_though_the_server_leaves_it_out_of_its_total()
    {
        await using var servers = new TestServers();
        // Holds the win of the latest spin reply, for the collect reply to subtract: a total of
        // 700 with a prize of 200 is sent as "500". The client must add the coin by itself.
        decimal prize = 0;
        var server = new OtherServer()
            .Changes<Gs.APISpinResponse>(reply => prize = TestPlayer.Coins(reply.CollectWin))
            .Changes<Gs.APICollectResponse>(reply => reply.TotalWin = FormattableString.Invariant($"{TestPlayer.Coins(reply.TotalWin) - prize}"));
        using var run = CutRound.Enter(servers, Machine, server);
        servers.Force("step=0 meter=1");
        run.Spin();
        run.PlayToEnd();
        // Makes sure that the map did pay; with a prize of zero the server's total would not have
        // been changed.
        Assert.True(prize > 0);
    }

    [Fact]
    public async Task A_map_that_opens_in_the_middle_of_a_feature_is_seen()
    {
        await using var servers = new TestServers();
        using var run = CutRound.Enter(servers, Machine);
        servers.Force("free=1 games=2 step=0 meter=0 meter=1");
        run.Spin();
        var hub = G027_GameManager.Instance;
        run.PlayUntil(() => hub.mapManager.bMapShowing);
        // Shows that the map has opened inside the lock-up game and not after it.
        Assert.True(hub.bInLockupGame);
        // The flag tells that the map is meant to be on show; this asks whether it can be seen.
        Assert.True(hub.mapManager.rtMapScrollView.Visible);
        run.PlayToEnd();
    }

    /// <summary>Another server may lead to the map before the frames of the last round are collected.</summary>
    [Fact]
    public async Task Frames_that_wait_for_a_coin_of_the_map_are_still_there_for_a_player_who_comes_back()
    {
        await using var servers = new TestServers();
        // The first client is given up after its second reply, with the frames not yet collected.
        using (var run = CutRound.Enter(servers, Machine))
        {
            servers.Force("free=1 games=1 meter=0 meter=0");
            run.Spin();
            Assert.True(run.PlayToReply(2, 1));
        }

        // The entry sends the player to the map and says that nothing is to be collected, so it
        // gives no direct hint of the waiting frames.
        using var back = CutRound.Enter(servers, Machine, new OtherServer().Changes<Gs.APIEntryResponse>(entry =>
            (entry.NextGame, entry.ReconnectInfo.CollectGame) = (Gs.EnumGameType.GameWheel, Gs.EnumCollectGameType.CollectNone)));
        // Checked directly after entering, before any play could set the flag.
        Assert.True(G027_GameManager.Instance.bInLockupGame);
    }

    [Fact]
    public async Task An_egg_that_pays_while_a_large_win_counts_ends_that_count_with_its_own()
    {
        await using var servers = new TestServers();
        using var run = CutRound.Enter(servers, Machine);
        const string Egg = "screen=11,12,13/14,15,10/9,9,8/7,11,12/1,7,7";
        // The first screen belongs to the paid spin and the next three to games=3. The egg screen
        // comes twice in a row, so one of its pays is followed by another and the second by a
        // different win.
        servers.Force($"screen=11,12,13/14,15,11/12,9,8/1,11,12/1,1,1 games=3 {Egg} {Egg} screen=5,11,12/5,5,13/5,5,14/7,10,9/1,7,8");
        run.Spin();
        run.PlayToEnd();
    }

    /// <summary>Another server may leave its record standing.</summary>
    [Theory]
    [InlineData("step=0 meter=1", 2)]
    [InlineData("step=1 meter=1 games=2", 1)]
    public async Task An_earlier_lock_up_game_does_not_count_again_for_who_comes_back_to_the_map(string draws, int replies)
    {
        await using var servers = new TestServers();
        // The last lock-up record that a spin reply has carried. A reply without one leaves it as
        // it is, so the record outlives its own round.
        Gs.G027LockUpGameInfo? earlier = null;
        decimal total = 0;
        // The lambdas run when messages arrive, not here. On a return, the entry gets the old
        // record put in, and the server's own total is noted for the check further down.
        var server = new OtherServer()
            .Changes<Gs.APISpinResponse>(reply => earlier = reply.G027ExtraInfo.LockUpGameInfo ?? earlier)
            .Changes<Gs.ReConnectInfo>(round => (round.G027ExtraInfo.LockUpGameInfo, total) = (earlier, TestPlayer.Coins(round.TotalWin)));
        using (var run = CutRound.Enter(servers, Machine, server))
        {
            servers.Force("free=1 games=1");
            run.Spin();
            run.PlayToEnd();
            // The first round has replies of its own, so the stop in the second is counted from
            // here: with 3 before and 2 wanted it comes at 5.
            int before = run.Replies;
            servers.Force(draws);
            run.Spin();
            run.PlayUntil(() => run.Replies == before + replies);
        }

        using var back = CutRound.Enter(servers, Machine, server);
        // Coins of the earlier lock-up game, added once more from the old record, would lift this
        // above the server's total.
        Assert.Equal(total, back.Game.slotGameManager.slotGameData.decTotalWinNum);
        back.PlayToEnd();
    }

    [Fact]
    public async Task The_last_super_free_game_is_the_last_that_the_bar_counts()
    {
        await using var servers = new TestServers();
        using var run = CutRound.Enter(servers, Machine);
        servers.Force("step=1 meter=1 games=2");
        run.Spin();
        // With two games forced, the count on the bar has to reach 2 of 2; a count that ends at 1
        // or passes over 2 would not give this text.
        run.PlayUntil(() => run.Bar.m_txtFreeGameTimes.Text == Wording.Of("slot_count_of", "2", "2"));
        run.PlayToEnd();
    }
}
