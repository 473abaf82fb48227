using System.Security.Cryptography;
using System.Text;

namespace Kavora.Protocol;

/// <summary>How a request to the object storage proves that its sender knows the secret, which never travels.</summary>
public static class StorageSignature
{
    public const string Header = "X-Storage-Signature";
    public const string KeyIdHeader = "X-Storage-Key-Id";
    public const string RegionHeader = "X-Storage-Region";

    /// <summary>The bucket of the local servers.</summary>
    public const string LocalBucket = "testers";

    /// <param name="secret">The secret key.</param>
    /// <param name="method">GET or PUT.</param>
    /// <param name="path">Bucket and key, each after a "/", not escaped.</param>
    /// <param name="body">Empty for a GET.</param>
    public static string Of(string secret, string method, string path, byte[] body) => Convert.ToHexStringLower(
        HMACSHA256.HashData(Encoding.UTF8.GetBytes(secret), Encoding.UTF8.GetBytes($"{method}\n{path}\n{Convert.ToHexStringLower(SHA256.HashData(body))}")));
}
