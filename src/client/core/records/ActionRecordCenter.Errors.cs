/*
 * Turns a failure into a ClientErrorRecord and posts it as JSON to the error log's address. The
 * overload with enums passes their names to the one with texts, which builds the record and hands
 * Post to CoroutineRunner, so callers learn nothing of the outcome. Post adds the current scene,
 * logs a masked copy and then sends the record.
 */
namespace Kavora.Client;

/// <summary>Error reports are sent once: a report that fails must never cause another.</summary>
public static partial class ActionRecordCenter
{
    /// <summary>
    /// The members' names travel as text, so renaming one changes what the log receives.
    /// </summary>
    public static void SendErrorMessageToServer(
        ClientErrorModuleEnum rClientErrorModuleEnum, ClientErrorSubModEnum rClientErrorSubModEnum, string? api, int httpStatusCode, int retryCount,
        string? rErrorStr, string? argS1 = "", string? argS2 = "", int argN1 = -1, int argN2 = -1) =>
        SendErrorMessageToServer(rClientErrorModuleEnum.ToString(), rClientErrorSubModEnum.ToString(), api, httpStatusCode, retryCount, rErrorStr, argS1, argS2, argN1, argN2);

    public static void SendErrorMessageToServer(
        string module, string submod, string? api, int httpStatusCode, int retryCount, string? rErrorStr, string? argS1, string? argS2, int argN1, int argN2)
    {
        var record = new ClientErrorRecord
        {
            module = module,
            submod = submod,
            api = api,
            status = httpStatusCode,
            retry = retryCount,
            error = rErrorStr,
            arg_s1 = argS1,
            arg_s2 = argS2,
            arg_n1 = argN1,
            arg_n2 = argN2,
        };
        CoroutineRunner.Run(Post(record));
    }

    private static IEnumerator<Wait> Post(ClientErrorRecord record)
    {
        byte[] body;
        try
        {
            // A null error is allowed here: += treats it as empty text, leaving just the scene.
            record.error += ", scene: " + App.World.Scenes.CurrentName;
            body = record.ToJson();
        }
        catch (Exception error)
        {
            // Only logged, because reporting it through this class could fail in the same way
            // again and never end.
            App.World.Log.Error($"发送错误日志上报出错：{error}");
            yield break;
        }

        // The device's id alone signs a guest in, so no log may hold it.
        string text = System.Text.Encoding.UTF8.GetString(body).Replace($"\"device_id\":\"{Plugin.UUID()}\"", "\"device_id\":\"(device)\"");
        App.World.Log.Error($"发送错误日志：{NetworkConfig.ClientErrorLogApiName}, log: {text}");
        var request = new PostRequestHandle(NetworkConfig.ClientErrorRootUrl, NetworkConfig.ClientErrorLogApiName);
        request.AddHeader("Content-Type", "application/json");
        request.AddHeader("X-Request-Dest", LogDestination);
        // Takes the bytes as they were built; the masked text served the log alone.
        request.SetUploadData(new ArrayBuffer(body));
        // Waits until the request is over but does not look at its result, so a failed send starts
        // no further report here.
        yield return Wait.For(HttpTool.SendPostRequest(request));
    }
}
