/*
 * Plays spins of machine 38 and checks interrupted rounds, the choice of free games, reels that
 * are pulled to a full stack and the picking game for a jackpot. Theories hand draws and the name
 * of an option to CutRound, with Barest, Careless or a server that lacks the numbers of the
 * choice. The facts reach into the running G038_SlotMainGame for its wins and its board. The last
 * one carries locally stored picks from one run into the next.
 */
using Kavora.Client;
using Kavora.Games.G038;
using Kavora.Tests.Cluster;

namespace Kavora.Tests.Games;

[Collection("client")]
public sealed class G038Tests
{
    private const int Machine = 38;

    /// <summary>
    /// The list pattern matches exactly one step, so the wheel record is dropped only where it has
    /// a single step whose fifth cell offers no rounds. The reply to a collect reports a win of 0,
    /// so the final coins cannot rest on that field.
    /// </summary>
    private static OtherServer Barest => OtherServer.Barest()
        .Omits<Gs.G038ExtraInfo>("map_game_avgbet")
        .Omits<Gs.G038ExtraInfo>("wheel_game_info", when: record => record.WheelGameInfo is [var step] && step.Cells[4].MaxRound == 0)
        .Omits<Gs.G038MatchInfo>("jp_win")
        .Keeps<Gs.CommonProgressScreenLight>("run_now_num")
        .Changes<Gs.APICollectResponse>(reply => reply.CurrentWin = "0");

    /// <summary>
    /// Base spins get an empty free game record, while one that is already there keeps its numbers.
    /// </summary>
    private static OtherServer Careless => OtherServer.Careless<Gs.G038ExtraInfo>(besides: "wheel_game_info", except: "fg_common_info")
        .Changes<Gs.G038ExtraInfo>(record => record.FgCommonInfo ??= new());

    /// <summary>Each row is one paid spin with everything that follows it.</summary>
    [Theory]
    [InlineData("free=1 games=2 jackpot=1 jackpot=1", "option-0", Server.Others)]
    [InlineData("free=1 power=1 games=1", "option-4")]
    [InlineData("free=1 meter=14 games=1 jackpot=0 jackpot=1 prize=3", "option-2", Server.Others)]
    public Task A_round_ends_with_the_same_coins_wherever_the_player_was_cut_off(string draws, string option, Server against = Server.Ours) =>
        CutRound.EndsWithTheSameCoins(Machine, draws, against, Barest, Careless, option, atMaxBet: true);

    [Theory]
    [InlineData("free=1 games=1", "option-0")]
    [InlineData("free=1 power=1 games=1", "option-4")]
    public Task A_choice_without_its_numbers_leads_to_the_games(string draws, string option) =>
        CutRound.EndsWithTheSameCoins(Machine, draws, new OtherServer().Omits<Gs.G038ExtraInfo>("wheel_game_info"), option);

    /// <summary>The stacks touch the top, the foot, both ends and neither.</summary>
    [Fact]
    public async Task Pulled_reels_end_as_the_screen_that_the_server_has_scored()
    {
        await using var servers = new TestServers();
        using var run = CutRound.Enter(servers, Machine);
        servers.Force("jackpot=0 reveal=1 screen=3,4,5,6/14,7,8,9/3,9,14,14/14,14,14,14/8,14,14,11");
        run.Spin();
        run.PlayToReply(1, 1);
        var game = (G038_SlotMainGame)run.Game;
        run.WaitUntil(() => game.bPassShowWin);
        // The first reel has no 14 and stays 3, 4, 5, 6. The other four each hold a stack of 14
        // and must end as four 3s, which makes the 16.
        Assert.Equal([3, 4, 5, 6, .. Enumerable.Repeat(3, 16)], game.wins.Cells.Select(cell => game.wins.SymbolAt(cell.Reel, cell.Row)));
        run.PlayToEnd();
    }

    /// <summary>Only the first pick has reached the server.</summary>
    [Fact]
    public async Task Picks_that_were_kept_on_the_device_are_shown_and_sent_after_a_break()
    {
        await using var servers = new TestServers();
        string key, kept;
        using (var run = CutRound.Enter(servers, Machine))
        {
            servers.Force("jackpot=1");
            run.Spin();
            var board = ((G038_SlotMainGame)run.Game).matchGame.Board;
            run.WaitUntil(() => board.Pieces[0].m_btnObj.CanClick);
            board.Pieces[3].m_btnObj.Invoke();
            // A cleared flag shows that the first pick is on its way and unanswered. The second
            // pick is made in this gap, so it is kept on the device but has not reached the
            // server.
            run.WaitUntil(() => !G038_GameManager.Instance.gameNetwork.bReceiveSpinResponse);
            board.Pieces[0].m_btnObj.Invoke();
            // The key contains the serial number, so it has to be built while the first run is
            // open.
            key = FormattableString.Invariant($"G038_MatchInfo_LocalClickedPosList_sn{PlayerData.Instance.SerialNumber}");
            kept = LocalStorage.GetString(key);
        }

        Assert.Equal("[ 3, 0 ]", kept);
        // The run is built by hand because the kept picks must be put into storage during set-up,
        // before the game looks for them.
        using var back = new MachineRun(servers.Now, Machine, world =>
        {
            new Kavora.Games.GamesModule().Register(world);
            LocalStorage.SetString(key, kept);
        });
        back.WaitUntil(() => back.Replies == 1);
        // After the first reply both picks must be there, in the order in which they were made.
        Assert.Equal([3, 0], G038_GameManager.Instance.gameData.extraInfo.MatchInfo.ClientClickedPosList);
        back.PlayToEnd();
    }
}
