namespace Kavora.Client;

/// <summary>A version label that is never shown.</summary>
public class DebugVersion(Node node) : Component(node)
{
    protected override void OnFirstFrame() => Node.Active = false;
}
