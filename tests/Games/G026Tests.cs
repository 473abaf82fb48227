/*
 * Tests machine 26, whose reels grow in height and whose wolf brings a pot with a jackpot. The
 * theory sends rounds through CutRound.EndsWithTheSameCoins with a sparse and a careless server.
 * The other two tests enter with the plain server, force a round and watch the client while it
 * plays: one follows the jackpot counter, the other writes the reel heights as text at three
 * moments.
 */
using Kavora.Client;
using Kavora.Games.G026;
using Kavora.Tests.Cluster;

namespace Kavora.Tests.Games;

[Collection("client")]
public sealed class G026Tests
{
    private const int Machine = 26;

    /// <summary>
    /// CollectWin is always sent as "0", and CurrentWin too when the reply has an initial screen,
    /// so the client cannot take its wins from there. Symbols 6 and 7 lose their extra info, and
    /// the wheel list stays with wheel and super games alone.
    /// </summary>
    private static OtherServer Barest => OtherServer.Barest()
        .Keeps<Gs.G026ExtraInfo>("fg_common_info jp_rand_each_prize fg_extra_info")
        .Keeps<Gs.G026SymbolExtraInfo>("point add_round")
        .Keeps<Gs.Wheel>("HitGridIndex SumPrize")
        .Omits<Gs.ReelSymbol>("extra_info", when: symbol => symbol.Id is 6 or 7)
        .Omits<Gs.CommonFreeGameInfo>("reel_screen_table", when: games => games.CurrRound == 0)
        .Omits<Gs.APISpinResponse>("last_sp_game_rec")
        .Omits<Gs.APISpinResponse>("wheel_game_list", when: reply => reply.CurrGame is not (Gs.EnumGameType.GameWheel or Gs.EnumGameType.GameSuper))
        .Changes<Gs.APISpinResponse>(reply => (reply.CollectWin, reply.CurrentWin) = ("0", reply.CurrReelScreenInitTable is null ? reply.CurrentWin : "0"));

    /// <summary>
    /// Absent free games are filled in as 8 super free games, and the wheel list and the initial
    /// screen are left standing in replies that have none of their own.
    /// </summary>
    private static OtherServer Careless => OtherServer.Careless<Gs.G026ExtraInfo>(except: "fg_common_info")
        .Changes<Gs.G026ExtraInfo>(record => record.FgCommonInfo ??= new() { MaxRound = 8, CurrGame = Gs.EnumGameType.GameSuperfree })
        .Changes<Gs.G026ExtraInfo>(record => record.MapGameAvgbet = "none")
        .LeavesStanding<Gs.APISpinResponse>("wheel_game_list curr_reel_screen_init_table");

    /// <summary>Each row is one paid spin with everything that follows it.</summary>
    [Theory]
    [InlineData("wolf=1 growth=4 nudge=0 pot=4", Server.Others)]
    [InlineData("wheel=1 slice=2", Server.Others)]
    [InlineData("wheel=1 slice=1 games=1 wolf=1 nudge=2 pot=2 more=0 wolf=0", Server.Others)]
    [InlineData("wheel=1 lights=9 slice=4 games=2 wolf=0 wolf=1 growth=1 nudge=4", Server.Ours | Server.Others)]
    public Task A_round_ends_with_the_same_coins_wherever_the_player_was_cut_off(string draws, Server against) =>
        CutRound.EndsWithTheSameCoins(Machine, draws, against, Barest, Careless);

    /// <summary>The wolf takes a quarter of a minute to bring the pot, and its jackpot has been fixed with the spin.</summary>
    [Fact]
    public async Task The_bar_of_a_jackpot_in_a_pot_never_shows_more_than_the_pot_pays()
    {
        await using var servers = new TestServers();
        using var run = CutRound.Enter(servers, Machine);
        servers.Force("wolf=1 growth=0 nudge=2 pot=3");
        run.Bar.Btn_MaxBet();
        run.Spin();
        var mini = G026_GameManager.Instance.gameJpManager!.list_JpNumAni[0];
        decimal shown = 0;
        run.PlayUntil(() =>
        {
            // Keeps the highest amount seen along the way, since the counter could overshoot for a
            // moment and be right again at the end.
            shown = Math.Max(shown, mini.Amount);
            // The total win coming on is the end of the watch.
            return run.Bar.m_unaTotalWin.Enabled;
        });
        // The lower bound proves that the counter was showing something; the upper one is the
        // prize named in the reply. Both ends are allowed.
        Assert.InRange(shown, 1, ServerNumber.Decimal(G026_GameManager.Instance.gameData.extraInfo.JpRandEachPrize[0]));
    }

    /// <summary>The reels have grown in the last free game, so the base game finds them closed and at their own pace.</summary>
    [Fact]
    public async Task Reels_are_as_tall_as_their_columns_and_close_with_the_next_spin()
    {
        await using var servers = new TestServers();
        using var run = CutRound.Enter(servers, Machine);
        // The list is held from the start and counted afresh in each call of Shown, so growth and
        // closing are both seen through it.
        var reels = G026_GameManager.Instance.reelMgr.m_vecReel;
        Assert.Equal("9 9 9 9 9 closed", Shown());
        servers.Force("wheel=1 slice=1 games=1 wolf=1 growth=3 pot=1");
        run.Spin();
        run.PlayToReply(3, 600);
        // Four faces are added to each of the last four reels, 9 + 4 = 13, while the first stays
        // at 9.
        Assert.Equal("9 13 13 13 13 open", Shown());
        run.PlayToEnd();
        // The heights must be back before the player spins again, or the base game would turn
        // reels that are too tall.
        Assert.Equal("9 9 9 9 9 closed", Shown());

        string Shown() => $"{string.Join(' ', reels.Select(reel => reel.m_vecReelFace.Count))} "
            + (G026_GameManager.Instance.reelFaceTransfrom.CanReelFaceOpen ? "open" : "closed");
    }
}
