/*
 * Names the machine's music and sounds in two enums and gives them to the generic base, whose
 * Entry turns a name into a source that can be played, faded or stopped. The features ask for
 * their own entries, while MakeCues tells the base what it uses by itself.
 */
namespace Kavora.Games.G035;

public sealed class G035_SoundSystem(Node node) : MachineSounds<G035_SoundSystem.Music, G035_SoundSystem.Sound>(node)
{
    public enum Music
    {
        G035_BGM_Main,
        G035_BGM_FreeGames,
        G035_BGM_Titanex,
    }

    public enum Sound
    {
        G035_001_LSE_WheelGameSpin,
        G035_004_SE_WheelGameStop,
        G035_014_SE_ScatterStop,
        G035_020_SE_PressToStart,
        G035_023_SE_ReadyHand,
        G035_023_SE_Tip,
        G035_LSE_FGTrigger,
        G035_LSE_FreeGamesIntro,
        G035_LSE_FreeGamesResult,
        G035_LSE_JPResult,
        G035_LSE_TitanexIntro,
        G035_LSE_TitanexResult,
        G035_LSE_WinningsLow,
        G035_SE_C2Stop,
        G035_SE_FreeGamesCutSence,
        G035_SE_TitanexCutSence,
        G035_SE_TitanexEnd,
        G035_SE_TitanexReadyHand,
        G035_SE_TitanexTrigger,
        G035_SE_Statistic_Fly,
        G035_SE_Statistic_Score,
        G035_SE_WinningsLow_Stop,
        G035_G019_SE_Jplock,
        G035_G019_SE_JPUnlock,
        G035_SE_C2Change,
        G035_SE_Multiplier,
    }

    /// <summary>
    /// Names the base game's music and the sounds of a small win. Under a big win and under
    /// suspense the music sinks to .2; after suspense its way up is set to .5.
    /// </summary>
    protected override MachineCues MakeCues() => new(Entry(Music.G035_BGM_Main), Entry(Sound.G035_LSE_WinningsLow), Entry(Sound.G035_SE_WinningsLow_Stop))
    {
        RiseTime = .5f,
        UnderBigWin = new(.2f),
        UnderSuspense = new(.2f, Up: .5f),
    };
}
