using Music = Kavora.Games.G030.G030_SoundSystem.Music;
using Sound = Kavora.Games.G030.G030_SoundSystem.Sound;

namespace Kavora.Games.G030;

/// <summary>What sets the three kinds of free games apart.</summary>
/// <param name="Growth">Where the machine's table has <see cref="Sets"/> and <see cref="Pots"/>.</param>
internal sealed record FreeKind(Gs.EnumGameType Game, BoardDress Dress, string Title, string Name, SlotTheme Theme, string Growth)
{
    /// <summary>The counts of reel sets from the start on.</summary>
    public int[] Sets { get; } = Numbers(Theme, Growth + ".sets");

    /// <summary>How many pots lead from each count of sets to the next.</summary>
    public int[] Pots { get; } = Numbers(Theme, Growth + ".pots");

    /// <summary>The colour of the sky over the pond while the games are played.</summary>
    public Color Sky { get; init; } = Color.White;

    public Music Music { get; init; } = Music.G030_BGM_MegaBonus;

    public Sound Intro { get; init; } = Sound.G030_LSE_MegaBonusIntro;

    public Sound Result { get; init; } = Sound.G030_LSE_MegaBonusResult;

    private static int[] Numbers(SlotTheme theme, string path) => [.. theme.World.Art.Facts(theme.Game).Numbers(path).Select(decimal.ToInt32)];
}
