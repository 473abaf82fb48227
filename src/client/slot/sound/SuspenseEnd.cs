namespace Kavora.Client;

/// <summary>What ends a suspense for the music.</summary>
public enum SuspenseEnd
{
    /// <summary>The last of the reels that are held back has landed.</summary>
    HeldReel,

    /// <summary>All reels have landed.</summary>
    LastReel,

    /// <summary>The round is settled.</summary>
    Round,
}
