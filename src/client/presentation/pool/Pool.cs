namespace Kavora.Client.SG;

/// <summary>Hands out copies of one template and takes them back. One always stays, so that a growing pool is never empty.</summary>
public sealed class Pool
{
    private readonly Stack<PoolObject> availableObjStack = new();
    private readonly Template<Component>? _template;
    private readonly PoolInflationType inflationType;
    private readonly string poolName = "";
    private Node? rootObj;
    private int objectsInUse;

    public Pool(string poolName, Template<Component>? poolObjectPrefab, Node rootPoolObj, int initialCount, PoolInflationType type)
    {
        if (poolObjectPrefab is null)
        {
            return;
        }

        _template = poolObjectPrefab;
        this.poolName = poolName;
        inflationType = type;
        rootObj = new Node(rootPoolObj, poolName + "Pool");
        PopulatePool(Math.Max(initialCount, 1) + 1);
    }

    public Node? NextAvailableObject(bool autoActive)
    {
        if (availableObjStack.Count < 2)
        {
            PopulatePool(inflationType == PoolInflationType.INCREMENT ? 1 : availableObjStack.Count + Math.Max(objectsInUse, 0));
        }

        if (!availableObjStack.TryPop(out var po))
        {
            return null;
        }

        objectsInUse++;
        po.isPooled = false;
        if (autoActive)
        {
            po.Node.Active = true;
        }

        return po.Node;
    }

    public void ReturnObjectToPool(PoolObject po)
    {
        if (po.poolName != poolName)
        {
            App.World.Log.Error($"Trying to add object to incorrect pool {po.poolName} {poolName}");
            return;
        }

        objectsInUse--;
        if (!po.isPooled)
        {
            AddObjectToPool(po);
        }
    }

    /// <summary>Ends the pool; what was handed out stays.</summary>
    public void Release()
    {
        if (rootObj.Exists())
        {
            availableObjStack.Clear();
            rootObj.Destroy();
            rootObj = null;
        }
    }

    private void PopulatePool(int count)
    {
        for (int i = 0; i < count && _template is not null && rootObj.Exists(); i++)
        {
            var copy = _template.Copy(rootObj).Node;
            var po = copy.Get<PoolObject>() ?? new PoolObject(copy);
            po.poolName = poolName;
            AddObjectToPool(po);
        }
    }

    private void AddObjectToPool(PoolObject po)
    {
        po.Node.Active = false;
        po.Node.Name = poolName;
        availableObjStack.Push(po);
        po.isPooled = true;
        if (rootObj.Exists() && !po.Node.Parent.Is(rootObj))
        {
            po.Node.MoveTo(rootObj);
        }
    }
}
