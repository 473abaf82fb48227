namespace Kavora.Client;

/// <summary>The sounds and times in which one machine's round differs from another's.</summary>
/// <param name="Music">Of the base game, from its first spin on.</param>
/// <param name="Count">Loops while a win counts up on the bar.</param>
/// <param name="CountEnd">Follows that loop.</param>
public sealed record MachineCues(AudioSourceCtrl? Music, AudioSourceCtrl? Count, AudioSourceCtrl? CountEnd)
{
    public static MachineCues None { get; } = new(null, null, null);

    /// <summary>How music makes room for a big win, from the overlay's start until the bar has counted the win too.</summary>
    public MusicDip UnderBigWin { get; init; } = MusicDip.Silence;

    /// <summary>
    /// How music makes room for a large win that is no big one, while that counts up. It sinks from its own volume, whatever has lowered it
    /// before.
    /// </summary>
    public MusicDip? UnderLargeCount { get; init; }

    /// <summary>How music makes room while reels are held back.</summary>
    public MusicDip? UnderSuspense { get; init; }

    /// <summary>Until when the music stays low after a suspense.</summary>
    public SuspenseEnd SuspenseEnds { get; init; }

    /// <summary>Seconds for which the winning cells stand before the overlay of a big win.</summary>
    public float BigWinComesAfter { get; init; } = 1;

    /// <summary>When a tune that has ended or sunk comes back; after a total that is a big win it does so at once.</summary>
    public MusicReturn MusicReturns { get; init; }

    /// <summary>
    /// Seconds in which a tune rises that a feature has faded, or a suspense that lasts until the round's end. What else lowers it has a
    /// <see cref="MusicDip.Up"/> of its own.
    /// </summary>
    public float RiseTime { get; init; } = MachineSounds.FadeTime;

    /// <summary>A tune that was silenced rises when it comes back, too; otherwise it begins at its own volume.</summary>
    public bool RisesFromSilence { get; init; }

    /// <summary>The music fades away when the player does nothing after a round.</summary>
    public bool MusicRests { get; init; }
}
