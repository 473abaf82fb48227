using System.Collections.Concurrent;

namespace Kavora.Host;

/// <summary>
/// A bit for each type of component, so that an object knows in one number what stands at it and below, and a search passes by whole trees.
/// Where there are more types than bits some share one: a search may look in vain, but it misses nothing.
/// </summary>
internal static class KindTable
{
    private const int Bits = 128;

    private static readonly ConcurrentDictionary<Type, UInt128> Known = [];
    private static readonly Lock Numbering = new();
    private static Type[] _types = [];

    /// <summary>All that take part in a frame.</summary>
    public static UInt128 Hooked { get; private set; }

    /// <summary>What a component of exactly this type is.</summary>
    public static UInt128 Of(Type type) => Known.TryGetValue(type, out var kind) ? kind : Number(type);

    /// <summary>All that a search for <typeparamref name="T"/> can find.</summary>
    public static UInt128 Sought<T>()
    {
        var types = Volatile.Read(ref _types);
        var answer = Answers<T>.Last;
        if (!ReferenceEquals(answer?.Types, types))
        {
            var kinds = types.Where(typeof(T).IsAssignableFrom).Aggregate(UInt128.Zero, static (all, type) => all | Of(type));
            Answers<T>.Last = answer = new(types, kinds);
        }

        return answer.Kinds;
    }

    private static UInt128 Number(Type type)
    {
        lock (Numbering)
        {
            if (!Known.TryGetValue(type, out var kind))
            {
                kind = UInt128.One << (_types.Length % Bits);
                Hooked |= HookTable.Of(type).Contains(true) ? kind : 0;
                Volatile.Write(ref _types, [.. _types, type]);

                // Last, so that no thread has a component of this type before all searches look for it.
                Known[type] = kind;
            }

            return kind;
        }
    }

    /// <summary>Holds as long as no further type has come.</summary>
    private sealed record Answer(Type[] Types, UInt128 Kinds);

    private static class Answers<T>
    {
        public static Answer? Last { get; set; }
    }
}
