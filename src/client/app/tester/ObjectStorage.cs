/*
 * Stores and reads text objects over HTTP, signing each request with AWS Signature Version 4.
 * PutPrivate and Get both go through Send, which prepares the path, time, body hash and headers
 * once and hands the same values to Sign and to the request. They must stay identical, because the
 * server recomputes the signature from what it receives.
 */
using System.Globalization;
using System.Security.Cryptography;
using System.Text;

namespace Kavora.Client;

/// <summary>Puts and gets objects of one bucket. Requests are signed in the way that object stores agree on.</summary>
internal sealed class ObjectStorage(World world, TesterStorage storage)
{
    private const string Method = "AWS4-HMAC-SHA256";
    private const string Service = "s3";
    private const string LastPart = "aws4_request";

    public async Task<int> PutPrivate(string key, string text)
    {
        var call = await Send("PUT", key, Encoding.UTF8.GetBytes(text), [("x-amz-acl", "private")]);
        return call.Status;
    }

    public async Task<string> Get(string key) => Encoding.UTF8.GetString((await Send("GET", key, [], [])).Body ?? []);

    /// <summary>
    /// The headers in own land between host and x-amz-content-sha256, and the signature needs names
    /// in lower case and sorted order, so a new one must sort into that place.
    /// </summary>
    private async Task<HttpCall> Send(string method, string key, byte[] body, (string Name, string Value)[] own)
    {
        // Each segment is escaped by itself so that the slashes stay: "a b/c" becomes "a%20b/c".
        string path = $"/{storage.Bucket}/{string.Join('/', key.Split('/').Select(Uri.EscapeDataString))}";
        string time = DateTime.UtcNow.ToString("yyyyMMdd'T'HHmmss'Z'", CultureInfo.InvariantCulture);
        string bodyHash = Hash(body);
        (string Name, string Value)[] headers = [("host", storage.Address.Authority), .. own, ("x-amz-content-sha256", bodyHash), ("x-amz-date", time)];
        // The host header is signed but left out of the headers passed on here.
        var call = await world.Exchange(new HttpQuestion(method, new Uri(storage.Address, path))
        {
            Headers = [.. headers.Skip(1), ("Authorization", Sign(method, path, headers, bodyHash, time))],
            Body = method == "PUT" ? body : null,
        });
        // A failed call throws, so PutPrivate returns a status only for a good one.
        return call.IsGood ? call : throw new HttpRequestException($"{method} {key}: {call.Error}");
    }

    private string Sign(string method, string path, (string Name, string Value)[] headers, string bodyHash, string time)
    {
        string names = string.Join(';', headers.Select(header => header.Name));
        // The empty line after the path stands for the query string; a request with a query would
        // have to sign it there.
        string request = $"{method}\n{path}\n\n{string.Concat(headers.Select(header => $"{header.Name}:{header.Value}\n"))}\n{names}\n{bodyHash}";
        string day = time[..8];
        string scope = $"{day}/{storage.Region}/{Service}/{LastPart}";
        byte[] key = Encoding.UTF8.GetBytes("AWS4" + storage.SecretKey);
        foreach (string part in new[] { day, storage.Region, Service, LastPart })
        {
            // Each result is the key for the next part, which binds the signing key to day, region
            // and service, so the order is fixed.
            key = Mac(key, part);
        }

        string signature = Convert.ToHexStringLower(Mac(key, $"{Method}\n{time}\n{scope}\n{Hash(Encoding.UTF8.GetBytes(request))}"));
        return $"{Method} Credential={storage.AccessKeyId}/{scope}, SignedHeaders={names}, Signature={signature}";
    }

    private static byte[] Mac(byte[] key, string text) => HMACSHA256.HashData(key, Encoding.UTF8.GetBytes(text));

    private static string Hash(byte[] data) => Convert.ToHexStringLower(SHA256.HashData(data));
}
