using System.Globalization;

namespace Kavora.Cluster;

/// <summary>Every random decision of the servers, by name. Each name has a sequence of its own, so that a new draw moves no other.</summary>
public sealed class Draws
{
    private readonly Lock _lock = new();
    private readonly Dictionary<string, Random> _randoms = [];
    private readonly Dictionary<string, Queue<string>> _forced = [];
    private readonly int _seed;
    private readonly bool _mayForce;

    public Draws(int seed, bool mayForce)
    {
        _seed = seed;
        _mayForce = mayForce;
    }

    /// <summary>The next draw of this name takes the value; several wait for their turn.</summary>
    public void Force(string name, string value = "1")
    {
        if (!_mayForce)
        {
            throw new InvalidOperationException($"Draw {name} cannot be forced: the servers do not run in test mode.");
        }

        lock (_lock)
        {
            if (!_forced.TryGetValue(name, out var queue))
            {
                _forced[name] = queue = new Queue<string>();
            }

            queue.Enqueue(value);
        }
    }

    /// <summary>Forced draws that nobody has taken yet.</summary>
    public IReadOnlyList<string> Waiting
    {
        get
        {
            lock (_lock)
            {
                return [.. _forced.Where(pair => pair.Value.Count > 0).Select(pair => pair.Key)];
            }
        }
    }

    /// <summary>What was wrong with the first forced value that its draw could not take.</summary>
    public string? Misfit { get; private set; }

    /// <summary>A number from 0 to <paramref name="count"/> - 1.</summary>
    internal int Number(string name, int count)
    {
        lock (_lock)
        {
            if (TakeForced(name) is { } text)
            {
                return int.TryParse(text, CultureInfo.InvariantCulture, out int forced) && forced >= 0 && forced < count
                    ? forced
                    : throw Unfit(name, $"a number from 0 to {count - 1}", text);
            }

            return Source(name).Next(count);
        }
    }

    /// <summary>An index, each as likely as its weight.</summary>
    internal int Weighted(string name, IReadOnlyList<int> weights)
    {
        lock (_lock)
        {
            if (HasForced(name))
            {
                return Number(name, weights.Count);
            }

            int left = Source(name).Next(weights.Sum());
            for (int i = 0; i < weights.Count; i++)
            {
                left -= weights[i];
                if (left < 0)
                {
                    return i;
                }
            }

            throw new InvalidOperationException($"The weights of draw {name} are all zero.");
        }
    }

    /// <summary>Takes so many items out of a list, or all that it has, in the order in which they are drawn.</summary>
    internal List<T> Take<T>(string name, List<T> from, int count)
    {
        var taken = new List<T>();
        while (taken.Count < count && from.Count > 0)
        {
            int place = Number(name, from.Count);
            taken.Add(from[place]);
            from.RemoveAt(place);
        }

        return taken;
    }

    /// <summary>True once in <paramref name="oneIn"/> times.</summary>
    internal bool Happens(string name, int oneIn)
    {
        lock (_lock)
        {
            return TakeForced(name) is { } text ? text != "0" : oneIn > 0 && Source(name).Next(oneIn) == 0;
        }
    }

    /// <summary>The forced text of a draw that has no single number, such as a whole screen.</summary>
    internal string? Text(string name)
    {
        lock (_lock)
        {
            return TakeForced(name);
        }
    }

    /// <summary>The forced number of something that is not drawn otherwise.</summary>
    internal int? Forced(string name) => Text(name) is { } text ? Whole(name, text) : null;

    /// <summary>The forced number of a draw, where no more than <paramref name="most"/> has room.</summary>
    internal int? Forced(string name, int most) =>
        Text(name) is not { } text ? null
        : Whole(name, text) is var number && number <= most ? number
        : throw Unfit(name, $"no more than {most} here", text);

    /// <summary>Forced lists of numbers, such as "1,2,3/4,5,6".</summary>
    internal int[][]? ForcedLists(string name) =>
        Text(name)?.Split('/').Select(list => Array.ConvertAll(list.Split(','), number => Whole(name, number))).ToArray();

    private int Whole(string name, string text) =>
        int.TryParse(text, CultureInfo.InvariantCulture, out int number) ? number : throw Unfit(name, "whole numbers", text);

    private FormatException Unfit(string name, string takes, string text)
    {
        string complaint = $"the draw {name} takes {takes}, not '{text}'";
        Misfit ??= complaint;
        return new FormatException(complaint);
    }

    private bool HasForced(string name) => _forced.Count > 0 && _forced.TryGetValue(name, out var queue) && queue.Count > 0;

    private string? TakeForced(string name) => HasForced(name) ? _forced[name].Dequeue() : null;

    private Random Source(string name)
    {
        if (!_randoms.TryGetValue(name, out var random))
        {
            _randoms[name] = random = new Random(_seed ^ StableHash(name));
        }

        return random;
    }

    // string.GetHashCode differs from run to run.
    private static int StableHash(string name)
    {
        uint hash = 2166136261u;
        foreach (char letter in name)
        {
            hash = (hash ^ letter) * 16777619u;
        }

        return (int)hash;
    }
}
