/*
 * Checks the free games, the gifts and the wheels of machine 20 with forced draws. Where the path
 * through a round does not matter, SlotVisitor plays it and records the games that it has seen;
 * elsewhere the test spins and collects step by step. State that must outlast a round, such as the
 * lit lamp, is read by entering the machine again. The gift test sends its own requests, because a
 * plain spin carries no choice.
 */
namespace Kavora.Tests.Cluster;

public class G020Tests
{
    private const int Machine = 20;

    /// <summary>
    /// The lamp moves on by one after the round, 3 to 4 and 11 to 12, and from 15 it goes back to
    /// 0.
    /// </summary>
    [Theory]
    [InlineData(3, "GameMega", 4)]
    [InlineData(11, "GameFree", 12)]
    [InlineData(15, "GameSuperfree", 0)]
    public async Task The_lamp_that_is_lit_grades_the_free_games(int lit, string grade, int litAfter)
    {
        await using var servers = new TestServers();
        using var player = await TestPlayer.SignIn(servers.Now);
        var visitor = new SlotVisitor(Machine);
        await visitor.Enter(player);
        servers.Force($"free=1 games=2 meter={lit}");
        await visitor.PlayRound();
        Assert.Contains(grade, visitor.Seen);
        Assert.Equal(litAfter, (await player.Enter(Machine)).ReconnectInfo.G020ExtraInfo.ProgressSfg.Current);
    }

    [Fact]
    public async Task Even_a_single_ultra_game_wins()
    {
        await using var servers = new TestServers();
        using var player = await TestPlayer.SignIn(servers.Now);
        await player.Enter(Machine);
        servers.Force("free=1 games=1 gifts=0 meter=15 wilds=0");
        await player.Spin(Machine);
        await player.Spin(Machine);
        var game = await player.Spin(Machine);
        // A game without a winning table still passes if it leads on to something other than the
        // base game.
        Assert.True(game.WinTables.Count > 0 || game.NextGame != Gs.EnumGameType.GameBase);
    }

    /// <summary>A MINI on the second wheel; the super wheel pays coins or another MINI.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(15)]
    public async Task The_last_collect_names_all_that_the_wheels_have_won(int superSlice)
    {
        await using var servers = new TestServers();
        using var player = await TestPlayer.SignIn(servers.Now);
        await player.Enter(Machine);
        servers.Force($"wheel=1 slice=1 slice=3 slice=1 slice=1 slice=1 slice={superSlice}");
        // What the first spin has won is kept apart, because the total of the last collect
        // includes it while the sum named for the wheels does not.
        decimal before = TestPlayer.Coins((await player.Spin(Machine)).TotalWin);
        var (due, named) = (Gs.EnumCollectGameType.CollectNone, 0m);
        // Each reply decides the next call: with nothing to collect the test spins, otherwise it
        // collects the jackpot that is due. The loop stops before the wheel game itself is
        // collected, so named then holds the sum that was announced for that last collect.
        while (due != Gs.EnumCollectGameType.CollectG020WheelGame)
        {
            if (due == Gs.EnumCollectGameType.CollectNone)
            {
                var turn = await player.Spin(Machine);
                (due, named) = (turn.CollectGame, TestPlayer.Coins(turn.CollectWin));
            }
            else
            {
                var jackpot = await player.Collect(Machine);
                (due, named) = (jackpot.CollectGame, TestPlayer.Coins(jackpot.CollectWin));
            }
        }

        decimal total = TestPlayer.Coins((await player.Collect(Machine)).TotalWin);
        Assert.Equal(total - before, named);
    }

    [Fact]
    public async Task Each_gift_opens_once_and_what_it_holds_is_missing_from_the_reels()
    {
        await using var servers = new TestServers();
        using var player = await TestPlayer.SignIn(servers.Now);
        await player.Enter(Machine);
        servers.Force("free=1 gifts=2");
        // The symbols to be removed are taken from the first reply, before a gift is opened, and
        // compared with the reels at the end.
        var removed = (await player.Spin(Machine)).G020ExtraInfo.NextDesymbolInfo.TotalDesymbolIdList;
        await Open(2);
        // A request repeats the gifts already opened and adds new ones. After gift 2, the list [2]
        // adds nothing, [2, 2] repeats, [0, 1] leaves out the opened one and [2, 3] names a gift
        // beyond the three. The refusals must change nothing, or [2, 0, 1] would not be accepted
        // afterwards.
        foreach (int[] wrong in new int[][] { [2], [2, 2], [0, 1], [2, 3] })
        {
            await Assert.ThrowsAnyAsync<Exception>(() => Open(wrong));
        }

        var last = await Open(2, 0, 1);
        Assert.Equal((Gs.EnumGameType.GameMega, 3), (last.NextGame, removed.Distinct().Count()));
        Assert.DoesNotContain(last.NextReelTapeTable.Tapes.SelectMany(tape => tape.Symbols), symbol => removed.Contains(symbol.Id));

        Task<Gs.APISpinResponse> Open(params int[] gifts)
        {
            var request = TestPlayer.SpinRequest(Machine);
            request.G020Input = new Gs.G020NextDeSymbolInput { ClientClickedPosList = { gifts }, ForwardRound = gifts.Length };
            return player.Ask<Gs.APISpinResponse>("/game/spin", request);
        }
    }
}
