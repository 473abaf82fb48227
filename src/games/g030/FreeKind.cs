using Music = Kavora.Games.G030.G030_SoundSystem.Music;
using Sound = Kavora.Games.G030.G030_SoundSystem.Sound;

namespace Kavora.Games.G030;

/// <summary>What sets the three kinds of free games apart.</summary>
/// <param name="Sets">The counts of reel sets from the start on; <paramref name="Pots"/> leads from each to the next.</param>
internal sealed record FreeKind(Gs.EnumGameType Game, BoardDress Dress, string Title, string Name, int[] Sets, int[] Pots)
{
    public Music Music { get; init; } = Music.G030_BGM_MegaBonus;

    public Sound Intro { get; init; } = Sound.G030_LSE_MegaBonusIntro;

    public Sound Result { get; init; } = Sound.G030_LSE_MegaBonusResult;

    /// <summary>The bet of the paid spin stands on the bar; otherwise an average is played for.</summary>
    public bool ShowsBet { get; init; }
}
