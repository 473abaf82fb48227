/*
 * Plays spins of machine 31 and checks the coins of interrupted rounds, the passage into the
 * respin and the display of a win made of coins alone. Barest and Careless build servers with
 * missing or odd fields; the theory sends both to CutRound, and the last fact enters the machine
 * with Barest itself. Each run is driven by forced draws and observed through
 * G031_GameManager.Instance.
 */
using Kavora.Games.G031;
using Kavora.Tests.Cluster;
using static Pb.GsProtocol.EnumGameType;

namespace Kavora.Tests.Games;

[Collection("client")]
public sealed class G031Tests
{
    private const int Machine = 31;

    /// <summary>
    /// The tape table is missing only between two spins of the same respin; replies that lead into
    /// it or out of it keep theirs. The remaining rounds always read 0, so they cannot tell the
    /// client when the respin ends.
    /// </summary>
    private static OtherServer Barest => OtherServer.Barest()
        .Omits<Gs.WinSPGame>("hit_win_table")
        .Omits<Gs.G031ExtraInfo>("jp_each_prize")
        .Omits<Gs.APICollectResponse>("g031_extra_info")
        .Omits<Gs.APISpinResponse>("next_reel_tape_table", when: reply => reply is { CurrGame: GameVoltaris, NextGame: GameVoltaris })
        .Changes<Gs.APISpinResponse>(reply => reply.G031ExtraInfo.VoltarisRemainRound = 0);

    private static OtherServer Careless => OtherServer.Careless<Gs.G031ExtraInfo>(besides: "jp_each_prize voltaris_remain_round")
        .LeavesStanding<Gs.APISpinResponse>("screen_child_list");

    /// <summary>Each row is one paid spin with everything that follows it.</summary>
    [Theory]
    [InlineData("screen=1,2,5,6/1,5,2,7/5,8,9,2/10,11,12,13/10,11,12,14")]
    [InlineData("screen=1,2,5,6/1,7,8,9/1,8,9,10/2,11,12,13/10,11,12,14 value=3 land=3 cell=0 cell=0 cell=7 land=0 land=0 land=0")]
    public Task A_round_ends_with_the_same_coins_wherever_the_player_was_cut_off(string draws) =>
        CutRound.EndsWithTheSameCoins(Machine, draws, Server.Ours | Server.Others, Barest, Careless);

    [Fact]
    public async Task The_way_into_the_respin_begins_while_its_board_goes()
    {
        await using var servers = new TestServers();
        using var run = CutRound.Enter(servers, Machine);
        var hub = G031_GameManager.Instance;
        servers.Force("respin=1");
        run.Spin();
        run.PlayUntil(() => hub.panelManager.goVoltaris_Start.IsAnswered);
        run.WaitUntil(() => hub.Stage.IsOnTheWay);
        // The board has been answered and the stage is already moving, yet the board must still be
        // open. A passage that waited for it to close would fail here.
        Assert.True(hub.panelManager.goVoltaris_Start.IsOpen);
    }

    /// <summary>No line has won, and the server names no cells.</summary>
    [Fact]
    public async Task Coins_alone_are_shown_as_a_win()
    {
        await using var servers = new TestServers();
        using var run = CutRound.Enter(servers, Machine, Barest);
        servers.Force("screen=2,5,6,7/8,9,10,11/3,12,13,14/5,6,7,8/9,10,11,12");
        run.Spin();
        run.PlayToEnd();
        var wins = G031_GameManager.Instance.winSymbolAniSystem;
        Assert.True(wins.IsCelebrating);
        // X is the reel and Y the row, both from zero. The cells hold the 2 on top of the first
        // reel and the 3 on top of the third; Barest sends no hit_win_table, so the client has to
        // find them itself.
        Assert.Equal([(0, 0), (2, 0)], wins.showWinFace!.Points.Select(cell => (cell.X, cell.Y)));
    }
}
