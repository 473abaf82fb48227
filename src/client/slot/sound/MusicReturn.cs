namespace Kavora.Client;

/// <summary>When the music comes back after something else was heard.</summary>
public enum MusicReturn
{
    /// <summary>The music comes back as soon as a round is paid, and between two free games.</summary>
    AfterRound,

    /// <summary>The music comes back when the player spins, or the game for him.</summary>
    WithSpin,

    /// <summary>The music comes back with a spin of the base game, but before one of the free games.</summary>
    BeforeFreeSpin,
}
