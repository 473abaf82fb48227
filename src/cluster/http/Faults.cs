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

    /// <summary>The server says no and does nothing.</summary>
    public const string Refused = "refused";

    /// <summary>The connection breaks before anybody reads the request.</summary>
    public const string Down = "down";

    /// <summary>The session counts as unknown.</summary>
    public const string Expired = "expired";

    static readonly string[] s_names = [Late, CutOff, Garbage, Refused, Down, Expired];
    static readonly TimeSpan s_look = TimeSpan.FromMilliseconds(2);

    readonly Lock m_lock = new();
    readonly List<Fault> m_faults = [];
    readonly IServerClock m_clock;
    int m_held;

    internal Faults(IServerClock clock)
    {
        m_clock = clock;
    }

    /// <summary>Replies that are being held back. While there are any, whoever drives the clock has to let it run.</summary>
    public int Held => Volatile.Read(ref m_held);

    /// <summary>Strikes the next requests whose path begins with <paramref name="path"/>.</summary>
    public void On(string name, string path = "/", int times = 1, double seconds = 0)
    {
        if (!s_names.Contains(name))
        {
            throw new ArgumentException($"There is no fault \"{name}\"; there are {string.Join(", ", s_names)}.", nameof(name));
        }

        lock (m_lock)
        {
            m_faults.Add(new Fault(name, path, seconds) { Left = times });
        }
    }

    public void Off(string name)
    {
        lock (m_lock)
        {
            m_faults.RemoveAll(fault => fault.Name == name);
        }
    }

    internal Fault? Take(string path)
    {
        lock (m_lock)
        {
            var fault = m_faults.Find(fault => path.StartsWith(fault.Path, StringComparison.Ordinal));
            if (fault is not null && --fault.Left == 0)
            {
                m_faults.Remove(fault);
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

        Interlocked.Increment(ref m_held);
        try
        {
            var end = m_clock.Now + TimeSpan.FromSeconds(fault.Seconds);
            while (m_clock.Now < end)
            {
                await Task.Delay(s_look, stop);
            }
        }
        finally
        {
            Interlocked.Decrement(ref m_held);
        }
    }

    internal static Answer Spoil(Fault fault, Answer answer)
    {
        if (fault.Name != Garbage)
        {
            return answer;
        }

        // 0xFF is no valid field tag, so no message can be read from it.
        var noise = new byte[Math.Max(answer.Body.Length, 16)];
        Array.Fill(noise, (byte)0xFF);
        return answer with { Body = noise };
    }
}
