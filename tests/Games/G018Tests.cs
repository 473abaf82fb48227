/*
 * Plays forced rounds of slot machine 18, with its changing reels, its wheel and its free games.
 * The theory runs draw strings through CutRound against servers that leave out tables or add
 * actions without effect, and compares the coins. The other two tests follow the client into free
 * games and check the kind of game it believes to be in and the moment at which their tune
 * returns. They read this from G018_GameManager.Instance, which is asked again or kept only after
 * the machine has been entered.
 */
using Kavora.Client;
using Kavora.Games.G018;
using Kavora.Tests.Cluster;

namespace Kavora.Tests.Games;

[Collection("client")]
public sealed class G018Tests
{
    private const int Machine = 18;

    /// <summary>
    /// The map step is cut to its place within twenty: 19 stays 19, 20 becomes 0 and 45 becomes 5.
    /// The first table of a spin is left out when no reel actions follow, be the list empty or
    /// missing.
    /// </summary>
    private static OtherServer Barest => OtherServer.Barest()
        .Keeps<Gs.G018Map>("map_step")
        .Changes<Gs.G018Map>(map => map.MapStep %= 20)
        .Omits<Gs.G018ExtraInfo>("symbol_count", when: record => record.FgCommonInfo is not { CurrRound: > 0 })
        .Omits<Gs.APISpinResponse>("curr_reel_screen_init_table", when: reply => reply.G018ExtraInfo.ReelActionList is not { List.Count: > 0 })
        .Omits<Gs.ReConnectInfo>("curr_reel_screen_table curr_reel_screen_init_table curr_reel_screen_score_table");

    /// <summary>This server also lists actions that change nothing, and with a spin that has none those of the last. Its jackpots have other names.</summary>
    private static OtherServer Careless => OtherServer.Careless<Gs.G018ExtraInfo>(except: "fg_common_info progress map_info")
        .Changes<Gs.APISpinResponse>((reply, last) =>
        {
            // A missing list and an empty one are treated alike.
            if (reply.G018ExtraInfo.ReelActionList is not { List.Count: > 0 })
            {
                // The list of the previous reply is taken over; with the first reply there is
                // none, and the field becomes null.
                reply.G018ExtraInfo.ReelActionList = last?.G018ExtraInfo.ReelActionList;
            }
        })
        .Changes<Gs.PrizeJP>(jackpot => jackpot.JP = "MAXI")
        .Changes<Gs.CommonReelActionList>(actions => actions.List.Add([new(), new() { ReelActionBase = new() { Phase = 2 }, ReelActionChange = new() }]));

    /// <summary>Each row is one paid spin with everything that follows it.</summary>
    [Theory]
    [InlineData("change=0", Server.Others)]
    [InlineData("change=1 kinds=14", Server.Others)]
    [InlineData("free=1 free=1 wheel=1 wheel=3 wheel=6 wheel=6 wheel=6 games=1 games=1", Server.Others)]
    [InlineData("meter=1 wheel=7", Server.Others)]
    [InlineData("meter=1 step=19 free=1 wheel=0 games=1 wheel=4 games=1", Server.Ours | Server.Others)]
    public Task A_round_ends_with_the_same_coins_wherever_the_player_was_cut_off(string draws, Server against) =>
        CutRound.EndsWithTheSameCoins(Machine, draws, against, Barest, Careless);

    /// <summary>The record does not say what kind of games it counts.</summary>
    [Fact]
    public async Task Free_games_of_a_building_are_super_free_games()
    {
        await using var servers = new TestServers();
        // With curr_game left out, the client has to learn from something else that these are
        // super free games.
        using var run = CutRound.Enter(servers, Machine, new OtherServer().Omits<Gs.CommonFreeGameInfo>("curr_game"));
        servers.Force("meter=1 step=1 wheel=0 games=1");
        run.Spin();
        // Single frames are run, so the check below comes at the first frame in which free games
        // are on and not some time after it.
        while (!G018_GameManager.Instance.bInFreeGame)
        {
            run.Frame();
        }

        Assert.True(G018_GameManager.Instance.bInSuperFreeGame);
        run.PlayToEnd();
    }

    /// <summary>The next game turns already.</summary>
    [Fact]
    public async Task The_tune_of_free_games_comes_back_later_than_their_reels_when_more_were_won()
    {
        await using var servers = new TestServers();
        using var run = CutRound.Enter(servers, Machine);
        servers.Force("free=1 free=1 wheel=0 games=1 games=1");
        run.Spin();
        var hub = G018_GameManager.Instance;
        var tune = hub.soundSystem.Entry(G018_SoundSystem.Music.G018_BGM_FreeGames).Source;
        // Two waits are needed, because ExtraRound is 0 before more games are won as well as after
        // they have been told. Waiting for 0 alone would be over at once.
        run.PlayUntil(() => hub.bInFreeGame && hub.FreeCount.ExtraRound > 0);
        run.PlayUntil(() => hub.FreeCount.ExtraRound == 0);
        // From this frame on the delay of the tune is counted.
        int told = run.World.FrameCount;
        run.PlayUntil(() => tune.Volume > 0);
        // Both ends belong to the range, so the tune may come back 82 to 86 frames after the extra
        // games were told.
        Assert.InRange(run.World.FrameCount - told, 82, 86);
        // In WaitStop the reels are already turning, which shows that the tune came back after
        // they had started.
        Assert.Equal(SlotStateBase.SlotGameState.WaitStop, run.State);
        run.PlayToEnd();
    }
}
