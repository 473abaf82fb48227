/*
 * Wraps one platform AES object that holds key and vector until Dispose. Generate makes a new key
 * and From takes an existing one. Encrypt and Decrypt log a cryptographic failure and report it
 * through their result. After Dispose the field is null, and using the key throws a
 * NullReferenceException.
 */
using System.Security.Cryptography;

namespace Kavora.Client;

/// <summary>A session key: CBC with PKCS#7 padding under one vector.</summary>
public sealed class AES : IDisposable
{
    private const int Bits = 128;

    private Aes? _aes;

    private AES(Aes aes) => _aes = aes;

    public byte[] Key => _aes!.Key;

    public byte[] IV => _aes!.IV;

    public static AES Generate()
    {
        App.World.Log.Info("Generate AES ...");
        var aes = Aes.Create();
        aes.KeySize = Bits;
        // Only the key is made here; the platform creates a random vector when IV is first read.
        aes.GenerateKey();
        App.World.Log.Info("Generate AES OK");
        return new AES(aes);
    }

    public static AES From(byte[] key, byte[] iv)
    {
        var aes = Aes.Create();
        // A key must have 16, 24 or 32 bytes and a vector 16; other lengths throw to the caller.
        aes.Key = key;
        aes.IV = iv;
        return new AES(aes);
    }

    public static AES From(string key, string iv) => From(Convert.FromBase64String(key), Convert.FromBase64String(iv));

    /// <summary>The encrypted bytes; none when it fails. The input never goes to the log.</summary>
    public byte[]? Encrypt(byte[] data)
    {
        try
        {
            return _aes!.EncryptCbc(data, _aes.IV);
        }
        catch (CryptographicException error)
        {
            App.World.Log.Error("Encrypt Fail.");
            App.World.Log.Exception(error);
            return null;
        }
    }

    /// <summary>
    /// False comes with null, for example when the length is no multiple of 16 or the padding does
    /// not fit.
    /// </summary>
    public bool Decrypt(byte[] data, out byte[]? decrypted)
    {
        try
        {
            decrypted = _aes!.DecryptCbc(data, _aes.IV);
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
        App.World.Log.Info("Dispose AES");
        _aes?.Dispose();
        _aes = null;
    }
}
