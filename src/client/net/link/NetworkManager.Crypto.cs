namespace Kavora.Client;

/// <summary>The session's keys, and the records that travel under them.</summary>
public partial class NetworkManager
{
    /// <summary>Bytes of the session key, 0 before the first sign-in.</summary>
    private int _aesLength;
    private bool _isCryptoInit;
    private Crypto? _crypto;
    private Exception? _cryptoFailure;

    /// <summary>Makes or loads this machine's keys. What goes wrong ends the sign-in that waits for them.</summary>
    public async void CryptoInit()
    {
        _isCryptoInit = false;
        _cryptoFailure = null;
        _crypto = new Crypto();
        try
        {
            await _crypto.Init();
            _isCryptoInit = true;
            World.Log.Info("CryptoInit OK");
        }
        catch (Exception error)
        {
            _cryptoFailure = error;
            World.Log.Exception(error, this);
        }
    }

    /// <summary>Opens a record. The login record also brings the key for all others.</summary>
    public bool Decrypt(Ts.Request request, out byte[]? decrypted)
    {
        byte[] body = request.Body.ToByteArray();
        if (request.Command != Ts.EnumRequestCmd.CommandLogin)
        {
            return AesDecrypt(body, out decrypted);
        }

        decrypted = body;
        if (NetworkConfig.IsUseRsa && !_crypto!.DecryptRSA(body, out decrypted))
        {
            return false;
        }

        var login = Ts.LoginResponse.Parser.ParseFrom(decrypted);
        _aesLength = Convert.FromBase64String(login.AESKey).Length;
        _crypto!.ImportAES(login.AESKey, login.AESIV);
        return true;
    }

    /// <summary>In front of the ciphertext stand as many bytes as the key has, which nobody reads.</summary>
    public bool AesDecrypt(byte[]? body, out byte[]? decrypted)
    {
        decrypted = null;
        if (body is null or [])
        {
            return true;
        }

        if (body.Length < _aesLength)
        {
            World.Log.Error($"[AesDecrypt] {body.Length} < {_aesLength}");
            return false;
        }

        return _crypto!.DecryptAES(body[_aesLength..], out decrypted);
    }
}
