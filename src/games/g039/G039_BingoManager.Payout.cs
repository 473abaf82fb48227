/*
 * Celebrates a completed bingo card, pays its winning cells one by one onto the winner board and
 * turns the card over for the next. ShowBingo runs three steps: the celebration, the payment with
 * any wheels, and the closing, which adds the sum to the win and starts TurnCard without waiting
 * for it. RecoverBingoWithWheel enters at the second step with the cells still unpaid. The steps
 * share _onBoard, the sum so far, and _paidGrown, which decides what a jackpot is worth, so the
 * order in which cells are valued matters.
 */
using System.Globalization;
using static Kavora.Client.SoundSystemCommon_Slot;
using Cell = Pb.GsProtocol.CommonProgressScreenBingo.Types.BingoCell;
using Sound = Kavora.Games.G039.G039_SoundSystem.Sound;

namespace Kavora.Games.G039;

/// <summary>A bingo is celebrated, paid cell by cell onto the winner board, and its card is turned over.</summary>
public sealed partial class G039_BingoManager
{
    private const float CollectIntervalTime = .3f;

    /// <summary>
    /// Reused once bCollectFinish is set, so the list grows just to the largest number in the air
    /// at one time.
    /// </summary>
    private readonly List<G039_WinFlyFx> _winFlights = [];

    /// <summary>Jackpots, by their place in the server's lists, whose grown prize this bingo has paid.</summary>
    private readonly HashSet<int> _paidGrown = [];
    /// <summary>
    /// Runs ahead of the number on show, as it counts amounts whose coins are still flying.
    /// </summary>
    private decimal _onBoard;

    /// <summary>No card is being turned over.</summary>
    public bool bResetBingoFinish { get; private set; } = true;

    public bool IsCelebrating => _boards.Winner.Active;

    private SlotGameNetworkBase Link => _hub.gameNetworkBase;

    public IEnumerator<Wait> ShowBingo()
    {
        Cell[] cells = [.. Data.Bingo.WinCellList];
        if (cells.Length == 0)
        {
            yield break;
        }

        yield return Wait.For(WaitShowBingoFirstStep(cells));
        yield return Wait.For(WaitShowBingoSecondStep(cells, bHaveCollectGame: false));
        yield return Wait.For(WaitShowBingoThirdStep(cells));
    }

    /// <summary>Goes on with the first wheel that has not been collected; what lies before it stands on the board.</summary>
    public IEnumerator<Wait> RecoverBingoWithWheel(bool bHaveCollectGame)
    {
        var info = Data.extraInfo;
        Cell[] cells = [.. info.WinCellList];
        int shown = 0;
        decimal before = Data.decTotalWinNum;
        _onBoard = 0;
        // Counts the cells already paid. For coin, wheel, coin, wheel with CurrWheelRound 1 it
        // passes the first wheel with WheelWinCoins[0] and stops at the second, so shown is 3.
        for (int wheels = 0; shown < cells.Length && (!IsWheel(cells[shown]) || wheels < info.CurrWheelRound); shown++)
        {
            _onBoard += IsWheel(cells[shown]) ? GetBingoCellWheelCoin(info.WheelWinCoins[wheels++]) : GetBingoCellCoin(cells[shown]);
        }

        // The total holds all cells already, and the wheels that were collected.
        int[] paid = _paidGrown.ToArray();
        // Leaves the win from before the bingo: of a total of 100 with 30 on the board and 20 in
        // coin cells to come, 50 is shown.
        before -= _onBoard + cells.Skip(shown).Where(cell => !IsWheel(cell)).Sum(GetBingoCellCoin);
        // Valuing the cells to come has marked their jackpots as paid; those marks are taken back
        // so that the second step finds the same prizes again.
        _paidGrown.IntersectWith(paid);
        _hub.barBottomGame.SetWinImmediately(Math.Max(0, before));
        if (shown == cells.Length)
        {
            yield break;
        }

        _card.Show(info.RunSurfaceBuffBingoCard is { TotalCellMap.Count: > 0 } spread ? spread : info.RunSurfaceBingoCard);
        _card.ShowFocusFrames(null);
        if (Data.wheelGameList is [{ SumPrize: [var last, ..] }, ..])
        {
            _card.Wheel.SetResult(NameOf(last));
        }

        ShowCells(cells, cell => cell.ShowLoop());
        cells.Take(shown).Where(cell => !IsWheel(cell)).ToList().ForEach(cell => _card[cell.Locate].ShowIdle());
        _hub.PlayingMusic.Play();
        Duck();
        _hub.jackpotLockManager.PauseJackpotUpdate();
        _hub.winSymbolSystem.WinSymbolInit();
        _boards.Number.SetNumberImmediately(_onBoard, false);
        _boards.Winner.Active = true;
        // Just the unpaid cells are paid, but the closing gets them all, since the whole card is
        // turned over.
        yield return Wait.For(WaitShowBingoSecondStep(cells[shown..], bHaveCollectGame));
        yield return Wait.For(WaitShowBingoThirdStep(cells));
    }

