/*
 * Plays forced rounds of slot machine 16, among them its fast game and the falling coins that are
 * picked and collected. The theory and the jackpot test leave the round to CutRound, which
 * compares the coins. The other two tests drive the client themselves: one leaves it while coins
 * wait to be collected and comes back on the same servers, the other feeds it lists of prizes of
 * odd lengths.
 */
using Kavora.Games.G016;
using Kavora.Tests.Cluster;

namespace Kavora.Tests.Games;

[Collection("client")]
public sealed class G016Tests
{
    private const int Machine = 16;

    /// <summary>
    /// The fast game list is left out when its first entry names "NullJP". An entry without any
    /// jackpot record does not match, so its list stays.
    /// </summary>
    private static OtherServer Barest => OtherServer.Barest()
        .Keeps<Gs.CommonFreeGameInfo>("curr_round max_round extra_round reel_screen_table")
        .Omits<Gs.G016Map>("map_avg_bet_coins")
        .Omits<Gs.G016Pick>("win_coins")
        .Omits<Gs.APICollectResponse>("g016_extra_info")
        .Omits<Gs.G016ExtraInfo>("fast_game_list", when: record => record.FastGameList.List[0].FastGameJp?.Jp == "NullJP");

    private static OtherServer Careless => OtherServer.Careless<Gs.G016ExtraInfo>(except: "fg_common_info")
        .Changes<Gs.G016ExtraInfo>(record => record.FgCommonInfo ??= new());

    /// <summary>Each row is one paid spin with everything that follows it.</summary>
    [Theory]
    [InlineData("fast=2 meter=1", Server.Others)]
    [InlineData("fast=1 meter=1 step=19", Server.Barest)]
    [InlineData("fast=7 free=1 games=1 fast=5 extra=1 fast=3", Server.Others)]
    [InlineData("fast=5 free=1 games=1 meter=1 screen=4,5,6 screen=1,5,6 fast=8 extra=0")]
    [InlineData("free=1 games=1 meter=1 step=1 fast=0 fast=5 extra=0", Server.Others)]
    public Task A_round_ends_with_the_same_coins_wherever_the_player_was_cut_off(string draws, Server against = Server.Ours) =>
        CutRound.EndsWithTheSameCoins(Machine, draws, against, Barest, Careless);

    /// <summary>The server names a jackpot that nobody has won.</summary>
    [Fact]
    public Task A_jackpot_without_coins_is_not_collected() => CutRound.EndsWithTheSameCoins(
        Machine,
        "fast=0",
        new OtherServer().Changes<Gs.APISpinResponse>(reply =>
            (reply.CollectGame, reply.CollectWin) = (Gs.EnumCollectGameType.CollectG016Fastjp, "0")));

    /// <param name="tellsKind">It says what they wait as, and nothing of the coins; otherwise it is the other way round.</param>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public async Task Broken_coins_are_collected_after_a_break_though_the_server_tells_only_half_of_it(bool tellsKind)
    {
        await using var servers = new TestServers();
        // The same altered server is used for both visits; it bends just the record that the
        // client gets for taking up an open round.
        var silent = new OtherServer().Changes<Gs.ReConnectInfo>(round =>
        {
            // With tellsKind the kind of collect stays and the pick record goes; without it the
            // kind becomes CollectNone and the picks stay. One of the two hints is thus left to
            // the client.
            round.CollectGame = tellsKind ? round.CollectGame : Gs.EnumCollectGameType.CollectNone;
            round.G016ExtraInfo?.PickInfo = tellsKind ? null : round.G016ExtraInfo.PickInfo;
        });
        // The block ends the first client before the second one enters, while the servers and the
        // open round in them live on.
        using (var run = CutRound.Enter(servers, Machine, silent))
        {
            servers.Force("meter=1 step=1");
            run.Spin();
            // The round is played reply by reply until the client knows that picked coins wait,
            // and it is left there, before they are collected.
            for (int reply = 1; G016_GameManager.Instance.gameData.collectGameType != Gs.EnumCollectGameType.CollectG016PickGame; reply++)
            {
                // Besides checking the step, this ends the loop if the round has no further reply
                // and the awaited state never came.
                Assert.True(run.PlayToReply(reply, 1));
            }
        }

        using var back = CutRound.Enter(servers, Machine, silent);
        // Read before playing on, because the check needs the coins from before the collect; the
        // comparison is strict, so a round that pays nothing fails.
        decimal coins = back.Coins.Stored;
        Assert.True(back.PlayToEnd() > coins);
    }

    [Theory]
    [InlineData("none")]
    [InlineData("1", "2", "3", "4", "5", "6", "7", "8", "9", "10", "11", "12", "13", "14", "15", "16", "17", "18", "19", "20")]
    public async Task Falling_coins_are_played_to_their_end_whatever_the_server_says_of_their_prizes(params string[] prizes)
    {
        await using var servers = new TestServers();
        using var run = CutRound.Enter(servers, Machine, new OtherServer().Changes<Gs.G016Pick>(picks =>
        {
            // The server's list is replaced as a whole, either by one word that is no number or by
            // twenty prizes from 1 to 20.
            picks.AllCoins.Clear();
            picks.AllCoins.Add(prizes);
        }));
        servers.Force("meter=1 step=1");
        run.Spin();
        // There is no check of coins: the test passes when the round comes to its end without an
        // exception.
        run.PlayToEnd();
    }
}
