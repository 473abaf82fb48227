/*
 * Sends signed PUT and GET requests for text objects through World.Exchange. Both public methods
 * go through Send, which builds the address, adds the signature headers and turns a failed call
 * into an HttpRequestException, so PutPrivate returns a status only for a good call.
 */
using System.Text;
using Kavora.Protocol;

namespace Kavora.Client;

/// <summary>Puts and gets the private objects of one bucket.</summary>
internal sealed class ObjectStorage(World world, TesterStorage storage)
{
    public async Task<int> PutPrivate(string key, string text) => (await Send("PUT", key, Encoding.UTF8.GetBytes(text))).Status;

    public async Task<string> Get(string key) => Encoding.UTF8.GetString((await Send("GET", key, null)).Body ?? []);

    private async Task<HttpCall> Send(string method, string key, byte[]? body)
    {
        string path = $"/{storage.Bucket}/{key}";
        // Segments are escaped one by one to keep the slashes, while the signature covers the
        // unescaped path: "/b/x y" is signed as it stands but sent as "/b/x%20y".
        var address = new Uri(storage.Address.TrimEnd('/') + string.Join('/', path.Split('/').Select(Uri.EscapeDataString)));
        var call = await world.Exchange(new HttpQuestion(method, address)
        {
            Headers =
            [
                (StorageSignature.KeyIdHeader, storage.AccessKeyId),
                (StorageSignature.RegionHeader, storage.Region),
                (StorageSignature.Header, StorageSignature.Of(storage.SecretKey, method, path, body ?? [])),
            ],
            Body = body,
        });
        return call.IsGood ? call : throw new HttpRequestException($"{method} {key}: {call.Error}");
    }
}
