/*
 * Keeps CallUI from announcing this screen to PopupManager through OnShowUI.
 */
namespace Kavora.Client;

public partial class CoinCollectPanelManager(UIControlSystem system) : KeyedUIManager(system, "CoinCollectPanel", "CoinCollectPanel")
{
    public override bool PendingOtherUI => false;
}
