/*
 * Tests machine 25, above all the meters of its first three reels, which fill, blow and run down
 * as mines over several spins. The theory hands whole rounds to CutRound.EndsWithTheSameCoins with
 * Barest and Careless. The meter test forces a screen for each spin, plays it to its end and
 * compares a short text of the meters, before and after a change of bet. Its spins build on one
 * another, so their order matters.
 */
using Kavora.Games.G025;
using Kavora.Tests.Cluster;

namespace Kavora.Tests.Games;

[Collection("client")]
public sealed class G025Tests
{
    private const int Machine = 25;

    /// <summary>
    /// A buff is cut down to its state and count, and the begin list is sent with super games
    /// alone. For the rest the client has to rely on what it knows.
    /// </summary>
    private static OtherServer Barest => OtherServer.Barest()
        .Keeps<Gs.G025ExtraInfo>("fg_common_info bet_level_map")
        .Keeps<Gs.ReelBuff>("state count")
        .Keeps<Gs.CommonBuffBase>("state count")
        .Keeps<Gs.Wheel>("HitGridIndex SumPrize")
        .Omits<Gs.CommonFreeGameInfo>("reel_screen_table", when: games => games.CurrRound == 0)
        .Omits<Gs.APISpinResponse>("curr_buff_end_list last_sp_game_rec collect_game")
        .Omits<Gs.APISpinResponse>("curr_buff_begin_list", when: reply => reply.CurrGame != Gs.EnumGameType.GameSuper);

    /// <summary>
    /// Free games that nobody has won are described as 12 super free games with no current round,
    /// and the average bet is text that is no number.
    /// </summary>
    private static OtherServer Careless => OtherServer.Careless<Gs.G025ExtraInfo>(except: "fg_common_info")
        .Changes<Gs.G025ExtraInfo>(record => record.FgCommonInfo ??= new() { MaxRound = 12, CurrGame = Gs.EnumGameType.GameSuperfree })
        .Changes<Gs.G025ExtraInfo>(record => record.MapGameAvgbet = "none");

    /// <summary>Each row is one paid spin with everything that follows it.</summary>
    [Theory]
    [InlineData("wheel=1 slice=4", Server.Others)]
    [InlineData("wheel=1 lights=9 slice=6", Server.Others)]
    [InlineData("screen=1,4,7/1,7,7/1,7,7 screen=7 screen=7/4,5 slice=1 games=2", Server.Others)]
    [InlineData("wheel=1 lights=9 slice=1 games=2", Server.Others)]
    public Task A_round_ends_with_the_same_coins_wherever_the_player_was_cut_off(string draws, Server against = Server.Ours) =>
        CutRound.EndsWithTheSameCoins(Machine, draws, against, Barest, Careless);

    /// <summary>The first reel blows; the second fills and lengthens its mine; the first goes on with the sticks that land on it. Another bet has other meters.</summary>
    [Fact]
    public async Task Meters_fill_blow_refill_and_close_and_belong_to_their_bet()
    {
        // A running mine loses one with a spin, and a 3 on its reel adds two: mine1 becomes mine2
        // (1 - 1 + 2), then mine3 (2 - 1 + 2). A 4 fills an empty meter at once, and a 2 fills the
        // meter that stood at 2. Plain has none of these.
        const string Plain = "11,11,11/12,12,12";
        (string Screen, string Meters)[] spins =
        [
            ("4,11,11/3,12,12", "full 2 0"), (Plain, "mine2 2 0"), ("11,11,11/2,12,12", "mine3 full 0"),
            (Plain, "mine2 mine2 0"), (Plain, "mine1 mine1 0"), ("3,11,11/12,12,12", "mine2 0 0"), ("3,11,11/12,12,12", "mine3 0 0"),
            (Plain, "mine2 0 0"), (Plain, "mine1 0 0"), (Plain, "0 0 0"), ("3,11,11/12,12,12", "2 0 0"),
        ];
        await using var servers = new TestServers();
        // Barest drops the run count, so it is set to 3 here; a mine that has just blown stands at
        // mine2 after its first spin.
        using var run = CutRound.Enter(servers, Machine, Barest.Changes<Gs.ReelBuff>(meter => meter.RunCount = 3));
        var hub = G025_GameManager.Instance;
        foreach (var (screen, meters) in spins)
        {
            servers.Force($"screen={screen}/13,13,13/14,14,14/14,14,14");
            run.Spin();
            run.PlayToEnd();
            Assert.Equal(meters, Shown());
            // Going to another bet and back makes the client put the meters up anew, which must
            // give the same picture.
            run.Bar.Btn_Positive();
            run.Bar.Btn_Negative();

            // A mine that its own sticks have filled is going to blow once more.
            Assert.Equal(meters.Replace("mine3 0 0", "full 0 0", StringComparison.Ordinal), Shown());
        }

        // The higher bet has not been played, so its meters are empty, and the 2 of the lower bet
        // must return with it.
        run.Bar.Btn_Positive();
        Assert.Equal("0 0 0", Shown());
        run.Bar.Btn_Negative();
        Assert.Equal("2 0 0", Shown());
        Assert.Empty(run.Errors);

        // Writes the first three meters as text, such as "mine2 full 0". An active mine is looked
        // at first, so its count is shown even where the meter is open as well.
        string Shown() => string.Join(' ', hub.TNTmanager.TNT.Take(3).Select((meter, reel) =>
            hub.BaseSet.BoomReelAni[reel].MineReel.Active ? $"mine{meter.Count}" : meter.Open ? "full" : $"{meter.Count}"));
    }
}
