/*
 * Describes the login wait as sixteen numbered steps, each with a limit in seconds. A step passed
 * to TraceTool.Start becomes the current one, and LogTrace then reports its text and number along
 * with the seconds of the steps begun so far.
 */
using static Kavora.Client.TraceConstant;

namespace Kavora.Client;

/// <summary>The steps from the start to the lobby.</summary>
public static class LoginTraceConfig
{
    /// <summary>
    /// The arguments are the reported name, the step number and the limit in seconds. Reports carry
    /// the text and not the field's name, so CsCatalog shows up as "Download patch catalog".
    /// </summary>
    public static TraceConfig Initialization = Step("Initialization", 1, 3);
    public static TraceConfig DownloadInputIpData = Step("DownloadInputIpData", 2, 3);
    public static TraceConfig AddressableInit = Step("Content init", 3, 5);
    public static TraceConfig CsCatalog = Step("Download patch catalog", 4, 3);
    public static TraceConfig JsCatalog = Step("Download Hotfix Js catalog", 5, 3);
    public static TraceConfig CsBundle = Step("Download patch file", 6, 5);
    public static TraceConfig JsBundle = Step("Download Hotfix Js bundle", 7, 5);
    public static TraceConfig LoginRequest = Step("Login Request", 8, 5);
    public static TraceConfig LoadBundleInfoState = Step("LoadBundleInfoState", 9, 3);
    public static TraceConfig DownloadPrefab = Step("LobbyBundleState: download prefab", 10, 5);
    public static TraceConfig ChineseFont = Step("LobbyBundleState: download chinese font", 11, 5);
    public static TraceConfig ItemIcon = Step("LobbyBundleState: download ItemIcon", 12, 5);
    public static TraceConfig TextList = Step("LobbyBundleState: download TextList", 13, 5);
    public static TraceConfig GameLobbyScene = Step("GameLobbyStateTS: download game lobby scene", 14, 5);
    public static TraceConfig LobbyBotBar = Step("GameLobbyStateTS: download lobby bot bar", 15, 4);
    public static TraceConfig WaitLoadingFinish = Step("GameLobbyStateTS: wait loading finish", 16, 3);

    /// <summary>
    /// The kind stays empty because no number is used twice here.
    /// </summary>
    private static TraceConfig Step(string name, int number, float timeout) =>
        new(APP_BACKGROUND_MODULE_NAME, LOGIN_SUBMODULE_NAME, name, "", number, -1, timeout);
}
