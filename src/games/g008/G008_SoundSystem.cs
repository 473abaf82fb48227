/*
 * Names the machine's music and sounds, which the features play by these names, and hands the base
 * class the cues for the base music and the win count.
 */
namespace Kavora.Games.G008;

public sealed class G008_SoundSystem(Node node) : MachineSounds<G008_SoundSystem.Music, G008_SoundSystem.Sound>(node)
{
    public enum Music
    {
        BaseGame = 0,
        FreeGame = 1,
        Voltaris = 2,
        Voltaris2 = 3,
    }

    /// <summary>
    /// The respin's bolts choose among three: RerivevEfxJp for jackpots, RerivevEfxA for single
    /// coins, and A or B by chance for the large coin.
    /// </summary>
    public enum Sound
    {
        Noise = 0,
        VTXComplete = 1,
        FGResultBoard = 2,
        VTXResultBoard = 3,
        FGExtra = 4,
        AwardWinLoop = 5,
        VTXSymbolAppear = 6,
        EnterFGShow = 7,
        FGEnterBoard = 8,
        ReadyHand = 9,
        VTXResetTimes = 10,
        ScatterAppear = 11,
        EnterVTXShow = 12,
        VTXEnterBoard = 13,
        AwardWinStop = 14,
        RerivevEfxA = 15,
        RerivevEfxB = 16,
        RerivevEfxJp = 17,
    }

    protected override MachineCues MakeCues() =>
        new(Entry(Music.BaseGame), Entry(Sound.AwardWinLoop), Entry(Sound.AwardWinStop)) { MusicReturns = MusicReturn.WithSpin };
}
