/*
 * Keeps inactive copies of a template on a stack, beneath a root node of its own.
 * NextAvailableObject refills the stack when it runs low, pops a copy and marks it as handed out;
 * ReturnObjectToPool checks the name and pushes it back. The isPooled flag on the PoolObject keeps
 * one that already waits from being pushed twice.
 */
namespace Kavora.Client.SG;

/// <summary>Hands out copies of one template and takes them back. One always stays, so that a growing pool is never empty.</summary>
public sealed class Pool
{
    private readonly Stack<PoolObject> _availableObjStack = new();
    private readonly Template<Component>? _template;
    private readonly PoolInflationType _inflationType;
    private readonly string _poolName = "";
    private Node? _rootObj;
    private int _objectsInUse;

    public Pool(string poolName, Template<Component>? poolObjectPrefab, Node rootPoolObj, int initialCount, PoolInflationType type)
    {
        // Without a template there is no root either, so PopulatePool adds nothing and
        // NextAvailableObject gives null.
        if (poolObjectPrefab is null)
        {
            return;
        }

        _template = poolObjectPrefab;
        _poolName = poolName;
        _inflationType = type;
        _rootObj = new Node(rootPoolObj, poolName + "Pool");
        // One more than asked for, and at least two: an initialCount of 0 makes 2 copies, 5 makes
        // 6.
        PopulatePool(Math.Max(initialCount, 1) + 1);
    }

    public Node? NextAvailableObject(bool autoActive)
    {
        if (_availableObjStack.Count < 2)
        {
            // With 1 waiting and 3 in use, INCREMENT adds 1 and the other type 4, so 1 or 4 still
            // wait after the pop.
            PopulatePool(_inflationType == PoolInflationType.INCREMENT ? 1 : _availableObjStack.Count + Math.Max(_objectsInUse, 0));
        }

        if (!_availableObjStack.TryPop(out var po))
        {
            return null;
        }

        _objectsInUse++;
        po.isPooled = false;
        if (autoActive)
        {
            po.Node.Active = true;
        }

        return po.Node;
    }

    public void ReturnObjectToPool(PoolObject po)
    {
        if (po.poolName != _poolName)
        {
            App.World.Log.Error($"Trying to add object to incorrect pool {po.poolName} {_poolName}");
            return;
        }

        _objectsInUse--;
        if (!po.isPooled)
        {
            AddObjectToPool(po);
        }
    }

    /// <summary>Ends the pool; what was handed out stays.</summary>
    public void Release()
    {
        if (_rootObj.Exists())
        {
            _availableObjStack.Clear();
            _rootObj.Destroy();
            _rootObj = null;
        }
    }

    private void PopulatePool(int count)
    {
        for (int i = 0; i < count && _template is not null && _rootObj.Exists(); i++)
        {
            var copy = _template.Copy(_rootObj).Node;
            var po = copy.Get<PoolObject>() ?? new PoolObject(copy);
            po.poolName = _poolName;
            AddObjectToPool(po);
        }
    }

    private void AddObjectToPool(PoolObject po)
    {
        po.Node.Active = false;
        po.Node.Name = _poolName;
        _availableObjStack.Push(po);
        po.isPooled = true;
        // An object that was moved elsewhere while in use comes back under the root; after Release
        // there is no root, and it stays where it is.
        if (_rootObj.Exists() && !po.Node.Parent.Is(_rootObj))
        {
            po.Node.MoveTo(_rootObj);
        }
    }
}
