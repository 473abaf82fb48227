/*
 * Plays rounds on machine 3, where a spin can lead to classic machines, free games and a super
 * bonus, and checks coins, counting, music and the bet on display. Payout tests give
 * CutRound.EndsWithTheSameCoins a draws string and altered servers. The others force draws on a
 * run of their own, spin, and wait through G003_GameManager.Instance for the moment they judge.
 * Several chain their waits, and the order matters, as a later condition may already hold before
 * the earlier one is met.
 */
using System.Globalization;
using Kavora.Games.G003;
using Kavora.Tests.Cluster;

namespace Kavora.Tests.Games;

[Collection("client")]
public sealed class G003Tests
{
    private const int Machine = 3;

    /// <summary>
    /// Some fields go only at certain times: diamond_type and max_round while a machine has not
    /// begun, progress while a super bonus record is there. Once CurrRound is 1 or more, the
    /// machine's fields stay.
    /// </summary>
    private static OtherServer Barest => OtherServer.Barest()
        .Keeps<Gs.CommonFreeGameInfo>("curr_round max_round extra_round reel_screen_table")
        .Keeps<Gs.Rapid>("count win_table")
        .Omits<Gs.Retrogem>("diamond_type max_round", when: machines => machines.CurrRound == 0)
        .Omits<Gs.DrummalExtraInfo>("progress", when: record => record.Sfg is not null)
        .Omits<Gs.APICollectResponse>("drummal_extra_info")
        .Omits<Gs.APISpinResponse>("curr_reel_screen_table", when: reply => reply.CurrGame == Gs.EnumGameType.GameClassic);

    private static OtherServer Careless => OtherServer.Careless<Gs.DrummalExtraInfo>(except: "fg_common_info sfg");

    /// <summary>Each row is one paid spin with everything that follows it.</summary>
    [Theory]
    [InlineData("drums=6", Server.Others)]
    [InlineData("retrogem=0,2,0,1,0 classic=8 classic=0 classic=9 drums=3", Server.Others)]
    [InlineData("free=1 games=1 free=1 games=1 super=1", Server.Others)]
    [InlineData("retrogem=0,0,0,0,0 free=1 games=1 retrogem=0,0,0,0,1 drums=0 drums=5", Server.Others)]
    [InlineData("retrogem=1,0,0,0,0 free=1 games=1")]
    public Task A_round_ends_with_the_same_coins_wherever_the_player_was_cut_off(string draws, Server against = Server.Ours) =>
        CutRound.EndsWithTheSameCoins(Machine, draws, against, Barest, Careless);

    [Fact]
    public Task Machines_of_the_last_free_game_are_played_out_though_the_entry_names_the_base_game_next() => CutRound.EndsWithTheSameCoins(
        Machine,
        "free=1 games=1 retrogem=0,0,0,0,0 retrogem=0,0,3,0,0 drums=0 drums=0",
        new OtherServer().Changes<Gs.APIEntryResponse>(entry =>
        {
            // A free game is the last when its number equals the maximum and no extra ones are
            // due. Round 5 of 5 with 0 extra is the last; with 3 extra it is not. Asking for a
            // number above 0 keeps out games that have not begun, and a missing record gives
            // false.
            bool isLast = entry.ReconnectInfo.DrummalExtraInfo is { FgCommonInfo: { CurrRound: > 0, ExtraRound: 0 } free } && free.CurrRound == free.MaxRound;
            // NextGame is changed only if a classic machine is being played in that last free
            // game; otherwise the entry keeps what it said.
            entry.NextGame = isLast && entry.CurrGame == Gs.EnumGameType.GameClassic ? Gs.EnumGameType.GameBase : entry.NextGame;
        }));

