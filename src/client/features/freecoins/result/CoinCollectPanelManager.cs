namespace Kavora.Client;

public partial class CoinCollectPanelManager(UIControlSystem system) : KeyedUIManager(system, "CoinCollectPanel", BundleCatalog.COIN_COLLECT_PANEL.GetDescription())
{
    private CoinCollectPanel? freeCoinCollectPanel;

    public override bool PendingOtherUI => false;

    public CoinCollectPanel? GetFreeCoinCollectPanel() => freeCoinCollectPanel;

    protected override void OnInstantiate(Node screen) => freeCoinCollectPanel = screen.Get<CoinCollectPanel>();
}
