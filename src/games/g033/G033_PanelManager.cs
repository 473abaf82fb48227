/*
 * Builds the boards around the features once, then gives each moment a coroutine that its caller
 * waits for. The opening of the free games only asks, the two totals collect a win, and the
 * letters and the jackpot go through StandWhile, which pays between the answer and the closing.
 * Further free games get a sign instead of a board, and the count in the bar is raised from here.
 */
using Sound = Kavora.Games.G033.G033_SoundSystem.Sound;

namespace Kavora.Games.G033;

/// <summary>The boards that begin and end the features, and the sign of further games.</summary>
public sealed class G033_PanelManager
{
    private const string Figure = "sprigglet-figure";

    private readonly G033_GameManager _hub;
    private readonly AskingBoard _freeStart;
    private readonly AskingBoard _freeCollect;
    private readonly AskingBoard _specialStart;
    private readonly AskingBoard _specialCollect;
    private readonly AskingBoard _jackpot;
    private readonly MoreGamesSign _freeAdd;

    internal G033_PanelManager(Node screen, SlotTheme theme, G033_GameManager hub)
    {
        _hub = hub;
        var boards = new FeatureBoards(screen, theme, hub) { Darkness = .8f, HoldAfterCut = new(1), SoundFades = 1 };
        _freeAdd = new MoreGamesSign(screen, theme.Own("word-board"));
        _freeStart = boards.Add("free", BoardStyle.FreeGames(Figure) with { Symbol = "pollen-flower" }, Sound.G033_LSE_FreeGamesIntro);
        _freeCollect = boards.Add("free-total", BoardStyle.FreeTotal(Figure), Sound.G033_LSE_FreeGamesResult);
        _specialStart = boards.Add("bonus", BoardStyle.Start("mushroom", "g033_bonus", ""), Sound.G033_LSE_SpriggletBonusIntro);
        _specialCollect = boards.Add("bonus-total", BoardStyle.Total(Figure), Sound.G033_LSE_SpriggletBonusResult);
        _jackpot = boards.Add("jackpot", BoardStyle.Jackpot(Figure), Sound.G033_LSE_JPResult);
    }

    public IEnumerator<Wait> ShowFreeGameStart(uint uiRound) => _freeStart.Ask(uiRound);

    /// <summary>The bar names the new total when the sign has reached it.</summary>
    public IEnumerator<Wait> ShowFreeGameAdd(int games)
    {
        // One entry is kept for the whole routine, as the last step fades it. A fade from an
        // earlier award may still run or have left it quiet, so the tween is stopped and the
        // volume restored before it plays.
        var sound = _hub.soundSystem.Entry(Sound.G033_G014_SE_AddFreeSpin);
        sound.StopFadeTween();
        sound.ResumeOriVolume();
        sound.Play();
        yield return Wait.For(_freeAdd.Show(games, _hub.barBottomGame));
        _hub.soundSystem.Play(Sound.G033_G030_SE_FGAddSpinBar);
        // Adds to the running total, so it must run once for each award; a second call would count
        // the same games twice.
        _hub.slotFreeGame.UpdateFreeGameMaxRound(games);
        yield return 1;
        sound.FadeAway(1);
    }

    public IEnumerator<Wait> ShowFreeGameCollect(decimal decWin) => _freeCollect.Collect(decWin);

    /// <summary>The board before the picks. Its button collects what the letters have paid.</summary>
    public IEnumerator<Wait> ShowSpecialGameStart(decimal decWin, uint iAwarded, IEnumerator<Wait> paying) =>
        StandWhile(_specialStart.Caption("g033_letters", iAwarded), decWin, paying);

    public IEnumerator<Wait> ShowSpecialGameCollect(decimal decWin) => _specialCollect.Collect(decWin);

    /// <summary>
    /// Jackpot numbers begin at 1 and the looks of the board at 0, so jackpot 1 takes look 0.
    /// </summary>
    public IEnumerator<Wait> ShowJackpotCollect(decimal decWin, int iJackpotId, IEnumerator<Wait> paying) =>
        StandWhile(_jackpot.Dress(iJackpotId - 1), decWin, paying);

    /// <summary>The board does not go before what its button has begun is done.</summary>
    private static IEnumerator<Wait> StandWhile(AskingBoard board, decimal win, IEnumerator<Wait> paying)
    {
        // The prize is set before the button can be answered, and the payment is waited on only
        // after the answer.
        board.ShowPrize(win);
        yield return board.Answer();
        yield return Wait.For(paying);
        yield return board.Close();
    }
}
