/*
 * Signs in over HTTP as a game client does and exchanges protobuf messages with the servers.
 * SignIn makes the player and keeps the login reply, which fills Id and Token; Start first asks
 * which account is known on the device and then signs in with it. Send puts both values into the
 * headers of a request. Ask and AskInVain build on it, the one demanding success, the other a
 * refusal. Open decrypts pushed records with keys from the login reply, so it needs a completed
 * sign-in.
 */
using System.Globalization;
using System.Net;
using System.Security.Cryptography;
using System.Text;
using Google.Protobuf;
using Kavora.Cluster;

namespace Kavora.Tests.Cluster;

/// <summary>A client that knows the wire and nothing else.</summary>
internal sealed class TestPlayer : IDisposable
{
    private readonly HttpClient _http;

    /// <summary>
    /// Private, because a player made this way has no Id or Token yet; callers get theirs from
    /// SignIn or Start.
    /// </summary>
    private TestPlayer(LocalCluster cluster)
    {
        _http = new HttpClient { BaseAddress = cluster.Gateway };
    }

    public string Id { get; private set; } = "";

    /// <summary>
    /// Send reads this anew for each request, so a test may put another token in at any time.
    /// </summary>
    public string Token { get; set; } = "";

    public Ts.HTTPLoginResponse Login { get; private set; } = new();

    /// <summary>
    /// The status is not looked at: the body is parsed whatever it is, and where it holds no
    /// Player, Id and Token are empty.
    /// </summary>
    public static async Task<TestPlayer> SignIn(LocalCluster cluster, Ts.LoginRequest? login = null, RSA? key = null)
    {
        var player = new TestPlayer(cluster);
        // Sign-ins without a login of their own share one ClientID on a cluster.
        byte[] data = (login ?? new Ts.LoginRequest { ClientID = "device" }).ToByteArray();
        var request = new HttpRequestMessage(HttpMethod.Post, "/login");
        if (key is null)
        {
            request.Headers.Add("X-Login-Request-Ignore-RSA", "true");
        }
        else
        {
            using var server = RSA.Create();
            server.ImportFromPem(cluster.PublicKey);
            // PKCS #1 padding takes 11 bytes of the block, so a 2048-bit key leaves room for a
            // login of at most 245 bytes.
            data = server.Encrypt(data, RSAEncryptionPadding.Pkcs1);
            // Only the public half is sent. Its PEM text has line breaks, which a header cannot
            // carry, hence the Base64 around it.
            byte[] pem = Encoding.ASCII.GetBytes(key.ExportSubjectPublicKeyInfoPem());
            request.Headers.Add("X-Client-Public-Key", Convert.ToBase64String(pem));
        }

        request.Headers.Add("X-Login-Request", Convert.ToBase64String(data));
        using var answer = await player._http.SendAsync(request);
        player.Login = Ts.HTTPLoginResponse.Parser.ParseFrom(await answer.Content.ReadAsByteArrayAsync());
        player.Id = player.Login.Player?.ID ?? "";
        player.Token = player.Login.Player?.AccessToken ?? "";
        return player;
    }

    /// <summary>Signs in as a program does that has just been started: it knows its device and asks who signs in there.</summary>
    public static async Task<TestPlayer> Start(LocalCluster cluster, string device)
    {
        // Not signed in: the question goes out with an empty Id and Token, and this player is gone
        // when the method ends.
        using var program = new TestPlayer(cluster);
        var known = await program.Ask<Ts.MachineCodeSignInResponse>("/lobby/MACHINE_CODE_SIGNIN", new Ts.MachineCodeSignInRequest { MachineCode = device });
        var login = new Ts.LoginRequest { ClientID = device };
        // With several accounts the first is taken; with none, the login names the device alone.
        if (known.MachineCodeSignInRecord.FirstOrDefault() is { } account)
        {
            login.ThirdParty = account.ThirdParty;
            login.ThirdPartyID = account.ThirdPartyID;
        }

        return await SignIn(cluster, login);
    }

    public async Task<(HttpStatusCode Status, byte[] Body)> Send(string path, byte[] body, string requestId = "")
    {
        using var request = new HttpRequestMessage(HttpMethod.Post, path) { Content = new ByteArrayContent(body) };
        request.Headers.Add("X-Access-Token", Token);
        request.Headers.Add("X-Player-ID", Id);
        request.Headers.Add("X-Request-ID", requestId);
        using var answer = await _http.SendAsync(request);
        return (answer.StatusCode, await answer.Content.ReadAsByteArrayAsync());
    }

