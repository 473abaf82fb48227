/*
 * Runs the client of machine 21 against test servers whose draws are forced by text such as
 * "respin=1 coin=2". Two theories hand their draws to CutRound.EndsWithTheSameCoins, one of them
 * with server variants that omit or change fields of the replies. The bar test drives the client
 * itself: it enters with Barest, forces the draws before the spin that uses them, and steps by
 * frames until a collect panel opens.
 */
using Kavora.Games.G021;
using Kavora.Tests.Cluster;

namespace Kavora.Tests.Games;

/// <summary>
/// xUnit does not run the tests of one collection side by side, which matters here because the game
/// managers are reached through static instances.
/// </summary>
[Collection("client")]
public sealed class G021Tests
{
    private const int Machine = 21;

    /// <summary>In the features only the score tables tell what a pumpkin is worth.</summary>
    private static OtherServer Barest => OtherServer.Barest()
        .Omits<Gs.G021ExtraInfo>("jp_base_each_prize is_jp_grand")
        .Omits<Gs.G021MapWheelInfo>("is_win_all")
        .Changes<Gs.APISpinResponse>(reply => DropValues(reply.CurrGame == Gs.EnumGameType.GameBase ? null : reply.CurrReelScreenTable))
        .Changes<Gs.CommonScreenChild>(child => DropValues(child.CurrReelScreenTable));

    private static OtherServer Careless => OtherServer.Careless<Gs.G021ExtraInfo>(besides: "jp_rand_each_prize", except: "fg_common_info");

    /// <summary>Each row is one paid spin with everything that follows it.</summary>
    [Theory]
    [InlineData("respin=1 coin=2 land=12 land=0 land=0 land=0")]
    [InlineData("free=1 games=1 large=0 large=1 coin=0 games=2")]
    [InlineData("respin=1 meter=1 free=1 land=34 games=1 large=3 large=3", Server.Others)]
    [InlineData("meter=1 step=19 free=1 games=1 games=1 large=2 large=2 large=4 large=4", Server.Others)]
    public Task A_round_ends_with_the_same_coins_wherever_the_player_was_cut_off(string draws, Server against = Server.Ours) =>
        CutRound.EndsWithTheSameCoins(Machine, draws, against, Barest, Careless);

    /// <summary>It may be back at the start when the last house is reached, and name a point without a house.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(5)]
    public Task Super_free_games_begin_on_whatever_point_a_server_names(int point) => CutRound.EndsWithTheSameCoins(
        Machine, "meter=1 step=1 games=1", server: new OtherServer().Changes<Gs.G021Map>(map => map.MapStep = point));

    [Theory]
    [InlineData("respin=1 coin=2 land=12")]
    [InlineData("free=1 games=2 large=1 large=1")]
    public async Task The_bar_counts_the_pumpkins_by_the_score_tables(string draws)
    {
        await using var servers = new TestServers();
        using var run = CutRound.Enter(servers, Machine, Barest);
        var hub = G021_GameManager.Instance;
        servers.Force(draws);
        run.Spin();
        while (!hub.panelManager.VoltarisCollect.IsOpen && !hub.panelManager.FreeGameCollect.IsOpen)
        {
            // A round that came to rest without opening either panel would keep this loop going
            // for ever, so it fails here instead.
            Assert.False(run.IsAtRest);
            run.Frame();
        }

        // The feature's win still waits to be collected but must already be on the bar: a total of
        // 300 with 200 to collect has to read 500.
        Assert.Equal(hub.Data.decTotalWinNum + hub.Data.decCollectGameWin, run.Bar.GetBotBarCurrentMoney());
    }

    /// <summary>
    /// Blanks the symbols in place, so the reply itself changes. A null table is skipped, and
    /// Barest uses that to leave the reels of a base game spin as they are.
    /// </summary>
    private static void DropValues(Gs.ReelScreenTable? table)
    {
        foreach (var symbol in table?.Screens.SelectMany(screen => screen.Symbols) ?? [])
        {
            symbol.ExtraInfo = "";
        }
    }
}
