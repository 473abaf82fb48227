namespace Kavora.Client;

public static class ObjectFinder
{
    public const string SLASH = "/";

    /// <summary>For logs: the names from the scene's root down to the object, each after a "/".</summary>
    public static string GetSceneObjectPath(Node? node)
    {
        if (!node.Exists())
        {
            return "(obj is null)";
        }

        string path = "";
        for (var at = node; at is not null && !IsRoot(at); at = at.Parent)
        {
            path = SLASH + at.Name + path;
        }

        return path;
    }

    private static bool IsRoot(Node node)
    {
        var scenes = node.World.Scenes;
        return ReferenceEquals(node, scenes.Current) || ReferenceEquals(node, scenes.Lasting) || ReferenceEquals(node, node.World.Root);
    }
}
