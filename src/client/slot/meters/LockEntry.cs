namespace Kavora.Client;

/// <summary>Which state of a <see cref="BetLock"/> is heard when the machine opens. Later each change is.</summary>
public enum LockEntry
{
    Silent,
    Closed,
    Open,
    Either,

    /// <summary>Only a lock that is closed because the server has named no bet is heard.</summary>
    WithoutBet,
}
