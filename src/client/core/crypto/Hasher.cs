/*
 * A text is hashed as its UTF-8 bytes, and each digest byte becomes two digits. The caller chooses
 * the algorithm object and remains its owner.
 */
using System.Security.Cryptography;
using System.Text;

namespace Kavora.Client;

/// <summary>Digests as lower-case hexadecimal text.</summary>
public static class Hasher
{
    public static string GetHash(HashAlgorithm hashAlgorithm, string input) => GetHash(hashAlgorithm, Encoding.UTF8.GetBytes(input));

    public static string GetHash(HashAlgorithm hashAlgorithm, byte[] input) => Convert.ToHexStringLower(hashAlgorithm.ComputeHash(input));
}
