/*
 * Names the machine's music and sounds and picks those that serve as its common cues. Other
 * classes play, fade or stop them by enum value, or take an Entry to hand on to a board, a lock or
 * a suspense.
 */
namespace Kavora.Games.G032;

/// <summary>
/// The base is typed on the two nested enums, so the compiler turns away names from another
/// machine.
/// </summary>
public sealed class G032_SoundSystem(Node node) : MachineSounds<G032_SoundSystem.Music, G032_SoundSystem.Sound>(node)
{
    /// <summary>What is left of music that something else is heard over.</summary>
    public const float Dimmed = .2f;

    public enum Music
    {
        G032_BGM_Main,
        G032_BGM_FreeGames,
        G032_BGM_CoinRespinGames,
    }

    public enum Sound
    {
        G032_G008_SE_ReadyHand,
        G032_G008_SE_RespinAddGames,
        G032_G011_LSE_ReadyHand,
        G032_G011_SE_FeatureC2,
        G032_G014_SE_ScatterStop,
        G032_G019_SE_Jplock,
        G032_G019_SE_JPUnlock,
        G032_G020_SE_SantaRun,
        G032_G021_LSE_WinningsLow,
        G032_G021_SE_Statistic_Fly,
        G032_G021_SE_Statistic_Score,
        G032_G021_SE_WinningsLow_Stop,
        G032_G023_SE_MapUnlock,
        G032_G029_SE_ReelStop,
        G032_LSE_CoinsRespin_CutScene,
        G032_LSE_CoinsRespin_Intro,
        G032_LSE_CoinsRespin_Result,
        G032_LSE_FreeGames_CutScene,
        G032_LSE_FreeGames_Intro,
        G032_LSE_FreeGames_Result,
        G032_LSE_Jackpot_Result,
        G032_SE_CoinsRespin_CutScene_ThrowHat,
        G032_SE_CoinsRespin_ReelPush,
        G032_SE_CoinsRespin_SwingSword,
        G032_SE_FreeGames_CatElbow,
        G032_SE_FreeGames_CatElbow2,
        G032_SE_FreeGames_Wild_Transform,
    }

    /// <summary>
    /// The level under a big win is the same Dimmed that held reels and the jackpot's board use, so
    /// changing it is heard in all three.
    /// </summary>
    protected override MachineCues MakeCues() =>
        new(Entry(Music.G032_BGM_Main), Entry(Sound.G032_G021_LSE_WinningsLow), Entry(Sound.G032_G021_SE_WinningsLow_Stop))
        {
            UnderBigWin = new(Dimmed),
            RiseTime = 0,
        };
}
