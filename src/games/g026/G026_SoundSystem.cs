/*
 * Lists the music and sounds of this machine and hands the shared MachineSounds base the cues it
 * needs. The two enums are its type arguments, so the game's other classes ask for a clip with
 * Entry or Play and a checked name, not a string.
 */
namespace Kavora.Games.G026;

public sealed class G026_SoundSystem(Node node) : MachineSounds<G026_SoundSystem.Music, G026_SoundSystem.Sound>(node)
{
    public enum Music
    {
        G026_BGM_FreeGame = 0,
        G026_BGM_Main = 1,
        G026_BGM_WheelBonus = 2,
    }

    /// <summary>
    /// Each number is written out, so a name added at the end, as 26 was, leaves the others
    /// unchanged.
    /// </summary>
    public enum Sound
    {
        G026_G001_SE_WheelTurn = 0,
        G026_G015_SE_MeterCoin_max = 1,
        G026_G018_SE_MeterAdded = 2,
        G026_G020_SE_ReadyHand_C1 = 3,
        G026_G020_SE_ReadyHand_C1_ShortVer = 4,
        G026_G020_SE_SantaRun = 5,
        G026_LSE_FreeGamesCutscene = 6,
        G026_LSE_FreeGamesIntro = 7,
        G026_LSE_FreeGamesResult = 8,
        G026_LSE_Omen = 9,
        G026_LSE_WheelBonus_Intro = 10,
        G026_LSE_WinningsLow = 11,
        G026_SE_C1Stop = 12,
        G026_SE_C2Push = 13,
        G026_SE_ExpandingBlow = 14,
        G026_SE_ExpandingStop = 15,
        G026_SE_Omen_Howling = 16,
        G026_SE_ReelConstruction = 17,
        G026_SE_ReelGrowOut_House = 18,
        G026_SE_ReelGrowOut_Pig = 19,
        G026_SE_S1_Stop = 20,
        G026_SE_WheelBonus_Cutscene = 21,
        G026_SE_WheelWin_JP = 22,
        G026_SE_WheelWinnings = 23,
        G026_SE_WinningsStop = 24,
        G026_SE_WolfEntry = 25,
        G026_G020_SE_WheelWinLine = 26,
    }

    /// <summary>
    /// Cues go in by position: the music first, then the two winnings sounds.
    /// </summary>
    protected override MachineCues MakeCues() =>
        new(Entry(Music.G026_BGM_Main), Entry(Sound.G026_LSE_WinningsLow), Entry(Sound.G026_SE_WinningsStop)) { UnderSuspense = MusicDip.Slowly(.2f) };
}
