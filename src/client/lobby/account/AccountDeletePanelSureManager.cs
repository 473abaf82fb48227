namespace Kavora.Client;

public partial class AccountDeletePanelSureManager(UIControlSystem system)
    : KeyedUIManager(system, "AccountDeletePanel", "AccountDeletePanelSure", "AccountDeletePanelSurePortrait");
