namespace Kavora.Client;

public partial class SettingPanelManager(UIControlSystem system) : KeyedUIManager(system, "SettingPanel", "SettingPanel_Landscape", "SettingPanel_Portrait");
