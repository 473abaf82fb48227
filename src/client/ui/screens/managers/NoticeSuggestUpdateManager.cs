namespace Kavora.Client;

public partial class NoticeSuggestUpdateManager(UIControlSystem system) : KeyedUIManager(system, "NoticeSuggestUpdate", "Msg_App_Suggest_Update");