    [Fact]
    public async Task The_first_machine_with_spins_begins_and_its_big_win_is_shown_at_once()
    {
        await using var servers = new TestServers();
        // Barest withholds diamond_type and max_round from machines that have not begun, so the
        // client must find its first machine without them.
        using var run = CutRound.Enter(servers, Machine, Barest);
        servers.Force("retrogem=0,1,0,1,0 classic=7 drums=0");
        run.Spin();
        var hub = G003_GameManager.Instance;
        while (!hub.winEffectManager.m_rimgDarkBg.Enabled)
        {
            run.Frame();
        }

        // Machines are numbered from zero, so 1 is the second number of 0,1,0,1,0, the first that
        // is not zero. GameClassic being next still shows that the big win did not wait for the
        // machines to finish.
        Assert.Equal((1, Gs.EnumGameType.GameClassic), (hub.retrogemGame.currentGame, hub.gameData.nextGameType));
        run.PlayToEnd();
    }

    [Fact]
    public async Task A_jackpot_is_still_counted_when_the_next_spin_begins()
    {
        await using var servers = new TestServers();
        using var run = CutRound.Enter(servers, Machine);
        run.Bar.Btn_MaxBet();
        servers.Force("retrogem=2,0,0,0,0 classic=8 classic=0 drums=0");
        run.Spin();
        var hub = G003_GameManager.Instance;
        // First comes the jackpot in round 1, then the total starts to count. Waiting for the
        // counter alone could catch one that belongs to something earlier.
        run.PlayUntil(() => hub.gameData.retrogem is { HitJp: true, CurrRound: 1 });
        run.PlayUntil(() => hub.barBottomGame.m_unaTotalWin.Enabled);
        // Stops at whichever comes first, the second round or the end of the counting. If the
        // counting ended first, CurrRound would still be 1 and the next assertion would fail.
        run.PlayUntil(() => hub.gameData.retrogem.CurrRound == 2 || !hub.barBottomGame.m_unaTotalWin.Enabled);
        Assert.Equal(2u, hub.gameData.retrogem.CurrRound);
        run.PlayToEnd();
    }

    [Fact]
    public async Task The_tune_comes_back_after_the_big_win_of_a_total()
    {
        await using var servers = new TestServers();
        using var run = CutRound.Enter(servers, Machine);
        servers.Force("retrogem=2,0,0,0,0 classic=5 classic=5 drums=0");
        run.Spin();
        run.PlayToEnd();
        var sounds = G003_GameManager.Instance.soundSys;
        // Compares the objects themselves, so what is heard must be the main tune's own entry, not
        // merely some sound.
        Assert.Same(sounds.Entry(G003_SoundSystem.Music.G003_BGM_Main), sounds.Heard);
    }

    [Fact]
    public async Task A_super_bonus_tells_its_bet_from_the_start_board_on_and_gives_the_selected_one_back()
    {
        await using var servers = new TestServers();
        using var run = CutRound.Enter(servers, Machine);
        // This first round is played at the bet the run began with. The bet is raised only
        // afterwards, so that the average differs from the selected bet and the two can be told
        // apart.
        servers.Force("free=1 games=1 drums=0");
        run.Spin();
        run.PlayToEnd();
        run.Bar.Btn_MaxBet();
        // The text is kept before the spin, because the bar shows the average during the bonus and
        // has to return to this one.
        string selected = run.Bar.m_txtTotalBetNormal.Text;
        servers.Force("free=1 games=1 super=1 drums=0");
        run.Spin();
        var hub = G003_GameManager.Instance;
        run.PlayUntil(() => hub.panelManager.GetPanelCtrl(G003_PanelManager.TYPE.SUPER_BONUS_START).IsOpen);

        decimal average = hub.gameData.AverageBet!.Value;
        // If both bets were equal, the text check below would pass even without the average being
        // shown.
        Assert.NotEqual(run.Bar.GetCurrentBet(), average);
        // N0 in the invariant culture gives no decimals and groups by commas, so 12000 reads
        // 12,000 whatever the culture of the computer.
        Assert.Equal(average.ToString("N0", CultureInfo.InvariantCulture), run.Bar.m_txtTotalBetNormal.Text);
        // The jackpot counters run on the average times the bonus multiplier, not on the plain
        // average that the bar shows.
        Assert.Equal(average * hub.gameData.extraInfo.Sfg.SfgMul, hub.gameJpManager!.list_JpNumAni[0].decCurrentBet);
        run.PlayToEnd();
        Assert.Equal(selected, run.Bar.m_txtTotalBetNormal.Text);
    }
}
