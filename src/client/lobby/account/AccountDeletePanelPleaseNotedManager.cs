namespace Kavora.Client;

public partial class AccountDeletePanelPleaseNotedManager(UIControlSystem system)
    : KeyedUIManager(system, "AccountDeletePanel", "AccountDeletePanelPleaseNoted", "AccountDeletePanelPleaseNotedPortrait");
