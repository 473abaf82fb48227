/*
 * Init provides two RSA keys: this machine's pair, loaded or else generated and stored at once,
 * and the server's public key from the deployment profile. ImportAES adds the session key later
 * and may replace it. The other methods pass their bytes on to these keys: the RSA ones need their
 * key to be present, while DecryptAES reports a missing one by returning false.
 */
namespace Kavora.Client;

/// <summary>The keys of a session: this machine's own pair, the server's public key, and the key that the sign-in brings.</summary>
public sealed class Crypto : IDisposable
{
    private const string EntryName = "RSAClient";

    public bool IsInit { get; private set; }

    public RSA? client { get; private set; }

    public RSA? server { get; private set; }

    public AES? aes { get; private set; }

    /// <summary>The pair is made once for each installation, away from the main thread.</summary>
    public async Task Init()
    {
        if (!LoadRSA())
        {
            client = await App.World.Work(RSA.Generate);
            SaveRSA();
        }

        // A text that is no key does not throw here: FromPEM logs it and returns an object without
        // a key, and EncryptRSA then returns null.
        server = RSA.FromPEM(App.Profile.Deployment.GatewayPublicKey);
        IsInit = true;
    }

    public void SaveRSA()
    {
        if (client is not null)
        {
            ProtectedStore.Set(EntryName, client.PrivateXml);
        }
    }

    /// <summary>A stored pair that cannot be read counts as missing.</summary>
    public bool LoadRSA()
    {
        string xml = ProtectedStore.Get(EntryName);
        try
        {
            // The store gives an empty text for a missing entry, so a first run ends up with null
            // and no warning.
            client = xml.Length > 0 ? RSA.From(xml) : null;
        }
        catch (Exception error) when (error is System.Security.Cryptography.CryptographicException or FormatException or ArgumentException)
        {
            App.World.Log.Warning("the stored RSA keys cannot be read: " + error.Message);
        }

        if (client is null)
        {
            App.World.Log.Info("RSA Not Found");
        }

        return client is not null;
    }

    public string ExportPublicKeyPEM() => client!.ExportPublicKeyPEM();

    public byte[]? EncryptRSA(byte[] data) => server!.Encrypt(data);

    public bool DecryptRSA(byte[] data, out byte[]? decrypted) => client!.Decrypt(data, out decrypted);

    public void ImportAES(string key, string iv)
    {
        // The new key is built before the old one is disposed. If the texts are not valid Base64,
        // From throws and the current key stays in use.
        var before = aes;
        aes = AES.From(key, iv);
        before?.Dispose();
    }

    public bool DecryptAES(byte[] data, out byte[]? decrypted)
    {
        if (aes is not null)
        {
            return aes.Decrypt(data, out decrypted);
        }

        decrypted = null;
        App.World.Log.Error("AES Not Import");
        return false;
    }

    public void Dispose()
    {
        App.World.Log.Info("Dispose Crypto");
        client?.Dispose();
        server?.Dispose();
        aes?.Dispose();
        client = null;
        server = null;
        aes = null;
    }
}
