using Google.Protobuf;

namespace Kavora.Cluster;

/// <summary>Answers the lobby's requests, each by the name that the client gives it.</summary>
internal sealed class LobbyServer(
    Store store,
    Sessions sessions,
    AccountDeletion deletion,
    IReadOnlyDictionary<string, Func<PlayerRequest, IMessage?>> requests)
    : SignedInServer(store, sessions)
{
    private const string Prefix = "/lobby/";
    private const string DeviceSignIn = Prefix + "MACHINE_CODE_SIGNIN";

    public override bool Owns(Call call) => call.Path.StartsWith(Prefix, StringComparison.Ordinal);

    public override Answer Serve(Call call)
    {
        // Every start begins with it, so nobody can have a session yet, and whose time is over is gone before anybody signs in.
        if (call.Path == DeviceSignIn)
        {
            string device = call.Message<Ts.MachineCodeSignInRequest>().MachineCode;
            return Answer.Of(Change(transaction =>
            {
                deletion.Sweep(transaction);
                return Accounts.OfDevice(transaction, device);
            }));
        }

        return base.Serve(call);
    }

    protected override IMessage? Serve(PlayerRequest player)
    {
        string name = player.Call.Path[Prefix.Length..];
        return requests.TryGetValue(name, out var request)
            ? request(player)
            : throw new Refusal(Cs.EnumErrorCode.ProtoError, $"There is no lobby request {name}.");
    }
}