    public async Task<T> Ask<T>(string path, IMessage? message = null, string requestId = "")
        where T : IMessage<T>, new()
    {
        // No message becomes an empty body, which protobuf reads as a message with all fields at
        // their defaults.
        var (status, body) = await Send(path, message?.ToByteArray() ?? [], requestId);
        Assert.True(status == HttpStatusCode.OK, $"{path}: {status} {Encoding.UTF8.GetString(body)}");
        return new MessageParser<T>(() => new T()).ParseFrom(body);
    }

    public async Task<Cs.EnumErrorCode> AskInVain(string path, IMessage message)
    {
        var (status, body) = await Send(path, message.ToByteArray());
        Assert.Equal(HttpStatusCode.BadRequest, status);
        return Cs.ErrorResponse.Parser.ParseFrom(body).ErrorCode;
    }

    public Task<Gs.APIEntryResponse> Enter(int machine)
    {
        return Ask<Gs.APIEntryResponse>("/game/entry", new Gs.APIEntryRequest { SlotType = (Gs.EnumSlotType)machine });
    }

    public Task<Gs.APISpinResponse> Spin(int machine, string requestId = "", int bet = 1)
    {
        return Ask<Gs.APISpinResponse>("/game/spin", SpinRequest(machine, bet), requestId);
    }

    public Task<Gs.APICollectResponse> Collect(int machine, string requestId = "")
    {
        var request = new Gs.APICollectRequest { SlotType = (Gs.EnumSlotType)machine };
        return Ask<Gs.APICollectResponse>("/game/collect", request, requestId);
    }

    /// <summary>None where nothing waits.</summary>
    public async Task<Gs.APICollectResponse?> CollectWhatWaits(int machine)
    {
        // Sent without Ask, which would fail the test on a refusal; here one kind of refusal is a
        // valid answer.
        var (status, body) = await Send("/game/collect", new Gs.APICollectRequest { SlotType = (Gs.EnumSlotType)machine }.ToByteArray());
        if (status == HttpStatusCode.OK)
        {
            return Gs.APICollectResponse.Parser.ParseFrom(body);
        }

        Assert.Equal(Cs.EnumErrorCode.MachineCollectGameEmpty, Cs.ErrorResponse.Parser.ParseFrom(body).ErrorCode);
        return null;
    }

    /// <summary>The number of the order, as receipts name it.</summary>
    public async Task<string> Order(Ts.EnumIAPShopType shop, uint package, string product)
    {
        var wanted = new Ts.PlayerOrderShopItem { ShopType = shop, PackageID = package, PackageName = product };
        return $"{(await Ask<Ts.OrderShopItemResponse>("/lobby/ORDER_SHOP_ITEM", wanted)).ShopItemSN}";
    }

    /// <summary>
    /// The transaction is derived from the order, "17" giving "t17", so paying an order twice
    /// repeats the same transaction.
    /// </summary>
    public Task<Ts.PlayerIAPResult> Pay(string order) =>
        Ask<Ts.PlayerIAPResult>("/lobby/BUY_IAP", new Ts.PlayerIAPReceipt { TransactionID = "t" + order, Payload = order });

    /// <summary>Opens a pushed record with the session key, as clients do.</summary>
    public T Open<T>(Ts.Request pushed)
        where T : IMessage<T>, new()
    {
        var session = Ts.LoginResponse.Parser.ParseFrom(Login.LoginData);
        using var aes = Aes.Create();
        aes.Key = Convert.FromBase64String(session.AESKey);
        // The body opens with as many bytes as the key is long, and they are skipped: with a
        // 32-byte key the cipher text starts at offset 32. The IV comes from the login, not from
        // here.
        var cipher = pushed.Body.Span[aes.Key.Length..];
        return new MessageParser<T>(() => new T()).ParseFrom(aes.DecryptCbc(cipher, Convert.FromBase64String(session.AESIV)));
    }

    public static Gs.APISpinRequest SpinRequest(int machine, int bet = 1) => new()
    {
        SlotType = (Gs.EnumSlotType)machine,
        BetLevel = bet,
    };

    /// <summary>
    /// The default style allows thousands separators, so "123,456" from a label gives 123456; an
    /// empty text throws.
    /// </summary>
    public static decimal Coins(string text) => decimal.Parse(text, CultureInfo.InvariantCulture);

    public void Dispose() => _http.Dispose();
}
