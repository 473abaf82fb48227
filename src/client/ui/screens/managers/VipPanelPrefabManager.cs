namespace Kavora.Client;

public partial class VipPanelPrefabManager(UIControlSystem system) : KeyedUIManager(system, "Vip", "VipPanel", "VipPanel_Straight");
