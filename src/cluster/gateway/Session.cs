using System.Security.Cryptography;
using System.Text;
using Google.Protobuf;

namespace Kavora.Cluster;

/// <summary>One signed-in client: its token and the key under which pushed records travel.</summary>
internal sealed class Session
{
    private const int KeyLength = 32;
    private const int VectorLength = 16;

    private readonly byte[] _key = RandomNumberGenerator.GetBytes(KeyLength);
    private readonly byte[] _vector = RandomNumberGenerator.GetBytes(VectorLength);
    private readonly byte[] _token;
    private long _latest;

    public Session(string player, string device, string request)
    {
        Player = player;
        Device = device;
        Request = request;
        Token = Convert.ToBase64String(RandomNumberGenerator.GetBytes(KeyLength));
        _token = Encoding.ASCII.GetBytes(Token);
    }

    public string Player { get; }

    public string Device { get; }

    /// <summary>The id of the sign-in request; the same id again is the same attempt.</summary>
    public string Request { get; }

    public string Token { get; }

    /// <summary>When the day ends of which this client was last told; none before it enters the lobby.</summary>
    public DateTimeOffset? DayEnds { get; private set; }

    /// <summary>
    /// This moment, or a later one of which the client was told before the clock was put back: what it still shows as ready is paid, until it has
    /// asked anew for all that there is.
    /// </summary>
    public long TimeOfClient(long now) => Math.Max(now, _latest);

    /// <summary>Notes that the client is told this time, in Unix seconds, and answers it.</summary>
    public long TellTime(long now)
    {
        _latest = TimeOfClient(now);
        return now;
    }

    public void TellAll(DateTimeOffset? dayEnds, long now) => (DayEnds, _latest) = (dayEnds, now);

    public bool Holds(string token) => CryptographicOperations.FixedTimeEquals(_token, Encoding.ASCII.GetBytes(token));

    public Ts.LoginResponse LoginData() => new()
    {
        AESKey = Convert.ToBase64String(_key),
        AESIV = Convert.ToBase64String(_vector),
        PlayerID = Player,
    };

    /// <summary>A record to travel in a pop list.</summary>
    public Ts.Request Push(Ts.EnumRequestCmd command, IMessage record)
    {
        using var aes = Aes.Create();
        aes.Key = _key;
        byte[] cipher = aes.EncryptCbc(record.ToByteArray(), _vector);

        // Readers skip as many leading bytes as the key has.
        byte[] body = new byte[KeyLength + cipher.Length];
        RandomNumberGenerator.Fill(body.AsSpan(0, KeyLength));
        cipher.CopyTo(body, KeyLength);
        return new Ts.Request { Command = command, Body = ByteString.CopyFrom(body) };
    }
}
