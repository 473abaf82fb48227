namespace Kavora.Client;

public partial class AccountDeletePanelFinalManager(UIControlSystem system)
    : KeyedUIManager(system, "AccountDeletePanel", "AccountDeletePanelFinal", "AccountDeletePanelFinalPortrait");
