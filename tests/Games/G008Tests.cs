/*
 * Checks machine 8: rounds that are cut off, a respin entered beside finished free games, and the
 * counting of extra free games. Whole rounds go through CutRound.EndsWithTheSameCoins with forced
 * draws and altered servers. The other tests enter a run themselves, stop it at a numbered reply
 * and compare the client's totals or counts. A cut is made by disposing the run while TestServers
 * lives on, so that a second Enter finds the same player's unfinished round.
 */
using Kavora.Games.G008;
using Kavora.Tests.Cluster;

namespace Kavora.Tests.Games;

[Collection("client")]
public sealed class G008Tests
{
    private const int Machine = 8;
    /// <summary>
    /// Eight respin=0 draws hold the respin back until the ninth, which falls in the last free
    /// game. If the number of free games changes, this count has to change with it.
    /// </summary>
    private const string RespinInLastGame = "free=1 respin=0 respin=0 respin=0 respin=0 respin=0 respin=0 respin=0 respin=0 respin=1 land=6";

    /// <summary>
    /// The next reel tapes are left out only while the game stays the same. A reply that leads from
    /// one game into another still carries them.
    /// </summary>
    private static OtherServer Barest => OtherServer.Barest()
        .Omits<Gs.G008ExtraInfo>("voltaris_add_coins voltaris_all_coins")
        .Keeps<Gs.CommonFreeGameInfo>("curr_round max_round extra_round reel_screen_table")
        .Omits<Gs.APISpinResponse>("next_reel_tape_table", when: reply => reply.CurrGame == reply.NextGame);

    private static OtherServer Careless => OtherServer.Careless<Gs.G008ExtraInfo>(besides: "jp_base_each_prize jp_rand_each_prize voltaris_remain_round");

    /// <summary>Each row is one paid spin with everything that follows it.</summary>
    [Theory]
    [InlineData("respin=1 land=2 land=0 land=0 land=0 coin=2 coin=2 coin=1", Server.Others)]
    [InlineData("respin=1 land=10")]
    [InlineData("free=1 free=1 respin=0 respin=0 respin=1 land=0 land=1 land=0 land=0 land=0", Server.Others)]
    [InlineData(RespinInLastGame, Server.Others)]
    [InlineData("screen=4,4,4/4,4,4/4,4,4/4,4,4/4,4,4")]
    public Task A_round_ends_with_the_same_coins_wherever_the_player_was_cut_off(string draws, Server against = Server.Ours) =>
        CutRound.EndsWithTheSameCoins(Machine, draws, against, Barest, Careless);

    /// <summary>The large symbol of those was no coin.</summary>
    [Fact]
    public Task A_respin_of_the_base_game_goes_on_though_old_free_games_are_counted()
    {
        // Seven symbols of one kind fill each of three reels, which makes the large symbol
        // something other than a coin. CurrRound equals MaxRound, so these free games are already
        // over.
        var reel = new Gs.ReelScreen { Symbols = { Enumerable.Repeat(new Gs.ReelSymbol { Id = 5 }, 7) } };
        var old = new Gs.CommonFreeGameInfo { CurrGame = Gs.EnumGameType.GameFree, CurrRound = 6, MaxRound = 6, ReelScreenTable = new() { Screens = { reel, reel, reel } } };
        // ??= leaves counts alone that the server sent itself. Each entry gets its own message
        // built from old, so that entries do not share one object.
        return CutRound.EndsWithTheSameCoins(Machine, "respin=1 land=2 land=0 land=0 land=0", new OtherServer().Changes<Gs.APIEntryResponse>(entry =>
            entry.ReconnectInfo.G008ExtraInfo.FgCommonInfo ??= new(old)));
    }

    [Fact]
    public async Task A_large_scatter_that_adds_no_games_is_counted_before_the_next_one()
    {
        await using var servers = new TestServers();
        // Turns a reply that adds games into one that only pays: the first scatter win becomes the
        // whole win, and both the record and the extra rounds go.
        using var run = CutRound.Enter(servers, Machine, new OtherServer().Changes<Gs.APISpinResponse>(reply =>
        {
            if (reply.G008ExtraInfo?.FgCommonInfo is { ExtraRound: > 0 } games)
            {
                // Has to come before the Clear below, which removes the record this amount is read
                // from.
                reply.CurrentWin = reply.LastSpGameRec[(int)Gs.EnumGameType.GameFree].WinSpGames[0].HitWinCoins;
                reply.LastSpGameRec.Clear();
                games.ExtraRound = 0;
            }
        }));
        servers.Force("screen=4,0,5/6,0,7/8,0,9/4,5,6/7,8,9 free=1 free=1");
        run.Spin();
        run.PlayToReply(2, 1);
        // Taken one frame after the second reply, when the client's total already holds the
        // scatter win. The bar must have reached it by the time the third reply arrives.
        decimal won = run.Game.slotGameManager.slotGameData.decTotalWinNum;
        run.PlayUntil(() => run.Replies > 2);
        Assert.Equal(won, run.Bar.GetBotBarCurrentMoney());
    }

    [Fact]
    public async Task Games_won_just_before_a_cut_count_at_once()
    {
        await using var servers = new TestServers();
        using (var run = CutRound.Enter(servers, Machine))
        {
            servers.Force("free=1 free=1");
            run.Spin();
            run.PlayToReply(2, 1);
        }

        // Opens a new client on the same servers after the first run is disposed. The manager
        // instance is read after this entry, so it belongs to the returning player.
        using var back = CutRound.Enter(servers, Machine);
        var hub = G008_GameManager.Instance;
        back.WaitUntil(() => hub.IsInFreeGame);
        // The games just won are already part of MaxRound, and ExtraRound is 0, so nothing is left
        // to be announced or added a second time.
        Assert.Equal((0u, 11u), (hub.FreeCount.ExtraRound, hub.FreeCount.MaxRound));
        back.PlayToEnd();
    }
}
