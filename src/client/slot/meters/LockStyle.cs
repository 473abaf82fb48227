namespace Kavora.Client;

/// <summary>What a <see cref="BetLock"/> asks for, says and sounds like.</summary>
public sealed record LockStyle(AudioSourceCtrl? Locks = null, AudioSourceCtrl? Opens = null)
{
    /// <summary>For a meter that does not go by the player's feature bet.</summary>
    public Func<decimal>? LeastBet { get; init; }

    /// <summary>Key of the words on the sign; they are given the bet that opens it.</summary>
    public string Says { get; init; } = "slot_bet_unlocks";

    /// <summary>A closed one is also heard when the machine opens.</summary>
    public bool LocksAtEntry { get; init; }

    /// <summary>So is an open one.</summary>
    public bool OpensAtEntry { get; init; }

    /// <summary>So is one that no bet opens, since the server has named none.</summary>
    public bool WarnsWithoutBet { get; init; }

    /// <summary>Such a one is heard whenever the bet is looked at.</summary>
    public bool RepeatsWithoutBet { get; init; }

    /// <summary>Neither is heard when an interrupted round is taken up.</summary>
    public bool IsQuietOnReturn { get; init; }

    /// <summary>A change in the middle of the last one's fade only turns that round, unheard.</summary>
    public bool TurnsQuietly { get; init; }

    /// <summary>The log names each change of a meter.</summary>
    public bool IsLogged { get; init; }

    /// <summary>The sign comes and goes without a fade.</summary>
    public bool SwitchesAtOnce { get; init; }

    /// <summary>Its button sounds the note of the bet that it leads to.</summary>
    public bool HasNote { get; init; } = true;
}
