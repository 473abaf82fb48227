namespace Kavora.Host;

/// <summary>Components and objects at, below and above this one.</summary>
public sealed partial class Node
{
    /// <summary>The kinds of components that stand here or below, or once did; an object above has at least the same.</summary>
    private UInt128 _kinds;

    public T? Get<T>()
        where T : class
    {
        foreach (var component in _components)
        {
            if (component is T found)
            {
                return found;
            }
        }

        return null;
    }

    /// <summary>The first component of a type here or below, depth first.</summary>
    public T? Find<T>(bool alsoInactive = true)
        where T : class => First<T>(KindTable.Sought<T>(), alsoInactive);

    /// <summary>All components of a type here and below, depth first.</summary>
    public List<T> FindAll<T>(bool alsoInactive = true)
        where T : class
    {
        var found = new List<T>();
        Collect(found, KindTable.Sought<T>(), alsoInactive);
        return found;
    }

    /// <summary>The nearest component of a type here or above.</summary>
    public T? Up<T>()
        where T : class
    {
        for (var node = this; node is not null; node = node.Parent)
        {
            if (node.Get<T>() is { } found)
            {
                return found;
            }
        }

        return null;
    }

    /// <summary>The nearest object below with this name; near ones first.</summary>
    public Node? Child(string name)
    {
        foreach (var child in _children)
        {
            if (child.Name == name)
            {
                return child;
            }
        }

        foreach (var child in _children)
        {
            if (child.Child(name) is { } deep)
            {
                return deep;
            }
        }

        return null;
    }

    public bool IsBelow(Node other)
    {
        for (var node = this; node is not null; node = node.Parent)
        {
            if (ReferenceEquals(node, other))
            {
                return true;
            }
        }

        return false;
    }

    /// <summary>Whether one of these kinds may stand here or below.</summary>
    internal bool Holds(UInt128 kinds) => (_kinds & kinds) != 0;

    private T? First<T>(UInt128 kinds, bool alsoInactive)
        where T : class
    {
        if (!Holds(kinds) || !alsoInactive && !_active)
        {
            return null;
        }

        if (Get<T>() is { } own)
        {
            return own;
        }

        foreach (var child in _children)
        {
            if (child.First<T>(kinds, alsoInactive) is { } found)
            {
                return found;
            }
        }

        return null;
    }

    private void Collect<T>(List<T> found, UInt128 kinds, bool alsoInactive)
        where T : class
    {
        if (!Holds(kinds) || !alsoInactive && !_active)
        {
            return;
        }

        foreach (var component in _components)
        {
            if (component is T hit)
            {
                found.Add(hit);
            }
        }

        foreach (var child in _children)
        {
            child.Collect(found, kinds, alsoInactive);
        }
    }

    private void Take(UInt128 kinds)
    {
        for (var node = this; node is not null && (node._kinds & kinds) != kinds; node = node.Parent)
        {
            node._kinds |= kinds;
        }
    }
}
