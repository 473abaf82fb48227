using static Kavora.Games.G027.G027_GameManager;
using static Pb.GsProtocol.EnumCollectGameType;
using static Pb.GsProtocol.EnumGameType;

namespace Kavora.Games.G027;

/// <summary>The round, and the machine's own record as the last reply told it. What is counted as its free games is the lock-up game.</summary>
public sealed class G027_GameData(Node node) : RoundData(node), IRoad
{
    public const int SYMBOLC1_ID = 1;
    public const int WIN_FORECAST_PERCENTAGE = 50;

    private const int HiddenRows = 2;
    private const int EggsToLockUp = 4;
    private const int FirstFiller = 5;
    private const int AfterFiller = 16;

    public MapPlan Plan { get; } = new(
        "g027_map", "egg-gold", (2, "building-1"), (7, "building-2"), (13, "building-3"), (20, "building-4"), (28, "building-5"));

    public Gs.Progress Progress => new() { Current = Map.CollectNowCount, Max = Map.CollectMaxCount };

    public int MapStep => Screen?.RunData?.NowCellIdx ?? 0;

    public Gs.G027ExtraInfo extraInfo { get; private set; } = new();

    public override decimal? AverageBet => ServerNumber.DecimalIn(extraInfo.MapGameAvgbet);

    /// <summary>The lock-up game that was won, runs or waits to be collected; empty between two.</summary>
    public Gs.G027LockUpGameInfo LockUp { get; private set; } = new();

    /// <summary>The count of the super free games; a server that does not say how many there are plays the usual number.</summary>
    public Gs.CommonFreeGameInfo SuperCount { get; private set; } = new();

    /// <summary>What frames have paid; the server adds it to the round's total only when it is collected.</summary>
    public decimal FramesWin { get; private set; }

    /// <summary>The next collect is that of the frames, whatever its reply goes on naming.</summary>
    public bool CollectsFrames { private get; set; }

    public Gs.CommonProgressScreenMap.Types.MapScreenData Map => Screen?.EndData ?? new();

    /// <summary>What eggs in golden frames have paid in this round, cell by cell.</summary>
    public List<Gs.G027SymbolExtraInfo> GoldPrizes =>
        [.. (LockUp.LockUpBonusScreen?.SymbolExtraInfoList ?? []).OrderBy(prize => (prize.Point.X, prize.Point.Y))];

    /// <summary>What the frames hold in the end.</summary>
    public IEnumerable<Gs.G027SymbolExtraInfo> FinalPrizes =>
        Enumerable.Range(1, 3).SelectMany(part => LockUp.LockUpFinalScreen.GetValueOrDefault(part)?.SymbolExtraInfoList ?? []);

    /// <summary>The frames after the last lock-up round. The first entry names no cell.</summary>
    public IEnumerable<Gs.CommonBuffCell> Frames => CellsOf(commonBuffList_End is { List.Count: > 0 } ? commonBuffList_End : LockUp.BufferScreen);

    /// <summary>The frames that a player who comes back finds.</summary>
    public IEnumerable<Gs.CommonBuffCell> SavedFrames => CellsOf(LockUp.BufferScreen ?? commonBuffList_End);

    /// <summary>The cells that have won the lock-up game.</summary>
    public IEnumerable<Gs.SymbolPoint> TriggerCells =>
        lastHitGameRec?.GetValueOrDefault((int)Gs.EnumGameType.GameBase)?.ScreenHit?.List.FirstOrDefault()?.HitSlot?.WinTable?.Points ?? [];

    /// <summary>The paid spin shows enough eggs. Otherwise a record of a lock-up game is that of an earlier round.</summary>
    private bool HasWonLockUp => bgScreenTable is { } paid
        && paid.Screens.Sum(reel => reel.Symbols.Skip(HiddenRows).Take(G027_SlotMainGame.VisibleRows).Count(symbol => symbol.Id == SYMBOLC1_ID)) >= EggsToLockUp;

    private Gs.CommonProgressScreenMap? Screen => progressScreenList?.List.FirstOrDefault()?.ProgressScreenMap;

