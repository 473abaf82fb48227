namespace Kavora.Client;

/// <summary>A picture from the web, for example of a player. Only http and https addresses are asked.</summary>
public sealed class PictureDownload(World world, string address)
{
    private const int Side = 100;

    /// <summary>The downloaded picture; none when it cannot be had.</summary>
    public Picture? Result { get; private set; }

    /// <summary>Why there is no picture.</summary>
    public string Error { get; private set; } = "";

    public IEnumerator<Wait> Steps()
    {
        if (!Uri.TryCreate(address, UriKind.Absolute, out var page) || page.Scheme is not ("http" or "https"))
        {
            world.Log.Warning(Error = "a picture's address is no web address");
            yield break;
        }

        var handle = new GetRequestHandle(page.AbsoluteUri, "");
        yield return Wait.For(HttpTool.SendGetRequest(handle));
        if (handle is { IsNetworkError: false, IsHttpError: false, ReceivedData.Bytes: { Length: > 0 } bytes })
        {
            Result = world.Art.Make(address, Side, Side, bytes);
        }
        else
        {
            world.Log.Info($"a picture cannot be had: {Error = handle.Error ?? ""}");
        }
    }
}
