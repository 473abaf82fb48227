namespace Kavora.Client;

public partial class AccountDeletePanelMainManager(UIControlSystem system)
    : KeyedUIManager(system, "AccountDeletePanel", "AccountDeletePanelMain", "AccountDeletePanelMainPortrait");
