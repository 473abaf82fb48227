/*
 * Checks the boards that announce wins and free games, along with what depends on them: presses,
 * sounds, automatic spins, the jackpot bars and the count of a great win. Some tests add a board
 * of their own to a running machine and ask it directly; others force draws and let a spin open
 * one. Times are measured on the world's clock. WaitUntil lets that clock run and leaves boards
 * alone, while PlayUntil also gets past them.
 */
using Kavora.Client;
using Kavora.Tests.Cluster;

namespace Kavora.Tests.Games;

[Collection("client")]
public sealed class BoardTests
{
    private const int Machine = 23;
    /// <summary>
    /// How much later than expected a board may be gone, which leaves room for its closing.
    /// </summary>
    private const float Close = .35f;

    [Theory]
    [InlineData(33, "mushroom", 2.2f, 2.2f + 1)]
    [InlineData(33, "mushroom", 4, 4)]
    [InlineData(Machine, "imp", 2.2f, 2.2f)]
    public async Task A_board_takes_no_press_while_it_is_locked_and_some_hold_a_win_that_was_cut_short(int machine, string figure, float locked, float goesAfter)
    {
        await using var servers = new TestServers();
        using var run = CutRound.Enter(servers, machine);
        var board = run.Game.slotGameManager.Boards.Add("test", BoardStyle.Total(figure) with { LockedFor = locked });
        // Taken before the board is asked, so the measured span includes the whole lock.
        double opened = run.World.Time;

        run.Game.Run(board.AskWin(123_456));
        run.WaitUntil(() => board.Board.Go!.CanClick);
        board.Board.Go!.Invoke();

        // The press brings the number to its end at once, even where the board then stays open.
        Assert.Equal("123,456", board.Board.Number.Text);
        run.WaitUntil(() => !board.IsOpen);
        // With a lock of 2.2 the mushroom board goes between 3.2 and 3.55, the imp between 2.2 and
        // 2.55. After a lock of 4 the mushroom adds no wait.
        Assert.InRange(run.World.Time - opened, goesAfter, goesAfter + Close);
    }

    [Theory]
    [InlineData(Machine, "imp", true)]
    [InlineData(33, "mushroom", false)]
    public async Task A_boards_tune_plays_out_unless_its_machine_ends_it(int machine, string figure, bool playsOut)
    {
        await using var servers = new TestServers();
        using var run = CutRound.Enter(servers, machine);
        var hub = (FeatureHub)run.Game.slotGameManager;
        // The prefix fits machines of two digits: 23 gives G023.
        var tune = hub.Sounds.Named($"G0{machine}_LSE_FreeGamesIntro");
        var board = hub.Boards.Add("test", BoardStyle.FreeGames(figure) with { Sound = tune });

        run.Game.Run(board.Ask(3));
        run.WaitUntil(() => board.Board.Go!.CanClick);
        board.Board.Go!.Invoke();
        run.WaitUntil(() => !board.IsOpen);
        double gone = run.World.Time;
        // A tune that is ended with the board has this long to fall silent before it is checked.
        run.WaitUntil(() => run.World.Time - gone > 1);

        Assert.Equal(playsOut, tune.Source.IsPlaying);
    }

    [Theory]
    [InlineData(1, false)]
    [InlineData(Machine, true)]
    public async Task A_voice_calls_a_jackpot_only_where_its_machine_has_one(int machine, bool isCalled)
    {
        await using var servers = new TestServers();
        using var run = CutRound.Enter(servers, machine);
        var hub = run.Game.slotGameManager;
        servers.Force("jackpot=4");

        run.Spin();
        run.WaitUntil(() => hub.Boards.IsShown);
        double opened = run.World.Time;
        // The voice is looked at a while after the board has opened, not in the same frame.
        run.WaitUntil(() => run.World.Time - opened > 1.5);

        Assert.Equal(isCalled, hub.soundSystemCommon_Slot.Entry(SoundSystemCommon_Slot.SlotCommonAudioSource.VO_GrandJackpot).Source.IsPlaying);
    }

