using System.Security.Cryptography;

namespace Kavora.Cluster;

/// <summary>The gateway's RSA pair, made at the first start and readable by its owner alone.</summary>
internal sealed class ServerKey : IDisposable
{
    private const int Bits = 2048;

    private readonly Lazy<RSA> _rsa;

    public ServerKey(string dataDir)
    {
        var file = Path.Combine(dataDir, "gateway-key.pem");
        _rsa = new Lazy<RSA>(() => Load(file));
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
        var rsa = RSA.Create(Bits);
        if (File.Exists(file))
        {
            rsa.ImportFromPem(File.ReadAllText(file));
            return rsa;
        }

        // Whole or not at all: a program that is ended meanwhile must find its key or none.
        var fresh = file + ".new";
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
}
