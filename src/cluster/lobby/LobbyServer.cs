using Google.Protobuf;

namespace Kavora.Cluster;

/// <summary>Answers the lobby's requests, each by the name that the client gives it.</summary>
internal sealed class LobbyServer : SignedInServer
{
    private const string Prefix = "/lobby/";
    private const string DeviceSignIn = Prefix + "MACHINE_CODE_SIGNIN";

    private readonly Dictionary<string, Func<Visit, IMessage?>> _requests;
    private readonly Accounts _accounts;
    private readonly IServerClock _clock;

    public LobbyServer(Store store, Sessions sessions, Accounts accounts, LobbyEntry entry, PlayerRecords records, IServerClock clock)
        : base(store, sessions)
    {
        _accounts = accounts;
        _clock = clock;
        _requests = new()
        {
            ["ENTER"] = visit => entry.Enter(visit.Account),
            ["RETURN_LOBBY"] = visit => entry.Return(visit.Account),
            ["TIMESTAMP"] = _ => new Ts.Request { Timestamp = _clock.Now.ToUnixTimeSeconds() },
            ["BIND_THIRD_PARTY"] = Bind,
            ["LOGIN_OUT_THIRD_PARTY"] = Unbind,
            ["GET_VIP_INFO"] = visit => records.Vip(visit.Account),
            ["GET_FRIEND_LIST"] = _ => new Ts.FriendList(),
            ["SYNC_FRIEND_LIST"] = _ => new Ts.FriendList(),
        };
    }

    public override bool Owns(Call call) => call.Path.StartsWith(Prefix, StringComparison.Ordinal);

    public override Answer Serve(Call call)
    {
        // It comes before the sign-in, so nobody can have a session yet.
        if (call.Path == DeviceSignIn)
        {
            var device = call.Message<Ts.MachineCodeSignInRequest>().MachineCode;
            return Answer.Of(Change(work => Accounts.OfDevice(work, device)));
        }

        return base.Serve(call);
    }

    protected override IMessage? Serve(Visit visit)
    {
        var name = visit.Call.Path[Prefix.Length..];
        return _requests.TryGetValue(name, out var request)
            ? request(visit)
            : throw new Refusal(Cs.EnumErrorCode.ProtoError, $"There is no lobby request {name}.");
    }

    // The client reads the outcome from an error record, also a good one.
    private Cs.ErrorResponse Bind(Visit visit) => new()
    {
        ErrorCode = _accounts.Bind(visit.Work, visit.Session, visit.Call.Message<Ts.LoginRequest>()),
    };

    private static IMessage? Unbind(Visit visit)
    {
        Accounts.Unbind(visit.Work, visit.Session, visit.Call.Message<Ts.LoginRequest>());
        return null;
    }
}
