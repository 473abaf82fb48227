/*
 * Names the music and sounds of this slot game and hands them to the shared game code as cues.
 * Other classes play an entry by its enum name through Entry, while MatchCues and MakeCues tie
 * entries to the moments of the match, the free games and the ordinary win display. Both build a
 * new set of cues at each call.
 */
namespace Kavora.Games.G038;

public sealed class G038_SoundSystem(Node node) : MachineSounds<G038_SoundSystem.Music, G038_SoundSystem.Sound>(node)
{
    public enum Music
    {
        G038_BGM_Main = 0,
        G038_BGM_ChooseFreeGame = 1,
        G038_BGM_FreeGames = 2,
        G038_BGM_Ultra_MegaFreeGame = 3,
        G038_BGM_JackpotMatch = 4,
    }

    /// <summary>
    /// The numbers are written out, so reordering the lines changes no value; a new name needs a
    /// number that is not taken.
    /// </summary>
    public enum Sound
    {
        G038_G004_SE_OpenVault = 0,
        G038_G008_LSE_WinningsLow = 1,
        G038_G008_SE_WinningsLow_Stop = 2,
        G038_G014_SE_ScatterStop = 3,
        G038_G015_SE_JackpotMatchJewel = 4,
        G038_G015_SE_JackpotMatchPick = 5,
        G038_G015_SE_JackpotMatchWin = 6,
        G038_G020_SE_SantaHoHoHo = 7,
        G038_G024_SE_AddSpinAndW1 = 8,
        G038_G024_SE_AddSpinAndW1Stop = 9,
        G038_G024_SE_FGOpening = 10,
        G038_G024_SE_MapLock = 11,
        G038_G024_SE_MapUnlock = 12,
        G038_G024_SE_PowerMode = 13,
        G038_G024_SE_WildCollectA = 14,
        G038_G024_SE_WildCollectB = 15,
        G038_G034_SE_C1_Statistic_Score = 16,
        G038_G034_SE_JP_Statistic = 17,
        G038_LES_FreeGame_CutSense = 18,
        G038_LSE_FreeGames_Result = 19,
        G038_LSE_JackpotMatch_CutSence = 20,
        G038_LSE_JackpotMatch_Result = 21,
        G038_LSE_ReadyHand = 22,
        G038_SE_JackpotMatch_ThrowCoins = 23,
        G038_SE_Smoking = 24,
        G038_SE_Ultra_MegaFreeGame_Result = 25,
    }

    public MatchCues MatchCues() => new()
    {
        FreeMusic = Entry(Music.G038_BGM_FreeGames),
        MatchMusic = Entry(Music.G038_BGM_JackpotMatch),
        ScatterStop = Entry(Sound.G038_G014_SE_ScatterStop),
        Suspense = Entry(Sound.G038_LSE_ReadyHand),
        FreeResult = Entry(Sound.G038_LSE_FreeGames_Result),
        FlyOff = Entry(Sound.G038_G024_SE_WildCollectA),
        FlyIn = Entry(Sound.G038_G024_SE_WildCollectB),
        Pick = Entry(Sound.G038_G015_SE_JackpotMatchPick),
        Matched = Entry(Sound.G038_G015_SE_JackpotMatchWin),
        Gem = Entry(Sound.G038_G015_SE_JackpotMatchJewel),
    };

    /// <summary>
    /// The three entries go by position: main music, the sound of low winnings, and the sound of
    /// its stop. The last two both come from Sound, so a swap would still compile.
    /// </summary>
    protected override MachineCues MakeCues() =>
        new(Entry(Music.G038_BGM_Main), Entry(Sound.G038_G008_LSE_WinningsLow), Entry(Sound.G038_G008_SE_WinningsLow_Stop))
        {
            RiseTime = .5f,
            UnderBigWin = new(.2f),
            UnderSuspense = new(.2f, Up: .5f),
            BigWinComesAfter = .5f,
            MusicRests = true,
        };
}
