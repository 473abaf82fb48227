using System.Security.Cryptography;

namespace Kavora.Cluster;

/// <summary>The gateway's RSA pair, readable by its owner alone. It is made at the first start, and anew when it cannot be read.</summary>
internal sealed class ServerKey : IDisposable
{
    private const int Bits = 2048;

    private readonly Lazy<RSA> _rsa;

    public ServerKey(string dataDir)
    {
        string file = Path.Combine(dataDir, "gateway-key.pem");
        _rsa = new Lazy<RSA>(() => Load(file));

        // Making one takes long and waits until it is needed; reading one needs not wait.
        if (File.Exists(file))
        {
            _ = Task.Run(() => _rsa.Value);
        }
    }

    public string PublicPem => _rsa.Value.ExportSubjectPublicKeyInfoPem();

    public byte[] Decrypt(byte[] data) => _rsa.Value.Decrypt(data, RSAEncryptionPadding.Pkcs1);

    public void Dispose()
    {
        if (_rsa.IsValueCreated)
        {
            _rsa.Value.Dispose();
        }
    }

    private static RSA Load(string file)
    {
        if (Read(file) is { } kept)
        {
            return kept;
        }

        var rsa = RSA.Create(Bits);

        // Whole or not at all: a program that is ended meanwhile must find its key or none.
        string fresh = file + ".new";
        var options = new FileStreamOptions { Mode = FileMode.Create, Access = FileAccess.Write };
        if (!OperatingSystem.IsWindows())
        {
            options.UnixCreateMode = UnixFileMode.UserRead | UnixFileMode.UserWrite;
        }

        using (var writer = new StreamWriter(fresh, options))
        {
            writer.Write(rsa.ExportPkcs8PrivateKeyPem());
        }

        File.Move(fresh, file, true);
        return rsa;
    }

    private static RSA? Read(string file)
    {
        var rsa = RSA.Create();
        try
        {
            rsa.ImportFromPem(File.ReadAllText(file));
            return rsa;
        }
        catch (Exception error) when (error is FileNotFoundException or ArgumentException or CryptographicException)
        {
            rsa.Dispose();
            return null;
        }
    }
}
