/*
 * Names the module and submodules that the trace configurations put into their reports, where
 * changing a text changes the reported name.
 */
namespace Kavora.Client;

public static class TraceConstant
{
    public const string APP_BACKGROUND_MODULE_NAME = "app_background";
    public const string LOGIN_SUBMODULE_NAME = "Login";
    public const string LOBBY_BEGINNER_GUIDE_SUBMODULE_NAME = "LobbyBeginnerGuide";
    public const string SLOT_LOADING_SUBMODULE_NAME = "SlotLoading";
}
