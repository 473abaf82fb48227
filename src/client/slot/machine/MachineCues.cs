namespace Kavora.Client;

/// <summary>The sounds and times in which one machine's round differs from another's.</summary>
/// <param name="Music">Of the base game.</param>
/// <param name="Count">Loops while a win counts up on the bar.</param>
/// <param name="CountEnd">Follows that loop.</param>
public sealed record MachineCues(AudioSourceCtrl? Music, AudioSourceCtrl? Count, AudioSourceCtrl? CountEnd)
{
    public static MachineCues None { get; } = new(null, null, null) { UnderBigWin = MusicDip.Silence };

    /// <summary>From the overlay's start until the bar has counted the win too.</summary>
    public required MusicDip UnderBigWin { get; init; }

    /// <summary>While a large win that is no big one counts up.</summary>
    public MusicDip? UnderLargeCount { get; init; }

    /// <summary>Music that a reel in suspense has lowered, or a feature silenced, is back at once when a large win counts up, and sinks from there.</summary>
    public bool LargeCountWakesMusic { get; init; }

    /// <summary>While reels are held back.</summary>
    public MusicDip? UnderSuspense { get; init; }

    /// <summary>The music comes back with the last reel, though an earlier one was the last to be held.</summary>
    public bool SuspenseEndsLast { get; init; }

    /// <summary>It stays low until the round is settled.</summary>
    public bool SuspenseLasts { get; init; }

    /// <summary>Loops for a large win instead of <see cref="Count"/>.</summary>
    public AudioSourceCtrl? LargeCount { get; init; }

    /// <summary>Seconds for which the winning cells stand before the overlay of a big win.</summary>
    public float BeforeBigWin { get; init; } = 1;

    /// <summary>The music begins to sink in those seconds already.</summary>
    public bool DipsBeforeBigWin { get; init; }

    /// <summary><see cref="CountEnd"/> also follows the bar's short count after a big win.</summary>
    public bool EndsBigWin { get; init; }

    /// <summary>Seconds in which a tune that has sunk comes back with a spin.</summary>
    public float MusicRises { get; init; } = FadingSounds.FadeTime;

    /// <summary>So does one that was silenced before it ended; otherwise it begins at its own volume.</summary>
    public bool MusicBeginsSoftly { get; init; }

    /// <summary>A tune that has ended or sunk comes back only when the player, or the game for him, spins.</summary>
    public bool MusicAwaitsSpin { get; init; }

    /// <summary>That of the free games is there before their first spin all the same.</summary>
    public bool FreeMusicIsPrompt { get; init; }

    /// <summary>The music fades away when the player does nothing after a round.</summary>
    public bool MusicRests { get; init; }
}
