using System.Security.Cryptography;

namespace Kavora.Client;

public static class Hasher
{
    /// <summary>The digest as lower-case hexadecimal text.</summary>
    public static string GetHash(HashAlgorithm hashAlgorithm, byte[] input) => Convert.ToHexStringLower(hashAlgorithm.ComputeHash(input));
}
