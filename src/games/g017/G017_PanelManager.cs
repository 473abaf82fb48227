/*
 * Builds the boards that announce the features and tell their wins, and hands them out as routines
 * that a feature waits for. The constructor makes them from one FeatureBoards set, pairing a style
 * with a sound. The free games take three boards as properties, while the other features call a
 * Show method that hides which board is used. The wins of the free games and of the pick game go
 * through Collect, which also asks for the payment; an ingot's win is only told, and the tower
 * leaves the collecting to the board's own method.
 */
using Sound = Kavora.Games.G017.G017_SoundSystem.Sound;

namespace Kavora.Games.G017;

/// <summary>The boards of all features. Each is a step of a task, as a rule over when it has gone.</summary>
public sealed class G017_PanelManager
{
    /// <summary>From the payment of a win whose board has gone with the press until the way back begins.</summary>
    private const float AfterPayment = 1;

    private readonly G017_GameManager _hub;
    private readonly AskingBoard _stepStart;
    private readonly AskingBoard _stepCollect;
    private readonly AskingBoard _jackpot;
    private readonly AskingBoard _mapCollect;
    private readonly AskingBoard _pickStart;
    private readonly AskingBoard _pickCollect;

    public G017_PanelManager(Node screen, SlotTheme theme, G017_GameManager hub)
    {
        _hub = hub;
        // The set has a closing time of 1, and the tower's boards bring shorter ones in their
        // styles: .8 for the start, .6 for the results.
        var boards = new FeatureBoards(screen, theme, hub) { ClosesFor = 1 };
        FreeStart = boards.Add("free", BoardStyle.FreeGames("phoenix"), Sound.G017_LSE_FreeGame_Board_Start);
        ExtraFree = boards.Add("more-free", BoardStyle.MoreGames("phoenix"), Sound.G017_LSE_FreeGame_Board_Start);
        FreeCollect = boards.Add("free-result", BoardStyle.FreeTotal("phoenix"), Sound.G017_LSE_FreeGame_Board_Collect);
        _stepStart = boards.Add(
            "tower",
            BoardStyle.Start("smith", "g017_tower", "g017_tower_start") with { Symbol = "step-tower", ClosesFor = .8f },
            Sound.G017_LSE_JackpotGame_Board_Start);
        _stepCollect = boards.Add("tower-result", AtTower(BoardStyle.Win("tower-coin", "g017_tower_win")), Sound.G017_LSE_JackpotGame_Board_Collect);
        // One board serves all jackpots: ShowStepCollect dresses it with the jackpot's number just
        // before it is shown. It shares its caption with the plain tower win.
        _jackpot = boards.Add(
            "jackpot",
            AtTower(BoardStyle.Jackpot("tower-coin") with { Caption = "g017_tower_win", Call = JackpotCall.Nobody }),
            Sound.G017_LSE_JackpotGame_Board_Collect);
        _mapCollect = boards.Add("ingot", BoardStyle.Win("ingot", "g017_ingot_win"), Sound.G017_LSE_MapFeature_Board_End);
        _pickStart = boards.Add(
            "pick",
            BoardStyle.Start("smith", "g017_pick", "g017_pick_start") with { Symbol = "ingot", Dress = BoardDress.Super },
            Sound.G017_LSE_MapFeature_Board_Start);
        _pickCollect = boards.Add(
            "pick-result",
            BoardStyle.Win("smith", "g017_pick_win") with { Dress = BoardDress.Super },
            Sound.G017_LSE_MapFeature_Board_End);

        static BoardStyle AtTower(BoardStyle style) => style with { ClosesFor = .6f };
    }

    /// <summary>
    /// G017_SlotFreeGame hands these three to its base class while it is being built, so this
    /// manager has to be on the hub before that.
    /// </summary>
    public AskingBoard FreeStart { get; }

    public AskingBoard ExtraFree { get; }

    public AskingBoard FreeCollect { get; }

    public IEnumerator<Wait> ShowStepStart(uint spins) => _stepStart.Ask(spins);

    /// <param name="jackpot">From the smallest; below zero for a bar with coins.</param>
    /// <param name="decWin">What it pays.</param>
    public IEnumerator<Wait> ShowStepCollect(int jackpot, decimal decWin) => (jackpot < 0 ? _stepCollect : _jackpot.Dress(jackpot)).Collect(decWin);

    /// <summary>Tells what an ingot pays; over with the press.</summary>
    public IEnumerator<Wait> ShowMapCoinCollect(decimal decWin) => _mapCollect.AskWin(decWin, untilGone: false);

    public IEnumerator<Wait> ShowPickBonusGameStart(int floors) => _pickStart.Ask(floors);

    public IEnumerator<Wait> ShowPickBonusGameCoinCollect(decimal decWin) => Collect(_pickCollect, decWin);

    public IEnumerator<Wait> ShowFreeCollect(decimal decWin) => Collect(FreeCollect, decWin);

    /// <summary>
    /// Returns only when the win has been shown, the request sent, its reply received and
    /// AfterPayment has passed. Callers may therefore leave the stage as soon as it ends.
    /// </summary>
    private IEnumerator<Wait> Collect(AskingBoard board, decimal win)
    {
        // With untilGone false the wait does not last until the board has gone, so the request
        // leaves earlier.
        yield return Wait.For(board.AskWin(win, untilGone: false));
        _hub.gameNetwork.SendCollectRequest();
        yield return _hub.gameNetwork.CollectReply();
        yield return AfterPayment;
    }
}
