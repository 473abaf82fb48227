/*
 * Takes the CoinCollectPanel from its screen when that is instantiated and keeps it for
 * GetFreeCoinCollectPanel, which gives null until then.
 */
namespace Kavora.Client;

public partial class CoinCollectPanelManager(UIControlSystem system)
    : KeyedUIManager(system, "CoinCollectPanel", BundleCatalog.COIN_COLLECT_PANEL.GetDescription())
{
    private CoinCollectPanel? _freeCoinCollectPanel;

    public override bool PendingOtherUI => false;

    public CoinCollectPanel? GetFreeCoinCollectPanel() => _freeCoinCollectPanel;

    protected override void OnInstantiate(Node screen) => _freeCoinCollectPanel = screen.Get<CoinCollectPanel>();
}
