/*
 * Names the machine's music and sound effects in two enums and hands them to the generic
 * MachineSounds base, through which the game's code plays and stops them by enum value.
 */
namespace Kavora.Games.G012;

public sealed class G012_SoundSystem(Node node) : MachineSounds<G012_SoundSystem.Music, G012_SoundSystem.Sound>(node)
{
    public enum Music
    {
        BaseGame = 0,
        FreeGame = 1,
        Titanex = 2,
    }

    public enum Sound
    {
        FGAddTimes = 0,
        TitanexEnd = 1,
        FGTransition = 2,
        FGResultBoard = 3,
        ChooseBtnClicked = 4,
        TNXTransition = 5,
        TNXEnterBoard = 6,
        TNXResultBoard = 7,
        TNXWheelLoop = 8,
        TNXWheelStop = 9,
        TNXEnterSymbolShow = 10,
        ReadyHand = 11,
        ChooseGameEnter = 12,
        AwardWinLoop = 13,
        ChilliAppear = 14,
        TNXChilliAward = 15,
        TNXChilliCombine = 16,
        ScatterAppear = 17,
        WildMoving = 18,
        AwardWinStop = 19,
    }

    /// <summary>
    /// Positional cues for the base class: base-game music first, then the looping win sound, then
    /// the one that ends it.
    /// </summary>
    protected override MachineCues MakeCues() =>
        new(Entry(Music.BaseGame), Entry(Sound.AwardWinLoop), Entry(Sound.AwardWinStop)) { MusicReturns = MusicReturn.BeforeFreeSpin };
}
