/*
 * Searches a tree of nodes depth first by name, and can go on to fetch a component from the node
 * found. A miss gives null and a log entry, so callers must check the result.
 */
namespace Kavora.Client;

/// <summary>Finds objects by name among the active ones.</summary>
public static class UITool
{
    /// <summary>The object itself, or the first one below it.</summary>
    public static Node? FindChildSceneObject(Node? target, string childName)
    {
        if (!target.Exists())
        {
            App.World.Log.Warning("parent = null");
            return null;
        }

        // The starting node matches even when it is inactive; the active check applies only below
        // it.
        if (target.Name == childName)
        {
            return target;
        }

        var found = new List<Node>();
        Collect(target, childName, found);
        // Starts at 1 to warn once for each surplus match: three matches give two warnings, and
        // the first is still returned.
        for (int i = 1; i < found.Count; i++)
        {
            App.World.Log.Warning($"{target}底下有重覆命名: {childName}", target);
        }

        if (found.Count > 0)
        {
            return found[0];
        }

        App.World.Log.Warning($"{target}底下找不到子元件: {childName}", target);
        return null;
    }

    public static T? FindChildComponent<T>(Node? target, string childName)
        where T : class
    {
        var child = FindChildSceneObject(target, childName);
        if (!child.Exists())
        {
            return null;
        }

        var component = child.Get<T>();
        if (component is null)
        {
            App.World.Log.Error($"{child}沒有元件: {typeof(T).Name}", child);
        }

        return component;
    }

    private static void Collect(Node parent, string name, List<Node> found)
    {
        foreach (var child in parent.Children)
        {
            // Skipping an inactive node also hides its whole subtree, active children included.
            if (!child.Active)
            {
                continue;
            }

            if (child.Name == name)
            {
                found.Add(child);
            }

            Collect(child, name, found);
        }
    }
}
