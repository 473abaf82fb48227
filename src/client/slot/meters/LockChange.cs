namespace Kavora.Client;

/// <summary>How the sign of a <see cref="BetLock"/> comes and goes.</summary>
public enum LockChange
{
    /// <summary>The sign fades, and each change is heard.</summary>
    Fades,

    /// <summary>A change in the middle of a fade only turns the fade round, unheard.</summary>
    TurnsRound,

    AtOnce,
}
