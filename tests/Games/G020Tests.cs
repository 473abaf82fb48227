/*
 * Plays forced rounds of slot machine 20, with its wheel, its free games of several grades and the
 * gifts opened before them. The theory and the test of the tagged sectors leave the round to
 * CutRound and compare coins. The others stop the client early, after the first reply or some
 * frames after coming back, and read the grade or the state of the gifts from it. Altered servers
 * leave out or contradict what the client could otherwise rely on.
 */
using Kavora.Games.G020;
using Kavora.Tests.Cluster;

namespace Kavora.Tests.Games;

[Collection("client")]
public sealed class G020Tests
{
    private const int Machine = 20;

    /// <summary>
    /// The list of opened gifts is emptied first, then the whole record is dropped unless gifts
    /// come next. Coins of the wheel are left out when they are "0", so nothing and zero look the
    /// same to the client.
    /// </summary>
    private static OtherServer Barest => OtherServer.Barest()
        .Omits<Gs.CommonFreeGameInfo>("curr_game")
        .Keeps<Gs.Wheel>("GridList HitGridIndex")
        .Changes<Gs.APISpinResponse>(reply => reply.G020ExtraInfo.NextDesymbolInfo?.ClientClickedPosList.Clear())
        .Changes<Gs.APISpinResponse>(reply => reply.G020ExtraInfo.NextDesymbolInfo =
            reply.NextGame == Gs.EnumGameType.GameNextDeSymbol ? reply.G020ExtraInfo.NextDesymbolInfo : null)
        .Omits<Gs.G020ExtraInfo>("wheel_collect_coins", when: record => record.WheelCollectCoins == "0");

    /// <summary>
    /// The wheel is announced at another time: a spin that has wheel coins to collect already names
    /// the wheel as its next game, and the reply to a collect names none in its place.
    /// </summary>
    private static OtherServer Careless => OtherServer.Careless<Gs.G020ExtraInfo>(except: "fg_common_info")
        .Changes<Gs.G020ExtraInfo>(record => record.FgCommonInfo ??= new())
        .LeavesStanding<Gs.APISpinResponse>("round_tag wheel_game_list curr_buff_begin_list curr_buff_run_list")
        .Changes<Gs.APISpinResponse>(reply => reply.NextGame = reply.CollectGame == Gs.EnumCollectGameType.CollectG020WheelGame ? Gs.EnumGameType.GameWheel : reply.NextGame)
        .Changes<Gs.APICollectResponse>(reply => reply.NextGame = reply.NextGame == Gs.EnumGameType.GameWheel ? Gs.EnumGameType.GameNone : reply.NextGame);

    /// <summary>Each row is one paid spin with everything that follows it.</summary>
    [Theory]
    [InlineData("wheel=1 slice=0 slice=1 slice=3 slice=1 slice=1 slice=1 slice=16", Server.Ours | Server.Others)]
    [InlineData("free=1 games=1 gifts=2 free=1", Server.Ours | Server.Others)]
    [InlineData("free=1 games=2 gifts=0 meter=15 wilds=2 wheel=0 wheel=1 slice=1 slice=1 slice=1 slice=1 slice=2", Server.Others)]
    [InlineData("free=1 games=1 gifts=0 meter=3 wheel=0 wheel=1 slice=1 slice=1 slice=1 slice=1 slice=15", Server.Ours | Server.Others)]
    public Task A_round_ends_with_the_same_coins_wherever_the_player_was_cut_off(string draws, Server against) =>
        CutRound.EndsWithTheSameCoins(Machine, draws, against, Barest, Careless);

    [Theory]
    [InlineData(3, Gs.EnumGameType.GameMega)]
    [InlineData(11, Gs.EnumGameType.GameFree)]
    [InlineData(15, Gs.EnumGameType.GameSuperfree)]
    public async Task The_meter_tells_the_grade_before_the_server_names_it(int lit, Gs.EnumGameType grade)
    {
        await using var servers = new TestServers();
        // Barest leaves out curr_game, so the grade can only be worked out from the meter, here 3,
        // 11 or 15.
        using var run = CutRound.Enter(servers, Machine, Barest);
        servers.Force($"free=1 games=1 meter={lit}");
        run.Spin();
        // The run stops at the first reply, before a later one could name the grade.
        run.PlayToReply(1, 1);
        Assert.Equal(grade, G020_GameManager.Instance.Grade);
        run.PlayToEnd();
    }

    /// <summary>The player comes back to a record of opened gifts that cannot be true.</summary>
    [Theory]
    [InlineData(7, 0)]
    [InlineData(1, 1)]
    public async Task Impossible_places_stand_for_the_first_gifts(int first, int second)
    {
        await using var servers = new TestServers();
        // The first visit ends with this block while gifts are still to be opened, so the second
        // finds an open round to take up.
        using (var run = CutRound.Enter(servers, Machine))
        {
            servers.Force("free=1 gifts=2");
            run.Spin();
            run.PlayToReply(1, 1);
        }

        // The places are added to the record that the returning client reads. In one case 7 comes
        // before 0, in the other the same gift is named twice.
        var server = new OtherServer().Changes<Gs.G020NextDeSymbolInfo>(gifts => gifts.ClientClickedPosList.Add([first, second]));
        using var back = CutRound.Enter(servers, Machine, server);
        // Some frames are run by hand so that the gifts can be set up; playing to the end would
        // open more of them and spoil the check.
        for (int frame = 0; frame < 30; frame++)
        {
            back.World.RunFrame();
        }

        var all = Kavora.Client.FeatureMainGame.Of(G020_GameManager.Instance.Node).Node.FindAll<G020_DeSymObj>();
        // A gift that is opened can no longer be touched. Two records were given, so the first two
        // gifts stand as opened and the third is still free, whatever places were named.
        Assert.Equal([false, false, true], all.Take(3).Select(gift => gift.btnObj.Interactable));
        back.AssertNoErrors();
    }

    [Fact]
    public Task A_sector_leads_on_wherever_its_tag_stands_among_its_prizes() => CutRound.EndsWithTheSameCoins(
        Machine,
        "wheel=1 slice=0 slice=1 slice=3 slice=1 slice=1 slice=1 slice=5",
        server: new OtherServer().Changes<Gs.Wheel>(wheel =>
        {
            // Only sectors with a tag on their first prize are changed, so each sector needs at
            // least one prize to be asked.
            foreach (var sector in wheel.GridList.Where(sector => sector.PrizeList[0].Tag is not null))
            {
                // A prize of "0" coins goes in front and moves the tagged one from index 0 to 1.
                // The sum of the sector stays the same, so the coins at the end must too.
                sector.PrizeList.Insert(0, new Gs.Prize { Coins = new Gs.PrizeCoins { Coin = "0" } });
            }
        }));
}
