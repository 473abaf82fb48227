/*
 * Plays rounds whose coins the server describes badly or unusually, and checks what the client
 * pays and draws. Each test rewrites the server's messages through an OtherServer that is handed
 * to CutRound.Enter, forces the draws, spins and plays on until the machine rests. The draws have
 * to be forced before the spin that uses them.
 */
using Kavora.Client;
using Kavora.Tests.Cluster;

namespace Kavora.Tests.Games;

[Collection("client")]
public sealed class RespinCoinTests
{
    /// <summary>Each of them is logged, and none bears an invented amount.</summary>
    [Theory]
    [InlineData(8, "respin=1 coin=2 coin=2 land=10")]
    [InlineData(9, "respin=1 land=2")]
    [InlineData(10, "respin=1 land=2")]
    [InlineData(11, "respin=1 land=2")]
    public async Task Coins_whose_worth_the_server_never_tells_are_paid_all_the_same(int machine, string draws)
    {
        var server = new OtherServer().Omits<Gs.ReelSymbol>("extra_info").Omits<Gs.G008ExtraInfo>("jp_base_each_prize jp_rand_each_prize");
        await using var servers = new TestServers();
        using var run = CutRound.Enter(servers, machine, server);
        servers.Force(draws);
        run.Spin();
        run.PlayToRest();

        // Assert.All passes on an empty list, so this line is what proves that the missing worth
        // was logged at all.
        Assert.NotEmpty(run.Errors);
        Assert.All(run.Errors, error => Assert.Contains("金幣內容字串為空", error, StringComparison.Ordinal));
        Assert.Equal((run.Coins.Stored, run.Coins.Stored), (run.Coins.Shown, run.Coins.Known));
    }

    /// <summary>Also that it is worth nothing, and however it writes that a coin wins no jackpot.</summary>
    [Theory]
    [InlineData(5, """{"Coins":"0"}""", "0")]
    [InlineData(9, """{"Coins":"1250000","JPPrize":"NullJp"}""", "1.3M")]
    public async Task A_coin_that_has_landed_bears_what_the_server_says(int machine, string told, string seen)
    {
        // Symbols that carry no text keep none, so only those that already had extra info take on
        // the told one.
        var server = new OtherServer().Changes<Gs.ReelSymbol>(symbol => symbol.ExtraInfo = symbol.ExtraInfo.Length > 0 ? told : "");
        await using var servers = new TestServers();
        using var run = CutRound.Enter(servers, machine, server);
        servers.Force("screen=1,4,5/4,5,6/5,6,7/6,7,8/7,8,9 coin=0");
        run.Spin();
        run.PlayToRest();

        Assert.True(server.HasDiffered);
        var coin = run.World.Root.FindAll<Text_ReelFace>().First(face => face.sExtraInfo == told);
        // The face shortens large sums to one decimal: 1250000 is seen as 1.3M, while 0 is still
        // written out.
        Assert.Equal(seen, coin.m_txtShowString!.Text);
    }
}