    private static bool IsWheel(Cell cell) => cell.SymbolID == G039_GameManager.SYMBOL_ID_C3;

    private static string NameOf(Gs.Prize prize) => prize.Jp?.JP ?? G039_GameManager.GetCoinsAbbreviation(CoinsOf(prize));

    private static decimal CoinsOf(Gs.Prize prize) => CoinsIn(prize.Coins?.Coin);

    /// <summary>
    /// Missing or unreadable text counts as 0.
    /// </summary>
    private static decimal CoinsIn(string? text) => ServerNumber.DecimalIn(text ?? "") ?? 0;

    private void Duck() => Sounds.FadeTo(_hub.PlayingMusic, .2f, 0);

    /// <summary>The winning cells alone are bright.</summary>
    private void ShowCells(Cell[] cells, Action<CardCell> look)
    {
        // A cell may be listed more than once, with each entry paid by itself, yet it takes its
        // new look once.
        List<CardCell> winners = [.. cells.Select(cell => _card[cell.Locate]).Distinct()];
        winners.ForEach(look);
        _card.All.Except(winners).ToList().ForEach(cell => cell.ShowUnselected());
    }

    private IEnumerator<Wait> WaitShowBingoFirstStep(Cell[] cells)
    {
        Duck();
        _card.ShowFocusFrames(null);
        _card.ShowAllReadyFrame(true);
        ShowLines(Data.Bingo.FinalBingoCard, isFull: true);
        ShowCells(cells, cell => cell.ShowBingo());
        Sounds.Play(Sound.G039_SE_Bingo);
        yield return 1;
        yield return _hub.WinIsShown();
        yield return 1;
        // A new bingo starts with no jackpot paid, so the first of each kind earns its grown prize
        // again.
        _paidGrown.Clear();
        // Held until TurnCard lets the jackpots go on, as Jackpot brings the bars down itself
        // meanwhile.
        _hub.jackpotLockManager.PauseJackpotUpdate();
        _hub.winSymbolSystem.WinSymbolInit();
        _card.ShowAllReadyFrame(false);
        _hub.soundSystemCommon_Slot.Play(SlotCommonAudioSource.VO_Bingo2);
        Sounds.Play(Sound.G039_014_SE_Bingo2);
        _boards.Banner.Play();
        yield return Wait.While(() => _boards.Banner.Node.Active);
        Sounds.Play(Sound.G039_SE_Winner);
        _boards.Number.SetNumberImmediately(_onBoard = 0, false);
        yield return Wait.For(BingoBoards.Pop(_boards.Winner, true));
        yield return .8f;
    }

    private IEnumerator<Wait> WaitShowBingoSecondStep(Cell[] cells, bool bHaveCollectGame)
    {
        foreach (var cell in cells)
        {
            decimal value = 0;
            if (_card[cell.Locate] is G039_BingoReelFace face)
            {
                value = GetBingoCellCoin(cell);
                face.ShowStop();
            }
            else
            {
                yield return Wait.For(PlayWheel(bHaveCollectGame, won => value = won));
                // Just the first wheel may have turned before the interruption; later ones ask the
                // server for their step.
                bHaveCollectGame = false;
            }

            yield return .1f;
            FlyToBoard(_card[cell.Locate].Node, value);
            yield return CollectIntervalTime;
        }
    }

    /// <summary>The player collects a jackpot; coins are collected while the wheel still turns.</summary>
    private IEnumerator<Wait> PlayWheel(bool hasTurned, Action<decimal> wins)
    {
        if (!hasTurned)
        {
            _card.Wheel.ShowActive();
            Sounds.Play(Sound.G039_SE_C3);
            Link.SendStep();
            yield return 1;
            yield return Link.Reply();
        }

        // Read after the reply, which can bring the prize of this wheel.
        var prize = WheelPrize();
        decimal value = prize.Jp is null ? CoinsOf(prize) : GetBingoCellWheelCoin(prize.Jp.Coins);
        // Reported before the waits, so the caller has the amount on the early exit too, where it
        // is 0.
        wins(value);
        if (!hasTurned && Data.wheelGameList is [{ GridList.Count: > 0 } wheel, ..])
        {
            _hub.wheelGame.ShowWheelBoard(wheel);
        }

        if (prize.Jp is { } jackpot)
        {
            yield return Wait.Until(() => _hub.wheelGame.bResultFinish);
            yield return Wait.For(_hub.wheelGame.ShowJackpotCollect(value, jackpot.JP));
        }
        else if (prize.Coins is not null)
        {
            Link.SendCollectRequest();
            yield return Wait.Until(() => Link.bReceiveCollectResponse && _hub.wheelGame.bResultFinish);
            Sounds.Play(Sound.G039_SE_C2Clearing);
        }
        else
        {
            yield return Wait.Until(() => _hub.wheelGame.bResultFinish);
            yield break;
        }

        _card.Wheel.SetResultAndShow(NameOf(prize));
    }

