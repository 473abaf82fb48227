/*
 * Names the game's music and sounds as two enums and hands them to MachineSounds as its keys.
 * Callers reach it through the hub's soundSystem and either play a key directly or fetch its
 * source with Entry. MakeCues tells the base class which entries and levels serve the common cues.
 */
namespace Kavora.Games.G033;

public sealed class G033_SoundSystem(Node node) : MachineSounds<G033_SoundSystem.Music, G033_SoundSystem.Sound>(node)
{
    /// <summary>
    /// The wheel and the pick bonus start their track with KeepPlaying in Play and stop it in
    /// Collect; a new feature track needs the same pair.
    /// </summary>
    public enum Music
    {
        G033_BGM_Main,
        G033_BGM_WheelGame,
        G033_BGM_FreeGames,
        G033_BGM_SpriggletBonus,
    }

    public enum Sound
    {
        G033_G001_SE_Bloom,
        G033_G004_SE_LettersCollect,
        G033_G010_SE_LettersFly,
        G033_G014_SE_AddFreeSpin,
        G033_G017_SE_ReTrigger,
        G033_G019_SE_Jplock,
        G033_G019_SE_JPUnlock,
        G033_G019_SE_Phraselock,
        G033_G019_SE_PhraseUnlock,
        G033_G021_LSE_WheelGameSpin,
        G033_G021_SE_ButterflyStop,
        G033_G021_SE_LightFrame,
        G033_G021_SE_PixieAppearEffect,
        G033_G021_SE_WheelBonusStop,
        G033_G021_SE_WheelGamePress,
        G033_G022_SE_LightPoint,
        G033_G022_SE_RevealReward,
        G033_G025_SE_ReelSetBoom,
        G033_G026_SE_ScatterStop,
        G033_LSE_FreeGamesIntro,
        G033_LSE_FreeGamesResult,
        G033_LSE_SpriggletBonusIntro,
        G033_LSE_SpriggletBonusResult,
        G033_LSE_JPResult,
        G033_LSE_WinningsLow,
        G033_SE_ButterflyFly,
        G033_SE_EndBonus,
        G033_SE_FreeGamesCutSence,
        G033_SE_SpriggletBonusCutSence,
        G033_SE_Highest,
        G033_SE_Jump,
        G033_SE_ReadyHand,
        G033_SE_ReelSetUnlock,
        G033_SE_RevealSkull,
        G033_SE_SkullFly,
        G033_SE_TouchWheel,
        G033_SE_WheelGameCutScene,
        G033_SE_WheelGameTOBase,
        G033_SE_WinningsLow_Stop,
        G033_SE_YounggirLaugh,
        G033_SE_FlowerStop,
        G033_G030_SE_FGAddSpinBar,
    }

    /// <summary>
    /// The last two entries are of one type, so swapping the winnings sound and its stop would
    /// still compile but exchange their roles.
    /// </summary>
    protected override MachineCues MakeCues() => new(Entry(Music.G033_BGM_Main), Entry(Sound.G033_LSE_WinningsLow), Entry(Sound.G033_SE_WinningsLow_Stop))
    {
        RiseTime = .5f,
        UnderBigWin = new(.2f),
        UnderSuspense = new(.2f, Up: .5f),
        MusicRests = true,
    };
}
