namespace Kavora.Client;

/// <summary>The player's stamps.</summary>
public partial class StampSystem(Node node) : Component(node)
{
    /// <summary>A stamp popup is shown.</summary>
    public bool IsStampPopping { get; private set; }

    public void OnLogout()
    {
    }

    public void OnLevelUp(int oldLv, int value)
    {
    }
}
