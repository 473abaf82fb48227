namespace Kavora.Client;

/// <summary>Lends ready-made symbols and takes them back. The scene fills it.</summary>
public class SlotSymbolPool(Node node) : Component(node)
{
    public Node[] symbolPrefabList = [];

    public int perSymbolObjectCount = 15;

    /// <summary>Idle objects by symbol id.</summary>
    public SingleSymbolPool[] slotSymbolList = [];

    /// <summary>Lends an idle object of a symbol. The caller shows it and hangs it where it is needed.</summary>
    public SlotSymbol? TakeOutSymbol(int id)
    {
        if (id < 0 || id >= slotSymbolList.Length)
        {
            World.Log.Error($"[SlotSymbolPool] id exceeds slotSymbolList! id: {id}, slotSymbolList.Length: {slotSymbolList.Length}", this);
            return null;
        }

        var idle = slotSymbolList[id].SymbolPool;
        if (idle.Count == 0)
        {
            World.Log.Error($"[SlotSymbolPool] symbol is depleted! id: {id}", this);
            return null;
        }

        var symbol = idle[0];
        idle.RemoveAt(0);
        return symbol;
    }

    public void PutInSymbol(SlotSymbol symbol)
    {
        symbol.Hide();
        symbol.Node.MoveTo(Node);
        slotSymbolList[symbol.poolId].SymbolPool.Add(symbol);
    }

    public void ClearSymbolPool()
    {
        foreach (var child in Node.Children.Reverse().ToArray())
        {
            child.DestroyNow();
        }

        foreach (var pool in slotSymbolList)
        {
            pool.SymbolPool.Clear();
        }
    }
}
