using System.Security.Cryptography;
using System.Text;

namespace Kavora.Client;

/// <summary>
/// A patch file is "HPATCH1\n", the signature of the rest (64 bytes, ECDSA P-256 over SHA-256), then a script module. What the module
/// exports takes the place of the <see cref="PatchPoints"/> of the same names; it carries no machine code.
/// </summary>
public static class PatchRuntime
{
    private const int SignatureLength = 64;

    private static ReadOnlySpan<byte> Magic => "HPATCH1\n"u8;

    /// <summary>The signature is checked at every load, also of the cached file. An unknown name refuses the whole patch.</summary>
    public static void Load(Stream patch)
    {
        using var copy = new MemoryStream();
        patch.CopyTo(copy);
        byte[] all = copy.ToArray();
        int start = Magic.Length + SignatureLength;
        if (all.Length < start || !all.AsSpan(0, Magic.Length).SequenceEqual(Magic))
        {
            throw new InvalidDataException("this is no patch file");
        }

        CheckSignature(App.Profile.Deployment.PatchPublicKey, all.AsSpan(start), all.AsSpan(Magic.Length, SignatureLength));
        // Modules run once, so that each patch needs a name of its own.
        string module = $"patch-{Convert.ToHexStringLower(SHA256.HashData(all))}.js";
        HotfixManager.AddJs(module, module, Encoding.UTF8.GetString(all.AsSpan(start)));
        string[] names = HotfixManager.JsEnv!.Eval<string[]>($"Object.keys(require('{module}'))", "patch");
        if (Array.Find(names, name => PatchPoints.Find(name) is null) is { } unknown)
        {
            throw new MissingMethodException($"the patch replaces {unknown}, which nothing offers");
        }

        if (!HotfixManager.JsEnv.Eval<bool>($"Object.values(require('{module}')).every(point => typeof point === 'function')", "patch"))
        {
            throw new InvalidDataException("the patch exports something that is no function");
        }

        foreach (string name in names)
        {
            PatchPoints.Find(name)!($"require('{module}')['{name}']");
        }
    }

    internal static void CheckSignature(string publicKey, ReadOnlySpan<byte> data, ReadOnlySpan<byte> signature)
    {
        if (publicKey.Length == 0)
        {
            throw new CryptographicException("this build has no key to check the signature with");
        }

        using var key = ECDsa.Create();
        key.ImportSubjectPublicKeyInfo(Convert.FromBase64String(publicKey), out _);
        if (!key.VerifyData(data, signature, HashAlgorithmName.SHA256))
        {
            throw new CryptographicException("the signature does not match");
        }
    }
}
