namespace Kavora.Client;

/// <summary>What a <see cref="BetLock"/> asks for, says and sounds like.</summary>
public sealed record LockStyle(AudioSourceCtrl? Locks = null, AudioSourceCtrl? Opens = null)
{
    /// <summary>For a meter that does not go by the player's feature bet.</summary>
    public Func<decimal>? LeastBet { get; init; }

    /// <summary>Key of the words on the sign; they are given the bet that opens it.</summary>
    public string Says { get; init; } = "slot_bet_unlocks";

    /// <summary>When it is heard as the machine opens.</summary>
    public LockEntry AtEntry { get; init; }

    /// <summary>One that no bet opens, since the server has named none, is heard whenever the bet is looked at.</summary>
    public bool RepeatsWithoutBet { get; init; }

    /// <summary>How its sign comes and goes.</summary>
    public LockChange Change { get; init; }
}
