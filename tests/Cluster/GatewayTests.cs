/*
 * Checks who gets a session at the gateway and for how long it holds. Each test starts its own
 * servers, signs players in by device or by an outside account, and compares the ids that come
 * back: the same id means the same account, an empty one a refused sign-in. The last test makes
 * the sign-in itself fail or wait by way of Faults and the servers' clock.
 */
using System.Net;
using System.Security.Cryptography;
using Google.Protobuf;
using Kavora.Cluster;

namespace Kavora.Tests.Cluster;

public class GatewayTests
{
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public async Task A_guest_signs_in_and_enters_the_lobby(bool withRsa)
    {
        await using var servers = new TestServers();
        using var key = withRsa ? RSA.Create(2048) : null;
        using var player = await TestPlayer.SignIn(servers.Now, key: key);

        byte[] data = player.Login.LoginData.ToByteArray();
        // Without a key the Decrypt call gives null and the login data is read as it came; with
        // one it has to be decrypted first.
        var session = Ts.LoginResponse.Parser.ParseFrom(key?.Decrypt(data, RSAEncryptionPadding.Pkcs1) ?? data);
        // 32 bytes are the length of an AES-256 key.
        Assert.Equal(32, Convert.FromBase64String(session.AESKey).Length);
        Assert.Equal(player.Id, session.PlayerID);

        var lobby = await player.Ask<Ts.EnterLobbyResponse>("/lobby/ENTER");
        Assert.Equal(servers.Now.Balance(player.Id), TestPlayer.Coins(lobby.Player.Coins));
        Assert.Contains(lobby.SlotSet.List, slot => slot.SlotName == "Pelloran Vault" && slot.UnlockLV == 1);

        // The player is still signed in, so the 401 can only come from the changed token.
        player.Token = "wrong";
        var (status, _) = await player.Send("/lobby/ENTER", []);
        Assert.Equal(HttpStatusCode.Unauthorized, status);
    }

    [Fact]
    public async Task A_second_sign_in_ends_the_first_one()
    {
        await using var servers = new TestServers();
        using var first = await TestPlayer.SignIn(servers.Now);
        using var second = await TestPlayer.SignIn(servers.Now);
        // Both sign-ins use the same default login and so reach one account, which keeps only the
        // newer session.
        Assert.Equal(first.Id, second.Id);
        Assert.Equal(HttpStatusCode.OK, (await second.Send("/lobby/ENTER", [])).Status);
        Assert.Equal(HttpStatusCode.Unauthorized, (await first.Send("/lobby/ENTER", [])).Status);
    }

    [Fact]
    public async Task An_outside_account_opens_only_for_its_token_or_its_device()
    {
        var facebook = new Ts.LoginRequest
        {
            ClientID = "phone",
            ThirdParty = Ts.enumThirdPartyType.ThirdPartyFb,
            ThirdPartyID = "someone",
            ThirdPartyToken = "secret",
        };
        await using var servers = new TestServers();
        using var guest = await TestPlayer.SignIn(servers.Now, new Ts.LoginRequest { ClientID = "phone" });
        // AskInVain hands back the error code of the answer, so NoError means that the binding
        // went through.
        Assert.Equal(Cs.EnumErrorCode.NoError, await guest.AskInVain("/lobby/BIND_THIRD_PARTY", facebook));

        // The neighbour has an outside account of the same kind, which shows that being known with
        // one account does not open another.
        var other = new Ts.LoginRequest { ClientID = "neighbour", ThirdParty = facebook.ThirdParty, ThirdPartyID = "other", ThirdPartyToken = "own" };
        using var neighbour = await TestPlayer.SignIn(servers.Now, other);
        var cases = new (string Device, string Token, bool Opens)[]
        {
            ("phone", "", true),
            ("other", "secret", true),
            ("stranger", "", false),
            ("neighbour", "", false),
            ("stranger", "guessed", false),
        };
        foreach (var (device, token, opens) in cases)
        {
            // Each case changes a copy, so the bound account's own id and token stay the same for
            // the next one.
            var login = facebook.Clone();
            login.ClientID = device;
            login.ThirdPartyToken = token;
            using var player = await TestPlayer.SignIn(servers.Now, login);
            // A refusal has an empty id and an error, yet it still tells the server's time.
            Assert.Equal(opens ? guest.Id : "", player.Id);
            Assert.Equal(opens, player.Login.Error is null);
            Assert.NotEqual(0, player.Login.ServerTimestamp);
        }

        var request = new Ts.MachineCodeSignInRequest { MachineCode = "phone" };
        var (_, known) = await guest.Send("/lobby/MACHINE_CODE_SIGNIN", request.ToByteArray());
        var record = Assert.Single(Ts.MachineCodeSignInResponse.Parser.ParseFrom(known).MachineCodeSignInRecord);
        // The device learns which account it knows, but the token is replaced by the text NULL and
        // the secret stays out of the answer.
        Assert.Equal(("someone", "NULL"), (record.ThirdPartyID, record.ThirdPartyToken));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public async Task An_account_that_began_outside_stays_without_its_proof_unless_the_device_has_a_guest(bool hasGuest)
    {
        await using var servers = new TestServers();
        // With a guest the device has an account of its own to fall back on after the outside one
        // is logged out.
        using var guest = hasGuest ? await TestPlayer.Start(servers.Now, "phone") : null;
        var apple = new Ts.LoginRequest { ClientID = "phone", ThirdParty = Ts.enumThirdPartyType.ThirdPartyApple, ThirdPartyID = "ann", ThirdPartyToken = "secret" };
        using var player = await TestPlayer.SignIn(servers.Now, apple);
        await player.Send("/lobby/LOGIN_OUT_THIRD_PARTY", apple.ToByteArray());
        using var after = await TestPlayer.Start(servers.Now, "phone");
        // Without a guest the id is null and the outside account itself is expected to open for
        // the device alone.
        Assert.Equal(guest?.Id ?? player.Id, after.Id);
    }

    [Fact]
    public async Task A_refused_sign_in_is_told_and_a_late_one_waits_for_the_clock()
    {
        await using var servers = new TestServers();
        servers.Now.Faults.On(Faults.Refused, "/login");
        using var refused = await TestPlayer.SignIn(servers.Now);
        Assert.Equal(Cs.EnumErrorCode.ServerRequestBusy, refused.Login.Error.Code);

        servers.Now.Faults.On(Faults.Late, "/login", seconds: 10);
        var late = TestPlayer.SignIn(servers.Now);
        // The clock may move only once the request is held. Moved earlier, the ten seconds would
        // start from the new time and the sign-in would never be let go.
        while (servers.Now.Faults.Held == 0)
        {
            await Task.Delay(1);
        }

        Assert.False(late.IsCompleted);
        servers.Clock.Now += TimeSpan.FromSeconds(10);
        using var player = await late;
        Assert.NotEmpty(player.Id);
    }
}
