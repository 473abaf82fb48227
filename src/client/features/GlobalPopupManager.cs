namespace Kavora.Client;

/// <summary>Promotions that wait for their turn.</summary>
public partial class GlobalPopupManager(Node node) : Component(node)
{
    public static GlobalPopupManager? Instance { get; private set; }

    public void StopWaitAd()
    {
    }

    protected override void OnCreated() => Instance = this;
}
