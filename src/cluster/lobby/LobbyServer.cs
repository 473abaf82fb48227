using Google.Protobuf;

namespace Kavora.Cluster;

/// <summary>Answers the lobby's requests, each by the name that the client gives it.</summary>
internal sealed class LobbyServer : SignedInServer
{
    const string Prefix = "/lobby/";
    const string DeviceSignIn = Prefix + "MACHINE_CODE_SIGNIN";

    readonly Dictionary<string, Func<Visit, IMessage?>> m_requests;
    readonly Accounts m_accounts;
    readonly IServerClock m_clock;

    public LobbyServer(Store store, Sessions sessions, Accounts accounts, LobbyEntry entry, PlayerRecords records, IServerClock clock)
        : base(store, sessions)
    {
        m_accounts = accounts;
        m_clock = clock;
        m_requests = new()
        {
            ["ENTER"] = visit => entry.Enter(visit.Account),
            ["RETURN_LOBBY"] = visit => entry.Return(visit.Account),
            ["TIMESTAMP"] = _ => new Ts.Request { Timestamp = m_clock.Now.ToUnixTimeSeconds() },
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
        return m_requests.TryGetValue(name, out var request)
            ? request(visit)
            : throw new Refusal(Cs.EnumErrorCode.ProtoError, $"There is no lobby request {name}.");
    }

    // The client reads the outcome from an error record, also a good one.
    Cs.ErrorResponse Bind(Visit visit) => new()
    {
        ErrorCode = m_accounts.Bind(visit.Work, visit.Session, visit.Call.Message<Ts.LoginRequest>()),
    };

    static IMessage? Unbind(Visit visit)
    {
        Accounts.Unbind(visit.Work, visit.Session, visit.Call.Message<Ts.LoginRequest>());
        return null;
    }
}
