/*
 * Supplies the two enums by which the machine's music and sounds are named, and tells the shared
 * sound base which of them accompany ordinary play and wins. Other classes play a sound by its
 * enum member, or take its Entry to hand it on.
 */
namespace Kavora.Games.G030;

public sealed class G030_SoundSystem(Node node) : MachineSounds<G030_SoundSystem.Music, G030_SoundSystem.Sound>(node)
{
    public enum Music
    {
        G030_BGM_ClassicJP,
        G030_BGM_FreeGames,
        G030_BGM_Main,
        G030_BGM_MegaBonus,
    }

    public enum Sound
    {
        G030_G009_SE_ScatterStop,
        G030_G011_SE_AddReelSets,
        G030_G011_SE_C123Stop,
        G030_G011_SE_FGAddSpinBar,
        G030_G011_SE_FGAddSpinFly,
        G030_G011_SE_FGCollectPot,
        G030_G011_SE_POTFly,
        G030_G014_SE_FGAddSpin,
        G030_G015_SE_Meterlock,
        G030_G019_SE_Jplock,
        G030_G019_SE_JPUnlock,
        G030_LSE_FreeGamesIntro,
        G030_LSE_FreeGamesResult,
        G030_LSE_MegaBonusIntro,
        G030_LSE_MegaBonusResult,
        G030_LSE_WinningsLow,
        /// <summary>
        /// The passage to the super free games passes this name on as text through nameof, so
        /// renaming it changes that text too.
        /// </summary>
        G030_SE_ClassicCutSence,
        G030_SE_ClassicReadyHand,
        G030_SE_FreeGamesCutSence,
        G030_SE_ReadyHand,
        G030_SE_WinningsLow_Stop,
        G030_033_SE_ClassicWin,
    }

    /// <summary>
    /// Both dips are slow ones, but a big win passes 0 and a large count .3.
    /// </summary>
    protected override MachineCues MakeCues() => new(Entry(Music.G030_BGM_Main), Entry(Sound.G030_LSE_WinningsLow), Entry(Sound.G030_SE_WinningsLow_Stop))
    {
        UnderBigWin = MusicDip.Slowly(0),
        UnderLargeCount = MusicDip.Slowly(.3f),
        MusicRests = true,
    };
}
