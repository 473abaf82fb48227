/*
 * Answers HTTP requests on the loopback address and records them, so that a test can point a
 * client at Root and inspect Asked afterwards. The constructor starts the Serve loop, which takes
 * one request at a time, queues it as a Question and sends what Answer returns. Dispose closes the
 * listener, and that ends the loop.
 */
using System.Collections.Concurrent;
using System.Net;
using System.Net.Sockets;
using System.Text;

namespace Kavora.Tests.Client;

/// <summary>A small HTTP host on a free port that keeps what it was asked.</summary>
public sealed class TestHost : IDisposable
{
    private readonly HttpListener _listener = new();

    public TestHost()
    {
        // HttpListener needs a port by number, so the system picks one for a probe on port 0,
        // which is released before the listener starts.
        using (var probe = new TcpListener(IPAddress.Loopback, 0))
        {
            probe.Start();
            Port = ((IPEndPoint)probe.LocalEndpoint).Port;
        }

        _listener.Prefixes.Add($"http://127.0.0.1:{Port}/");
        _listener.Start();
        _ = Serve();
    }

    public int Port { get; }

    public string Root => $"http://127.0.0.1:{Port}";

    public ConcurrentQueue<Question> Asked { get; } = new();

    public Func<Question, (int Status, string Body)> Answer { get; set; } = _ => (200, "");

    public void Dispose() => _listener.Close();

    private async Task Serve()
    {
        try
        {
            while (true)
            {
                var context = await _listener.GetContextAsync().ConfigureAwait(false);
                using var body = new MemoryStream();
                await context.Request.InputStream.CopyToAsync(body).ConfigureAwait(false);
                var headers = context.Request.Headers;
                var question = new Question(context.Request.HttpMethod, context.Request.Url!.AbsolutePath, headers.AllKeys.ToDictionary(key => key!, key => headers[key]!), body.ToArray());
                // Queued before the reply goes out, so a client that has its response can count on
                // finding its question here.
                Asked.Enqueue(question);
                var (status, text) = Answer(question);
                context.Response.StatusCode = status;
                context.Response.Close(Encoding.UTF8.GetBytes(text), false);
            }
        }
        catch (Exception error) when (error is HttpListenerException or ObjectDisposedException)
        {
        }
    }

    public sealed record Question(string Method, string Path, Dictionary<string, string> Headers, byte[] Body);
}
