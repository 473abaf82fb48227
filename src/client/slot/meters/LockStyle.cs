namespace Kavora.Client;

/// <summary>What a <see cref="BetLock"/> asks for, says and sounds like.</summary>
public sealed record LockStyle(AudioSourceCtrl? Locks = null, AudioSourceCtrl? Opens = null)
{
    /// <summary>For a meter that does not go by the player's feature bet.</summary>
    public Func<decimal>? LeastBet { get; init; }

    /// <summary>Key of the words on the sign; they are given the bet that opens it.</summary>
    public string Says { get; init; } = "slot_bet_unlocks";

    /// <summary>It also sounds when the machine opens for a new round.</summary>
    public bool IsHeardAtEntry { get; init; }
}
