namespace Kavora.Client;

public partial class FBLogoutManager(UIControlSystem system) : KeyedUIManager(system, "Facebook", "FBLogout");
