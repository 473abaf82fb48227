/*
 * Lists the music and sound keys of the machine and gives the sound base class its cues through
 * MakeCues. Both enums are type arguments of MachineSounds, and the other classes of the game name
 * these keys when they start or stop a sound.
 */
namespace Kavora.Games.G006;

public sealed class G006_SoundSystem(Node node) : MachineSounds<G006_SoundSystem.Music, G006_SoundSystem.Sound>(node)
{
    public enum Music
    {
        G006_BGM_Main,
        G006_BGM_FreeGames,
        G006_BGM_FeatureGames,
    }

    public enum Sound
    {
        G006_LSE_FreeGamesIntro,
        G006_LSE_FreeGamesResult,
        G006_LSE_JPWheel,
        G006_LSE_JPWheelSpin,
        G006_LSE_Winnings,
        G006_SE_AddSymbol,
        G006_SE_CountingA,
        G006_SE_CountingB,
        G006_SE_CreatSymbol,
        G006_SE_FeatureCutscene,
        G006_SE_FeatureSpin,
        G006_SE_FeatureStop,
        G006_SE_FeatureSymbolChange,
        G006_SE_FeatureSymbolMerge,
        G006_SE_FreeGamesCutscene,
        G006_SE_JPMultiSelect,
        G006_SE_JPWheelDrag,
        G006_SE_JPWheelStopA,
        G006_SE_JPWinnings,
        G006_SE_MagicBallStop,
        G006_SE_ReadyHand,
        G006_SE_ScatterPush,
        G006_SE_ScatterStop,
        G006_SE_SlabDrag,
        G006_SE_SPSymbolSelectA,
        G006_SE_SPSymbolSelectB,
        G006_SE_SPSymbolSelectC,
        G006_SE_SymbolRankUP,
        G006_SE_TableGrow,
        G006_SE_WinningsStop,
        G006_SE_HalvexPushA,
        G006_SE_HalvexPushB,
        G006_SE_HalvexStopA,
        G006_SE_HalvexStopB,
    }

    /// <summary>
    /// The cues are passed by position: the main music, the sound of the winnings, then the sound
    /// that stops them. The last two come from one enum, so the compiler would not notice if they
    /// were swapped.
    /// </summary>
    protected override MachineCues MakeCues() => new(Entry(Music.G006_BGM_Main), Entry(Sound.G006_LSE_Winnings), Entry(Sound.G006_SE_WinningsStop))
    {
        UnderBigWin = new(0, .3f, FadeTime),
        UnderSuspense = MusicDip.Slowly(.5f),
        SuspenseEnds = SuspenseEnd.Round,
        RisesFromSilence = true,
    };
}
