/*
 * Lists the machine's music and sounds as two enums, which type its MachineSounds base, and
 * chooses the cues for the base game. Callers name a member to play, fade or look up an entry.
 * MakeCues supplies the main music, the loop for counting wins and the sound that ends it, along
 * with how far music dips beneath them.
 */
namespace Kavora.Games.G020;

public sealed class G020_SoundSystem(Node node) : MachineSounds<G020_SoundSystem.Music, G020_SoundSystem.Sound>(node)
{
    public enum Music
    {
        G020_BGM_FreeGame = 0,
        G020_BGM_Main = 1,
        G020_BGM_FrostelWheel = 2,
    }

    public enum Sound
    {
        G001_SE_WheelTurn = 0,
        G004_SE_VaultLockCrash = 1,
        G004_SE_WheelWin = 2,
        G015_SE_MeterCoin = 3,
        G015_SE_MeterCoin_max = 4,
        G020_LSE_FreeGameBoard_Collect = 5,
        G020_LSE_FreeGameBoard_Extra = 6,
        G020_LSE_FreeGameBoard_Start = 7,
        G020_LSE_FreeGameCutscene = 8,
        G020_LSE_WinningsLow = 9,
        G020_LSE_WinningsRed = 10,
        G020_LSE_FrostelWheel_Collect = 11,
        G020_LSE_FrostelWheel_Start = 12,
        G020_LSE_FrostelWheelCutscene = 13,
        G020_SE_C1Stop = 14,
        G020_SE_C2Stop = 15,
        G020_SE_ChangeToBigwheel = 16,
        G020_SE_FreeGame_BoxOpen = 17,
        G020_SE_FreeGame_BoxSplit = 18,
        G020_SE_FreeGame_TableON = 19,
        G020_SE_MeterONOFF = 20,
        G020_SE_ReadyHand_C1 = 21,
        G020_SE_ReadyHand_C2 = 22,
        G020_SE_SantaHoHoHo = 23,
        G020_SE_SantaRun = 24,
        G020_SE_SuperFreeGame_WILD = 25,
        G020_SE_WheelChange = 26,
        G020_SE_WheelWin = 27,
        G020_SE_WheelWin_JP = 28,
        G020_SE_WheelWinLine = 29,
        G020_SE_WinningsStop = 30,
    }

    /// <summary>
    /// Music sinks to 0 under a big win, to .3 under a large count and to .5 under a suspense. The
    /// count loop given here is the ordinary one; the main game swaps in another for large counts.
    /// </summary>
    protected override MachineCues MakeCues() => new(Entry(Music.G020_BGM_Main), Entry(Sound.G020_LSE_WinningsLow), Entry(Sound.G020_SE_WinningsStop))
    {
        UnderBigWin = MusicDip.Slowly(0),
        UnderLargeCount = MusicDip.Slowly(.3f),
        UnderSuspense = MusicDip.Slowly(.5f),
        RisesFromSilence = true,
    };
}
