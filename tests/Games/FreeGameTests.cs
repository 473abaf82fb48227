/*
 * Plays features with forced draws and holds what the boards and the bar show against what the
 * server counts. In the largest test, OtherServer hands over each record of free games as it
 * passes, and the boards' Opened and the run's Asking compare their labels with the latest one.
 * Differences are gathered while the round is played and judged when it is over. The smaller tests
 * look at a single moment, such as the alarm after a win or the bet beside the count.
 */
using Kavora.Client;
using Kavora.Host;
using Kavora.Tests.Cluster;

namespace Kavora.Tests.Games;

/// <summary>Free games of every kind, as many as the tables give.</summary>
[Collection("client")]
public sealed class FreeGameTests
{
    /// <summary>
    /// Rows put this ahead of their own draws, which begin with a space so that the last number
    /// does not run into the next name.
    /// </summary>
    private const string Pond = "screen=4,4,5/4,6,7/4,8,9/5,6,7/8,9,10";

    /// <summary>They begin with their board all the same.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    public Task Free_games_may_count_as_begun_with_the_spin_that_wins_them(int machine) => CutRound.EndsWithTheSameCoins(
        machine,
        "free=1",
        server: new OtherServer().Changes<Gs.CommonFreeGameInfo>(games => (games.CurrRound, games.MaxRound) = (games.CurrRound + 1, games.MaxRound + 1)));

    /// <summary>Only other wins are looked at for a moment before.</summary>
    [Theory]
    [InlineData(8, "free=1 free=1", 2)]
    [InlineData(12, "choice=1", 1)]
    public async Task Scatters_that_alone_have_won_sound_the_alarm_as_soon_as_they_are_counted(int machine, string draws, int times)
    {
        await using var servers = new TestServers();
        using var run = CutRound.Enter(servers, machine);
        var alarm = run.Game.slotGameManager.soundSystemCommon_Slot.Entry(SoundSystemCommon_Slot.SlotCommonAudioSource.SE_Slot_Alarm).Source;
        servers.Force("screen=4,0,5/6,0,7/8,0,9/4,5,6/7,8,9 " + draws);
        run.Spin();
        for (int time = 0; time < times; time++)
        {
            // The total must come and then go before the alarm is listened for. Each turn of the
            // loop takes one such win, so a row with times at 2 goes through this twice.
            run.PlayUntil(() => run.Bar.m_unaTotalWin.Enabled);
            run.PlayUntil(() => !run.Bar.m_unaTotalWin.Enabled);
            // The alarm gets two frames to start. One that waits any longer fails the test.
            run.Frame();
            run.Frame();
            Assert.True(alarm.IsPlaying);
        }
    }

    [Theory]
    [InlineData(25, "wheel=1 lights=2 slice=1 games=1", true)]
    [InlineData(25, "wheel=1 lights=9 slice=1 games=1", false)]
    [InlineData(26, "wheel=1 lights=2 slice=1 games=1", false)]
    public async Task The_bet_stands_beside_the_count_only_in_games_that_show_it(int machine, string draws, bool isShown)
    {
        await using var servers = new TestServers();
        using var run = CutRound.Enter(servers, machine);
        servers.Force(draws);
        run.Spin();
        run.PlayUntil(() => run.Bar.m_goFreeGamePanel.Active);
        // Both rows of machine 25 have the same wheel and slice and differ in lights alone, so the
        // answer hangs on the games that were won and not just on the machine.
        Assert.Equal(isShown, run.Bar.m_goFreeGameTotalBetPanel.Active);
    }

    [Theory]
    [InlineData(1, "free=1")]
    [InlineData(1, "meter=1 step=2")]
    [InlineData(1, "meter=1 step=17 boosters=31")]
    [InlineData(2, "free=1")]
    [InlineData(3, "free=1")]
    [InlineData(3, "free=1 super=1")]
    [InlineData(5, "free=1")]
    [InlineData(5, "meter=1 step=1")]
    [InlineData(5, "meter=1 step=19")]
    [InlineData(6, "free=1")]
    [InlineData(7, "free=1")]
    [InlineData(7, "meter=1 step=1")]
    [InlineData(8, "free=1")]
    [InlineData(10, "free=1")]
    [InlineData(10, "meter=1 step=1")]
    [InlineData(11, "map=1")]
    [InlineData(12, "choice=1", "choose-free-button")]
    [InlineData(13, "free=1")]
    [InlineData(13, "meter=9 free=1")]
    [InlineData(14, "free=1")]
    [InlineData(15, "free=1")]
    [InlineData(15, "free=1 meter=9")]
    [InlineData(16, "free=1")]
    [InlineData(17, "free=1")]
    [InlineData(17, "free=2")]
    [InlineData(18, "free=1")]
    [InlineData(18, "meter=1 step=1")]
    [InlineData(18, "meter=1 step=19")]
    [InlineData(20, "free=1")]
    [InlineData(20, "free=1 meter=15")]
    [InlineData(21, "free=1")]
    [InlineData(21, "meter=1 step=1")]
    [InlineData(22, "free=1", "choose-free")]
    [InlineData(22, "meter=192 step=19")]
    [InlineData(23, "free=1")]
    [InlineData(23, "meter=1 step=1")]
    [InlineData(23, "meter=1 step=19")]
    [InlineData(24, "free=1 power=0", "option-0")]
    [InlineData(24, "free=1 meter=9", "option-4")]
    [InlineData(25, "wheel=1 slice=1")]
    [InlineData(25, "wheel=1 lights=9 slice=1")]
    [InlineData(26, "wheel=1 slice=1")]
    [InlineData(26, "wheel=1 lights=9 slice=1")]
    [InlineData(27, "meter=1 step=27")]
    [InlineData(30, Pond + " pots=3 lights=0")]
    [InlineData(30, Pond + " pots=4 lights=3")]
    [InlineData(30, Pond + " pots=5 lights=7")]
    [InlineData(32, "free=1")]
    [InlineData(33, Pond + " books=1 wheel=1")]
    [InlineData(35, "free=1")]
    [InlineData(36, "free=1")]
    [InlineData(38, "free=1", "option-0")]
    [InlineData(38, "free=1 meter=14", "option-2", true)]
    [InlineData(39, "free=1")]
    [InlineData(39, "free=1 stop-of-meter=2")]
    [InlineData(39, "free=1 stop-of-meter=18")]
    [InlineData(41, "wheel=2 slice=1")]
    [InlineData(41, "wheel=4 lights=9 slice=1")]
    [InlineData(42, "free=1")]
    [InlineData(42, "point=3")]
    [InlineData(42, "point=7 boosters=5")]
    public async Task As_many_free_games_come_as_board_and_bar_promise(int machine, string draws, string? prefers = null, bool atMaxBet = false)
    {
        await using var servers = new TestServers();
        using var player = await LongRoundTests.SitDown(servers, machine);
        // Starts as an empty record, so that the handlers can run before the server has told of
        // any games. Its MaxRound of 0 keeps Compare silent until then.
        var played = new Gs.CommonFreeGameInfo();
        var faults = new HashSet<string>();
        using var run = CutRound.Enter(servers, machine, new OtherServer().Changes<Gs.CommonFreeGameInfo>(record => played = record));
        servers.Force(draws);
        run.Prefers = prefers;
        foreach (var asking in run.Game.slotGameManager.Boards.Node.FindAll<AskingBoard>())
        {
            var board = asking.Board;
            // A board is held to the total only before the first game and only if its caption
            // speaks of games. Otherwise null is passed, which Compare leaves out.
            asking.Opened += () => Compare(board.Node.Name, played.CurrRound == 0 && board.Caption.Text.Contains("game", StringComparison.Ordinal) ? board.Number : null);
        }

        if (atMaxBet)
        {
            run.Bar.Btn_MaxBet();
        }

        run.Asking += () =>
        {
            var data = run.Game.slotGameManager.slotGameData;
            // True when the request about to be made is for a further game of the kind last
            // recorded, with no collect in between.
            bool isNext = data.nextGameType == played.CurrGame && data.collectGameType == Gs.EnumCollectGameType.CollectNone;

            // A feature within a free game is played before the games that the same spin has added are told.
            bool isTold = run.Bar.m_goFreeGamePanel.Active && (isNext || run.State < SlotStateBase.SlotGameState.WaitShowSpecialStart);
            // The bar runs ahead of the server's record when a game is next: with 3 of 10 played
            // it must say "4 of 10". During a feature inside the third game it must still say "3
            // of 10".
            Compare("the bar", isTold ? run.Bar.m_txtFreeGameTimes : null, played.CurrRound + (isNext ? 1u : 0));
        };
        run.Spin();
        // This condition also acts: whenever it is asked while the button offers a stop, it
        // presses it, until the machine is at rest.
        run.PlayUntil(() =>
        {
            // In a hurry: no reel may land before it has turned.
            if (run.Bar.m_SpinBtnType == SpinBtnState.Stop)
            {
                run.Bar.Btn_SpinStop();
            }

            return run.IsAtRest;
        });
        run.PlayToEnd();
        // Without free games MaxRound would stay 0, Compare would find nothing, and the empty set
        // of faults below would prove nothing.
        Assert.NotEqual(0u, played.MaxRound);
        Assert.Empty(faults);

        void Compare(string what, Label? count, uint? game = null)
        {
            // Games added on the way are counted apart from MaxRound, so 8 with 3 extra must be
            // shown as 11.
            string all = FormattableString.Invariant($"{played.MaxRound + played.ExtraRound}");
            string[] expected = game is null ? [all] : [$"{game}", "of", all];
            // The label is split at its spaces and must match word for word: just the total on a
            // board, three words on the bar. A label that is missing or empty is passed over.
            if (played.MaxRound > 0 && count is { IsEmpty: false } && !count.Text.Split(' ').SequenceEqual(expected))
            {
                faults.Add($"{what} says {count.Text}, and the server plays {string.Join(' ', expected)}");
            }
        }
    }
}
