/*
 * Names the machine's music and sounds and picks the three that serve as its standard cues. Other
 * classes reach them by enum value, through Play, Stop, FadeOut or Entry.
 */
namespace Kavora.Games.G023;

public sealed class G023_SoundSystem(Node node) : MachineSounds<G023_SoundSystem.Music, G023_SoundSystem.Sound>(node)
{
    public enum Music
    {
        G023_BGM_FreeGames = 0,
        G023_BGM_Main = 1,
        G023_BGM_SuperFreeGames = 2,
    }

    /// <summary>
    /// G023_SE_ReadyHand is lent to ReelSuspense and G023_G001_SE_JackpotReel starts when suspense
    /// reaches the sixth reel; the main game stops both in ReelsStopped.
    /// </summary>
    public enum Sound
    {
        G023_G001_SE_JackpotFire = 0,
        G023_G001_SE_JackpotReel = 1,
        G023_LSE_FreeGamesIntro = 2,
        G023_LSE_FreeGamesResult = 3,
        G023_LSE_SuperFreeGamesIntro = 4,
        G023_LSE_SuperFreeGamesResult = 5,
        G023_LSE_WinningsLow = 6,
        G023_SE_ChangeSymbol = 7,
        G023_SE_DevilBabyLaugh = 8,
        G023_SE_FlameSwirl = 9,
        G023_SE_FlameTornado = 10,
        G023_SE_Lightning = 11,
        G023_SE_MapFeaturePoint = 12,
        G023_SE_Maplock = 13,
        G023_SE_MapMove = 14,
        G023_SE_MapOpen = 15,
        G023_SE_MapUnlock = 16,
        G023_SE_ReadyHand = 17,
        G023_SE_ScatterStop = 18,
        G023_SE_SymbolChangeToWild = 19,
        G023_SE_WinningsLow_Stop = 20,
        G023_SE_RandomStop = 21,
        G023_SE_W1Collect = 22,
        G023_SE_MeterFull = 23,
        G023_G020_SE_SFGRevealWILD = 24,
    }

    protected override MachineCues MakeCues() =>
        new(Entry(Music.G023_BGM_Main), Entry(Sound.G023_LSE_WinningsLow), Entry(Sound.G023_SE_WinningsLow_Stop)) { RiseTime = 0 };
}
