namespace Kavora.Client;

public partial class NoticeForceUpdateManager(UIControlSystem system) : KeyedUIManager(system, "NoticeForceUpdate", "Msg_App_Force_Update");
