/*
 * Plays paid spins of machine 42 and checks single rules of its client. The theory of whole rounds
 * goes through CutRound, with Barest and Careless as the altered servers; a row that names no
 * server runs against Server.Ours alone. The other tests look at picks stored on the device, at
 * the reels after a respin and at the short form of amounts.
 */
using Kavora.Client;
using Kavora.Games.G042;
using Kavora.Tests.Cluster;

namespace Kavora.Tests.Games;

[Collection("client")]
public sealed class G042Tests
{
    private const int Machine = 42;

    /// <summary>
    /// The collect_game field survives only where it names CollectG042WheelGame; for any other
    /// value the client has to find its way without it.
    /// </summary>
    private static OtherServer Barest => OtherServer.Barest(besides: "screen_hit_list")
        .Keeps<Gs.G042ExtraInfo>("fg_common_info voltaris_remain_round repeat_game_list")
        .Keeps<Gs.CommonFreeGameInfo>("curr_game curr_round max_round")
        .Keeps<Gs.CommonRepeatBase>("current_repeat max_repeat")
        .Omits<Gs.CommonProgressScreenMap>("end_data")
        .Omits<Gs.ReConnectInfo>("collect_game", when: round => round.CollectGame != Gs.EnumCollectGameType.CollectG042WheelGame);

    /// <summary>Free games that have not begun are no free games.</summary>
    private static OtherServer Careless => OtherServer.Careless<Gs.G042ExtraInfo>(except: "fg_common_info")
        .Changes<Gs.G042ExtraInfo>(info => info.FgCommonInfo ??= new() { CurrGame = Gs.EnumGameType.GameFree, MaxRound = 8 })
        .Changes<Gs.G042ExtraInfo>(info => info.MapGameAvgbet = "none");

    /// <summary>Each row is one paid spin with everything that follows it.</summary>
    [Theory]
    [InlineData("point=1 wheel=0 free=1 games=1", Server.Others)]
    [InlineData("point=5 wheel=3 respin=1 land=1 land=0 land=0 land=0 pick=2 pick=1 pick=3", Server.Others)]
    [InlineData("point=18 boosters=5 games=2 respin=1 land=10", Server.Others)]
    [InlineData("point=3 games=1 free=1 games=1")]
    public Task A_round_ends_with_the_same_coins_wherever_the_player_was_cut_off(string draws, Server against = Server.Ours) =>
        CutRound.EndsWithTheSameCoins(Machine, draws, against, Barest, Careless);

    /// <summary>Picks that this device has stored stand again; those that cannot belong to the game are forgotten.</summary>
    [Theory]
    [InlineData("[ 2, 3 ]", new[] { 2, 3 })]
    [InlineData("[ 2, 14 ]", new int[0])]
    [InlineData("[ 0, 1, 2, 3 ]", new int[0])]
    [InlineData("rubbish", new int[0])]
    public async Task Stored_picks_are_shown_again(string stored, int[] picked)
    {
        await using var servers = new TestServers();
        using var run = CutRound.Enter(servers, Machine);
        // The key ends in the player's serial number, so the text is stored after the client has
        // entered. Position 14 is not among the five offered, and four picks are more than the 3
        // passed below; either way the whole list is dropped, not just the entry at fault.
        LocalStorage.SetString($"G042_RepeatGame_LocalClickedPosList_sn{PlayerData.Instance.SerialNumber}", stored);
        Assert.Equal(picked, StoredPicks.GetLocalClickedPosList([0, 1, 2, 3, 4], 3));
    }

    [Fact]
    public async Task After_a_respin_the_reels_turn_as_fast_as_before()
    {
        await using var servers = new TestServers();
        using var run = CutRound.Enter(servers, Machine);
        var reels = G042_GameManager.Instance.reelMgr.m_vecReel;
        // The object itself is kept, not its values: afterwards every reel must refer to this very
        // one, so an equal copy would fail.
        var pace = reels[0].m_reelData;
        servers.Force("respin=1 land=0 land=0 land=0");
        run.Spin();
        run.PlayToEnd();
        Assert.All(reels, reel => Assert.Same(pace, reel.m_reelData));
    }

    /// <summary>
    /// 1500 keeps its fraction as 1.5 thousand, while 12.5 million loses its half and does not
    /// become 13M.
    /// </summary>
    [Theory]
    [InlineData(1500, "1.5K")]
    [InlineData(12500000, "12M")]
    public void Amounts_on_cells_are_short(decimal coins, string text) => Assert.Equal(text, GameTool.ShortCoins(coins));
}
