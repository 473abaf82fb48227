using System.Numerics;
using static Kavora.Client.SoundSystemCommon_Slot;
using Cell = Pb.GsProtocol.CommonProgressScreenBingo.Types.BingoCell;
using Sound = Kavora.Games.G039.G039_SoundSystem.Sound;

namespace Kavora.Games.G039;

/// <summary>A bingo is celebrated, paid cell by cell onto the winner board, and its card is turned over.</summary>
public sealed partial class G039_BingoManager
{
    private const float fCollectIntervalTime = .3f;

    /// <summary>Jackpots, by their place in the server's lists, whose grown prize this bingo has paid.</summary>
    private readonly HashSet<int> m_bRandJackpotCollected = [];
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

        Begin(cells);
        ShowLines(Data.Bingo.FinalBingoCard, line => Marks(line) == line.Length);
        Sounds.Play(Sound.G039_SE_Bingo);
        yield return GameWait.Seconds(2);
        _hub.soundSystemCommon_Slot.Play(SlotCommonAudioSource.VO_Bingo2);
        Sounds.Play(Sound.G039_014_SE_Bingo2);
        _boards.Banner.Play();
        yield return Wait.While(() => _boards.Banner.Node.Active);
        Sounds.Play(Sound.G039_SE_Winner);
        yield return Wait.For(BingoBoards.Pop(_boards.Winner, true));
        yield return GameWait.Seconds(.8f);
        yield return Wait.For(WaitShowBingoSecondStep(cells, false));
        yield return Wait.For(WaitShowBingoThirdStep(cells));
    }

    /// <summary>Goes on with the first wheel that has not been collected; what lies before it stands on the board.</summary>
    public IEnumerator<Wait> RecoverBingoWithWheel(bool bHaveCollectGame)
    {
        var info = Data.extraInfo;
        Cell[] cells = [.. info.WinCellList];
        _card.Show(info.RunSurfaceBuffBingoCard is { TotalCellMap.Count: > 0 } spread ? spread : info.RunSurfaceBingoCard);
        Begin(cells);
        int paid = 0;
        for (int wheels = 0; !IsWheel(cells[paid]) || wheels < info.CurrWheelRound; paid++)
        {
            _onBoard += IsWheel(cells[paid]) ? GetBingoCellWheelCoin(info.WheelWinCoins[wheels++]) : GetBingoCellCoin(cells[paid]);
        }

        // The total holds all cells already, and the wheels that were collected.
        var before = m_bRandJackpotCollected.ToArray();
        decimal shown = Data.decTotalWinNum - _onBoard - cells.Skip(paid).Where(cell => !IsWheel(cell)).Sum(GetBingoCellCoin);
        m_bRandJackpotCollected.IntersectWith(before);
        _hub.barBottomGame.SetWinImmediately(Math.Max(0, shown));
        _boards.Number.SetNumberImmediately(_onBoard, false);
        _hub.PlayingMusic.Play();
        yield return Wait.For(BingoBoards.Pop(_boards.Winner, true));
        yield return Wait.For(WaitShowBingoSecondStep(cells.Skip(paid), bHaveCollectGame));
        yield return Wait.For(WaitShowBingoThirdStep(cells));
    }

    private static bool IsWheel(Cell cell) => cell.SymbolID == G039_GameManager.SYMBOL_ID_C3;

    /// <summary>The winning cells alone are bright, and the jackpots stand on what they pay.</summary>
    private void Begin(Cell[] cells)
    {
        m_bRandJackpotCollected.Clear();
        _boards.Number.SetNumberImmediately(_onBoard = 0, false);
        Sounds.FadeTo(_hub.PlayingMusic, .2f, 0);
        _hub.gameJpManager!.StandAt(Data.extraInfo.JpRandEachPrize);
        _hub.winSymbolSystem.WinSymbolInit();
        _card.ShowFocusFrames(null);
        List<G039_BingoReelFace> winners = [.. cells.Select(cell => _card[cell.Locate])];
        winners.ForEach(face => face.ShowLoop());
        _card.Faces.Except(winners).ToList().ForEach(face => face.ShowUnselected());
    }

    private IEnumerator<Wait> WaitShowBingoSecondStep(IEnumerable<Cell> cells, bool bHaveCollectGame)
    {
        foreach (var cell in cells)
        {
            decimal value;
            if (IsWheel(cell))
            {
                yield return Wait.For(PlayWheel(bHaveCollectGame));
                bHaveCollectGame = false;
                value = GetBingoCellWheelCoin(WheelPrize.Jp?.Coins ?? WheelPrize.Coins.Coin);
            }
            else
            {
                value = GetBingoCellCoin(cell);
                if (cell.JPTypeList is [var name, ..] && JackpotNames.Named(name) == JackpotLevel.Grand)
                {
                    yield return Wait.For(_hub.Boards.Tell(JackpotLevel.Grand, value - ServerNumber.Decimal(cell.Coin), "g039_in_bingo"));
                }
            }

            _card[cell.Locate].ShowStop();
            yield return GameWait.Seconds(.1f);
            Run(FlyToBoard(_card[cell.Locate].Node, value));
            yield return GameWait.Seconds(fCollectIntervalTime);
        }

        yield return GameWait.Seconds(FlyTime);
    }

    private Gs.Prize WheelPrize => Data.wheelGameList![0].SumPrize[0];

    /// <summary>A jackpot is collected by the player, coins by themselves.</summary>
    private IEnumerator<Wait> PlayWheel(bool hasTurned)
    {
        if (!hasTurned)
        {
            _card.Wheel.Node.Bump(2);
            Sounds.Play(Sound.G039_SE_C3);
            Link.SendSpinRequest(_hub.barBottomGame.m_iBetRangeUse);
            yield return GameWait.Seconds(1);
            yield return Wait.Until(() => Link.bReceiveSpinResponse);
            yield return Wait.For(_hub.wheelGame.ShowWheelBoard(Data.wheelGameList![0]));
        }

        if (WheelPrize.Jp is { } jackpot)
        {
            int id = G039_GameManager.GetJackpotId(jackpot.JP);
            yield return Wait.For(_hub.panelManager.ShowJackpotCollect(ServerNumber.Decimal(jackpot.Coins), jackpot.JP));
            _card.Wheel.SetResult(jackpot.JP, id, 0);
            yield break;
        }

        Link.SendCollectRequest();
        yield return Wait.Until(() => Link.bReceiveCollectResponse);
        _card.Wheel.SetResult("", 0, ServerNumber.Decimal(WheelPrize.Coins.Coin));
        Sounds.Play(Sound.G039_SE_C2Clearing);
    }

    private IEnumerator<Wait> FlyToBoard(Node from, decimal value)
    {
        decimal sum = _onBoard += value;
        ThrowKit.Throw(Node, "kit/coin", 80, from, _boards.Number.Node, FlyTime);
        Sounds.Play(Sound.G039_035_SE_WINNERCoinFly);
        yield return GameWait.Seconds(FlyTime);
        _boards.Number.Node.Bump();
        _boards.Number.SetNumber(_boards.Number.m_decNowNum, sum, .5f, true, null, false);
        Sounds.Play(Sound.G039_035_SE_WINNERCoin);
    }

    private IEnumerator<Wait> WaitShowBingoThirdStep(Cell[] cells)
    {
        yield return Wait.While(() => _boards.Number.Enabled);
        yield return GameWait.Seconds(1);
        yield return Wait.For(BingoBoards.Pop(_boards.Winner, false));
        Array.ForEach(cells, cell => _card[cell.Locate].ShowLoop());
        if (cells.Any(IsWheel))
        {
            Sounds.Play(Sound.G039_SE_C3);
        }

        Sounds.Play(Sound.G039_SE_C2Clearing);
        Data.decWinNum += _onBoard;
        Run(TurnCard());
    }

    /// <summary>Waits beside the main game, which shows the win meanwhile.</summary>
    private IEnumerator<Wait> TurnCard()
    {
        bResetBingoFinish = false;
        yield return GameWait.Seconds(1.2f);
        yield return _hub.WinIsShown();
        _card.InitReadyFrame();
        Sounds.Play(Sound.G039_SE_BingoReset);
        World.Tweens.Stretch(_card.Node, new Vector2(0, 1.06f), .7f).Eased(Ease.InBack);
        yield return GameWait.Seconds(.75f);
        UpdateBingoState(m_iCurrBetRangeUse);
        Sounds.Play(Sound.G039_SE_BingoReset);
        World.Tweens.Stretch(_card.Node, Vector2.One, .7f).Eased(Ease.OutBack);
        yield return GameWait.Seconds(.75f);
        m_bRandJackpotCollected.ToList().ForEach(_hub.gameJpManager!.SetJpNumByType);
        _hub.gameJpManager!.Enabled = true;
        Sounds.FadeTo(_hub.PlayingMusic, 1, 0);
        bResetBingoFinish = true;
    }

    private decimal GetBingoCellCoin(Cell cell) =>
        ServerNumber.Decimal(cell.Coin) + (cell.JPTypeList is [var name, ..] && G039_GameManager.GetJackpotId(name) is > 0 and var id ? Jackpot(id - 1) : 0);

    private decimal GetBingoCellWheelCoin(string win) =>
        Math.Max(Data.extraInfo.JpBaseEachPrize.IndexOf(win), Data.extraInfo.JpRandEachPrize.IndexOf(win)) is >= 0 and var slot ? Jackpot(slot) : ServerNumber.Decimal(win);

    /// <summary>The first of a kind pays what its bar shows, each further one the least that it pays.</summary>
    private decimal Jackpot(int slot)
    {
        decimal prize = ServerNumber.Decimal((m_bRandJackpotCollected.Add(slot) ? Data.extraInfo.JpRandEachPrize : Data.extraInfo.JpBaseEachPrize)[slot]);
        _hub.gameJpManager!.ComeDownTo(slot, prize);
        return prize;
    }
}
