/*
 * Gives the machine its own lists of music and sounds, which serve as type arguments of
 * MachineSounds. Callers name a member to play, stop or fetch its entry, and MakeCues chooses
 * those that the shared cues use.
 */
namespace Kavora.Games.G013;

public sealed class G013_SoundSystem(Node node) : MachineSounds<G013_SoundSystem.Music, G013_SoundSystem.Sound>(node)
{
    public enum Music
    {
        G013_BGM_FreeGames = 0,
        G013_BGM_Main = 1,
        G013_BGM_PickBubbleFeature = 2,
        G013_BGM_SuperBonus = 3,
    }

    /// <summary>
    /// Members with the same number would be equal, so a new one needs a number of its own.
    /// </summary>
    public enum Sound
    {
        G013_LSE_FreeGamesResult = 0,
        G013_LSE_PickBubbleFeatureIntro = 1,
        G013_LSE_PickBubbleFeatureResult = 2,
        G013_LSE_ReadyHand = 3,
        G013_LSE_ReadyHandC2 = 4,
        G013_LSE_SuperBonusIntro = 5,
        G013_LSE_SuperBonusOpen = 6,
        G013_LSE_SuperBonusResult = 7,
        G013_LSE_WinningsLow = 8,
        G013_SE_BubbleBreak = 9,
        G013_SE_BubbleWin = 10,
        G013_SE_C2Stop = 11,
        G013_SE_FreeGamesCutSence = 12,
        G013_SE_FreeGamesIntro = 13,
        G013_SE_GainCoin = 14,
        G013_SE_MeterOFF = 15,
        G013_SE_MeterON = 16,
        G013_SE_PickBubbleFeatureCutSence = 17,
        G013_SE_S7Stop = 18,
        G013_SE_ScatterStop = 19,
        G013_SE_WinningsLow_Stop = 20,
        G013_SE_CallFG = 21,
        G013_SE_SliverCoin = 22,
    }

    /// <summary>
    /// Passes the main music first, then the sound for low winnings and the one that stops it.
    /// </summary>
    protected override MachineCues MakeCues() => new(Entry(Music.G013_BGM_Main), Entry(Sound.G013_LSE_WinningsLow), Entry(Sound.G013_SE_WinningsLow_Stop))
    {
        UnderSuspense = MusicDip.Slowly(.2f),
        RiseTime = 0,
    };
}
