namespace Kavora.Client;

/// <summary>Tells of other players' jackpots.</summary>
public partial class BroadcastManager(Node node) : Component(node)
{
    public static BroadcastManager? Instance { get; private set; }

    public void ClearNotification()
    {
    }

    protected override void OnCreated() => Instance = this;
}
