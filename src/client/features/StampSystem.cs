namespace Kavora.Client;

/// <summary>The player's stamps.</summary>
public partial class StampSystem(Node node) : Component(node)
{
    /// <summary>A stamp popup is shown.</summary>
    public bool IsStampPopping { get; private set; }

    /// <summary>Opens the first stamp pack that waits; false when there is none.</summary>
    public bool CheckPendingStampPack() => false;

    public void OnLogout()
    {
    }

    public void OnLevelUp(int oldLv, int value)
    {
    }
}
