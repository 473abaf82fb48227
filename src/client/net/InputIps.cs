namespace Kavora.Client;

/// <summary>The server picker of a developer build.</summary>
public partial class InputIps(Node node) : Component(node)
{
    public void Init() => Node.Active = true;
}
