/*
 * Both public methods lead to the coroutine Send, which checks the address, starts the call and
 * yields frame by frame until it is done. A refused address ends in SetFailure, a finished call in
 * SetResult. Nothing is sent until the enumerator is advanced, and the handle has its outcome only
 * once it has run to the end.
 */
using System.Diagnostics.CodeAnalysis;

namespace Kavora.Client;

/// <summary>Sends one request and writes its outcome into the handle. Nothing is thrown or repeated; the caller reads the flags.</summary>
public static class HttpTool
{
    /// <summary>A host that answers without end must not fill the memory.</summary>
    private const long MostBytes = 64 << 20;

    private const string FormType = "application/x-www-form-urlencoded";

    public static IEnumerator<Wait> SendGetRequest(GetRequestHandle handle, bool isPrintLog = true) => Send(handle, "GET", body: null, contentType: null);

    /// <summary>
    /// Upload data goes out without a default content type, absent bytes counting as an empty body.
    /// Without upload data an empty form is posted.
    /// </summary>
    public static IEnumerator<Wait> SendPostRequest(PostRequestHandle handle, bool isPrintLog = true) =>
        handle.UploadData is { } upload ? Send(handle, "POST", upload.Bytes ?? [], null) : Send(handle, "POST", [], FormType);

    private static IEnumerator<Wait> Send(RequestHandle handle, string method, byte[]? body, string? contentType)
    {
        if (!TryAddress(handle.FullUrl, out var address, out string problem))
        {
            // A refused address takes a frame too, so the failure is not set in the very first
            // step.
            yield return Wait.Frame;
            handle.SetFailure(problem);
            yield break;
        }

        // A Content-Type among the handle's own headers, in whatever letter case, wins over the
        // one passed in.
        string? ownType = handle.Headers.Find(header => header.Key.Equals("Content-Type", StringComparison.OrdinalIgnoreCase)).Value;
        var call = App.World.Http.Send(new HttpQuestion(method, address)
        {
            Headers = [.. handle.Headers.Select(header => (header.Key, header.Value))],
            Body = body,
            ContentType = ownType ?? contentType,
            TimeoutSeconds = handle.Timeout,
            MostBytes = MostBytes,
        });
        try
        {
            while (!call.Done)
            {
                yield return Wait.Frame;
            }

            handle.SetResult(call);
        }
        finally
        {
            // Disposing the enumerator midway also leads here, so a request that nobody waits for
            // is aborted.
            call.Abort();
        }
    }

    /// <summary>Files may only be read where they ship with the program: addresses also come from outside.</summary>
    private static bool TryAddress(string url, [NotNullWhen(true)] out Uri? address, out string problem)
    {
        problem = "";
        if (!Uri.TryCreate(url, UriKind.Absolute, out address) || address.Scheme is not ("http" or "https" or "file"))
        {
            problem = "not an address of http, https or a file";
            return false;
        }

        // The closing separator keeps neighbours out: without it, a folder "/app/data" would also
        // match "/app/data2/x".
        string folder = Path.GetFullPath(App.World.Device.BuiltinFolder) + Path.DirectorySeparatorChar;
        // GetFullPath resolves ".." before the comparison, so "/app/data/../x" is tested as
        // "/app/x" and refused. Letter case has to match.
        if (address.IsFile && !Path.GetFullPath(address.LocalPath).StartsWith(folder, StringComparison.Ordinal))
        {
            problem = "this file does not ship with the program";
            return false;
        }

        return true;
    }
}
