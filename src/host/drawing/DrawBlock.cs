namespace Kavora.Host;

/// <summary>Visuals and inner blocks in drawing order.</summary>
internal sealed class DrawBlock
{
    private ulong[] _keys = new ulong[64];
    private object[] _items = new object[64];

    public int Count { get; private set; }

    /// <summary>The picture whose shape the block is cut to.</summary>
    public Visual? Stencil { get; set; }

    public object this[int index] => _items[index];

    public void Clear()
    {
        Array.Clear(_items, 0, Count);
        Count = 0;
        Stencil = null;
    }

    public void Add(ulong key, object item)
    {
        if (Count == _keys.Length)
        {
            Array.Resize(ref _keys, Count * 2);
            Array.Resize(ref _items, Count * 2);
        }

        _keys[Count] = key;
        _items[Count++] = item;
    }

    public void Sort()
    {
        for (int i = 1; i < Count; i++)
        {
            if (_keys[i] < _keys[i - 1])
            {
                Array.Sort(_keys, _items, 0, Count);
                return;
            }
        }
    }
}
