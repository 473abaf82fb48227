using System.Security.Cryptography;

namespace Kavora.Bake;

/// <summary>The maker's key (ECDSA P-256), with which scripts and patches are signed. Clients get its public half in their settings.</summary>
public sealed class Signer : IDisposable
{
    private readonly ECDsa _key = ECDsa.Create(ECCurve.NamedCurves.nistP256);

    /// <summary>A key file that is not there is made, readable by its owner alone.</summary>
    public Signer(string file)
    {
        try
        {
            if (File.Exists(file))
            {
                _key.ImportFromPem(File.ReadAllText(file));
            }
            else
            {
                Save(file);
            }
        }
        catch (Exception error) when (error is ArgumentException or CryptographicException or IOException or UnauthorizedAccessException)
        {
            throw new BakeException(file, $"cannot be used as a key: {error.Message}");
        }
    }

    public string PublicKey => Convert.ToBase64String(_key.ExportSubjectPublicKeyInfo());

    public byte[] Sign(byte[] data) => _key.SignData(data, HashAlgorithmName.SHA256);

    /// <summary>Writes the patch file of a script module beside it and returns its name.</summary>
    public string WritePatch(string source)
    {
        byte[] script = File.Exists(source) ? File.ReadAllBytes(source) : throw new BakeException(source, "file is missing");
        string file = Path.ChangeExtension(source, ".bytes");
        File.WriteAllBytes(file, [.. "HPATCH1\n"u8, .. Sign(script), .. script]);
        return file;
    }

    public void Dispose() => _key.Dispose();

    private void Save(string file)
    {
        var options = new FileStreamOptions { Mode = FileMode.CreateNew, Access = FileAccess.Write };
        if (!OperatingSystem.IsWindows())
        {
            options.UnixCreateMode = UnixFileMode.UserRead | UnixFileMode.UserWrite;
        }

        using var writer = new StreamWriter(file, options);
        writer.Write(_key.ExportPkcs8PrivateKeyPem());
    }
}
