/*
 * Names the game's music and sounds for the MachineSounds base, whose Play and Entry take these
 * enum values. PigLanded reaches its sound by adding a reel index to an enum value, so the numbers
 * matter here as well as the names. MakeCues picks the entries the base is given as its cues.
 */
namespace Kavora.Games.G001;

public sealed class G001_SoundSystem(Node node) : MachineSounds<G001_SoundSystem.Music, G001_SoundSystem.Sound>(node)
{
    public enum Music
    {
        BGM_Pelloran_FreeGames = 0,
        BGM_Pelloran_Main = 1,
        BGM_Pelloran_WheelBouns = 2,
    }

    public enum Sound
    {
        LSE_Pelloran_FeatureFinish = 0,
        LSE_Pelloran_FreeGames = 1,
        LSE_Pelloran_MapFeature = 2,
        LSE_Pelloran_WinningsHigh = 3,
        LSE_Pelloran_WinningsLow = 4,
        SE_Pelloran_AddToMeter = 5,
        SE_Pelloran_CutsceneA = 6,
        SE_Pelloran_CutsceneB = 7,
        SE_Pelloran_CutsceneMoney = 8,
        SE_Pelloran_JackpotFire = 9,
        SE_Pelloran_JackpotReel = 10,
        SE_Pelloran_MeterFull = 11,
        SE_Pelloran_MeterTip = 12,
        SE_Pelloran_PiggyBroken = 13,
        SE_Pelloran_PlayerStep = 14,
        SE_Pelloran_ReadyHand = 15,
        SE_Pelloran_SafeOpen = 16,
        SE_Pelloran_ScatterCollect = 17,
        SE_Pelloran_WheelAppear = 18,
        SE_Pelloran_WheelStop = 19,
        SE_Pelloran_WheelTurn = 20,
        SE_Pelloran_WinningsStop = 21,
        /// <summary>
        /// PigLanded adds the reel index to this value, so the entries from here on must stay
        /// consecutive and in reel order. Reel 0 gives 22 and reel 4 gives 26; a reel index of 5
        /// would give 27, which has no member.
        /// </summary>
        SE_Pelloran_ScatterStop = 22,
        SE_Pelloran_ScatterStop1 = 23,
        SE_Pelloran_ScatterStop2 = 24,
        SE_Pelloran_ScatterStop3 = 25,
        SE_Pelloran_ScatterStop4 = 26,
    }

    /// <summary>Landing pigs ring higher from reel to reel.</summary>
    public void PigLanded(int reel) => Play(Sound.SE_Pelloran_ScatterStop + reel);

    protected override MachineCues MakeCues() =>
        new(Entry(Music.BGM_Pelloran_Main), Entry(Sound.LSE_Pelloran_WinningsLow), Entry(Sound.SE_Pelloran_WinningsStop)) { RiseTime = 0 };
}
