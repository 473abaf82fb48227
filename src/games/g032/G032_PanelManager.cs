/*
 * Builds the boards that the respin lays over the screen and runs the jackpot's one. Those of the
 * start and the total are handed out for the respin to ask on, while the jackpot's is reached
 * through ShowJackpotBoard alone. That method clears bJackpotCollectClicked and the board's
 * Closing event sets it again, so the flag is false just while a jackpot waits.
 */
using Music = Kavora.Games.G032.G032_SoundSystem.Music;
using Sound = Kavora.Games.G032.G032_SoundSystem.Sound;

namespace Kavora.Games.G032;

/// <summary>The boards of the respin: its start, a jackpot, its total.</summary>
public sealed partial class G032_PanelManager
{
    private readonly G032_SoundSystem _sounds;
    private readonly AskingBoard _jackpot;

    public G032_PanelManager(Node screen, SlotTheme theme, G032_GameManager hub)
    {
        _sounds = hub.soundSystem;
        var boards = new FeatureBoards(screen, theme, hub) { Darkness = .8f, HoldAfterCut = new(1), SoundFades = 0 };
        animCoinsRespinGameStart = boards.Add(
            "respin", BoardStyle.Start("cat", "g032_respin", "g032_respins_won") with { Symbol = "golden-boot" }, Sound.G032_LSE_CoinsRespin_Intro);
        animCoinsRespinGameCollect = boards.Add("respin-result", BoardStyle.Win("cat", "g032_respin_win"), Sound.G032_LSE_CoinsRespin_Result);
        _jackpot = boards.Add("jackpot", BoardStyle.Jackpot("cat") with { Caption = "g032_respin_win", Call = JackpotCall.VoiceOrTune }, Sound.G032_LSE_Jackpot_Result);
        _jackpot.Answered += () => _sounds.Stop(Sound.G032_LSE_Jackpot_Result);
        _jackpot.Closing += () => bJackpotCollectClicked = true;
    }

    public AskingBoard animCoinsRespinGameStart { get; }

    public AskingBoard animCoinsRespinGameCollect { get; }

    /// <summary>Shows a jackpot's board, under which the music stays low. Ends when the board begins to go.</summary>
    public IEnumerator<Wait> ShowJackpotBoard(decimal win, int jackpot)
    {
        // Cleared before the board is asked, as Closing may set it again from then on.
        bJackpotCollectClicked = false;
        _sounds.FadeTo(Music.G032_BGM_CoinRespinGames, G032_SoundSystem.Dimmed, 0);
        yield return Wait.For(_jackpot.Dress(jackpot).AskWin(win, untilGone: false));
        // Undoes the dimming above, so it has to stay behind the wait.
        _sounds.FadeTo(Music.G032_BGM_CoinRespinGames, 1, 0);
    }
}
