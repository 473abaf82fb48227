namespace Kavora.Client;

/// <summary>The missions' icon beside a running game.</summary>
public partial class MissionUIMiniIconManager(Node node) : Component(node)
{
    public static MissionUIMiniIconManager? Instance { get; private set; }

    /// <summary>Shows once that missions are open from now on.</summary>
    public void UnlockMiniMissionIcon()
    {
    }

    protected override void OnCreated() => Instance = this;

    protected override void OnDestroyed() => Instance = Instance.Is(this) ? null : Instance;
}
