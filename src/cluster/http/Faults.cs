using Google.Protobuf;

namespace Kavora.Cluster;

/// <summary>Misbehaviour of the servers, switched on by name, so that a client's recovery can be tried.</summary>
public sealed class Faults
{
    /// <summary>The reply is held back for some seconds of the servers' clock.</summary>
    public const string Late = "late";

    /// <summary>The request is served, its reply breaks off half way.</summary>
    public const string CutOff = "cut-off";

    /// <summary>The request is served, its reply holds noise.</summary>
    public const string Garbage = "garbage";

    /// <summary>The request is served, its reply says nothing.</summary>
    public const string Empty = "empty";

    /// <summary>The entry into a machine can be read, but no screen can take up its round.</summary>
    public const string Senseless = "senseless";

    /// <summary>The server says no and does nothing.</summary>
    public const string Refused = "refused";

    /// <summary>The connection breaks before anybody reads the request.</summary>
    public const string Down = "down";

    /// <summary>The session counts as unknown.</summary>
    public const string Expired = "expired";

    private static readonly TimeSpan Look = TimeSpan.FromMilliseconds(2);

    private readonly Lock _lock = new();
    private readonly List<Fault> _faults = [];
    private readonly Dictionary<string, DateTimeOffset> _lastStruck = [];
    private readonly IServerClock _clock;
    private readonly List<DateTimeOffset> _held = [];

    internal Faults(IServerClock clock) => _clock = clock;

    public static IReadOnlyList<string> Names { get; } = [Late, CutOff, Garbage, Empty, Senseless, Refused, Down, Expired];

    /// <summary>Replies that are being held back. While there are any, whoever drives the clock has to let it run.</summary>
    public int Held
    {
        get
        {
            lock (_lock)
            {
                return _held.Count(end => _clock.Now < end);
            }
        }
    }

    /// <summary>Strikes the next requests whose path begins with <paramref name="path"/>.</summary>
    public Fault On(string name, string path = "/", int times = 1, double seconds = 0)
    {
        if (!Names.Contains(name))
        {
            throw new ArgumentException($"There is no fault \"{name}\"; there are {string.Join(", ", Names)}.", nameof(name));
        }

        var fault = new Fault(name, path, times, seconds);
        lock (_lock)
        {
            _faults.Add(fault);
        }

        return fault;
    }

    public void Off(string name)
    {
        lock (_lock)
        {
            _faults.RemoveAll(fault => fault.Name == name);
        }
    }

    /// <summary>The names of the faults that a request has met lately.</summary>
    public IReadOnlyList<string> StruckWithin(TimeSpan time)
    {
        lock (_lock)
        {
            return [.. _lastStruck.Where(last => _clock.Now - last.Value <= time).Select(last => last.Key)];
        }
    }

    internal Fault? Take(string path)
    {
        lock (_lock)
        {
            var fault = _faults.Find(fault => path.StartsWith(fault.Path, StringComparison.Ordinal));
            if (fault is null)
            {
                return null;
            }

            _lastStruck[fault.Name] = _clock.Now;
            if (--fault.Left == 0)
            {
                _faults.Remove(fault);
            }

            return fault;
        }
    }

    internal async Task Hold(Fault fault, CancellationToken stop)
    {
        if (fault.Name != Late)
        {
            return;
        }

        var end = _clock.Now + TimeSpan.FromSeconds(fault.Seconds);
        lock (_lock)
        {
            _held.Add(end);
        }

        try
        {
            while (_clock.Now < end)
            {
                await Task.Delay(Look, stop);
            }
        }
        finally
        {
            lock (_lock)
            {
                _held.Remove(end);
            }
        }
    }

    internal static Answer Spoil(Fault fault, Answer answer)
    {
        if (fault.Name == Empty)
        {
            return answer with { Body = [] };
        }

        if (fault.Name == Senseless)
        {
            // What follows in a message takes the place of what it said before.
            var total = new Gs.APIEntryResponse { ReconnectInfo = new Gs.ReConnectInfo { TotalWin = "many" } };
            return answer with { Body = [.. answer.Body, .. total.ToByteArray()] };
        }

        if (fault.Name != Garbage)
        {
            return answer;
        }

        // 0xFF is no valid field tag, so no message can be read from it.
        byte[] noise = new byte[Math.Max(answer.Body.Length, 16)];
        Array.Fill(noise, (byte)0xFF);
        return answer with { Body = noise };
    }
}
