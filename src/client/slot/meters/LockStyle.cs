namespace Kavora.Client;

/// <summary>What a <see cref="BetLock"/> asks for, says and sounds like.</summary>
public sealed record LockStyle(AudioSourceCtrl? Locks = null, AudioSourceCtrl? Opens = null)
{
    /// <summary>The lowest bet that opens the lock, for a meter that does not go by the player's feature bet.</summary>
    public Func<decimal>? LeastBet { get; init; }

    /// <summary>Key of the words on the sign; they are given the bet that opens the lock.</summary>
    public string Says { get; init; } = "slot_bet_unlocks";

    /// <summary>In which state the lock is heard as the machine opens.</summary>
    public LockEntry HeardAtEntry { get; init; }

    /// <summary>A lock that no bet opens, since the server has named none, is heard whenever the bet is looked at.</summary>
    public bool HeardAgainWithoutBet { get; init; }

    /// <summary>How the lock's sign comes and goes.</summary>
    public LockChange Change { get; init; }
}
