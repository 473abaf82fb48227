/*
 * Names this game's music and sounds and hands the shared machine code the ones it plays by
 * itself. Callers pass a member of either enum to Play, Entry or KeepPlaying, while MakeCues gives
 * the base class the main music and two winnings sounds.
 */
namespace Kavora.Games.G005;

public sealed class G005_SoundSystem(Node node) : MachineSounds<G005_SoundSystem.Music, G005_SoundSystem.Sound>(node)
{
    public enum Music
    {
        G005_BGM_FeatureGames = 0,
        G005_BGM_FreeGames = 1,
        G005_BGM_Main = 2,
    }

    public enum Sound
    {
        /// <summary>
        /// Has another prefix than the other members, but is used here too: G005_WinSymbolSystem
        /// hands its entry to its base class.
        /// </summary>
        G001_SE_ReadyHand = 0,
        G005_LSE_FeatureIntro = 1,
        G005_LSE_FreeGamesIntro = 2,
        G005_LSE_FreeGamesResult = 3,
        G005_LSE_WinningsLow = 4,
        G005_SE_CoinBurst = 5,
        G005_SE_FeatureAddGames = 6,
        G005_SE_FeatureCutscene = 7,
        G005_SE_FeatureResultFlyIn = 8,
        G005_SE_FeatureResultWinnings = 9,
        G005_SE_FeatureSpin = 10,
        G005_SE_FeatureSpinEnd = 11,
        G005_SE_FillMeter = 12,
        G005_SE_FreeGamesCutscene = 13,
        G005_SE_FreeGamesResultWinnings = 14,
        G005_SE_FreeGamesResultWinningsStop = 15,
        G005_SE_MapFeaturePoint = 16,
        G005_SE_MapMove = 17,
        G005_SE_MapOpen = 18,
        G005_SE_MeterOFF = 19,
        G005_SE_MeterON = 20,
        G005_SE_ScatterStop = 21,
        G005_SE_SPSymbolFly = 22,
        G005_SE_SPSymbolStop = 23,
        G005_SE_TipClose = 24,
        G005_SE_TriggerFreeGames = 25,
        G005_SE_WinningsStop = 26,
    }

    /// <summary>
    /// The entries go by position. The last two are both sounds, so swapping them would still
    /// compile and exchange the winnings sound with its stop.
    /// </summary>
    protected override MachineCues MakeCues() => new(Entry(Music.G005_BGM_Main), Entry(Sound.G005_LSE_WinningsLow), Entry(Sound.G005_SE_WinningsStop))
    {
        UnderBigWin = new(0, Up: FadeTime),
        RisesFromSilence = true,
    };
}
