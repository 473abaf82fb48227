/*
 * Lists the music and the sounds of the machine in two enums, which the generic base class takes
 * as its keys. Other classes play them by name or fetch a source through Entry, and MakeCues hands
 * the base class the main music and the sounds of a counted win.
 */
namespace Kavora.Games.G003;

public sealed partial class G003_SoundSystem(Node node) : MachineSounds<G003_SoundSystem.Music, G003_SoundSystem.Sound>(node)
{
    public enum Music
    {
        G003_BGM_Main = 0,
        G003_BGM_FreeGames = 1,
        ClassicSlot_BGM_Main = 2,
    }

    /// <summary>
    /// A new sound needs a number of its own: C# accepts two names with one value, and they would
    /// then be the same key.
    /// </summary>
    public enum Sound
    {
        G003_LSE_FreeGamesResult = 0,
        G003_LSE_WinningsHigh = 1,
        G003_LSE_WinningsLow = 2,
        G003_SE_BetUnlock = 3,
        G003_SE_DiamodSymbolStop = 4,
        G003_SE_FreeGamesBoard = 5,
        G003_SE_FreeGamesIntro = 6,
        G003_SE_MeterLight = 7,
        G003_SE_MoneyBagA = 8,
        G003_SE_MoneyBagB = 9,
        G003_SE_RapidPayStop = 10,
        G003_SE_ReadyHand = 11,
        G003_SE_ScatterStop = 12,
        G003_SE_WinningsStop = 13,
        ClassicSlot_LSE_Result = 14,
        ClassicSlot_LSE_WinningsHigh = 15,
        ClassicSlot_LSE_WinningsLow = 16,
        ClassicSlot_SE_Board = 17,
        ClassicSlot_SE_Collect = 18,
        ClassicSlot_SE_Cutscene = 19,
        ClassicSlot_SE_Intro = 20,
        ClassicSlot_SE_WinningsStop = 21,
    }

    protected override MachineCues MakeCues() => new(Entry(Music.G003_BGM_Main), Entry(Sound.G003_LSE_WinningsLow), Entry(Sound.G003_SE_WinningsStop))
    {
        MusicReturns = MusicReturn.WithSpin,
        RiseTime = 0,
    };
}
