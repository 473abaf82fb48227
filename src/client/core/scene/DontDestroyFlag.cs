namespace Kavora.Client;

/// <summary>Its object's whole tree outlives scene changes. Only the topmost flag of a tree acts.</summary>
public class DontDestroyFlag(Node node) : Component(node)
{
    protected override void OnCreated()
    {
        if (Node.Parent?.Get<DontDestroyFlag>() is not null)
        {
            Remove();
        }
    }

    protected override void OnFirstFrame() => World.Scenes.KeepAlive(Node);
}
