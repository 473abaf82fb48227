/*
 * Sends the servers what they must withstand: repeated requests, foreign addresses, floods of
 * error reports and a clock that jumps. Each test looks for the effect outside the reply too, in
 * the balance, the database file or the log. They share no state, since each one starts servers of
 * its own.
 */
using System.Net;
using System.Text;
using Microsoft.Data.Sqlite;

namespace Kavora.Tests.Cluster;

/// <summary>What neither a stranger, a repeat nor a wrong clock may do to the servers.</summary>
public class GuardTests
{
    [Fact]
    public async Task A_repeated_request_is_never_played_twice()
    {
        const int Plain = 999;
        await using var servers = new TestServers();
        using var player = await TestPlayer.SignIn(servers.Now);
        using var other = await TestPlayer.SignIn(servers.Now, new Ts.LoginRequest { ClientID = "other" });
        await player.Enter(Plain);
        var first = await player.Spin(Plain, "A");
        decimal coins = servers.Now.Balance(player.Id);

        // Twenty requests of another player and one of his own must not push the answer to A out:
        // the repeat below gets the first reply again instead of a new spin.
        await Chatter(other, 20);
        await Chatter(player, 1);
        Assert.Equal(first, await player.Spin(Plain, "A"));
        // An id belongs to the request it came with, so A on another path is refused.
        Assert.Equal(HttpStatusCode.BadRequest, (await player.Send("/lobby/TIMESTAMP", [], "A")).Status);

        // After twenty more requests of his own the stored reply is no longer given. The old id is
        // then refused, not played as new, and the balance stays.
        await Chatter(player, 20);
        var (status, _) = await player.Send("/game/spin", Google.Protobuf.MessageExtensions.ToByteArray(TestPlayer.SpinRequest(Plain)), "A");
        Assert.Equal((HttpStatusCode.BadRequest, coins), (status, servers.Now.Balance(player.Id)));

        static async Task Chatter(TestPlayer who, int requests)
        {
            for (int i = 0; i < requests; i++)
            {
                // A fresh id each time makes these count as separate requests.
                await who.Ask<Ts.Request>("/lobby/TIMESTAMP", requestId: Guid.NewGuid().ToString());
            }
        }
    }

    /// <summary>The power may fail as soon as the player has seen his win.</summary>
    [Fact]
    public async Task What_a_reply_tells_is_in_the_store_before_it_leaves()
    {
        await using var servers = new TestServers();
        using var player = await TestPlayer.SignIn(servers.Now);
        await player.Enter(1);
        await player.Spin(1);
        // The file is read while the servers still run, so nothing can be owed to an orderly
        // shutdown. Without pooling the connection lets go of the file when it is disposed.
        using var store = new SqliteConnection($"Data Source={Path.Combine(servers.DataDir, "players.db")};Pooling=false");
        store.Open();
        // Only one player has signed in, so the first row is his.
        Assert.Equal(servers.Now.Balance(player.Id), TestPlayer.Coins((string)new SqliteCommand("select coins from player", store).ExecuteScalar()!));
    }

    [Theory]
    [InlineData("Origin", "https://example.org", HttpStatusCode.Forbidden)]
    [InlineData("Origin", "null", HttpStatusCode.Forbidden)]
    [InlineData("Host", "example.org", HttpStatusCode.Forbidden)]
    [InlineData("Host", "localhost", HttpStatusCode.OK)]
    public async Task Only_the_own_address_is_served(string header, string value, HttpStatusCode status)
    {
        await using var servers = new TestServers();
        using var http = new HttpClient { BaseAddress = servers.Now.Gateway };
        // A literal "null" is what browsers send as the origin of a page without one, and it
        // counts as foreign. The accepted host needs no port.
        http.DefaultRequestHeaders.Add(header, value);
        Assert.Equal(status, (await http.PostAsync("/clienterr", null)).StatusCode);
    }

    [Fact]
    public async Task The_log_stays_small_and_holds_no_device_id()
    {
        await using var servers = new TestServers();
        using var player = await TestPlayer.SignIn(servers.Now);
        // The id stands in its own field and again inside the error text, and has to vanish from
        // both.
        byte[] report = Encoding.UTF8.GetBytes($$"""{"device_id":"d0d0cafe","error":"lost by d0d0cafe {{new string('x', 20_000)}}"}""");
        // 400 reports of about 20,000 characters are some 8 million, well above the limit checked
        // below.
        for (int i = 0; i < 400; i++)
        {
            await player.Send("/clienterr", report);
        }

        // The pattern also takes in log files with a suffix, so the limit holds for all of them
        // together.
        string log = string.Concat(Directory.GetFiles(servers.DataDir, "servers.log*").Select(File.ReadAllText));
        Assert.InRange(log.Length, 1, 2_200_000);
        // Shows that reports do reach the log; otherwise the check for the id would pass on a log
        // without any.
        Assert.Contains("lost by", log, StringComparison.Ordinal);
        Assert.DoesNotContain("d0d0cafe", log, StringComparison.Ordinal);
    }

    [Fact]
    public async Task A_bonus_collected_under_a_clock_far_ahead_comes_again_after_its_period()
    {
        await using var servers = new TestServers();
        using var player = await TestPlayer.SignIn(servers.Now);
        var bonus = new Ts.PlayerFreeCoin { ID = (uint)Ts.EnumFreeCoinID.FreeCoin3Hour };
        servers.Clock.Now += TimeSpan.FromDays(365);
        await player.Ask<Ts.GetFreeCoinResult>("/lobby/GET_FREE_COIN", bonus);

        // Back in the present the collection lies a year ahead. The bonus is neither free at once
        // nor blocked for that year: it is refused now and given three hours later.
        servers.Clock.Now -= TimeSpan.FromDays(365);
        await player.Ask<Ts.ReturnLobbyResponse>("/lobby/RETURN_LOBBY");
        await player.AskInVain("/lobby/GET_FREE_COIN", bonus);
        servers.Clock.Now += TimeSpan.FromHours(3);
        await player.Ask<Ts.GetFreeCoinResult>("/lobby/GET_FREE_COIN", bonus);
    }
}
