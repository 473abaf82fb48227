/*
 * Tests world.Http against plain sockets on the loopback address, with the test playing the host
 * by hand. Send begins a call, and frames of the world have to run before its outcome is read. The
 * tests cover silence limits, total limits, the choice of proxy, questions that cannot be sent and
 * answers held back on purpose.
 */
using System.Net;
using System.Net.Sockets;
using Kavora.Host;

namespace Kavora.Tests.Host;

public class HttpTests
{
    /// <summary>Ten bytes are promised and come one by one, together for longer than the silence may last.</summary>
    [Theory]
    [InlineData(10, null)]
    [InlineData(3, "Request timeout")]
    public void A_slow_download_goes_on_and_one_that_stalls_is_given_up(int sent, string? error)
    {
        // Port 0 lets the system choose a free one, which LocalEndpoint tells only after Start.
        using var listener = new TcpListener(IPAddress.Loopback, 0);
        listener.Start();
        var world = TestWorld.New();
        var call = world.Http.Send(new HttpQuestion("GET", new Uri($"http://{listener.LocalEndpoint}/")) { LongestSilence = TimeSpan.FromSeconds(3) });
        using var host = listener.AcceptSocket();
        host.Send("HTTP/1.1 200 OK\r\nContent-Length: 10\r\n\r\n"u8);
        for (int i = 0; i < sent; i++)
        {
            // Ten bytes take 4 seconds, more than the 3 allowed for silence, yet no single gap is
            // longer than about .4. With three bytes the host falls silent while seven are still
            // owed, and the call must end with 3 received.
            Thread.Sleep(400);
            host.Send("x"u8);
        }

        world.Run(60);
        Assert.Equal((true, sent, error), (call.Done, (int)call.ReceivedBytes, call.Error));
    }

    /// <summary>Where the clock waits, the answer comes after the limit; for a player it does not come at all.</summary>
    [Theory]
    [InlineData(true, null)]
    [InlineData(false, "Request timeout")]
    public void A_limit_counts_real_seconds_only_where_the_clock_does_not_wait(bool clockWaits, string? error)
    {
        using var listener = new TcpListener(IPAddress.Loopback, 0);
        listener.Start();
        var world = TestWorld.New(clockWaits: clockWaits);
        var call = world.Http.Send(new HttpQuestion("GET", new Uri($"http://{listener.LocalEndpoint}/")) { TimeoutSeconds = 1 });
        using var host = listener.AcceptSocket();
        if (clockWaits)
        {
            // One and a half seconds is past the limit of 1, so a limit measured in real time
            // would give an error here.
            Thread.Sleep(1500);
            host.Send("HTTP/1.1 200 OK\r\nContent-Length: 0\r\n\r\n"u8);
        }

        // Real time and frames advance together, for at most 150 looks or 15 seconds; the loop
        // ends as soon as the call is done.
        for (int looks = 0; looks < 150 && !call.Done; looks++)
        {
            Thread.Sleep(100);
            world.Run(1);
        }

        Assert.Equal((true, error), (call.Done, call.Error));
    }

    [Theory]
    [InlineData("http://outside.test/", true)]
    [InlineData("http://127.0.0.1:9/", false)]
    public void Only_other_machines_are_reached_through_the_proxy(string address, bool isUsed)
    {
        using var listener = new TcpListener(IPAddress.Loopback, 0);
        listener.Start();
        // The default proxy belongs to the whole process, so it is put back in the finally block
        // even when the assertion fails.
        var usual = HttpClient.DefaultProxy;
        HttpClient.DefaultProxy = new ProxyFor(new Uri(address), new Uri($"http://{listener.LocalEndpoint}/"));
        try
        {
            TestWorld.New().Http.Send(new HttpQuestion("GET", new Uri(address)));
            // The listener stands in the proxy's place, and a waiting connection is proof enough
            // that it was used. The long limit ends at the first connection; the half second is
            // waited out in full, because there nothing should come.
            Assert.Equal(isUsed, SpinWait.SpinUntil(listener.Pending, TimeSpan.FromSeconds(isUsed ? 30 : .5)));
        }
        finally
        {
            HttpClient.DefaultProxy = usual;
        }
    }

    [Fact]
    public void A_question_that_cannot_be_asked_is_answered_with_its_fault()
    {
        var world = TestWorld.New();
        var call = world.Http.Send(new HttpQuestion("POST", new Uri("http://127.0.0.1:9/")) { Body = [], ContentType = "no type" });
        // Ran lets one frame pass before each look, since the fault reaches the call only while
        // the world runs.
        Assert.True(SpinWait.SpinUntil(() => Ran().Done, TimeSpan.FromSeconds(30)));
        Assert.Equal((true, true), (call.IsNetworkError, call.Error!.Contains("no type")));

        HttpCall Ran()
        {
            world.Run(1);
            return call;
        }
    }

    [Fact]
    public void An_answer_that_is_late_on_purpose_is_not_given_up()
    {
        using var listener = new TcpListener(IPAddress.Loopback, 0);
        listener.Start();
        var world = TestWorld.New();
        world.Outside.HeldBack = () => 1;
        var call = world.Http.Send(new HttpQuestion("GET", new Uri($"http://{listener.LocalEndpoint}/")) { LongestSilence = TimeSpan.FromSeconds(.3) });
        using var host = listener.AcceptSocket();
        // By now 120 frames have gone by without a byte, against an allowed silence of .3 seconds,
        // and the call must still be open.
        world.Run(120);
        Assert.False(call.Done);
        host.Send("HTTP/1.1 200 OK\r\nContent-Length: 0\r\n\r\n"u8);
        world.Run(600);
        Assert.True(call.IsGood);
    }

    private sealed class ProxyFor(Uri address, Uri proxy) : IWebProxy
    {
        public ICredentials? Credentials { get; set; }

        public Uri? GetProxy(Uri destination) => IsBypassed(destination) ? null : proxy;

        /// <summary>
        /// Only the tested address goes through the proxy; for others GetProxy returns null, which
        /// means a direct connection.
        /// </summary>
        public bool IsBypassed(Uri host) => host != address;
    }
}
