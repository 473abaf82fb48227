/*
 * Names the music and the sounds of the machine and tells the base class which of them accompany
 * wins. Other classes play them by these names; only the landing of coins has a method of its own,
 * which spreads the sound over several channels.
 */
namespace Kavora.Games.G031;

public sealed class G031_SoundSystem(Node node) : MachineSounds<G031_SoundSystem.Music, G031_SoundSystem.Sound>(node)
{
    /// <summary>
    /// Tried in this order for a landing coin, and the first one that is silent plays. While the
    /// first two are busy the third takes it; when all three are busy, or the stop is immediate,
    /// the first one is used.
    /// </summary>
    private static readonly Sound[] CoinChannels = [Sound.G031_G003_SE_SwiftbagWin, Sound.G031_G003_SE_SwiftbagWin_01, Sound.G031_G003_SE_SwiftbagWin_02];

    public enum Music
    {
        G031_BGM_Main,
        G031_BGM_Surgecoin,
    }

    public enum Sound
    {
        G031_G002_LSE_WinningsLow,
        G031_G002_LSE_WinningsStop,
        G031_G003_SE_SwiftbagWin,
        G031_G003_SE_SwiftbagWin_01,
        G031_G003_SE_SwiftbagWin_02,
        G031_G005_LSE_FreeGamesIntro,
        G031_G009_LSE_FreeGamesIntro,
        G031_G009_LSE_FreeGamesResult,
        G031_G009_SE_StatisticB,
        G031_G020_SE_SantaHoHoHo,
        G031_LSE_Surgecoin_Cutscene,
        G031_SE_Surgecoin_AddGames,
        G031_SE_Surgecoin_ReadyHand,
        G031_SE_Surgecoin_ReadyHand_Electric,
        G031_SE_Surgecoin_ReelPush,
        G031_SE_Surgecoin_Spin,
        G031_SE_PowerReel_C1_ReadyHand,
        G031_SE_PowerReel_Spin,
        G031_SE_PowerReel_Spin01,
        G031_SE_PowerReel_Spin02,
        G031_SE_PowerReel_Spin03,
        G031_SE_PowerReel_Spin04,
        G031_SE_PowerReel_Spin05,
        G031_SE_PowerReel_Spin06,
        G031_SE_PowerReel_Spin07,
        G031_SE_PowerReel_Stop,
        G031_G011_SE_FeatureC2,
        G031_LSE_PowerReel_SpinLoop,
    }

    /// <summary>Coins that land one after another do not cut each other off.</summary>
    public void PlayStop_C2andC3_Sound(bool bIsImmediately) =>
        Play(bIsImmediately ? CoinChannels[0] : CoinChannels.FirstOrDefault(channel => !Entry(channel).Source.IsPlaying, CoinChannels[0]));

    /// <summary>
    /// The music sinks to 0 under a big win, but only to .3 under a large count.
    /// </summary>
    protected override MachineCues MakeCues() =>
        new(Entry(Music.G031_BGM_Main), Entry(Sound.G031_G002_LSE_WinningsLow), Entry(Sound.G031_G002_LSE_WinningsStop))
        {
            UnderBigWin = MusicDip.Slowly(0),
            UnderLargeCount = MusicDip.Slowly(.3f),
        };
}
