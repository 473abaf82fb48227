/*
 * Names the music and sounds of this machine and sets how its music behaves around wins. The games
 * play entries of Sound through the inherited player, while MakeCues supplies the base class with
 * the main tune, the sounds of a running and a stopping win count, and the levels to which music
 * sinks.
 */
namespace Kavora.Games.G041;

public sealed class G041_SoundSystem(Node node) : MachineSounds<G041_SoundSystem.Music, G041_SoundSystem.Sound>(node)
{
    /// <summary>
    /// The numbers are written out, so a new entry belongs at the end if the present ones are to
    /// keep theirs.
    /// </summary>
    public enum Music
    {
        G041_BGM_Main = 0,
        G041_BGM_FreeGames = 1,
        G041_BGM_SuperFreeGames = 2,
    }

    public enum Sound
    {
        G041_G001_SE_WheelTurn = 0,
        G041_G003_SE_MeterLight = 1,
        G041_G004_SE_WheelWin = 2,
        G041_G006_SE_HalvexPushA = 3,
        G041_G014_SE_RespinAddGames = 4,
        G041_G015_SE_C1ReadyHand = 5,
        G041_G021_SE_WheelBonusPress = 6,
        G041_G022_SE_C2Receive = 7,
        G041_G023_SE_Maplock = 8,
        G041_G023_SE_MapUnlock = 9,
        G041_G040_SE_Pearlmere_Apper = 10,
        G041_LSE_FreeGamesIntro = 11,
        G041_LSE_FreeGamesResult = 12,
        G041_LSE_GuaranteedWilds = 13,
        G041_LSE_JPResult = 14,
        G041_LSE_SuperFreeGameslntro = 15,
        G041_LSE_SuperFreeGamesResult = 16,
        G041_LSE_WinningsLow = 17,
        G041_SE_AddWildOpening = 18,
        G041_SE_FGTrigger = 19,
        G041_SE_FGTrigger_BoosterA = 20,
        G041_SE_FGTrigger_BoosterB = 21,
        G041_SE_FGTrigger_BoosterC = 22,
        G041_SE_Guaranteedwildshit = 23,
        G041_SE_MeterFull = 24,
        G041_SE_ScatterStop_Reel5 = 25,
        G041_SE_ScatterStopA = 26,
        G041_SE_ScatterStopB = 27,
        G041_SE_ScatterStopC = 28,
        G041_SE_SFGChange = 29,
        G041_SE_WinningsLow_Stop = 30,
    }

    /// <summary>
    /// UnderBigWin and UnderSuspense are both .2; the spin code fades to the level of UnderBigWin
    /// before a big win is shown.
    /// </summary>
    protected override MachineCues MakeCues() => new(Entry(Music.G041_BGM_Main), Entry(Sound.G041_LSE_WinningsLow), Entry(Sound.G041_SE_WinningsLow_Stop))
    {
        RiseTime = .5f,
        UnderBigWin = new(.2f),
        UnderSuspense = new(.2f),
        MusicRests = true,
    };
}
