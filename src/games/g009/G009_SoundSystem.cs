/*
 * Names the machine's tunes and sounds in two enums, by which the other classes fetch an entry or
 * play it. MakeCues tells the shared machinery which of them accompany the base game and its wins.
 */
namespace Kavora.Games.G009;

public sealed class G009_SoundSystem(Node node) : MachineSounds<G009_SoundSystem.Music, G009_SoundSystem.Sound>(node)
{
    public enum Music
    {
        G009_BGM_Main,
        G009_BGM_FreeGames,
        G009_BGM_Voltaris,
        G009_BGM_Voltaris_Climax,
    }

    public enum Sound
    {
        G009_SE_ScatterStop,
        G009_LSE_ReadyHand,
        G009_LSE_WinningsWild,
        G009_LSE_WinningsLow,
        G009_SE_WinningsLow_Stop,
        G009_LSE_LionDanceIntro,
        /// <summary>
        /// Serves two boards, the one that starts the free games and the one that grants more of
        /// them.
        /// </summary>
        G009_LSE_FreeGamesIntro,
        G009_LSE_VoltarisIntro,
        G009_SE_FreeGamesCutscene,
        G009_LSE_FreeGamesResult,
        G009_SE_FeatureC2,
        G009_LSE_VoltarisCutscene,
        G009_SE_RespinAddGames,
        G009_LSE_EndGame,
        G009_LSE_VoltarisResult,
        /// <summary>
        /// The special game waits until this sound has ended before the lions can be pressed, so
        /// its length sets that delay and it must not loop.
        /// </summary>
        G009_LSE_LionDanceCutSence,
        G009_LSE_LionDance,
        G009_SE_StatisticA,
        G009_SE_StatisticB,
        G009_SE_StatisticJackpot,
    }

    protected override MachineCues MakeCues() => new(Entry(Music.G009_BGM_Main), Entry(Sound.G009_LSE_WinningsLow), Entry(Sound.G009_SE_WinningsLow_Stop))
    {
        RiseTime = 0,
        MusicReturns = MusicReturn.BeforeFreeSpin,
    };
}
