/*
 * Names the machine's tunes and effects and tells the shared sound base which of them serve as
 * standing cues. The features start and stop entries by these enum members, while MakeCues
 * supplies the main tune, the sound of counting low wins and its ending.
 */
namespace Kavora.Games.G042;

public sealed class G042_SoundSystem(Node node) : MachineSounds<G042_SoundSystem.Music, G042_SoundSystem.Sound>(node)
{
    /// <summary>
    /// Numbers run from 0 in the order of the names. A tune added at the end leaves the others'
    /// numbers alone; one inserted by name shifts those after it.
    /// </summary>
    public enum Music
    {
        G042_BGM_FreeGames = 0,
        /// <summary>
        /// The main game also names this as its music while the hub's bInVoltaris is set.
        /// </summary>
        G042_BGM_HoneycombRespin = 1,
        G042_BGM_Main = 2,
        G042_BGM_SuperFreeGames = 3,
        G042_BGM_WheelGame = 4,
    }

    public enum Sound
    {
        G042_G001_SE_AddToMeter = 0,
        G042_G004_SE_MapUiClose = 1,
        G042_G004_SE_MapUiOpen = 2,
        G042_G011_SE_StatisticB = 3,
        G042_G014_SE_MeterFull = 4,
        G042_G015_SE_MeterOFF = 5,
        G042_G015_SE_MeterON = 6,
        G042_G017_SE_PickBonus_Pick = 7,
        /// <summary>
        /// Started by the press of the wheel's button and stopped by the wheel's Turn once it has
        /// come to rest.
        /// </summary>
        G042_G021_LSE_WheelBonusSpin = 8,
        G042_G021_SE_Statistic_Fly = 9,
        G042_G021_SE_Statistic_Score = 10,
        G042_G021_SE_WheelBonusPress = 11,
        G042_G021_SE_WheelBonusStop = 12,
        G042_G024_SE_WildCollectA = 13,
        G042_G024_SE_WildCollectB = 14,
        G042_G025_SE_WILD_Stop = 15,
        G042_G027_SE_LockFrameA = 16,
        G042_G029_SE_Meter_Light = 17,
        G042_G029_SE_Meter_Light_Big = 18,
        G042_G033_SE_ButterflyFly = 19,
        G042_G033_SE_EndBonus = 20,
        G042_G033_SE_ReTrigger = 21,
        G042_G034_SE_JPGauge_Add = 22,
        G042_G035_SE_Statistic_Fly = 23,
        G042_G035_SE_Statistic_Score = 24,
        G042_LSE_C1_ReadyHand = 25,
        G042_LSE_C2_ReadyHand = 26,
        G042_LSE_FGTrigger = 27,
        G042_LSE_FreeGames_CutSence = 28,
        G042_LSE_FreeGames_Intro = 29,
        G042_LSE_FreeGames_Result = 30,
        G042_LSE_HoneycombRespin_CutSence = 31,
        G042_LSE_HoneycombRespin_Intro = 32,
        G042_LSE_HoneycombRespin_Result = 33,
        G042_LSE_Jackpot_Result = 34,
        G042_LSE_SuperFreeGames_Intro = 35,
        G042_LSE_SuperFreeGames_Result = 36,
        G042_LSE_WheelGame_Intro = 37,
        G042_LSE_WheelGame_Result = 38,
        G042_LSE_WinningsLow = 39,
        G042_SE_C2_Change = 40,
        G042_SE_C2_Stop = 41,
        G042_SE_Honeycomb_HoneyFall = 42,
        G042_SE_Honeycomb_Landing = 43,
        G042_SE_WILD_Moving = 44,
        G042_SE_WinningsLow_Stop = 45,
    }

    /// <summary>
    /// The two dips differ in depth: the music goes down to 0 under a big win, but only to .3 under
    /// a large count.
    /// </summary>
    protected override MachineCues MakeCues() => new(Entry(Music.G042_BGM_Main), Entry(Sound.G042_LSE_WinningsLow), Entry(Sound.G042_SE_WinningsLow_Stop))
    {
        UnderBigWin = MusicDip.Slowly(0),
        UnderLargeCount = MusicDip.Slowly(.3f),
        MusicRests = true,
    };
}
