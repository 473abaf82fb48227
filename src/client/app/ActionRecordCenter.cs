namespace Kavora.Client;

/// <summary>The one channel to the log collector: records of what the player does, and reports of errors. Nobody waits for either.</summary>
public static partial class ActionRecordCenter
{
    /// <summary>Records one step of the player; see the readme for the codes.</summary>
    public static void SendRecord(uint classType, uint actType, string? arg1 = "", string? arg2 = "", string? arg3 = "", bool isValidate = false, uint alertType = 0)
    {
    }

    public static void SendRecord(Ts.EnumClientActionRecordClassType classType, uint actType, string? arg1 = "", string? arg2 = "", string? arg3 = "") =>
        SendRecord((uint)classType, actType, arg1, arg2, arg3);

    public static void SendErrorMessageToServer(
        ClientErrorModuleEnum rClientErrorModuleEnum, ClientErrorSubModEnum rClientErrorSubModEnum, string? api, int httpStatusCode, int retryCount,
        string? rErrorStr, string? argS1 = "", string? argS2 = "", int argN1 = -1, int argN2 = -1) =>
        SendErrorMessageToServer(rClientErrorModuleEnum.ToString(), rClientErrorSubModEnum.ToString(), api, httpStatusCode, retryCount, rErrorStr, argS1, argS2, argN1, argN2);

    public static void SendErrorMessageToServer(
        string module, string submod, string? api, int httpStatusCode, int retryCount, string? rErrorStr, string? argS1, string? argS2, int argN1, int argN2)
    {
    }

    /// <summary>Before <see cref="LoginStart"/>, each time the program starts over.</summary>
    public static void OnAppLaunch()
    {
    }

    public static void LoginStart()
    {
    }

    public static void LoginEnd()
    {
    }

    /// <summary>Reports a screen that is still there some time after it was told to close.</summary>
    public static void CloseCheck(Node screen, string tag, float delay)
    {
    }
}
