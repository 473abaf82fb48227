namespace Kavora.Host;

/// <summary>Chance on the client's side is decoration; it comes from here, so that a seed repeats a run.</summary>
public sealed class RandomSource(int seed)
{
    private readonly Random _random = new(seed);

    /// <summary>A whole number from min up to, but not including, max.</summary>
    public int Range(int min, int max) => max <= min ? min : _random.Next(min, max);

    /// <summary>Both bounds can come.</summary>
    public float Range(float min, float max) => min + (max - min) * (_random.Next(1 << 24) / (float)((1 << 24) - 1));

    public T Pick<T>(IReadOnlyList<T> items) => items[Range(0, items.Count)];

    public byte[] Bytes(int count)
    {
        byte[] bytes = new byte[count];
        _random.NextBytes(bytes);
        return bytes;
    }
}