    public static bool IsJackpot(Gs.G027SymbolExtraInfo prize) => prize.JpCoins is not ("" or "0");

    /// <summary>An amount that was left out is none.</summary>
    public static decimal CoinsOf(string text) => text.Length > 0 ? ServerNumber.Decimal(text) : 0;

    public static decimal WorthOf(Gs.G027SymbolExtraInfo prize) => CoinsOf(IsJackpot(prize) ? prize.JpCoins : prize.Coins);

    /// <summary>
    /// A reply without the record leaves all as it is. What the frames have paid joins the total, but for prizes that are still to be shown.
    /// </summary>
    public override void TakeRecord(Gs.IMachineReply reply)
    {
        // A feature of the map need not tell of the lock-up game that it interrupts.
        bool keepsLockUp = reply is Gs.APICollectResponse or Gs.APISpinResponse { CurrGame: not GameBase };

        // The prizes in its golden frames are still to be shown.
        bool isLockUpRound = reply is Gs.APISpinResponse { CurrGame: GameLockup };

        // The map can come between the last round and the collect of the frames, so whoever comes back to it has them before him.
        bool areFramesDue = reply is Gs.ReConnectInfo { G027ExtraInfo: var saved }
            ? collectGameType == CollectG027LockupGame
                || (HasWonLockUp && (collectGameType == CollectG027Wheel || nextGameType is GameSuperfree or GameWheel || saved?.FgCommonInfo?.CurrRound > 0))
            : keepsLockUp && LockUp.NowRound > 0;
        if (reply is Gs.APICollectResponse && CollectsFrames)
        {
            CollectsFrames = areFramesDue = false;
        }

        extraInfo = reply.Record as Gs.G027ExtraInfo ?? extraInfo;
        SuperCount = extraInfo.FgCommonInfo ?? new();
        (SuperCount.MaxRound, SuperCount.ExtraRound) = (SuperCount.MaxRound > 0 ? SuperCount.MaxRound : SFG_MAXROUND, 0);
        LockUp = extraInfo.LockUpGameInfo ?? (keepsLockUp ? LockUp : new());
        uint most = LockUp.MaxRound > 0 ? LockUp.MaxRound : LOCKUPGAME_MAXROUND;
        FreeCount = new() { CurrRound = LockUp.NowRound, MaxRound = most, ExtraRound = LockUp.AddRound };
        bool hasRounds = LockUp.NowRound < most + LockUp.AddRound;

        // A server may leave the record of a collected game standing.
        if (!isLockUpRound && !hasRounds && !areFramesDue)
        {
            (LockUp, FreeCount, FramesWin) = (new(), new(), 0);
            return;
        }

        var seen = LockUp.ScoreScreen?.Screens ?? [];
        if (seen.Count == 0 && reply is Gs.ReConnectInfo && LockUp.NowRound > 0)
        {
            World.Log.Error("==========沒有讀取到LockUpGameInfo的資料==========", this);
        }

        var screen = seen.Count > 0 ? seen.Select(WithHiddenRows) : currentScreenInitTable?.Screens ?? [];
        FreeCount.ReelScreenTable = new() { Screens = { screen } };
        FramesWin = CoinsOf(LockUp.TotalWinCoins) - FinalPrizes.Sum(WorthOf) - (isLockUpRound ? GoldPrizes.Sum(WorthOf) : 0);
        decTotalWinNum += FramesWin;
    }

    /// <summary>A prize of the frames has been shown.</summary>
    public void AddFramesWin(decimal worth)
    {
        FramesWin += worth;
        decTotalWinNum += worth;
    }

    private static IEnumerable<Gs.CommonBuffCell> CellsOf(Gs.CommonBuffList? frames) => (frames?.List ?? []).Skip(1).Select(frame => frame.Cell);

    private Gs.ReelScreen WithHiddenRows(Gs.ReelScreen seen) => new() { Symbols = { Filler(), Filler(), seen.Symbols, Filler(), Filler() } };

    private Gs.ReelSymbol Filler() => new() { Id = World.Random.Range(FirstFiller, AfterFiller) };
}
