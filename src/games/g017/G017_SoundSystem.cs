/*
 * Names the tunes and sounds of this game and gives the shared MachineSounds base its cues. Music
 * and Sound are the keys: the base game, the tower and the symbol system pass them to Play,
 * KeepPlaying, Stop or Entry. MakeCues ties three of these entries to the ordinary course of a
 * game, the main tune and the counting of winnings with its stop.
 */
namespace Kavora.Games.G017;

public sealed class G017_SoundSystem(Node node) : MachineSounds<G017_SoundSystem.Music, G017_SoundSystem.Sound>(node)
{
    public enum Music
    {
        G017_BGM_FreeGames = 0,
        G017_BGM_JackpotGame = 1,
        G017_BGM_Main = 2,
        G017_BGM_PickBonus = 3,
    }

    public enum Sound
    {
        G017_LSE_FreeGame_Board_Collect = 0,
        G017_LSE_FreeGame_Board_Start = 1,
        G017_LSE_GSymbol_SlotTurn = 2,
        G017_LSE_JackpotGame_Board_Collect = 3,
        G017_LSE_JackpotGame_Board_Start = 4,
        /// <summary>
        /// G017_WinSymbolSystem gives this entry the clip of G017_LSE_MapFeature_RandyHand when it
        /// is built, so both play the same clip from then on.
        /// </summary>
        G017_LSE_JackpotGames_RandyHand = 5,
        G017_LSE_MapFeature_Board_End = 6,
        G017_LSE_MapFeature_Board_Start = 7,
        G017_LSE_MapFeature_RandyHand = 8,
        G017_LSE_WinningsLow = 9,
        G017_SE_Mark_CollectLine = 10,
        G017_SE_Mark_IntoMeter = 11,
        G017_SE_Mark_Turn = 12,
        G017_SE_SymbolStop = 13,
        G017_SE_FreeGame_250ToUI = 14,
        G017_SE_FreeGame_Cutscene = 15,
        G017_SE_GSymbol_ChangeToRed = 16,
        G017_SE_GSymbol_SlotStop = 17,
        G017_SE_JackpotGame_AddUp = 18,
        G017_SE_JackpotGame_Cutscene = 19,
        G017_SE_JackpotGame_LevelUp = 20,
        G017_SE_JackpotGame_LightPrize = 21,
        G017_SE_JackpotGame_SymbolStop = 22,
        G017_SE_JackpotGame_UiZoomIn = 23,
        G017_SE_JackpotGame_UiZoomOut = 24,
        G017_SE_JackpotGame_WinPrize = 25,
        G017_SE_Map_MoveToPoint = 26,
        G017_SE_MapClose = 27,
        G017_SE_MapOpen = 28,
        G017_SE_MeterFull = 29,
        G017_SE_MeterOFF = 30,
        G017_SE_MeterON = 31,
        G017_SE_PickBonus_EffectLine = 32,
        G017_SE_PickBonus_MultipleUI = 33,
        G017_SE_PickBonus_NextOpen = 34,
        G017_SE_PickBonus_Pick = 35,
        G017_SE_PickBonus_PrizeUI = 36,
        G017_SE_PickBouns_Cutscene = 37,
        G017_SE_SSymbol_ChangeTo250 = 38,
        G017_SE_ScatterStop = 39,
        G017_SE_WinningsLow_Stop = 40,
    }

    /// <summary>
    /// The cues take the main tune, the sound of the count and its stop in this order. A big win
    /// dips the tune with 0 and FadeTime for the way up, suspense slowly with .5.
    /// </summary>
    protected override MachineCues MakeCues() => new(Entry(Music.G017_BGM_Main), Entry(Sound.G017_LSE_WinningsLow), Entry(Sound.G017_SE_WinningsLow_Stop))
    {
        UnderBigWin = new(0, Up: FadeTime),
        UnderSuspense = MusicDip.Slowly(.5f),
        RisesFromSilence = true,
    };
}
