/*
 * Checks that rounds on machine 9 pay the same coins after a cut and that finished free games do
 * not open a board on entry. The rounds are forced draws handed to CutRound with the Barest and
 * Careless servers; the entry test first plays a plain round to its end and then enters again with
 * an altered entry reply.
 */
using Kavora.Tests.Cluster;

namespace Kavora.Tests.Games;

[Collection("client")]
public sealed class G009Tests
{
    private const int Machine = 9;

    /// <summary>
    /// fg_extra_info is dropped only once a free round has been played. It stays while CurrRound is
    /// 0, and also when there is no count at all.
    /// </summary>
    private static OtherServer Barest => OtherServer.Barest()
        .Keeps<Gs.CommonFreeGameInfo>("curr_round max_round extra_round reel_screen_table")
        .Changes<Gs.APISpinResponse>(reply =>
        {
            // The remaining rounds mean something only within the respin, so a client that reads
            // them in another game is misled by this 0.
            if (reply.CurrGame != Gs.EnumGameType.GameVoltaris)
            {
                reply.LanterroExtraInfo.VoltarisRemainRound = 0;
            }
        })
        .Omits<Gs.LanterroExtraInfo>("jp_base_each_prize jp_rand_each_prize")
        .Omits<Gs.LanterroExtraInfo>("fg_extra_info", when: info => info.FgCommonInfo is { CurrRound: > 0 });

    private static OtherServer Careless => OtherServer.Careless<Gs.LanterroExtraInfo>(besides: "jp_base_each_prize jp_rand_each_prize voltaris_remain_round");

    /// <summary>Each row is one paid spin with everything that follows it.</summary>
    [Theory]
    [InlineData("lions=1 pick=0 wilds=2 lions=0 lions=1", Server.Others)]
    [InlineData("respin=1 lions=1 coin=2 coin=2 land=15 pick=1 land=1 land=0 land=0 land=0", Server.Others)]
    [InlineData("screen=3,3,3/2,2,2/2,2,7/2,8,2/3,9,9")]
    public Task A_round_ends_with_the_same_coins_wherever_the_player_was_cut_off(string draws, Server against = Server.Ours) =>
        CutRound.EndsWithTheSameCoins(Machine, draws, against, Barest, Careless);

    [Fact]
    public async Task The_count_of_free_games_that_are_collected_opens_no_board()
    {
        await using var servers = new TestServers();
        // Creates the reconnect info when the entry has none, then reports 8 of 8 free games, a
        // count with nothing left to play.
        var server = new OtherServer().Changes<Gs.APIEntryResponse>(entry =>
            (entry.ReconnectInfo ??= new()).LanterroExtraInfo = new() { FgCommonInfo = new() { CurrRound = 8, MaxRound = 8 } });
        using (var first = CutRound.Enter(servers, Machine))
        {
            first.Spin();
            first.PlayToEnd();
        }

        using var run = CutRound.Enter(servers, Machine, server);

        // Checked right after Enter, with no frame played by the test: a board that opened on
        // entry would keep the run from being at rest.
        Assert.True(run.IsAtRest);
    }
}
