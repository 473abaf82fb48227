/*
 * Names the music and effects of the machine and tells the shared sound code which entries serve
 * as main music, as the sound of counted winnings and as its ending. Callers use the enum members
 * as keys, and one of them also calculates with their numbers.
 */
namespace Kavora.Games.G016;

public sealed class G016_SoundSystem(Node node) : MachineSounds<G016_SoundSystem.Music, G016_SoundSystem.Sound>(node)
{
    public enum Music
    {
        G016_BGM_FreeGames = 0,
        G016_BGM_Main = 1,
        G016_BGM_PickObanBonus = 2,
    }

    public enum Sound
    {
        G016_LSE_FreeGamesIntro = 0,
        G016_LSE_FreeGamesResult = 1,
        G016_LSE_PickObanBonusIntro = 2,
        G016_LSE_PickObanBonusResult = 3,
        G016_LSE_ReadyHand = 4,
        G016_LSE_WinningsLow = 5,
        G016_SE_C1Collect = 6,
        G016_SE_C1Flying = 7,
        G016_SE_FGIntroMultiplying = 8,
        G016_SE_FreeGamesCutSence = 9,
        G016_SE_MapMove = 10,
        G016_SE_MapOpen = 11,
        G016_SE_MeterFull = 12,
        G016_SE_MeterOFF = 13,
        G016_SE_MeterON = 14,
        G016_SE_Multiplying = 15,
        G016_SE_ObanExplosion = 16,
        G016_SE_PickObanBonusCutSence = 17,
        G016_SE_S1Break = 18,
        G016_SE_S1Stop = 19,
        G016_SE_SafeOpen = 20,
        G016_SE_WinningsLow_Stop = 21,
        G016_SE_JackpotFire = 22,
        G016_SE_JackpotReel = 23,
        /// <summary>
        /// The four reel entries must follow this one without a gap, because the main game adds the
        /// reel index to it. Reel 0 plays this entry itself and reel 3 plays 27.
        /// </summary>
        G016_SE_ScatterStop = 24,
        G016_SE_ScatterStop_Reel1 = 25,
        G016_SE_ScatterStop_Reel2 = 26,
        G016_SE_ScatterStop_Reel3 = 27,
        G016_SE_ScatterStop_Reel4 = 28,
    }

    protected override MachineCues MakeCues() =>
        new(Entry(Music.G016_BGM_Main), Entry(Sound.G016_LSE_WinningsLow), Entry(Sound.G016_SE_WinningsLow_Stop)) { RiseTime = 0 };
}
