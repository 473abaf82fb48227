/*
 * Keeps items beside 64-bit keys in two arrays that share an index, so that ascending keys give
 * the drawing order. Add only appends, so Sort must run before the block is walked. Move relies on
 * that order to shift one item without a full sort.
 */
namespace Kavora.Host;

/// <summary>Visuals and inner blocks in drawing order.</summary>
internal sealed class DrawBlock
{
    private const ulong OrderMask = 0xFFFFFF000000;

    private ulong[] _keys = new ulong[64];
    private object[] _items = new object[64];

    public int Count { get; private set; }

    /// <summary>The picture whose shape the block is cut to.</summary>
    public Visual? Stencil { get; set; }

    public object this[int index] => _items[index];

    public void Clear()
    {
        // Lets go of the items so they can be collected; old keys may stay, since Count hides
        // them.
        Array.Clear(_items, 0, Count);
        Count = 0;
        Stencil = null;
    }

    public void Add(int layer, int order, int place, object item)
    {
        if (Count == _keys.Length)
        {
            Array.Resize(ref _keys, Count * 2);
            Array.Resize(ref _items, Count * 2);
        }

        // The offsets make negative values sort first as unsigned: layer 0, order 1, place 5 give
        // 0x8000800001000005.
        _keys[Count] = (ulong)(Math.Clamp(layer, -0x8000, 0x7FFF) + 0x8000) << 48 | OrderBits(order) | (uint)place;
        _items[Count++] = item;
    }

    /// <summary>Gives what stands in a sorted block another order.</summary>
    public void Move(object item, int order)
    {
        int at = 0;
        while (at < Count && !ReferenceEquals(_items[at], item))
        {
            at++;
        }

        if (at == Count)
        {
            return;
        }

        // Layer and place are kept, so equal orders still fall back on place; at most one loop
        // below moves anything.
        ulong key = _keys[at] & ~OrderMask | OrderBits(order);
        for (; at > 0 && _keys[at - 1] > key; at--)
        {
            (_keys[at], _items[at]) = (_keys[at - 1], _items[at - 1]);
        }

        for (; at < Count - 1 && _keys[at + 1] < key; at++)
        {
            (_keys[at], _items[at]) = (_keys[at + 1], _items[at + 1]);
        }

        (_keys[at], _items[at]) = (key, item);
    }

    public void Sort()
    {
        // Keys already ascending cost one pass and no sort.
        for (int i = 1; i < Count; i++)
        {
            if (_keys[i] < _keys[i - 1])
            {
                Array.Sort(_keys, _items, 0, Count);
                return;
            }
        }
    }

    private static ulong OrderBits(int order) => (ulong)(Math.Clamp(order, -0x800000, 0x7FFFFF) + 0x800000) << 24;
}
