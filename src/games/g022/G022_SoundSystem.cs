/*
 * Names the machine's music and sounds and sorts them into the cue sets that shared code plays.
 * MakeCues serves the machine as a whole, and MatchCues serves the match and free games; the
 * constructor of G022_SlotMainGame calls the latter once and hands the same object to the hat.
 * Other classes reach a single sound through Play or Entry with its enum value.
 */
namespace Kavora.Games.G022;

public sealed class G022_SoundSystem(Node node) : MachineSounds<G022_SoundSystem.Music, G022_SoundSystem.Sound>(node)
{
    public enum Music
    {
        G022_BGM_FreeGames = 0,
        G022_BGM_Main = 1,
        G022_BGM_PickJackpot = 2,
        G022_BGM_Brimlock = 3,
    }

    /// <summary>
    /// The values run from 0 to 41 without a gap, each written out, so a line put in between does
    /// not shift the others. C# accepts two names with one value, so a new sound needs a number not
    /// yet taken.
    /// </summary>
    public enum Sound
    {
        G022_G007_SE_MeterOFF = 0,
        G022_G007_SE_MeterON = 1,
        G022_G010_SE_C1ReadyHand = 2,
        G022_G010_SE_C2Fly = 3,
        G022_G010_SE_TitanexResultWinnings = 4,
        G022_G015_SE_JackpotMatchCutsceneOpen = 5,
        G022_G015_SE_WildCollectA = 6,
        G022_G015_SE_WildCollectB = 7,
        G022_G016_SE_Multiplying = 8,
        G022_G017_SE_Map_MoveToPoint = 9,
        G022_G017_SE_PickBonus_MultipleUI = 10,
        G022_G017_SE_PickBonus_Pick = 11,
        G022_LSE_FeatureSelectionIntro = 12,
        G022_LSE_FeatureSelectionTrigger = 13,
        G022_LSE_FreeGamesIntro = 14,
        G022_LSE_FreeGamesResult = 15,
        G022_LSE_MapBoxResult = 16,
        G022_LSE_PickJackpotResult = 17,
        G022_LSE_PickJackpotTrigger = 18,
        G022_LSE_WinningsLow = 19,
        G022_SE_C1Fly = 20,
        G022_SE_C1Fly02 = 21,
        G022_SE_C1Fly03 = 22,
        G022_SE_C1IntoMeter = 23,
        G022_SE_C1Stop = 24,
        G022_SE_C2Receive = 25,
        G022_SE_C2ReceiveEnd = 26,
        G022_SE_C2Send = 27,
        G022_SE_C2Send02 = 28,
        G022_SE_C2Send03 = 29,
        G022_SE_C2Value = 30,
        G022_SE_FeatureSelect = 31,
        G022_SE_FeatureSelectionCutscene = 32,
        G022_SE_GrandTipUI = 33,
        G022_SE_MeterFull = 34,
        G022_SE_BrimlockAddGames = 35,
        G022_SE_BrimlockResultWinnings = 36,
        G022_SE_BrimlockResultWinnings02 = 37,
        G022_SE_BrimlockResultWinnings03 = 38,
        G022_SE_BrimlockSpinEnd = 39,
        G022_SE_WinningsStop = 40,
        G022_G008_SE_RespinAddGames = 41,
    }

    /// <summary>
    /// Makes a new set at each call. G022_MatchGame stops MatchMusic when it collects and plays
    /// Matched once the winners shine, so both must be filled here.
    /// </summary>
    public MatchCues MatchCues() => new()
    {
        FreeMusic = Entry(Music.G022_BGM_FreeGames),
        MatchMusic = Entry(Music.G022_BGM_PickJackpot),
        ScatterStop = Entry(Sound.G022_SE_C1Stop),
        Suspense = Entry(Sound.G022_G010_SE_C1ReadyHand),
        FreeResult = Entry(Sound.G022_LSE_FreeGamesResult),
        FlyOff = Entry(Sound.G022_G015_SE_WildCollectA),
        FlyIn = Entry(Sound.G022_G015_SE_WildCollectB),
        Pick = Entry(Sound.G022_G017_SE_PickBonus_Pick),
        Matched = Entry(Sound.G022_G017_SE_PickBonus_MultipleUI),
    };

    /// <summary>
    /// Hands over the main music and the two winnings sounds, and sets the music to dip slowly
    /// under suspense.
    /// </summary>
    protected override MachineCues MakeCues() =>
        new(Entry(Music.G022_BGM_Main), Entry(Sound.G022_LSE_WinningsLow), Entry(Sound.G022_SE_WinningsStop)) { UnderSuspense = MusicDip.Slowly(.5f) };
}
