using System.Net;
using System.Net.Http.Headers;

namespace Kavora.Host;

/// <summary>A question to a server. Headers go out in this order; a name may come twice.</summary>
public sealed record HttpQuestion(string Method, Uri Address)
{
    public IReadOnlyList<(string Name, string Value)> Headers { get; init; } = [];

    public byte[]? Body { get; init; }

    /// <summary>None is sent where it is not set.</summary>
    public string? ContentType { get; init; }

    /// <summary>For the whole exchange; with 0 it may last as long as bytes keep coming.</summary>
    public int TimeoutSeconds { get; init; }

    /// <summary>An exchange without <see cref="TimeoutSeconds"/> times out when nothing has come for so long.</summary>
    public TimeSpan LongestSilence { get; init; } = TimeSpan.FromSeconds(20);

    /// <summary>A larger answer is given up as a network error; 0 sets no bound.</summary>
    public long MostBytes { get; init; }

    /// <summary>The answer's body goes into this file instead of into memory.</summary>
    public string? ToFile { get; init; }
}

/// <summary>A running or finished exchange, looked at from the main thread.</summary>
public sealed class HttpCall
{
    private readonly CancellationTokenSource _stop = new();
    private long _received;

    public bool Done { get; internal set; }

    public int Status { get; internal set; }

    /// <summary>Kept for error replies too; absent where none came.</summary>
    public byte[]? Body { get; internal set; }

    public string? Error { get; internal set; }

    /// <summary>No whole reply came; a time-out's error text contains "timeout".</summary>
    public bool IsNetworkError { get; internal set; }

    public bool IsHttpError => Status >= 400;

    public bool IsGood => Done && !IsNetworkError && !IsHttpError;

    public long ReceivedBytes => Interlocked.Read(ref _received);

    internal CancellationToken Stopped => _stop.Token;

    public void Abort() => _stop.Cancel();

    internal void Count(int bytes) => Interlocked.Add(ref _received, bytes);
}

/// <summary>Requests to http, https and file addresses. Answers arrive on a later frame.</summary>
public sealed class Http
{
    private readonly World _world;
    private readonly HttpClient _client = new(
        new SocketsHttpHandler { UseCookies = false, Proxy = new OutsideProxy(), ConnectTimeout = TimeSpan.FromSeconds(10) })
    {
        Timeout = Timeout.InfiniteTimeSpan,
    };

    internal Http(World world) => _world = world;

    /// <summary>Hears of every question as it is asked.</summary>
    public event Action<HttpQuestion>? Asked;

    public HttpCall Send(HttpQuestion question, Action<HttpCall>? done = null)
    {
        Asked?.Invoke(question);
        var call = new HttpCall();
        _world.Outside.Ask(() => Exchange(question, call), answer =>
        {
            answer.Put(call);
            done?.Invoke(call);
        });
        return call;
    }

    /// <summary>Breaks off what is still out, so that an answer that is late does not hold a world that was given up.</summary>
    public void Close() => _client.Dispose();

    private async Task<Answer> Exchange(HttpQuestion question, HttpCall call)
    {
        if (_world.Outside.ClockWaits)
        {
            // How long an answer takes then tells only how busy the machine is. A server that falls silent is still given up.
            question = question with { TimeoutSeconds = 0 };
        }

        var longest = question.TimeoutSeconds > 0 ? TimeSpan.FromSeconds(question.TimeoutSeconds) : question.LongestSilence;
        using var limit = new TimeLimit(_world.Outside, longest, call.Stopped);
        try
        {
            if (question.Address.IsFile)
            {
                return new Answer(200, await File.ReadAllBytesAsync(question.Address.LocalPath, limit.Token).ConfigureAwait(false), null);
            }

            using var request = Message(question);
            using var reply = await _client.SendAsync(request, HttpCompletionOption.ResponseHeadersRead, limit.Token).ConfigureAwait(false);
            byte[]? body = await Read(reply, question, call, limit).ConfigureAwait(false);
            return new Answer((int)reply.StatusCode, body, reply.IsSuccessStatusCode ? null : $"HTTP {(int)reply.StatusCode}");
        }
        catch (OperationCanceledException)
        {
            return new Answer(0, null, call.Stopped.IsCancellationRequested ? "aborted" : "Request timeout");
        }
        catch (Exception error)
        {
            return new Answer(0, null, error.Message);
        }
    }

    private static HttpRequestMessage Message(HttpQuestion question)
    {
        var request = new HttpRequestMessage(new HttpMethod(question.Method), question.Address);
        if (question.Body is not null)
        {
            request.Content = new ByteArrayContent(question.Body);
            if (question.ContentType is not null)
            {
                request.Content.Headers.ContentType = MediaTypeHeaderValue.Parse(question.ContentType);
            }
        }

        foreach (var (name, value) in question.Headers)
        {
            request.Headers.TryAddWithoutValidation(name, value);
        }

        return request;
    }

    private static async Task<byte[]?> Read(HttpResponseMessage reply, HttpQuestion question, HttpCall call, TimeLimit limit)
    {
        var stop = limit.Token;
        using var from = await reply.Content.ReadAsStreamAsync(stop).ConfigureAwait(false);
        bool toFile = question.ToFile is not null && reply.IsSuccessStatusCode;
        using Stream to = toFile ? File.Create(question.ToFile!) : new MemoryStream();
        byte[] piece = new byte[64 * 1024];
        int count;
        while ((count = await from.ReadAsync(piece, stop).ConfigureAwait(false)) > 0)
        {
            call.Count(count);
            if (question.TimeoutSeconds == 0)
            {
                limit.Restart();
            }

            if (question.MostBytes > 0 && call.ReceivedBytes > question.MostBytes)
            {
                throw new IOException($"the answer of {question.Address} is larger than {question.MostBytes} bytes");
            }

            await to.WriteAsync(piece.AsMemory(0, count), stop).ConfigureAwait(false);
        }

        return to is MemoryStream memory ? memory.ToArray() : null;
    }

    /// <summary>The system's proxy, past which this machine is reached.</summary>
    private sealed class OutsideProxy : IWebProxy
    {
        public ICredentials? Credentials
        {
            get => HttpClient.DefaultProxy.Credentials;
            set => HttpClient.DefaultProxy.Credentials = value;
        }

        public Uri? GetProxy(Uri destination) => IsBypassed(destination) ? null : HttpClient.DefaultProxy.GetProxy(destination);

        public bool IsBypassed(Uri host) => host.IsLoopback || HttpClient.DefaultProxy.IsBypassed(host);
    }

    private sealed record Answer(int Status, byte[]? Body, string? Error)
    {
        public void Put(HttpCall call)
        {
            call.Status = Status;
            call.Body = Body;
            call.Error = Error;
            call.IsNetworkError = Status == 0;
            call.Done = true;
        }
    }
}
