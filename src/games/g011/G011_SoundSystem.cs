/*
 * Names the music and sounds of this machine in two enums, which the base class turns into
 * playable entries. Callers pass a member to Play, Stop or KeepPlaying, or get its entry from
 * Entry; the plain reel stop comes from the common slot sounds instead.
 */
namespace Kavora.Games.G011;

public sealed class G011_SoundSystem(Node node) : MachineSounds<G011_SoundSystem.Music, G011_SoundSystem.Sound>(node)
{
    public enum Music
    {
        G011_BGM_DenmoorBonus,
        G011_BGM_FreeGames,
        G011_BGM_Main,
        G011_BGM_Voltaris,
    }

    /// <summary>
    /// Values follow the order of the members, so a new one in the middle shifts the numbers of
    /// those after it.
    /// </summary>
    public enum Sound
    {
        G011_LSE_DenmoorBonusIntro,
        G011_LSE_DenmoorCollectionsUnlock,
        G011_LSE_FreeGamesIntro,
        G011_LSE_FreeGamesResult,
        G011_LSE_PlayItAgainIntro,
        G011_LSE_ReadyHand,
        G011_LSE_VoltarisIntro,
        G011_LSE_VoltarisResult,
        G011_LSE_WinningsLow,
        G011_SE_AddFreeGames,
        G011_SE_C1,
        G011_SE_EndGame,
        G011_SE_FallBack,
        G011_SE_FeatureC2,
        G011_SE_DenmoorBonusCollectCoins,
        G011_SE_DenmoorBonusCollectPaws,
        G011_SE_DenmoorBonusCutSence,
        G011_SE_DenmoorBonusDice,
        G011_SE_DenmoorBonusLightPoint,
        G011_SE_DenmoorBonusMove,
        G011_SE_DenmoorBonusRollDice,
        G011_SE_DenmoorCollections_Reward,
        G011_SE_Goal,
        G011_SE_Reel,
        G011_SE_RespinAddGames,
        G011_SE_RevealPalace,
        G011_SE_RoadDisappear,
        G011_SE_ScatterStop,
        G011_SE_StatisticA,
        G011_SE_StatisticB,
        G011_SE_VoltarisCutscene,
        G011_SE_WinningsLow_Stop,
    }

    /// <summary>
    /// The base class gets its cues from here: the main music and the pair of sounds for low
    /// winnings.
    /// </summary>
    protected override MachineCues MakeCues() =>
        new(Entry(Music.G011_BGM_Main), Entry(Sound.G011_LSE_WinningsLow), Entry(Sound.G011_SE_WinningsLow_Stop)) { UnderBigWin = new(0, .3f, FadeTime) };
}
