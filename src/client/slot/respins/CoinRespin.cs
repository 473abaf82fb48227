namespace Kavora.Client;

/// <summary>
/// A board of cells on which coins stay while all others turn again. They are dressed like the main reels, and a coin that has been counted
/// gives way to the symbol of its cell; where it stays to the end, a respin has a <see cref="CoinGrid"/>. Cells count column by column from the
/// top. How it begins and how its coins are collected is the machine's own.
/// </summary>
public abstract class CoinRespin(Node node) : SpinCycle(node)
{
    protected const int FirstRounds = 3;
    protected const int Grand = 3;
    protected const int CellCount = 15;
    private const int Rows = 3;
    private const int HiddenRows = 2;

    /// <summary>The face of a cell that is seen.</summary>
    public int iVoltarisFacePos = 1;

    /// <summary>Jackpots that were paid, 0 the smallest.</summary>
    private readonly SortedSet<int> _won = [];

    protected abstract Text_ReelMgr_Voltaris Cells { get; }

    protected abstract IReadOnlyList<RespinCoin> Coins { get; }

    protected abstract CoinLabels Labels { get; }

    protected override Gs.EnumGameType GameType => Gs.EnumGameType.GameVoltaris;

    /// <summary>Tells the cells what they land on: each on its symbol, or on anything that is no coin.</summary>
    public virtual void SetResponseResult(Gs.APISpinResponse result) => Cells.SetResults(BoardOf(result.CurrReelScreenTable, true));

    public void VoltarisBaseSet()
    {
        Cells.SetTape(Data.nextReelTapeTable);
        SetReelCB();
        Loop.TakeButtons();
    }

    /// <summary>A cell has come to rest: if it shows a coin, that stays.</summary>
    public virtual void ReelStopOverCB(int iReelNum)
    {
        if (IsOpen(iReelNum) && !Coins[iReelNum].goCoin.Active && Labels.IsCoin(FaceOf(iReelNum).m_iReelFaceSymbol))
        {
            Lock(iReelNum, false);
        }
    }

    /// <summary>Puts the last board of the respin onto the main reels.</summary>
    public void SetVoltarisFaceToBaseReel()
    {
        for (int cell = 0; cell < CellCount; cell++)
        {
            var face = FaceOf(cell);
            ((TextReelHub)Hub).reelMgr.m_vecReel[cell / Rows].SetSingleFace(
                HiddenRows + cell % Rows, new Gs.ReelSymbol { Id = face.m_iReelFaceSymbol, ExtraInfo = face.sExtraInfo });
        }
    }

    protected override IStopTiming MakeStopTiming() => Loop.StopTimingOf(Cells);

    /// <summary>Hangs the feature's steps on all cells.</summary>
    protected virtual void SetReelCB()
    {
        for (int cell = 0; cell < CellCount; cell++)
        {
            ReelOf(cell).m_actStopOver = ReelStopOverCB;
            ReelOf(cell).actExtra = Game.ReelFaceExtraInfoCheck;
        }
    }

    /// <summary>Shows the last screen of the respin, or the one that won it.</summary>
    protected void SetCells(bool hasSpun)
    {
        for (int cell = 0; cell < CellCount; cell++)
        {
            Tint(cell, Color.White);
            ReelOf(cell).ShowFaces(true);
        }

        Cells.Show(BoardOf(Data.currentScreenTable, hasSpun));
    }

    /// <summary>Covers all coins on the board; tells how many there are.</summary>
    protected int LockAll(bool hasReturned)
    {
        int[] cells = [.. CoinCells()];
        Array.ForEach(cells, cell => Lock(cell, hasReturned));
        return cells.Length;
    }

    protected IEnumerable<int> CoinCells() =>
        Enumerable.Range(0, CellCount).Where(cell => IsOpen(cell) && Labels.IsCoin(FaceOf(cell).m_iReelFaceSymbol));

    /// <summary>Whether a cell belongs to the respin at the moment.</summary>
    protected virtual bool IsOpen(int cell) => true;

    /// <summary>Where a column stands in the server's screens.</summary>
    protected virtual int ScreenOf(int column) => column;

    /// <summary>Takes a coin off its cell, where the face below it lies dark.</summary>
    protected void ShowCounted(int cell)
    {
        Coins[cell].EndCoin();
        ReelOf(cell).ShowFaces(true);
        Tint(cell, GridCoin.Spent);
    }

    protected Text_ReelFace FaceOf(int cell) => ReelOf(cell).m_vecReelFace[iVoltarisFacePos];

    /// <summary>Whether a cell of the last screen holds a coin.</summary>
    protected virtual bool IsFilled(int cell) => BoardOf(Data.currentScreenTable, true)(cell / Rows, cell % Rows).Id >= 0;

    /// <summary>Counts the coins of the last screen one after another.</summary>
    protected IEnumerator<Wait> CountCoins(Func<int, IEnumerator<Wait>> count)
    {
        foreach (int cell in Enumerable.Range(0, CellCount).Where(IsFilled))
        {
            yield return Wait.For(count(cell));
        }
    }

    /// <summary>Begins to count what the coins win; the greatest jackpot has no coin.</summary>
    protected decimal WinGrand(bool isWon)
    {
        _won.Clear();
        return isWon ? Hub.WinJackpot(Grand, _won) : 0;
    }

    protected decimal Win(RespinCoin coin) => Win(coin.iCoinId, coin.decCoinNum);

    protected decimal Win(int coin, decimal worth)
    {
        if (!Labels.IsCoin(coin))
        {
            World.Log.Error($"Voltaris金幣出現錯誤ID：{coin}，請檢查", this);
            return 0;
        }

        return Labels.JackpotOf(coin) is >= 0 and var jackpot ? Hub.WinJackpot(jackpot, _won) : worth;
    }

    /// <summary>Lets the jackpot bars go on, those of won jackpots from their start.</summary>
    protected void RestartJackpots() => Hub.RestartJackpots(_won);

    private void Tint(int cell, Color colour) => FaceOf(cell).m_spSymbol.Color = FaceOf(cell).m_txtShowString!.Color = colour;

    private void Lock(int cell, bool hasReturned)
    {
        Coins[cell].extraInfo = FaceOf(cell).sExtraInfo;
        Coins[cell].Cover(FaceOf(cell).m_iReelFaceSymbol, hasReturned);
        ReelOf(cell).ShowFaces(false);
    }

    /// <summary>The cells on a screen; those of the main reels have hidden rows above.</summary>
    private CellSource BoardOf(Gs.ReelScreenTable? screens, bool isBoard) =>
        (column, row) => IsOpen(column * Rows + row) ? screens!.Screens[ScreenOf(column)].Symbols[(isBoard ? 0 : HiddenRows) + row] : CellScreens.Nothing;

    private Text_Reel ReelOf(int cell) => Cells.vecReelGroup[cell / Rows].vecReel[cell % Rows];
}
