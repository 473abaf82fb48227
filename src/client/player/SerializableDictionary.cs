namespace Kavora.Client;

/// <summary>A dictionary for writers that only know lists: its entries stand in two of them while it is written and read.</summary>
public class SerializableDictionary<TKey, TValue> : Dictionary<TKey, TValue>
    where TKey : notnull
    where TValue : new()
{
    public List<TKey> keys = [];
    public List<TValue> values = [];

    public void OnBeforeSerialize()
    {
        keys = [.. Keys];
        values = [.. Values];
    }

    /// <summary>A key without a value gets a new one.</summary>
    public void OnAfterDeserialize()
    {
        Clear();
        for (int i = 0; i < keys.Count; i++)
        {
            Add(keys[i], i < values.Count ? values[i] : new TValue());
        }
    }

    /// <summary>Tells whether the key was there before.</summary>
    public bool Update(TKey key, TValue value)
    {
        bool wasThere = Remove(key);
        Add(key, value);
        return wasThere;
    }

    public void RemoveAt(int index)
    {
        if (index < keys.Count)
        {
            Remove(keys[index]);
        }
    }
}
