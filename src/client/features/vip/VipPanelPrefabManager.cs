/*
 * Keeps the panel found on a new screen and opens it on its benefits face; the panel's Release
 * compares itself with the one kept here.
 */
namespace Kavora.Client;

public partial class VipPanelPrefabManager(UIControlSystem system) : KeyedUIManager(
    system, "Vip", BundleCatalog.VIP_PANEL.GetDescription(), BundleCatalog.VIP_PANEL_STRAIGHT.GetDescription())
{
    /// <summary>None until the panel has been made.</summary>
    public VipPanelMgr? vipPanelMgr;

    protected override void OnInstantiate(Node screen)
    {
        if (screen.Get<VipPanelMgr>() is { } panel)
        {
            vipPanelMgr = panel;
            panel.ShowVipGroup();
        }
    }
}
