/*
 * Finds or creates the account behind a sign-in, and ties outside identities to players and
 * devices. SignIn and Bind both go through Prove, which returns a known identity, returns null for
 * an unused one or throws a Refusal; on null, Remember stores a new identity. Both then record the
 * identity for the device, which later lets that device sign in without a token. Work on the store
 * goes through the caller's transaction.
 */
using System.Security.Cryptography;
using System.Text;

namespace Kavora.Cluster;

/// <summary>Which player a device or an account at a third party signs in.</summary>
internal sealed class Accounts(IServerClock clock, PlayerTable players, PlayerValues values)
{
    public Account SignIn(Transaction transaction, Ts.LoginRequest login)
    {
        if (login.ClientID.Length == 0)
        {
            throw new Refusal(Cs.EnumErrorCode.AccountDataNull, "The sign-in names no device.");
        }

        if (login.ThirdParty == Ts.enumThirdPartyType.ThirdPartyNone)
        {
            // A guest is known by the device alone, so the first sign-in creates the account and
            // later ones find it.
            return transaction.FindGuest(login.ClientID) ?? Create(transaction, login.ClientID);
        }

        // An unused identity gets a new account with no device, even if the device already has a
        // guest. The check below decides whether the account may take the device as well.
        var identity = Prove(transaction, login) ?? Remember(transaction, login, Create(transaction, device: ""));
        transaction.WriteDeviceIdentity(login.ClientID, identity.Kind, identity.Id, clock.Now);
        var account = transaction.FindAccount(identity.Player)!;
        // An account takes the device only while it has none and the device has no guest, so an
        // existing guest is not displaced.
        if (account.Device.Length == 0 && transaction.FindGuest(login.ClientID) is null)
        {
            // Whoever takes the identity back later goes on as the device's guest.
            account.Device = login.ClientID;
        }

        return account;
    }

    /// <summary>Ties an outside account to the player. <see cref="Cs.EnumErrorCode.NoError"/> tells that it is bound.</summary>
    public Cs.EnumErrorCode Bind(Transaction transaction, Session session, Ts.LoginRequest login)
    {
        if (login.ThirdParty == Ts.enumThirdPartyType.ThirdPartyNone || login.ThirdPartyToken.Length == 0)
        {
            return Cs.EnumErrorCode.ThirdAccountBindFailed;
        }

        Identity identity;
        try
        {
            // An unused identity goes to the player of the session, where SignIn would create an
            // account.
            identity = Prove(transaction, login) ?? Remember(transaction, login, transaction.FindAccount(session.Player)!);
        }
        catch (Refusal)
        {
            // A wrong token or an empty id ends in a result code here, where the same Refusal
            // would leave SignIn.
            return Cs.EnumErrorCode.ThirdAccountBindFailed;
        }

        // This comes before the owner is compared, so the device keeps the identity even when it
        // belongs to another player and the answer is ThirdAccountBindChanged.
        transaction.WriteDeviceIdentity(session.Device, identity.Kind, identity.Id, clock.Now);
        if (identity.Player != session.Player)
        {
            return Cs.EnumErrorCode.ThirdAccountBindChanged;
        }

        values.Give(transaction.FindAccount(session.Player)!);
        return Cs.EnumErrorCode.NoError;
    }

    /// <summary>
    /// Only the tie between device and identity goes. The identity stays with its player, so a
    /// later sign-in with its token reaches the same account.
    /// </summary>
    public static void Unbind(Transaction transaction, Session session, Ts.LoginRequest login) =>
        transaction.RemoveDeviceIdentity(session.Device, (int)login.ThirdParty, login.ThirdPartyID);

    /// <summary>The outside accounts of a device. Their tokens stay here; the device itself is proof enough.</summary>
    public static Ts.MachineCodeSignInResponse OfDevice(Transaction transaction, string device)
    {
        var answer = new Ts.MachineCodeSignInResponse();
        foreach (var identity in transaction.DeviceIdentities(device))
        {
            answer.MachineCodeSignInRecord.Add(new Ts.MachineCodeSignInResponse.Types.MachineCodeSignIn
            {
                ThirdParty = (Ts.enumThirdPartyType)identity.Kind,
                ThirdPartyID = identity.Id,
                ThirdPartyToken = "NULL",
                SN = transaction.FindAccount(identity.Player)!.SerialNumber,
            });
        }

        return answer;
    }

    /// <summary>The identity that the sign-in proves, or null when nobody has used it yet.</summary>
    private static Identity? Prove(Transaction transaction, Ts.LoginRequest login)
    {
        int kind = (int)login.ThirdParty;
        var identity = transaction.FindIdentity(kind, login.ThirdPartyID);
        // Without a token the device must already hold this very identity, by kind and id;
        // otherwise the sign-in is refused, even if the identity is unknown.
        if (login.ThirdPartyToken.Length == 0)
        {
            bool ownDevice = transaction.DeviceIdentities(login.ClientID).Any(held => held.Kind == kind && held.Id == login.ThirdPartyID);
            return ownDevice ? identity : throw Unproven(login);
        }

        // With a token, an unknown identity passes as null, for the caller to remember. A known
        // one must bring a token with the same hash as the stored one.
        if (identity is not null && identity.TokenHash != Hash(login.ThirdPartyToken))
        {
            throw Unproven(login);
        }

        return identity;
    }

    /// <summary>A client that reads a refusal by Facebook lets its player choose another account.</summary>
    private static Refusal Unproven(Ts.LoginRequest login) => new(
        Cs.EnumErrorCode.AccountLoginFailed,
        login.ThirdParty == Ts.enumThirdPartyType.ThirdPartyFb
            ? """Refused by facebook: {"code":190,"error_subcode":460,"error_user_title":"The session has ended"}"""
            : "The account is not proven.");

    private static Identity Remember(Transaction transaction, Ts.LoginRequest login, Account account)
    {
        // An empty id would become one identity shared by all who send none, so it is refused
        // before anything is written.
        if (login.ThirdPartyID.Length == 0)
        {
            throw Unproven(login);
        }

        var identity = new Identity((int)login.ThirdParty, login.ThirdPartyID, account.Id, Hash(login.ThirdPartyToken));
        transaction.WriteIdentity(identity);
        return identity;
    }

    /// <summary>
    /// The token itself is not stored with the identity, only this hash as 64 hex digits; Prove
    /// compares the same form.
    /// </summary>
    private static string Hash(string token) => Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(token)));

    private Account Create(Transaction transaction, string device) => transaction.CreateAccount(device, players.StartCoins, clock.Now);
}
