/*
 * Plays paid spins of machine 39 with fixed draws and checks what the client makes of them. The
 * theory hands each row to CutRound with two altered servers: Barest leaves fields out of the
 * replies, Careless sends values such as a bet that is no number. The facts take one case each, a
 * bingo card without cells and the way out of the wheel, and the latter steers the client itself.
 */
using Kavora.Client;
using Kavora.Host;
using Kavora.Tests.Cluster;

namespace Kavora.Tests.Games;

[Collection("client")]
public sealed class G039Tests
{
    private const int Machine = 39;

    /// <summary>
    /// A condition given as when limits an omission to the messages it accepts: reel_screen_table
    /// goes only while CurrRound is 0, and SumPrize only where it holds exactly one prize with
    /// Coins set.
    /// </summary>
    private static OtherServer Barest => OtherServer.Barest()
        .Keeps<Gs.G039ExtraInfo>("fg_common_info currWheelRound runSurfaceBingoCard runSurfaceBuffBingoCard winCellList wheel_win_coins")
        .Omits<Gs.CommonProgressScreenBingo>("BeginBingoCard RunSurfaceBingoCard")
        .Keeps<Gs.CommonProgressScreenBingo.Types.BingoCard>("TotalCellMap LineList")
        .Omits<Gs.CommonProgressScreenBingo.Types.BingoCell>("locateNumber")
        .Keeps<Gs.Wheel>("GridList HitGridIndex SumPrize")
        .Omits<Gs.Wheel>("SumPrize", when: wheel => wheel.SumPrize is [{ Coins: not null }])
        .Omits<Gs.CommonFreeGameInfo>("reel_screen_table", when: games => games.CurrRound == 0)
        .Omits<Gs.APISpinResponse>("last_sp_game_rec curr_buff_begin_list curr_buff_run_list curr_buff_end_list")
        .Changes<Gs.APIEntryResponse>(entry =>
        {
            // A wheel was collected in the last of the free games.
            if (entry is { CurrGame: Gs.EnumGameType.GameWheel, NextGame: Gs.EnumGameType.GameBase }
                && entry.ReconnectInfo is { CollectGame: Gs.EnumCollectGameType.CollectNone, G039ExtraInfo.FgCommonInfo.CurrRound: > 0 })
            {
                // An entry with CurrRound 1 now names free games next although the last has been
                // played; one with CurrRound 0 keeps GameBase.
                entry.NextGame = Gs.EnumGameType.GameFree;
            }
        });

    private static OtherServer Careless => OtherServer.Careless<Gs.G039ExtraInfo>("winCellList wheel_win_coins", except: "fg_common_info")
        .Changes<Gs.G039ExtraInfo>(record => (record.FgCommonInfo, record.CustomGameAvgbet) = (record.FgCommonInfo ?? new(), "not read"))
        .LeavesStanding<Gs.APISpinResponse>("wheel_game_list");

    /// <summary>Each row is one paid spin with everything that follows it.</summary>
    [Theory]
    [InlineData("gifts=2 bingo=2 coin=6 coin=6 coin=6 wheel=1 free=1 games=1", Server.Ours | Server.Others)]
    [InlineData("screen=2,9,2,9,9/9,2,2,9,9/9,9,9,9,9/9,9,2,2,9/9,9,2,9,2 wheel=0 wheel=3", Server.Others)]
    [InlineData("free=1 stop-of-meter=2 games=1 free=1 games=1 bingo=0 bingo=0 bingo=0", Server.Others)]
    [InlineData("free=1 stop-of-meter=18 games=1 bingo=4 bingo=2", Server.Others)]
    public Task A_round_ends_with_the_same_coins_wherever_the_player_was_cut_off(string draws, Server against) =>
        CutRound.EndsWithTheSameCoins(Machine, draws, against, Barest, Careless);

    /// <summary>
    /// Only the cells are cleared. The card and its LineList still arrive, so the client meets
    /// lines that have no cells to lie on.
    /// </summary>
    [Fact]
    public Task A_card_without_cells_shows_no_lines() => CutRound.EndsWithTheSameCoins(
        Machine, "gifts=2 bingo=0", new OtherServer().Changes<Gs.CommonProgressScreenBingo.Types.BingoCard>(card => card.TotalCellMap.Clear()));

    [Fact]
    public async Task The_door_of_the_wheel_leaves_the_sum_to_the_board_of_the_bingo()
    {
        await using var servers = new TestServers();
        using var run = CutRound.Enter(servers, Machine);
        servers.Force("bingo=2 wheel=0");
        run.Spin();
        var stage = run.Game.slotGameManager.Stage;
        // The first wait lets the way to the wheel pass; without it the second would stop at that
        // way and not at the one that leaves the wheel.
        run.PlayUntil(() => stage.Feature == SlotStage.Wheel && !stage.IsOnTheWay);
        run.PlayUntil(() => stage.IsOnTheWay);
        Assert.DoesNotContain(run.World.Root.FindAll<Label>(false), static label => label.Node.Path.Contains("/home/prize/", StringComparison.Ordinal));
        run.PlayToEnd();
    }
}
