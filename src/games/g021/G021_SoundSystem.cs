/*
 * Names the machine's music and sounds and tells the shared MachineSounds which of them serve the
 * common cues. Other classes ask for a track by its enum member, through Entry for a source or
 * Play for a single sound. MakeCues hands the base the main music and the pair for low winnings,
 * along with how the music behaves around big wins and suspense.
 */
namespace Kavora.Games.G021;

public sealed class G021_SoundSystem(Node node) : MachineSounds<G021_SoundSystem.Music, G021_SoundSystem.Sound>(node)
{
    public enum Music
    {
        G021_BGM_FreeGames,
        G021_BGM_Main,
        G021_BGM_SuperFreeGames,
        G021_BGM_Voltaris,
        G021_BGM_WheelBonus,
    }

    public enum Sound
    {
        G021_LSE_EndGame,
        G021_LSE_FreeGamesIntro,
        G021_LSE_FreeGamesResult,
        G021_LSE_VoltarisIntro,
        G021_LSE_VoltarisLine,
        G021_LSE_VoltarisResult,
        G021_LSE_WheelBonusIntro,
        G021_LSE_WheelBonusResult,
        G021_LSE_WheelBonusSpin,
        G021_LSE_WinningsLow,
        G021_SE_C2Collect,
        G021_SE_C2Flying,
        G021_SE_CollectC2_Fly,
        G021_SE_CollectC2_Reward,
        G021_SE_FeatureC2,
        G021_SE_MapFeaturePoint,
        G021_SE_Maplock,
        G021_SE_MapMove,
        G021_SE_MapOpen,
        G021_SE_MapUnlock,
        G021_SE_MeterFull,
        G021_SE_ReadyHand,
        G021_SE_ScatterStop,
        G021_SE_SFGOpening,
        G021_SE_Statistic_Fly,
        G021_SE_Statistic_Score,
        G021_SE_VoltarisAddSpin,
        G021_SE_VoltarisLock,
        G021_SE_VoltarisSpinRemaining,
        G021_SE_VoltarisUnlock,
        G021_SE_WheelBonusPress,
        G021_SE_WheelBonusStop,
        G021_SE_WinningsLow_Stop,
        G021_SE_FreeGamesCutSence,
        G021_SE_VoltarisCutSence,
    }

    /// <summary>
    /// The music's rise from silence goes with the base game's way into a house: LeaveForHouse
    /// silences the main music there, and it has to come up again after the games.
    /// </summary>
    protected override MachineCues MakeCues() => new(Entry(Music.G021_BGM_Main), Entry(Sound.G021_LSE_WinningsLow), Entry(Sound.G021_SE_WinningsLow_Stop))
    {
        UnderBigWin = new(0, Up: FadeTime),
        UnderSuspense = MusicDip.Slowly(.2f),
        SuspenseEnds = SuspenseEnd.LastReel,
        RisesFromSilence = true,
    };
}
