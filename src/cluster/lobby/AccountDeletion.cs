using Google.Protobuf;

namespace Kavora.Cluster;

/// <summary>An account goes some days after its player asked for it, unless they come back before. Nobody leaves in the middle of a round.</summary>
internal sealed class AccountDeletion(IReadOnlyList<Machine> machines, IServerClock clock) : IRoundFollower
{
    private const string Record = "deletion";
    private const string Key = "SelfDelete.Set";
    private const string Value = "DeleteAccount";

    private static readonly TimeSpan Grace = TimeSpan.FromDays(7);

    public Ts.CustomControlResult Ask(PlayerRequest player)
    {
        if (player.Call.Message<Ts.CustomControlRequest>().Body.GetValueOrDefault(Key) != Value)
        {
            throw new Refusal(Cs.EnumErrorCode.RequestParamInvalid, "There is nothing to control.");
        }

        if (OpenRounds(player.Account).FirstOrDefault() is { } machine)
        {
            throw new Refusal(Cs.EnumErrorCode.MachineCollectGameExist, $"A round of {machine.Row.Title} is still open.");
        }

        var due = clock.Now + Grace;
        player.Account.Write(Record, new DeletionState { DueAt = due.ToUnixTimeSeconds() });
        var state = new Ts.PlayerSelfDelete
        {
            PlayerId = player.Account.Id,
            PlayerDeleteTime = clock.Now.ToUnixTimeSeconds(),
            ServerScheduleTime = due.ToUnixTimeSeconds(),
        };

        // A client may read a bare record under this command as a result and fail, so it travels inside one.
        return new Ts.CustomControlResult
        {
            PopList = { player.Session.Push(Ts.EnumRequestCmd.CommandSendCustomControlResult, state) },
        };
    }

    /// <summary>The player is back in the lobby, which calls a pending deletion off.</summary>
    public Ts.PlayerSelfDelete Return(Account account)
    {
        var before = account.Read<DeletionState>(Record);
        bool isHeldUp = OpenRounds(account).Any();
        if (before.DueAt > 0 || before.IsHeldUp != isHeldUp)
        {
            account.Write(Record, new DeletionState { IsHeldUp = isHeldUp });
        }

        return new Ts.PlayerSelfDelete { PlayerId = account.Id, IsEnableSelfDelete = !isHeldUp, IsCancelSelfDelete = before.DueAt > 0 };
    }

    /// <summary>The client learns when a round stays open, and when the last one has ended, so that it never asks in vain.</summary>
    public void FollowStep(Account account, bool isOpen, Action<Ts.EnumRequestCmd, IMessage> push)
    {
        if (account.Read<DeletionState>(Record) is var state && state.IsHeldUp != isOpen && (isOpen || !OpenRounds(account).Any()))
        {
            state.IsHeldUp = isOpen;
            account.Write(Record, state);
            push(Ts.EnumRequestCmd.CommandSendCustomControlResult, new Ts.PlayerSelfDelete { PlayerId = account.Id, IsEnableSelfDelete = !isOpen });
        }
    }

    /// <summary>Removes the accounts whose time has come.</summary>
    public void Sweep(Transaction transaction)
    {
        long now = clock.Now.ToUnixTimeSeconds();
        foreach (string player in transaction.PlayersWith(Record))
        {
            if (transaction.ReadRecord<DeletionState>(player, Record) is { DueAt: > 0 } state && state.DueAt <= now)
            {
                transaction.DeleteAccount(player);
            }
        }
    }

    private IEnumerable<Machine> OpenRounds(Account account) =>
        machines.Where(machine => machine.IsOpen && Dealer.Load(account, machine) is { IsClosed: false });
}
