/*
 * Plays paid spins of machine 30 through the client and checks the coins, the free game counter,
 * the timing of a sound, the jackpots and the lanterns. The theory hands its rows to
 * CutRound.EndsWithTheSameCoins with two altered servers, Barest, which leaves fields out, and
 * Careless, which puts in records and values that mean nothing. The facts keep one order: start
 * the servers, enter the machine, force the draws, spin, then play to the end or to a condition.
 * Game state is read through the static G030_GameManager.Instance while the run is open.
 */
using Kavora.Games.G030;
using Kavora.Tests.Cluster;

namespace Kavora.Tests.Games;

/// <summary>
/// xUnit runs the tests of one collection one after another. That matters here because the game
/// managers are reached through static instances, which two runs at once would share.
/// </summary>
[Collection("client")]
public sealed class G030Tests
{
    private const int Machine = 30;
    /// <summary>
    /// Five reels of three symbols, split by slashes. Draws for what follows the spin are appended
    /// after a space, in one string.
    /// </summary>
    private const string Plain = "screen=4,4,5/4,6,7/4,8,9/5,6,7/8,9,10";

    /// <summary>The spin that wins free games does not count them yet, and the little machines' jackpots are told before the first of them turns, their records after.</summary>
    private static OtherServer Barest => OtherServer.Barest()
        .Keeps<Gs.G030ExtraInfo>("fg_common_info jp_rand_each_prize classic_game_info")
        .Keeps<Gs.CommonFreeGameInfo>("curr_game curr_round max_round")
        .Keeps<Gs.G030ClassicGameInfo>("classic_game_record_map")
        .Keeps<Gs.G030ClassicGmaeRecordInfo>("score_screen win_coins is_played is_jp")
        .Keeps<Gs.CommonProgressScreenLight>("run_now_num end_now_num")
        .Omits<Gs.APISpinResponse>("last_sp_game_rec")
        .Changes<Gs.APISpinResponse>(reply => reply.G030ExtraInfo.FgCommonInfo = reply.CurrGame == Gs.EnumGameType.GameBase ? null : reply.G030ExtraInfo.FgCommonInfo)
        .Omits<Gs.G030ExtraInfo>("jp_rand_each_prize", when: HasPlayed)
        .Omits<Gs.G030ExtraInfo>("classic_game_info", when: record => !HasPlayed(record));

    /// <summary>
    /// The two ??= lines fill a record only where the reply has none, so real free games and little
    /// machines keep their numbers. A base spin thus bears a free game record with MaxRound 8, and
    /// the client must not take its mere presence for a feature.
    /// </summary>
    private static OtherServer Careless => OtherServer.Careless<Gs.G030ExtraInfo>(except: "fg_common_info classic_game_info")
        .Changes<Gs.G030ExtraInfo>(record => record.FgCommonInfo ??= new() { MaxRound = 8 })
        .Changes<Gs.G030ExtraInfo>(record => record.ClassicGameInfo ??= new())
        .Changes<Gs.G030ExtraInfo>(record => record.MapGameAvgbet = "none")
        .NamesBaseGame();

    /// <summary>Each row is one paid spin with everything that follows it.</summary>
    [Theory]
    [InlineData(Plain + " pots=3 games=1 pots=30 pots=12 pots=0 pots=0", Server.Others)]
    [InlineData(Plain + " pots=4 lights=3 games=1 pots=4 pots=0", Server.Others)]
    [InlineData(Plain + " pots=3 lights=7 games=1 pots=12", Server.Others)]
    [InlineData(Plain + " classic=1 prize=10 prize=10 prize=10 prize=7 prize=0 prize=9", Server.Others)]
    public Task A_round_ends_with_the_same_coins_wherever_the_player_was_cut_off(string draws, Server against) =>
        CutRound.EndsWithTheSameCoins(Machine, draws, against, Barest, Careless);

    /// <summary>Four pots add a game, and the bar must not promise another one.</summary>
    [Fact]
    public async Task The_bar_counts_as_many_games_as_are_played()
    {
        await using var servers = new TestServers();
        using var run = CutRound.Enter(servers, Machine);
        // One free game is won, and its four pots add a second, which draws none. The last text
        // must therefore be "2 of 2", not "2 of 3".
        servers.Force(Plain + " pots=3 games=1 pots=4 pots=0");
        run.Spin();
        run.PlayToEnd();
        Assert.Equal("2 of 2", run.Bar.m_txtFreeGameTimes.Text);
    }

    [Fact]
    public async Task New_sets_of_reels_do_not_wait_for_the_count_of_a_win()
    {
        await using var servers = new TestServers();
        using var run = CutRound.Enter(servers, Machine);
        servers.Force(Plain + " pots=3 lights=7 games=1 pots=12 pots=0 pots=0");
        run.Spin();
        run.PlayUntil(() => G030_GameManager.Instance.bInFreeGame && run.Bar.m_unaTotalWin.Enabled);
        // The time is taken when free games run and the count of the total win is enabled. The
        // sound of added games must start .5 to .8 later on the world's own clock.
        double counts = run.World.Time;
        run.WaitUntil(() => G030_GameManager.Instance.soundSystem.Entry(G030_SoundSystem.Sound.G030_G014_SE_FGAddSpin).Source.IsPlaying);
        Assert.InRange(run.World.Time - counts, .5, .8);
    }

    [Fact]
    public async Task Jackpots_climb_on_after_the_little_machines()
    {
        await using var servers = new TestServers();
        using var run = CutRound.Enter(servers, Machine);
        servers.Force(Plain + " classic=1");
        run.Spin();
        run.PlayToEnd();
        Assert.True(G030_GameManager.Instance.gameJpManager!.Enabled);
    }

    [Fact]
    public async Task Free_games_light_their_lantern_where_the_server_marks_no_pots()
    {
        await using var servers = new TestServers();
        // Symbols arrive without their extra_info, so the lanterns cannot be lit from a mark on a
        // symbol.
        using var run = CutRound.Enter(servers, Machine, new OtherServer().Omits<Gs.ReelSymbol>("extra_info"));
        run.Bar.Btn_MaxBet();
        servers.Force(Plain + " pots=3 games=1");
        run.Spin();
        run.PlayUntil(() => G030_GameManager.Instance.bInFreeGame);
        Assert.Equal(4, G030_GameManager.Instance.collectManager.listObj.Count(light => light.IsLit));
    }

    /// <summary>
    /// One played machine on any reel is enough. A record without classic_game_info gives null,
    /// which compares as not played. In Barest a record therefore loses its jackpots once a machine
    /// has played, and its classic records before that.
    /// </summary>
    private static bool HasPlayed(Gs.G030ExtraInfo record) =>
        record.ClassicGameInfo?.ClassicGameRecordMap.Map.Values.Any(reel => reel.List.Any(machine => machine.IsPlayed)) == true;
}
