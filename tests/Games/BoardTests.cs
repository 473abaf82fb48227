using Kavora.Client;
using Kavora.Tests.Cluster;

namespace Kavora.Tests.Games;

[Collection("client")]
public sealed class BoardTests
{
    private const int Machine = 23;
    private const float Close = .35f;

    [Theory]
    [InlineData(2.2f, 1, 2.2f + 1)]
    [InlineData(4, 1, 4)]
    [InlineData(0, .5f, .5f)]
    public async Task A_board_takes_no_press_while_it_is_locked_and_holds_only_a_win_that_was_cut_short(float locked, float hold, float goesAfter)
    {
        await using var servers = new TestServers();
        using var run = CutRound.Enter(servers, Machine);
        var board = run.Game.slotGameManager.Boards.Add("test", BoardStyle.Total("imp") with { LockedFor = locked, HoldAfterCut = hold });
        double opened = run.World.Time;

        run.Game.Run(board.AskWin(123_456));
        run.WaitUntil(() => board.Board.Go!.CanClick);
        board.Board.Go!.Invoke();

        Assert.Equal("123,456", board.Board.Number.Text);
        run.WaitUntil(() => !board.IsOpen);
        Assert.InRange(run.World.Time - opened, goesAfter, goesAfter + Close);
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
        run.WaitUntil(() => !board.IsOpen);

        Assert.Equal(caption, board.Board.Caption.Text);
    }

    [Theory]
    [InlineData(true, 3)]
    [InlineData(false, 60)]
    public async Task Only_automatic_spins_carry_a_board_on(bool isAuto, double stands)
    {
        await using var servers = new TestServers();
        using var run = CutRound.Enter(servers, Machine);
        var board = run.Game.slotGameManager.Boards.Add("test", BoardStyle.Total("imp"));
        run.Bar.m_bIsAutoSpin = isAuto;
        double opened = run.World.Time;

        run.Game.Run(board.AskWin(123_456));
        run.WaitUntil(() => board.IsAnswered || run.World.Time - opened > stands + board.Style.RollTime + Close);

        Assert.Equal(isAuto, board.IsAnswered);
    }

    [Fact]
    public async Task Automatic_spins_go_on_after_a_classic_machine()
    {
        await using var servers = new TestServers();
        using var run = CutRound.Enter(servers, Machine);
        servers.Force("meter=1 step=0 classic=1");

        run.Bar.Btn_AutoSpinTimes(10);

        run.WaitUntil(() => run.Game.slotGameManager.slotGameData.currentGameType == Gs.EnumGameType.GameClassic);
        run.WaitUntil(() => run.Bar.m_iAutoSpinTimes < 9);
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
        servers.Clock.Now += TimeSpan.FromMinutes(1);
        servers.Force($"jackpot={jackpot + 1}");

        run.Spin();
        run.WaitUntil(() => hub.Boards.IsShown);

        decimal prize = hub.slotGameData.decCollectGameWin;
        Assert.Equal(prize, Shown());
        Assert.InRange(prize, before, before * 1.03m);
        run.PlayToEnd();
        Assert.True(Shown() < prize);

        decimal Shown() => TestPlayer.Coins(hub.gameJpManager!.list_JpNumAni[jackpot].m_txtNum.Text);
    }

    [Theory]
    [InlineData(2, "jackpot=1 prize=3")]
    [InlineData(3, "retrogem=1,0,1,0,0 classic=8")]
    [InlineData(6, "respin=1 balls=1 special=1 jackpot=3 land=1 land=0 land=0 land=0")]
    [InlineData(13, "bubble=12 catch=1")]
    [InlineData(26, "wolf=1 growth=4 nudge=2 pot=3")]
    [InlineData(39, "bingo=1 gifts=0 coin=8")]
    public async Task A_great_win_goes_on_from_what_boards_have_told_of_it(int machine, string draws)
    {
        await using var servers = new TestServers();
        using var run = CutRound.Enter(servers, machine);
        servers.Force(draws);
        run.Bar.Btn_MaxBet();
        run.Spin();
        var show = run.Game.slotGameManager.winEffectManager;
        run.PlayUntil(() => show.m_rimgDarkBg.Enabled);
        Assert.InRange(run.Bar.m_decShowWinNum, 1, show.m_naniWinNum!.m_decNowNum);
    }

    [Fact]
    public async Task What_a_board_told_in_an_earlier_round_is_counted_when_it_is_won_again()
    {
        await using var servers = new TestServers();
        using var run = CutRound.Enter(servers, 16);
        servers.Force("meter=1 step=4 treasury=3 screen=6,7,8/9,5,4/6,7,8/9,5,4/6,7,8 fast=0");
        run.Spin();
        run.PlayToEnd();
        servers.Force("screen=2,2,8/2,2,4/2,7,8/9,5,4/6,7,8 fast=0");
        run.Spin();
        var show = run.Game.slotGameManager.winEffectManager;
        run.PlayUntil(() => show.m_rimgDarkBg.Enabled);
        Assert.Equal(0, show.m_naniWinNum!.m_decNowNum);
    }
}
