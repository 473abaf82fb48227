namespace Kavora.Client;

/// <summary>When the music comes back after something else was heard.</summary>
public enum MusicReturn
{
    /// <summary>As soon as a round is paid, and between two free games.</summary>
    AfterRound,

    /// <summary>When the player spins, or the game for him.</summary>
    WithSpin,

    /// <summary>With a spin of the base game, but before one of the free games.</summary>
    BeforeFreeSpin,
}
