using System.Diagnostics;
using System.Globalization;
using System.Security.Cryptography;
using PlatformRSA = System.Security.Cryptography.RSA;

namespace Kavora.Client;

/// <summary>An RSA key, whole or public only, with the paddings and texts that the servers understand.</summary>
public sealed partial class RSA : IDisposable
{
    private const int Bits = 2048;

    private PlatformRSA? _rsa;

    private RSA(PlatformRSA? rsa) => _rsa = rsa;

    public string PrivateXml => _rsa!.ToXmlString(true);

    /// <summary>The key is worked out inside the call and not at its first use.</summary>
    public static RSA Generate()
    {
        App.World.Log.Info("Generate RSA ...");
        long start = Stopwatch.GetTimestamp();
        var rsa = Create();
        App.World.Log.Info($"Generate RSA OK. spend {Spent(start)} ms");
        return new RSA(rsa);
    }

    /// <summary>Makes a pair that stays on this machine under a name.</summary>
    public static RSA Persist(string containerName)
    {
        long start = Stopwatch.GetTimestamp();
        var rsa = new RSA(Create());
        ProtectedStore.Set(containerName, rsa.PrivateXml);
        App.World.Log.Error($"Generate RSA OK. spend {Spent(start)} ms");
        return rsa;
    }

    public static void Delete(string containerName)
    {
        ProtectedStore.Remove(containerName);
        App.World.Log.Info("RSA deleted From KeyContainer");
    }

    public static RSA From(byte[] modulus, byte[] exponent) => new(PlatformRSA.Create(new RSAParameters { Modulus = modulus, Exponent = exponent }));

    public static RSA From(string modulus, string exponent) => From(Convert.FromBase64String(modulus), Convert.FromBase64String(exponent));

    public static RSA From(string xmlString)
    {
        var rsa = PlatformRSA.Create();
        try
        {
            rsa.FromXmlString(xmlString);
            return new RSA(rsa);
        }
        catch
        {
            rsa.Dispose();
            throw;
        }
    }

    /// <summary>Holds no key when the text is none; then everything that needs it fails.</summary>
    public static RSA FromPEM(string pem) => new(ImportPublicKey(pem));

    public static PlatformRSA? ImportPublicKey(string pem)
    {
        try
        {
            using var read = PlatformRSA.Create();
            read.ImportFromPem(pem);
            return PlatformRSA.Create(read.ExportParameters(false));
        }
        catch (Exception error) when (error is ArgumentException or CryptographicException)
        {
            App.World.Log.Error("Import RSA Pub From PEM Fail.\n" + error.Message);
            App.World.Log.Exception(error);
            return null;
        }
    }

    /// <summary>The public key in its XML form.</summary>
    public string GetPulicKey() => _rsa!.ToXmlString(false);

    /// <summary>Encrypts at most 245 bytes; none when it fails. The input never goes to the log.</summary>
    public byte[]? Encrypt(byte[] data)
    {
        try
        {
            return (_rsa ?? throw new CryptographicException("there is no key")).Encrypt(data, RSAEncryptionPadding.Pkcs1);
        }
        catch (CryptographicException error)
        {
            App.World.Log.Error("Encrypt Fail.");
            App.World.Log.Exception(error);
            return null;
        }
    }

    public bool Decrypt(byte[] data, out byte[]? decrypted)
    {
        try
        {
            decrypted = (_rsa ?? throw new CryptographicException("there is no key")).Decrypt(data, RSAEncryptionPadding.Pkcs1);
            return true;
        }
        catch (CryptographicException error)
        {
            DecryptFailure.Log(data, error);
            decrypted = null;
            return false;
        }
    }

    public void Dispose()
    {
        App.World.Log.Info("Dispose RSA");
        _rsa?.Dispose();
        _rsa = null;
    }

    private static PlatformRSA Create()
    {
        var rsa = PlatformRSA.Create(Bits);
        _ = rsa.ExportParameters(false);
        return rsa;
    }

    private static string Spent(long start) => Stopwatch.GetElapsedTime(start).TotalMilliseconds.ToString(CultureInfo.InvariantCulture);
}
