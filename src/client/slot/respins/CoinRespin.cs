using Google.Protobuf.Collections;

namespace Kavora.Client;

/// <summary>
/// A board of cells on which coins stay while all others turn again. Cells count column by column from the top. How it begins and how its
/// coins are collected is the machine's own.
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

    public bool bShowWinFinished;

    /// <summary>Jackpots that were paid, the smallest first.</summary>
    private readonly bool[] _got = new bool[Grand + 1];

    public enum VoltarisState
    {
        None = 0,
        WaitStart = 1,
        WaitSpin = 2,
        WaitStop = 3,
        ShowResult = 4,
        CheckState = 5,
        WaitFinish = 6,
    }

    /// <summary>A respin shows no win between its rounds.</summary>
    public VoltarisState voltarisState => Now > Step.ShowResult ? (VoltarisState)(Now - 1) : (VoltarisState)Now;

    public bool bVoltarisFinished => IsFinished;

    public bool bMiniGot => _got[0];

    public bool bMinorGot => _got[1];

    public bool bMajorGot => _got[2];

    public bool bGrandGot => _got[Grand];

    protected abstract Text_ReelMgr_Voltaris Cells { get; }

    protected abstract IReadOnlyList<RespinCoin> Coins { get; }

    protected abstract CoinSymbols Symbols { get; }

    protected override Gs.EnumGameType Kind => Gs.EnumGameType.GameVoltaris;

    /// <summary>Each cell lands on its symbol, or on anything that is no coin.</summary>
    public void SetResponseResult(Gs.APISpinResponse result)
    {
        for (int cell = 0; cell < CellCount; cell++)
        {
            var symbol = IsOpen(cell) ? SymbolOf(result.CurrReelScreenTable, cell, true) : Filler();
            if (symbol.Id == 0)
            {
                World.Log.Error("收到的Voltaris封包內有ID 為 0，導致金幣收集後顯示Scatter", this);
            }

            ReelOf(cell).m_vecReelResultSymbol = Column(symbol);
        }
    }

    public void VoltarisBaseSet()
    {
        SetReelTape();
        SetReelCB();
        SetBottomBarBtnCB();
    }

    /// <summary>A coin that has come to rest stays.</summary>
    public virtual void ReelStopOverCB(int iReelNum)
    {
        if (IsOpen(iReelNum) && !Coins[iReelNum].goCoin.Active && Symbols.IsCoin(FaceOf(iReelNum).m_iReelFaceSymbol))
        {
            Coins[iReelNum].extraInfo = SymbolOf(Data.currentScreenTable, iReelNum, true).ExtraInfo;
            Lock(iReelNum, false);
        }
    }

    protected override IStopTiming MakeLanding() => LandingOf(Cells);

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
        foreach (int cell in Enumerable.Range(0, CellCount).Where(IsOpen))
        {
            var symbol = SymbolOf(Data.currentScreenTable, cell, hasSpun);
            Tint(cell, Color.White);
            ReelOf(cell).SetReelFaceInit(Column(symbol));
            Coins[cell].extraInfo = symbol.ExtraInfo;
            ShowFaces(cell, true);
        }
    }

    /// <summary>Covers all coins; tells how many there are.</summary>
    protected int LockAll(bool isRecovered)
    {
        int[] cells = [.. CoinCells()];
        Array.ForEach(cells, cell => Lock(cell, isRecovered));
        return cells.Length;
    }

    protected IEnumerable<int> CoinCells() =>
        Enumerable.Range(0, CellCount).Where(cell => IsOpen(cell) && Symbols.IsCoin(FaceOf(cell).m_iReelFaceSymbol));

    /// <summary>Whether a cell belongs to the respin at the moment.</summary>
    protected virtual bool IsOpen(int cell) => true;

    /// <summary>Where a column stands in the server's screens.</summary>
    protected virtual int ScreenOf(int column) => column;

    protected void ShowFaces(int cell, bool isSeen) => ReelOf(cell).m_vecReelFace.ForEach(face => face.Node.Active = isSeen);

    /// <summary>The coin leaves its cell, and the face below it lies dark.</summary>
    protected void ShowCounted(int cell)
    {
        Coins[cell].EndCoin();
        ShowFaces(cell, true);
        Tint(cell, GridCoin.Spent);
    }

    protected Text_ReelFace FaceOf(int cell) => ReelOf(cell).m_vecReelFace[iVoltarisFacePos];

    /// <summary>Whether a cell of the last screen holds a coin.</summary>
    protected bool IsFilled(int cell) => IsOpen(cell) && SymbolOf(Data.currentScreenTable, cell, true).Id >= 0;

    /// <summary>Begins to count what the coins win; the greatest jackpot has no coin.</summary>
    protected decimal WinGrand(bool isWon)
    {
        Array.Clear(_got);
        _got[Grand] = isWon;
        return isWon ? Hub.Data.PrizeOf(Grand) : 0;
    }

    /// <summary>The first coin of a jackpot wins what the bar shows, each further one the least that it pays.</summary>
    protected decimal Win(RespinCoin coin) => Win(coin.iCoinId, coin.decCoinNum);

    protected decimal Win(int coin, decimal worth)
    {
        if (!Symbols.IsCoin(coin))
        {
            World.Log.Error($"Voltaris金幣出現錯誤ID：{coin}，請檢查", this);
            return 0;
        }

        int jackpot = Symbols.JackpotOf(coin);
        if (jackpot < 0)
        {
            return worth;
        }

        decimal prize = Hub.Data.PrizeOf(jackpot, isFirst: !_got[jackpot]);
        _got[jackpot] = true;
        Hub.gameJpManager?.ComeDownTo(jackpot, prize);
        return prize;
    }

    /// <summary>The bars go on, those of won jackpots from their start.</summary>
    protected void RestartJackpots()
    {
        if (!Hub.gameJpManager.Exists())
        {
            return;
        }

        Hub.gameJpManager.Enabled = true;
        for (int jackpot = 0; jackpot <= Grand; jackpot++)
        {
            if (_got[jackpot])
            {
                Hub.gameJpManager.SetJpNumByType(jackpot);
            }
        }
    }

    private void Tint(int cell, Color colour) => FaceOf(cell).m_spSymbol.Color = FaceOf(cell).m_txtShowString!.Color = colour;

    private void Lock(int cell, bool isRecovered)
    {
        Coins[cell].Cover(FaceOf(cell).m_iReelFaceSymbol, isRecovered);
        ShowFaces(cell, false);
    }

    /// <summary>A cell of a screen; those of the main reels have hidden rows above.</summary>
    private Gs.ReelSymbol SymbolOf(Gs.ReelScreenTable? screens, int cell, bool isBoard) =>
        screens!.Screens[ScreenOf(cell / Rows)].Symbols[(isBoard ? 0 : HiddenRows) + cell % Rows];

    private Text_Reel ReelOf(int cell) => Cells.vecReelGroup[cell / Rows].vecReel[cell % Rows];

    private Gs.ReelSymbol Filler() => new() { Id = World.Random.Range(Symbols.FirstFiller, Symbols.AfterFiller) };

    /// <summary>What comes above a cell's symbol, and the symbol.</summary>
    private RepeatedField<Gs.ReelSymbol> Column(Gs.ReelSymbol symbol) => [Filler(), symbol.Id < 0 ? Filler() : symbol];

    private void SetReelTape()
    {
        if (Data.nextReelTapeTable is not { Tapes: [{ Symbols.Count: > 0 } tape, ..] })
        {
            return;
        }

        for (int cell = 0; cell < CellCount; cell++)
        {
            ReelOf(cell).m_pbReelSymbolGridle = tape;
            ReelOf(cell).m_iReelGridleNum = World.Random.Range(0, tape.Symbols.Count);
        }
    }
}
