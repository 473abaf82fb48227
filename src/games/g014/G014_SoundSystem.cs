/*
 * Names the tunes and the sounds of the machine in two enums, which MachineSounds takes as type
 * arguments. Other classes pass a member to Entry, Play or Stop, and MakeCues tells the base which
 * entries accompany the main game.
 */
namespace Kavora.Games.G014;

public sealed class G014_SoundSystem(Node node) : MachineSounds<G014_SoundSystem.Music, G014_SoundSystem.Sound>(node)
{
    public enum Music
    {
        G014_BGM_FreeGames,
        G014_BGM_Bullionex,
        G014_BGM_Main,
    }

    public enum Sound
    {
        G014_LSE_FreeGamesIntro,
        G014_LSE_FreeGamesResult,
        G014_LSE_BullionexCutSence,
        G014_LSE_BullionexIntro,
        G014_LSE_BullionexResult,
        G014_LSE_GrandJackpot,
        G014_LSE_WinningsLow,
        G014_SE_BigC2,
        G014_SE_C2,
        G014_SE_C2Collect,
        G014_SE_C2Flying,
        G014_SE_C2Stop,
        G014_SE_CoinAppear,
        G014_SE_FreeGamesCutSence,
        G014_SE_GainCoin,
        G014_SE_BullionexSpin,
        G014_SE_MapOpen,
        G014_SE_MeterOFF,
        G014_SE_MeterON,
        G014_SE_ReadyHand,
        G014_SE_RespinAddGames,
        G014_SE_ScatterStop,
        G014_SE_TotalWin,
        G014_SE_WinningsLow_Stop,
        G014_SE_MapFeaturePoint,
        G014_SE_MapMove,
        G014_SE_MeterFull,
    }

    /// <summary>
    /// Only the main tune is handed over here. TrainRespin starts the respin's tune itself with
    /// KeepPlaying and stops it in Collect, so a new feature tune needs such a pair of calls too.
    /// </summary>
    protected override MachineCues MakeCues() => new(Entry(Music.G014_BGM_Main), Entry(Sound.G014_LSE_WinningsLow), Entry(Sound.G014_SE_WinningsLow_Stop))
    {
        UnderBigWin = new(0, Up: FadeTime),
        UnderSuspense = MusicDip.Slowly(.2f),
        RisesFromSilence = true,
    };
}