    [Theory]
    [InlineData(1, "free game won")]
    [InlineData(5, "free games won")]
    public async Task Games_are_told_in_good_English_and_the_board_goes_by_itself(int games, string caption)
    {
        await using var servers = new TestServers();
        using var run = CutRound.Enter(servers, Machine);
        var board = run.Game.slotGameManager.Boards.Add("test", BoardStyle.FreeGames("imp") with { GoesAfter = 3 });

        run.Game.Run(board.Ask(games));
        // Nothing is pressed here, so the wait ends only if the board closes by itself.
        run.WaitUntil(() => !board.IsOpen);

        Assert.Equal(caption, board.Board.Caption.Text);
    }

    [Fact]
    public async Task Automatic_spins_wait_for_the_player_at_a_board()
    {
        await using var servers = new TestServers();
        using var run = CutRound.Enter(servers, Machine);
        var boards = run.Game.slotGameManager.Boards;
        servers.Force("free=1");
        run.Bar.Btn_AutoSpinTimes(10);
        run.WaitUntil(() => boards.IsShown);
        double opened = run.World.Time;

        // Far longer than any lock used here, so a board that went by itself would be noticed.
        run.WaitUntil(() => run.World.Time - opened > 60);

        Assert.True(boards.IsShown);
        run.AssertNoErrors();
        // Of 10 spins, fewer than 9 left means that at least two have been counted off, so the
        // spins went on after the board.
        run.PlayUntil(() => run.Bar.m_iAutoSpinTimes < 9);
    }

    [Fact]
    public async Task Automatic_spins_go_on_after_a_classic_machine()
    {
        await using var servers = new TestServers();
        using var run = CutRound.Enter(servers, Machine);
        servers.Force("meter=1 step=0 classic=1");

        run.Bar.Btn_AutoSpinTimes(10);

        // Makes sure that the classic game was really reached; the count alone could fall without
        // it.
        run.PlayUntil(() => run.Game.slotGameManager.slotGameData.currentGameType == Gs.EnumGameType.GameClassic);
        run.PlayUntil(() => run.Bar.m_iAutoSpinTimes < 9);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(3)]
    public async Task The_won_bar_rises_a_little_to_the_prize_and_starts_anew_after_the_collect(int jackpot)
    {
        await using var servers = new TestServers();
        using var run = CutRound.Enter(servers, Machine);
        var hub = run.Game.slotGameManager;
        decimal before = Shown();
        // The servers' time moves on after the bar was read, so the prize may be somewhat above
        // that reading.
        servers.Clock.Now += TimeSpan.FromMinutes(1);
        // The bars are counted from 0 and the draws for them from 1, so the bar at index 3 is won
        // by jackpot=4.
        servers.Force($"jackpot={jackpot + 1}");

        run.Spin();
        run.WaitUntil(() => hub.Boards.IsShown);

        decimal prize = hub.slotGameData.decCollectGameWin;
        Assert.Equal(prize, Shown());
        // A bar that read 1,000,000 may pay 1,000,000 to 1,030,000.
        Assert.InRange(prize, before, before * 1.03m);
        run.PlayToEnd();
        // After the collect the bar must have dropped below the prize it has just paid.
        Assert.True(Shown() < prize);

        decimal Shown() => TestPlayer.Coins(hub.gameJpManager!.list_JpNumAni[jackpot].m_txtNum.Text);
    }

    [Theory]
    [InlineData(2, "jackpot=1 prize=3")]
    [InlineData(26, "wolf=1 growth=4 nudge=2 pot=3")]
    public async Task A_great_win_counts_from_0_whatever_has_been_told_of_it(int machine, string draws)
    {
        await using var servers = new TestServers();
        using var run = CutRound.Enter(servers, machine);
        servers.Force(draws);
        run.Bar.Btn_MaxBet();
        run.Spin();
        var show = run.Game.slotGameManager.winEffectManager;
        // Stops as soon as the dark background is there; later the count would have moved on and 0
        // would prove nothing.
        run.PlayUntil(() => show.m_rimgDarkBg.Enabled);
        Assert.Equal(0, show.m_naniWinNum!.m_decNowNum);
    }
}
