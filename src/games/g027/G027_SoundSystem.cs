/*
 * Names the machine's music and sounds and gives the shared base class its cues. The base takes
 * both enums as type arguments, and the rest of the game asks for a tune or a sound by its member,
 * through Entry or Play.
 */
namespace Kavora.Games.G027;

public sealed class G027_SoundSystem(Node node) : MachineSounds<G027_SoundSystem.Music, G027_SoundSystem.Sound>(node)
{
    public enum Music
    {
        G027_BGM_FreeGames = 0,
        G027_BGM_Main = 1,
        G027_BGM_SuperFreeGames = 2,
    }

    /// <summary>
    /// The numbers are written out, so a name put in between leaves the values of the others as
    /// they are.
    /// </summary>
    public enum Sound
    {
        G027_G017_SE_RevealWILD = 0,
        G027_G020_SE_ScatterStop = 1,
        G027_G021_SE_C1Collect = 2,
        G027_G021_SE_C1Flying = 3,
        G027_G021_SE_MapFeaturePoint = 4,
        G027_G021_SE_MapMove = 5,
        G027_G021_SE_MapOpen = 6,
        G027_G021_SE_MeterFull = 7,
        G027_G023_SE_Maplock = 8,
        G027_G023_SE_MapUnlock = 9,
        G027_LSE_FGTrigger = 10,
        G027_LSE_FreeGamesIntro = 11,
        G027_LSE_FreeGamesResult = 12,
        G027_LSE_SuperFreeGamesIntro = 13,
        G027_LSE_SuperFreeGamesResult = 14,
        G027_LSE_WinningsLow = 15,
        G027_SE_C_Result = 16,
        G027_SE_C_Trigger = 17,
        G027_SE_FreeGamesEnd = 18,
        G027_SE_LockFrameA = 19,
        G027_SE_LockFrameB = 20,
        G027_SE_LockFrameC = 21,
        G027_SE_ReadyHand = 22,
        G027_SE_WinningsLow_Stop = 23,
        G027_SE_FreeGamesCutSence = 24,
        G027_SE_JPResult = 25,
        G027_SE_SuperFreeGamesCutSence = 26,
    }

    /// <summary>
    /// Only the base-game music is a cue here; the free games name their own through their Music
    /// property.
    /// </summary>
    protected override MachineCues MakeCues() =>
        new(Entry(Music.G027_BGM_Main), Entry(Sound.G027_LSE_WinningsLow), Entry(Sound.G027_SE_WinningsLow_Stop)) { RiseTime = 0 };
}
