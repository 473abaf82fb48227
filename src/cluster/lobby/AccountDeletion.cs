namespace Kavora.Cluster;

/// <summary>An account goes some days after its player asked for it, unless they come back before.</summary>
internal sealed class AccountDeletion
{
    private const string Record = "deletion";
    private const string Key = "SelfDelete.Set";
    private const string Value = "DeleteAccount";

    private static readonly TimeSpan Grace = TimeSpan.FromDays(7);

    private readonly IServerClock _clock;

    public AccountDeletion(IServerClock clock)
    {
        _clock = clock;
    }

    public Ts.CustomControlResult Ask(Visit visit)
    {
        if (visit.Call.Message<Ts.CustomControlRequest>().Body.GetValueOrDefault(Key) != Value)
        {
            throw new Refusal(Cs.EnumErrorCode.RequestParamInvalid, "There is nothing to control.");
        }

        var due = _clock.Now + Grace;
        visit.Account.Write(Record, new DeletionState { DueAt = due.ToUnixTimeSeconds() });
        var state = new Ts.PlayerSelfDelete
        {
            PlayerId = visit.Account.Id,
            PlayerDeleteTime = _clock.Now.ToUnixTimeSeconds(),
            ServerScheduleTime = due.ToUnixTimeSeconds(),
        };

        // A bare record under this command would be read as a result and fail, so it travels inside one.
        return new Ts.CustomControlResult
        {
            PopList = { visit.Session.Push(Ts.EnumRequestCmd.CommandSendCustomControlResult, state) },
        };
    }

    /// <summary>The player is back in the lobby, which calls a pending deletion off.</summary>
    public static Ts.PlayerSelfDelete Return(Account account)
    {
        var wasPending = account.Read<DeletionState>(Record).DueAt > 0;
        if (wasPending)
        {
            account.Write(Record, new DeletionState());
        }

        return new Ts.PlayerSelfDelete { PlayerId = account.Id, IsEnableSelfDelete = true, IsCancelSelfDelete = wasPending };
    }

    /// <summary>Removes the accounts whose time has come.</summary>
    public void Sweep(StoreWork work)
    {
        var now = _clock.Now.ToUnixTimeSeconds();
        foreach (var player in work.PlayersWith(Record))
        {
            if (work.ReadRecord<DeletionState>(player, Record) is { DueAt: > 0 } state && state.DueAt <= now)
            {
                work.DeleteAccount(player);
            }
        }
    }
}
