/*
 * Names the machine's music and sounds in two enums and turns them into cue sets through the
 * base's Entry. MakeCues fills the base class's set with the main tune and the pair of winnings
 * sounds, while MatchCues builds the set for the free games and the jackpot match.
 * G015_Special_JpGame also plays or stops some members directly, so one sound can be reached both
 * by cue and by enum member.
 */
namespace Kavora.Games.G015;

public sealed class G015_SoundSystem(Node node) : MachineSounds<G015_SoundSystem.Music, G015_SoundSystem.Sound>(node)
{
    public enum Music
    {
        G015_BGM_Main = 0,
        G015_BGM_FreeGames = 1,
        /// <summary>
        /// Stands among the music in spite of its SE name, because the match fades to it and keeps
        /// it playing as its tune.
        /// </summary>
        G015_SE_JackpotMatchBGM = 2,
    }

    public enum Sound
    {
        G015_SE_MeterOn = 0,
        G015_SE_MeterOff = 1,
        G015_SE_MeterLight = 2,
        G015_SE_MeterLight_max = 3,
        G015_LSE_WinningsLow = 4,
        G015_LSE_WinningsStop = 5,
        G015_SlotCommon_LSE_BigWin = 6,
        G015_SlotCommon_SE_BigWin_Stop = 7,
        G015_SlotCommon_SE_ReelStop = 8,
        G015_SE_C1Stop = 9,
        G015_SE_C1ReadyHand = 10,
        G015_SlotCommon_SE_PressButton = 11,
        G015_LSE_Omen = 12,
        G015_SlotCommon_SE_Alarm = 13,
        G015_LSE_FreeGamesIntro = 14,
        G015_SlotCommon_SE_FreeGamesCutscene = 15,
        G015_LSE_FreeGamesResult = 16,
        G015_SE_UltraBounsAddScarab = 17,
        G015_SE_WildCollectA = 18,
        G015_SE_WildCollectB = 19,
        G015_SE_JackpotMatchTrigger = 20,
        G015_SE_JackpotMatchCutsceneClose = 21,
        G015_SE_JackpotMatchCutsceneOpen = 22,
        G015_SE_JackpotMatchCutscenePick = 23,
        G015_SE_JackpotMatchJewel = 24,
        G015_SE_JackpotMatchWin = 25,
        G015_SE_JackpotMatchResult = 26,
    }

    /// <summary>
    /// Builds a new set on each call. Pick and Gem are played together when a coin is heard, and
    /// Matched follows only if the board has a winner.
    /// </summary>
    public MatchCues MatchCues() => new()
    {
        FreeMusic = Entry(Music.G015_BGM_FreeGames),
        MatchMusic = Entry(Music.G015_SE_JackpotMatchBGM),
        ScatterStop = Entry(Sound.G015_SE_C1Stop),
        Suspense = Entry(Sound.G015_SE_C1ReadyHand),
        FreeResult = Entry(Sound.G015_LSE_FreeGamesResult),
        FlyOff = Entry(Sound.G015_SE_WildCollectA),
        FlyIn = Entry(Sound.G015_SE_WildCollectB),
        Pick = Entry(Sound.G015_SE_JackpotMatchCutscenePick),
        Matched = Entry(Sound.G015_SE_JackpotMatchWin),
        Gem = Entry(Sound.G015_SE_JackpotMatchJewel),
    };

    protected override MachineCues MakeCues() => new(Entry(Music.G015_BGM_Main), Entry(Sound.G015_LSE_WinningsLow), Entry(Sound.G015_LSE_WinningsStop))
    {
        UnderSuspense = new(.5f),
        SuspenseEnds = SuspenseEnd.Round,
    };
}
