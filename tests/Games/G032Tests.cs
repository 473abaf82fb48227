/*
 * Plays spins of machine 32 and checks round totals, the prizes written on coins, the win on the
 * bar and the shortening of amounts. Several tests enter the same servers twice: the first run is
 * disposed, then a second one must show what the first one showed. Expected values are taken from
 * the game's own tables or from the earlier run, and draws are forced before the spin they belong
 * to. The manager's static instance is fetched anew for each run.
 */
using Kavora.Client;
using Kavora.Games.G032;
using Kavora.Tests.Cluster;
using static Pb.GsProtocol.EnumGameType;

namespace Kavora.Tests.Games;

[Collection("client")]
public sealed class G032Tests
{
    private const int Machine = 32;

    /// <summary>
    /// The table of the free games is missing while their current round is 0, that is before the
    /// first of them. The round tag is left out of replies that do not belong to a free game.
    /// </summary>
    private static OtherServer Barest => OtherServer.Barest()
        .Keeps<Gs.G032Symbol>("point ID")
        .Omits<Gs.CommonFreeGameInfo>("extra_round curr_game")
        .Omits<Gs.G032Titanex>("total_win_coins")
        .Omits<Gs.CommonFreeGameInfo>("reel_screen_table", when: games => games.CurrRound == 0)
        .Omits<Gs.APISpinResponse>("round_tag", when: reply => reply.CurrGame != GameFree)
        .Omits<Gs.APICollectResponse>("g032_extra_info");

    private static OtherServer Careless => OtherServer.Careless<Gs.G032ExtraInfo>(except: "fg_common_info")
        .LeavesStanding<Gs.APISpinResponse>("round_tag last_hit_game_rec");

    /// <summary>Each row is one paid spin with everything that follows it.</summary>
    [Theory]
    [InlineData("screen=9,1,10/9,1,5/9,1,12 rounds=2 screen=9,10,11/5,13,14/5,15,16 screen=9,10,11/5,13,14/9,15,16")]
    [InlineData("screen=2,9,10/2,9,11/3,9,12/13,14,15/13,14,15 coin=1 rounds=1 land=2 chest=1 chest=0 land=0")]
    public Task A_round_ends_with_the_same_coins_wherever_the_player_was_cut_off(string draws) =>
        CutRound.EndsWithTheSameCoins(Machine, draws, Server.Ours | Server.Others, Barest, Careless);

    [Fact]
    public async Task A_landed_coin_bears_the_worth_that_only_the_table_of_prizes_tells()
    {
        var server = new OtherServer().Changes<Gs.APISpinResponse>(reply =>
        {
            // Empties what the symbols of the reels say about themselves, so that the worth can
            // come only from the separate score table.
            foreach (var symbol in reply.CurrReelScreenInitTable.Screens.SelectMany(reel => reel.Symbols))
            {
                symbol.ExtraInfo = "";
            }
        });
        await using var servers = new TestServers();
        using var run = CutRound.Enter(servers, Machine, server);
        servers.Force("respin=3 coin=0 value=1");
        run.Spin();
        var hub = G032_GameManager.Instance;
        // Frames are stepped by hand to look at the coin as soon as the fifth reel, index 4, has
        // stopped. Both conditions are needed: a stopped reel without the reply says nothing about
        // the new screen.
        do
        {
            run.Frame();
        }
        while (!hub.gameNetwork.bReceiveSpinResponse || !hub.reelMgr.At(4).m_bReelStop);

        // Reel 2, row 0 is read from the table and then from the screen. The worth goes through
        // ReturnCoinsResult first, because the coin shows the shortened amount and not the raw
        // number.
        string worth = SymbolInfo.Read(hub.gameData.currentScreenScoreTable!.Screens[2].Symbols[0].ExtraInfo).Text("Coins");
        Assert.Equal(hub.ReturnCoinsResult(worth), hub.winSymbolSystem.TextFaceAt(2, 0).m_txtShowString!.Text);
    }

