using System.Security.Cryptography;

namespace Kavora.Cluster;

/// <summary>The gateway's RSA pair, made at the first start and readable by its owner alone.</summary>
internal sealed class ServerKey : IDisposable
{
    const int Bits = 2048;

    readonly Lazy<RSA> m_rsa;

    public ServerKey(string dataDir)
    {
        var file = Path.Combine(dataDir, "gateway-key.pem");
        m_rsa = new Lazy<RSA>(() => Load(file));
    }

    public string PublicPem => m_rsa.Value.ExportSubjectPublicKeyInfoPem();

    public byte[] Decrypt(byte[] data) => m_rsa.Value.Decrypt(data, RSAEncryptionPadding.Pkcs1);

    public void Dispose()
    {
        if (m_rsa.IsValueCreated)
        {
            m_rsa.Value.Dispose();
        }
    }

    static RSA Load(string file)
    {
        var rsa = RSA.Create(Bits);
        if (File.Exists(file))
        {
            rsa.ImportFromPem(File.ReadAllText(file));
            return rsa;
        }

        var options = new FileStreamOptions { Mode = FileMode.CreateNew, Access = FileAccess.Write };
        if (!OperatingSystem.IsWindows())
        {
            options.UnixCreateMode = UnixFileMode.UserRead | UnixFileMode.UserWrite;
        }

        using var writer = new StreamWriter(file, options);
        writer.Write(rsa.ExportPkcs8PrivateKeyPem());
        return rsa;
    }
}
