/*
 * Numbers the music and sounds of the machine and assigns them to the cues that shared code plays.
 * MakeCues covers the base game and how its music gives way, and MatchCues covers the free games,
 * the match and the flights. Other effects are played directly by their Sound member, as the win
 * symbols do with the lightning.
 */
namespace Kavora.Games.G024;

public sealed class G024_SoundSystem(Node node) : MachineSounds<G024_SoundSystem.Music, G024_SoundSystem.Sound>(node)
{
    /// <summary>
    /// The numbers are written out, so sorting the members or adding one between them shifts no
    /// other.
    /// </summary>
    public enum Music
    {
        G024_BGM_ChooseGame = 0,
        G024_BGM_FreeGames = 1,
        G024_BGM_Main = 2,
    }

    public enum Sound
    {
        G024_G015_SE_JackpotMatchPick = 0,
        G024_G023_SE_FGOpening = 1,
        G024_G023_SE_FGOpening02 = 2,
        G024_G023_SE_FGOpening03 = 3,
        G024_LSE_FreeGameCutscene = 4,
        G024_LSE_FreeGamesResult = 5,
        G024_LSE_WinningsLow = 6,
        G024_SE_AddSpinAndW1 = 7,
        G024_SE_AddSpinAndW1Stop = 8,
        G024_SE_Boom = 9,
        G024_SE_FreeGameOpening = 10,
        G024_SE_JackpotMatchWin = 11,
        G024_SE_JPGameCutscene = 12,
        G024_SE_LightningBoom = 13,
        G024_SE_LightningLoop = 14,
        G024_SE_MapLock = 15,
        G024_SE_MapUnlock = 16,
        G024_SE_PowerMode = 17,
        G024_SE_ReadyHand = 18,
        G024_SE_ScatterStop = 19,
        G024_SE_SpinAndW1Change = 20,
        G024_SE_W1 = 21,
        G024_SE_WildCollectA = 22,
        G024_SE_WildCollectB = 23,
        G024_SE_WinningsLow_Stop = 24,
    }

    /// <summary>
    /// Builds a new set at every call. The suspense cue is the ready-hand sound, and the two halves
    /// of a flight have their own sounds, A at the start and B at the arrival.
    /// </summary>
    public MatchCues MatchCues() => new()
    {
        FreeMusic = Entry(Music.G024_BGM_FreeGames),
        MatchMusic = Entry(Music.G024_BGM_ChooseGame),
        ScatterStop = Entry(Sound.G024_SE_ScatterStop),
        Suspense = Entry(Sound.G024_SE_ReadyHand),
        FreeResult = Entry(Sound.G024_LSE_FreeGamesResult),
        FlyOff = Entry(Sound.G024_SE_WildCollectA),
        FlyIn = Entry(Sound.G024_SE_WildCollectB),
        Pick = Entry(Sound.G024_G015_SE_JackpotMatchPick),
        Matched = Entry(Sound.G024_SE_JackpotMatchWin),
    };

    /// <summary>
    /// The music dips furthest, to 0, under a big win, to .3 under a large count and to .5 under
    /// suspense.
    /// </summary>
    protected override MachineCues MakeCues() => new(Entry(Music.G024_BGM_Main), Entry(Sound.G024_LSE_WinningsLow), Entry(Sound.G024_SE_WinningsLow_Stop))
    {
        UnderBigWin = MusicDip.Slowly(0),
        UnderLargeCount = MusicDip.Slowly(.3f),
        UnderSuspense = MusicDip.Slowly(.5f),
        SuspenseEnds = SuspenseEnd.Round,
        RisesFromSilence = true,
        MusicRests = true,
    };
}
