namespace Kavora.Client;

/// <summary>Promotions that wait for their turn.</summary>
public partial class GlobalPopupManager(Node node) : Component(node)
{
    public static GlobalPopupManager? Instance { get; private set; }

    public void StopWaitAd()
    {
    }

    /// <summary>Asks for the promotions that belong to a happening.</summary>
    public void UpdateAdEventType(long eventType, bool showImmediately, Gs.PlayerUpdInfo? playerUpdInfo) =>
        GameManager.Instance?.GetNetworkManager()?.SendInterface(
            HttpInterfaceInfo.ADVERTISEMENT_LIST, new Ts.AdvertisementEventType { EventType = eventType }, null, Ts.EnumRequestCmd.CommandSendAdvertisementList);

    protected override void OnCreated() => Instance = this;
}
