namespace Kavora.Client;

/// <summary>The player's stamps.</summary>
public partial class StampSystem(Node node) : Component(node)
{
    public void OnLogout()
    {
    }

    public void OnLevelUp(int oldLv, int value)
    {
    }
}
