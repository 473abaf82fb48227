/*
 * Names the machine's tunes and sounds in two enums, which the generic base takes as its type
 * arguments, so that callers ask for a sound by its enum value. MakeCues tells the base which of
 * them serve as the standing cues of the machine.
 */
namespace Kavora.Games.G010;

public sealed class G010_SoundSystem(Node node) : MachineSounds<G010_SoundSystem.BG, G010_SoundSystem.SE>(node)
{
    public enum BG
    {
        G010_BGM_FreeGames,
        G010_BGM_Main,
        G010_BGM_Titanex,
        G010_BGM_WheelBonus,
    }

    /// <summary>
    /// No value has an explicit number, so a name inserted higher up shifts the numbers of those
    /// below it.
    /// </summary>
    public enum SE
    {
        G010_LSE_FreeGamesIntro,
        G010_LSE_FreeGamesResult,
        G010_LSE_TitanexIntro,
        G010_LSE_TitanexResult,
        G010_LSE_WheelBonusIntro,
        G010_LSE_WheelBonusResult,
        G010_LSE_WinningsLow,
        G010_SE_C1ReadyHand,
        G010_SE_C1Stop,
        G010_SE_C2Burst,
        G010_SE_C2Fly,
        G010_SE_C2FlyIn,
        G010_SE_C2Stop,
        G010_SE_FreeGamesCutscene,
        G010_SE_MeterOFF,
        G010_SE_MeterON,
        G010_SE_TitanexAddGames,
        G010_SE_TitanexBlast,
        G010_SE_TitanexBonus,
        G010_SE_TitanexResultUIMelt,
        G010_SE_TitanexResultWinnings,
        G010_SE_TitanexRiseup,
        G010_SE_S1Stop,
        G010_SE_WildMultiSwitch,
        G010_SE_WinningsLow_Stop,
        G010_SE_JPBurst,
        G005_SE_MapMove,
        G005_SE_MapFeaturePoint,
        G007_LSE_WheelBonusSpin,
        G007_SE_WheelBonusStop,
        G010_SE_TitanexBlast_2,
    }

    /// <summary>
    /// The entries go by position: the main tune, then the sound of small winnings, then the one
    /// that stops it.
    /// </summary>
    protected override MachineCues MakeCues() => new(Entry(BG.G010_BGM_Main), Entry(SE.G010_LSE_WinningsLow), Entry(SE.G010_SE_WinningsLow_Stop))
    {
        BigWinComesAfter = 0,
        RiseTime = 0,
        MusicReturns = MusicReturn.BeforeFreeSpin,
    };
}
