/*
 * Names the machine's music and sounds, and gives the base class the cues it plays by. Other
 * classes reach a clip by its enum name, through Entry, Play or Stop, so a renamed member has to
 * be changed there as well. MakeCues joins the main track and the two sounds for low wins with the
 * settings for big wins and suspense.
 */
namespace Kavora.Games.G039;

public sealed class G039_SoundSystem(Node node) : MachineSounds<G039_SoundSystem.Music, G039_SoundSystem.Sound>(node)
{
    public enum Music
    {
        G039_BGM_Main = 0,
        G039_BGM_FreeGames = 1,
        G039_BGM_MegaBonus = 2,
        G039_BGM_SuperBonus = 3,
    }

    public enum Sound
    {
        G039_001_LSE_WheelGameSpin = 0,
        G039_001_SE_C2Stop = 1,
        G039_004_SE_WheelGameStop = 2,
        G039_014_SE_Bingo2 = 3,
        G039_015_LSE_JPResult = 4,
        G039_015_SE_FGMeter = 5,
        G039_015_SE_MSBonusMeter = 6,
        G039_019_SE_C2MoveUp = 7,
        G039_020_SE_PressToStart = 8,
        G039_022_SE_C2Mark = 9,
        G039_035_SE_WINNERCoin = 10,
        G039_035_SE_WINNERCoinFly = 11,
        G039_LSE_FreeGamesIntro = 12,
        G039_LSE_FreeGamesResult = 13,
        /// <summary>
        /// Mega games and super games share this pair for their boards, while free games use 12 and
        /// 13.
        /// </summary>
        G039_LSE_MegaBonusIntro = 14,
        G039_LSE_MegaBonusResult = 15,
        G039_LSE_WinnigLow_Stop = 16,
        G039_LSE_WinningLow = 17,
        G039_SE_Bingo = 18,
        G039_SE_BingoReadyHand = 19,
        G039_SE_BingoReset = 20,
        G039_SE_C2Clearing = 21,
        G039_SE_C3 = 22,
        G039_SE_FreeGamesCutSence = 23,
        G039_SE_MegaBonusCutSence = 24,
        G039_SE_MeterLock = 25,
        G039_SE_MeterUnlock = 26,
        G039_SE_ReadyHand = 27,
        G039_SE_RewardIncreased = 28,
        G039_SE_ScatterStop = 29,
        G039_SE_WheelAppear = 30,
        G039_SE_Winner = 31,
    }

    /// <summary>
    /// Big wins and suspense both use .2, but only suspense sets an Up of its own.
    /// </summary>
    protected override MachineCues MakeCues() => new(Entry(Music.G039_BGM_Main), Entry(Sound.G039_LSE_WinningLow), Entry(Sound.G039_LSE_WinnigLow_Stop))
    {
        RiseTime = .5f,
        UnderBigWin = new(.2f),
        UnderSuspense = new(.2f, Up: .5f),
        BigWinComesAfter = .5f,
        MusicRests = true,
    };
}
