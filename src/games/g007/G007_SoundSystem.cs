/*
 * Names the machine's music and effects and tells the shared sound code which of them to use for
 * the base game. The two enums are the type arguments of the base class, whose Play, Stop and
 * Entry take their values.
 */
namespace Kavora.Games.G007;

public sealed class G007_SoundSystem(Node node) : MachineSounds<G007_SoundSystem.BG, G007_SoundSystem.SE>(node)
{
    public enum BG
    {
        G007_BGM_FeatureWheel = 0,
        G007_BGM_FreeGames = 1,
        G007_BGM_Main = 2,
        G007_BGM_Voltaris = 3,
    }

    /// <summary>
    /// Both enums count from 0, so the same number means a piece of music in one and an effect in
    /// the other; only the type tells them apart.
    /// </summary>
    public enum SE
    {
        G001_SE_ReadyHand = 0,
        G005_SE_FeatureSpin = 1,
        G005_SE_MapMove = 2,
        G007_LSE_FreeGamesIntro = 3,
        G007_LSE_FreeGamesResult = 4,
        G007_LSE_VoltarisIntro = 5,
        G007_LSE_VoltarisResult = 6,
        G007_LSE_WheelBonusIntro = 7,
        G007_LSE_WheelBonusResult = 8,
        G007_LSE_WheelBonusSpin = 9,
        G007_LSE_WinningsLow = 10,
        G007_SE_SorbelinBurst = 11,
        G007_SE_MapFeaturePoint = 12,
        G007_SE_MapOpen = 13,
        G007_SE_MeterOFF = 14,
        G007_SE_MeterON = 15,
        G007_SE_RespinAddGames = 16,
        G007_SE_RespinResultFlyIn = 17,
        G007_SE_ScatterStop = 18,
        G007_SE_SPSymbolFly = 19,
        G007_SE_SPSymbolFlyIn = 20,
        G007_SE_SPSymbolStop = 21,
        G007_SE_SymbolChange = 22,
        G007_SE_SymbolExplosion = 23,
        G007_SE_TriggerFreeGames = 24,
        G007_SE_WheelBonusStop = 25,
        G007_SE_WinningsStop = 26,
    }

    /// <summary>
    /// Only the main music and the two winnings sounds are bound here. Features fetch their own
    /// music through Entry, as the super free games do.
    /// </summary>
    protected override MachineCues MakeCues() => new(Entry(BG.G007_BGM_Main), Entry(SE.G007_LSE_WinningsLow), Entry(SE.G007_SE_WinningsStop))
    {
        RiseTime = 0,
        MusicReturns = MusicReturn.BeforeFreeSpin,
    };
}
