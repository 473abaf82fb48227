namespace Kavora.Client.SG;

/// <summary>A pool for each template's name. What is given back finds the pool that it came from.</summary>
public sealed class ResourceManager(Node node) : Component(node)
{
    private readonly Dictionary<string, Pool> _pools = [];

    /// <summary>Loads the template and fills its pool, unless there is one.</summary>
    public IEnumerator<Wait> WaitInitPool(string poolName, int size, PoolInflationType type)
    {
        if (_pools.ContainsKey(poolName))
        {
            yield break;
        }

        Template<Component>? template = null;
        var reference = new AssetReference(poolName);
        yield return Wait.For(AddressableSystem.LoadAssetUntilSuccessByReference<Template<Component>>(reference, loaded => template = loaded.Result));
        if (!_pools.ContainsKey(poolName))
        {
            _pools[poolName] = new Pool(poolName, template, Node, size, type);
        }
    }

    /// <summary>None as long as there is no pool of that name.</summary>
    public Node? GetObjectFromPool(string poolName, bool autoActive = true) => _pools.GetValueOrDefault(poolName)?.NextAvailableObject(autoActive);

    public void ReturnObjectToPool(Node cell)
    {
        if (cell.Get<PoolObject>() is { } po && _pools.TryGetValue(po.poolName, out var pool))
        {
            pool.ReturnObjectToPool(po);
        }
        else
        {
            World.Log.Error($"{cell} belongs to no pool of {Node}", this);
        }
    }
}
