/*
 * Names the tunes and sounds of this machine in two enums, which the generic base takes as its
 * keys. Other classes play or stop a sound by its enum value, or fetch its entry to hand it to
 * boards, the map or the suspense. The numbers are part of the contract, since at least one caller
 * calculates with them.
 */
namespace Kavora.Games.G018;

public sealed class G018_SoundSystem(Node node) : MachineSounds<G018_SoundSystem.Music, G018_SoundSystem.Sound>(node)
{
    public enum Music
    {
        G018_BGM_Main = 0,
        G018_BGM_FreeGames = 1,
        G018_BGM_WheelBonus = 2,
        G010_BGM_WheelBonus = 3,
    }

    public enum Sound
    {
        G018_LSE_FreeGamesIntro = 0,
        G018_LSE_FreeGamesResult = 1,
        G018_LSE_WheelBonusIntro = 2,
        G018_LSE_WheelBonusResult = 3,
        G018_LSE_WinningsLow = 4,
        G018_LSE_WinningsRed = 5,
        G018_SE_BoardSound = 6,
        G018_SE_ChangeEffect = 7,
        G018_SE_ChangeSymbolBoard = 8,
        G018_SE_FreeGame_UI_CollectNumber = 9,
        G018_SE_FreeGame_UI_SymbolChange = 10,
        G018_SE_FreeGameCutscene = 11,
        G018_SE_MeterAdded = 12,
        G018_SE_MeterFull = 13,
        /// <summary>
        /// The five scatter sounds must stay consecutive and ascending: RingScatter adds its count
        /// of scatters already rung to this value, so the third scatter of a spin plays 14 + 2 =
        /// 16, G018_SE_ScatterStop_3.
        /// </summary>
        G018_SE_ScatterStop_1 = 14,
        G018_SE_ScatterStop_2 = 15,
        G018_SE_ScatterStop_3 = 16,
        G018_SE_ScatterStop_4 = 17,
        G018_SE_ScatterStop_5 = 18,
        G018_SE_SPSymbolFly = 19,
        G018_SE_WheelBoardAppear = 20,
        G018_SE_WheelBoardFlip = 21,
        G018_SE_WheelBonusChange = 22,
        G018_SE_WheelBonusJP = 23,
        G018_SE_WinningsStop = 24,
        G007_LSE_WheelBonusSpin = 25,
        G007_SE_WheelBonusStop = 26,
        G001_SE_AddToMeter = 27,
        G001_SE_ScatterCollect = 28,
        G001_SE_WheelAppear = 29,
        G001_SE_WheelTurn = 30,
        G004_SE_BigWheelWin = 31,
        G005_SE_FreeGamesResultWinnings = 32,
        G005_SE_FreeGamesResultWinningsStop = 33,
        G005_SE_MapFeaturePoint = 34,
        G005_SE_MapMove = 35,
        G005_SE_MapOpen = 36,
        G005_SE_MeterOFF = 37,
        G005_SE_MeterON = 38,
        G014_SE_ReadyHand = 39,
    }

    /// <summary>
    /// The base gets the main tune and the two sounds for winnings from here.
    /// </summary>
    protected override MachineCues MakeCues() => new(Entry(Music.G018_BGM_Main), Entry(Sound.G018_LSE_WinningsLow), Entry(Sound.G018_SE_WinningsStop));
}