    [Theory]
    [InlineData("screen=2,9,10/2,9,11/3,9,12/3,14,15/13,14,15 coin=1 value=1 rounds=1 land=2 chest=0")]
    [InlineData("screen=9,1,10/9,1,5/3,1,12/3,14,15/13,14,15 coin=1 value=1 rounds=1")]
    public async Task After_a_feature_the_coins_of_the_reels_bear_their_own_prizes_also_for_who_enters_anew(string draws)
    {
        await using var servers = new TestServers();
        string left;
        // The block disposes the first run before the second enters. The text in left outlives it
        // and is compared with what the second run shows without a spin.
        using (var run = CutRound.Enter(servers, Machine))
        {
            servers.Force(draws);
            run.Spin();
            run.PlayToEnd();
            left = Coins();
        }

        using var back = CutRound.Enter(servers, Machine);
        Assert.Equal(left, Coins());

        // Joins symbol and text of all cells, such as "2:1.5K", in the order of Cells. A changed
        // symbol, prize or cell thus makes the strings differ.
        static string Coins()
        {
            var wins = G032_GameManager.Instance.winSymbolSystem;
            return string.Join(' ', wins.Cells.Select(cell => wins.TextFaceAt(cell.Reel, cell.Row)).Select(face => $"{face.m_iReelFaceSymbol}:{face.m_txtShowString!.Text}"));
        }
    }

    /// <summary>Some servers put the coins into the round's total with each spin of the respin, others when they are collected.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public async Task The_bar_adds_up_the_coins_of_the_respin_also_for_who_comes_back(bool isToldAtOnce)
    {
        // Where the coins come late, they are taken out of the spin's reply and of the reconnect
        // record alike. Otherwise the first run and the one that comes back would start from
        // different totals.
        var server = isToldAtOnce ? null : new OtherServer()
            .Changes<Gs.APISpinResponse>(reply => reply.TotalWin = WithoutCoins(reply.TotalWin, reply.G032ExtraInfo))
            .Changes<Gs.ReConnectInfo>(round => round.TotalWin = WithoutCoins(round.TotalWin, round.G032ExtraInfo));
        await using var servers = new TestServers();
        decimal left;
        using (var run = CutRound.Enter(servers, Machine, server))
        {
            servers.Force("screen=2,9,10/2,9,11/3,9,12/13,14,15/13,14,15 coin=1 rounds=3 land=2 chest=0 chest=0 land=0 land=1 chest=0");
            run.Spin();
            // Stops while the respin still has draws left, so that the second run has a round to
            // resume.
            Assert.True(run.PlayToReply(4, 1));
            left = run.Bar.GetBotBarCurrentMoney();
            run.AssertNoErrors();
        }

        using var back = CutRound.Enter(servers, Machine, server);
        Assert.Equal(left, back.Bar.GetBotBarCurrentMoney());
        decimal won = 0;
        // The value is overwritten at each request, so after PlayToEnd it holds what the bar
        // showed at the last one. Equality with the final bar means that nothing was added after
        // that request.
        back.Asking += () => won = back.Bar.GetBotBarCurrentMoney();
        back.PlayToEnd();
        Assert.Equal(back.Bar.GetBotBarCurrentMoney(), won);

        // A total of 700 with 200 in coins becomes "500"; without a respin record 0 is taken off.
        // The invariant format keeps the decimal point whatever the culture of the machine.
        static string WithoutCoins(string total, Gs.G032ExtraInfo? record) =>
            FormattableString.Invariant($"{TestPlayer.Coins(total) - TestPlayer.Coins(record?.Titanex?.TotalWinCoins ?? "0")}");
    }

    /// <summary>
    /// Zero, negative and unreadable amounts give an empty text. Rounding does not move an amount
    /// to the next unit: 999999 reads 1000K, not 1M. The step to T comes at 999999995904, a little
    /// below the full trillion, while one less still reads 1000B.
    /// </summary>
    [Fact]
    public async Task Amounts_and_jackpots_are_read_as_scripts_expect()
    {
        (string Amount, string Text)[] amounts =
        [
            ("0", ""), ("-5", ""), ("many", ""), ("12.5", "12.5"), ("999", "999"), ("1500", "1.5K"), ("9999", "10K"), ("12345", "12K"), ("999999", "1000K"),
            ("2500000", "2.5M"), ("999999995903", "1000B"), ("999999995904", "1T"),
        ];
        await using var servers = new TestServers();
        using var run = CutRound.Enter(servers, Machine);
        var hub = G032_GameManager.Instance;
        Assert.Equal(amounts.Select(one => one.Text), amounts.Select(one => hub.ReturnCoinsResult(one.Amount)));
        // Names are matched by case: MINI gives 1 while mini is unknown and gives -1.
        Assert.Equal([0, 1, 4, -1], ((string[])["NullJP", "MINI", "GRAND", "mini"]).Select(hub.ReturnJpResult));
        // With NullJP the worth is the 700 of Coins; with MINI the 50000 of JPCoins replaces it.
        Assert.Equal(
            [700, 50_000],
            ((string[])["NullJP", "MINI"]).Select(prize => CoinLabels.WorthOf($$"""{"Coins":"700","JPPrize":"{{prize}}","JPCoins":"50000"}""")));
    }
}