    /// <summary>The prize of the wheel. If the server has not told it, it is what there is to collect.</summary>
    private Gs.Prize WheelPrize()
    {
        if (Data.wheelGameList is [{ SumPrize: [var told, ..] }, ..])
        {
            return told;
        }

        decimal due = Data.decCollectGameWin;
        return due > 0 ? new() { Coins = new() { Coin = due.ToString(CultureInfo.InvariantCulture) } } : new();
    }

    private void FlyToBoard(Node from, decimal value)
    {
        if (_winFlights.Find(other => other.bCollectFinish) is not { } flight)
        {
            _winFlights.Add(flight = new G039_WinFlyFx(Node));
        }

        // A copy for this flight, as later cells raise _onBoard before it lands: with 5 and then
        // 3, the first landing counts up to 5 and the second to 8.
        decimal sum = _onBoard += value;
        Sounds.Play(Sound.G039_035_SE_WINNERCoinFly);
        flight.CollectFlyFx(from.WorldPosition, _boards.EdgeToward(from.WorldPosition), () =>
        {
            _boards.objWinnerBoardHitFx.Play();
            _boards.Number.Node.Bump();
            _boards.Number.SetNumber(_boards.Number.m_decNowNum, sum, .5f, bEnabled: true, callback: null, loop: false);
            Sounds.Play(Sound.G039_035_SE_WINNERCoin);
        });
    }

    private IEnumerator<Wait> WaitShowBingoThirdStep(Cell[] cells)
    {
        // The last landing may still be counting up, so the board waits for the number as well as
        // for the flights.
        yield return Wait.Until(() => _winFlights.TrueForAll(flight => flight.bCollectFinish) && !_boards.Number.Enabled);
        yield return 1;
        yield return Wait.For(BingoBoards.Pop(_boards.Winner, false));
        Array.ForEach(cells, cell => _card[cell.Locate].ShowBingo());
        if (cells.Any(IsWheel))
        {
            Sounds.Play(Sound.G039_SE_C3);
        }

        Sounds.Play(Sound.G039_SE_C2Clearing);
        // Added before TurnCard starts, which waits for the win to be shown.
        Data.decWinNum += _onBoard;
        Run(TurnCard(cells));
    }

    /// <summary>Waits beside the main game, which shows the win meanwhile.</summary>
    private IEnumerator<Wait> TurnCard(Cell[] cells)
    {
        bResetBingoFinish = false;
        yield return 1;
        yield return _hub.WinIsShown();
        Array.ForEach(cells, cell => _card[cell.Locate].ShowIdle());
        Sounds.Play(Sound.G039_SE_BingoReset);
        yield return Wait.For(_card.Turn(toBack: true, .7f));
        yield return .8f;
        Sounds.Play(Sound.G039_SE_BingoReset);
        yield return Wait.For(_card.Turn(toBack: false, .7f, () => UpdateBingoState(_currBetRangeUse)));
        _hub.jackpotLockManager.ContinueJackpotUpdate(_paidGrown);
        Sounds.FadeTo(_hub.PlayingMusic, 1, 0);
        // Set last, so the jackpots and the music go on before anyone waiting is let through.
        bResetBingoFinish = true;
    }

    /// <summary>
    /// Just the first name in JPTypeList counts. Jackpot ids start at 1 and the prize lists at 0,
    /// so id 3 reads slot 2. A call also marks the jackpot as paid, so a second call for the same
    /// cell can give a different amount.
    /// </summary>
    private decimal GetBingoCellCoin(Cell cell) =>
        CoinsIn(cell.Coin) + (cell.JPTypeList is [var name, ..] && G039_GameManager.GetJackpotId(name) is > 0 and var id ? Jackpot(id - 1) : 0);

    /// <summary>What a wheel has paid: a jackpot is known by its prize alone, any other amount is coins.</summary>
    private decimal GetBingoCellWheelCoin(string win) => SlotOf(win) is >= 0 and var slot ? Jackpot(slot) : CoinsIn(win);

    /// <summary>
    /// Matched as exact text, first in JpBaseEachPrize and then in JpRandEachPrize; -1 means coins.
    /// </summary>
    private int SlotOf(string win) => Data.extraInfo.JpBaseEachPrize.IndexOf(win) is >= 0 and var slot ? slot : Data.extraInfo.JpRandEachPrize.IndexOf(win);

    /// <summary>What a jackpot pays: the first of a kind what its bar shows, each further one the least that it pays.</summary>
    private decimal Jackpot(int slot)
    {
        // Add is true for the first payment of a slot and false after it, which picks the list. A
        // slot beyond the list gives null and so 0.
        decimal prize = CoinsIn((_paidGrown.Add(slot) ? Data.extraInfo.JpRandEachPrize : Data.extraInfo.JpBaseEachPrize).ElementAtOrDefault(slot));
        _hub.gameJpManager!.ComeDownTo(slot, prize);
        return prize;
    }
}
