namespace Kavora.Games.G027;

/// <summary>The round, and the machine's own record as the last reply told it.</summary>
public sealed class G027_GameData(Node node) : RoundData(node), IRoad
{
    public const int SYMBOLC1_ID = 1;
    public const int WIN_FORECAST_PERCENTAGE = 50;

    private const int FirstFiller = 5;
    private const int AfterFiller = 16;

    public MapPlan Plan { get; } = new(
        "g027_map", "rabbit", "egg-gold", (2, "building-1"), (7, "building-2"), (13, "building-3"), (20, "building-4"), (28, "building-5"));

    public Gs.Progress Progress => new() { Current = Map.CollectNowCount, Max = Map.CollectMaxCount };

    public int MapStep => Map.NowCellIdx;

    public Gs.G027ExtraInfo extraInfo { get; private set; } = new();

    /// <summary>The count of the lock-up game, in the form of any free game's.</summary>
    public Gs.CommonFreeGameInfo LockUpRounds { get; private set; } = new();

    public Gs.G027LockUpGameInfo LockUp => extraInfo.LockUpGameInfo ?? new Gs.G027LockUpGameInfo();

    public Gs.CommonProgressScreenMap.Types.MapScreenData Map => progressScreenList?.List.FirstOrDefault()?.ProgressScreenMap?.EndData ?? new();

    /// <summary>What eggs in golden frames have paid in this round, cell by cell.</summary>
    public IEnumerable<Gs.G027SymbolExtraInfo> GoldPrizes => (LockUp.LockUpBonusScreen?.SymbolExtraInfoList ?? []).OrderBy(prize => (prize.Point.X, prize.Point.Y));

    /// <summary>What the frames hold in the end, the plainest first.</summary>
    public IEnumerable<Gs.G027SymbolExtraInfo> FinalPrizes => LockUp.LockUpFinalScreen.OrderBy(level => level.Key).SelectMany(level => level.Value.SymbolExtraInfoList);

    public static bool IsJackpot(Gs.G027SymbolExtraInfo prize) => prize.JpCoins != "0";

    public static decimal WorthOf(Gs.G027SymbolExtraInfo prize) => ServerNumber.Decimal(IsJackpot(prize) ? prize.JpCoins : prize.Coins);

    /// <summary>Keeps a reply's record. What the frames have paid joins the total, but for prizes that are still to be shown.</summary>
    /// <param name="info">None leaves all as it is.</param>
    /// <param name="showsGold">The round's prizes in golden frames are among those.</param>
    public void Take(Gs.G027ExtraInfo? info, bool showsGold)
    {
        extraInfo = info ?? extraInfo;
        LockUpRounds = new Gs.CommonFreeGameInfo();
        if (extraInfo.LockUpGameInfo is { } game)
        {
            (LockUpRounds.CurrRound, LockUpRounds.MaxRound, LockUpRounds.ExtraRound) = (game.NowRound, game.MaxRound, game.AddRound);
            LockUpRounds.ReelScreenTable = new Gs.ReelScreenTable { Screens = { game.ScoreScreen.Screens.Select(WithHiddenRows) } };
            decTotalWinNum += ServerNumber.Decimal(game.TotalWinCoins) - FinalPrizes.Sum(WorthOf) - (showsGold ? GoldPrizes.Sum(WorthOf) : 0);
        }
    }

    private Gs.ReelScreen WithHiddenRows(Gs.ReelScreen seen) => new() { Symbols = { Filler(), Filler(), seen.Symbols, Filler(), Filler() } };

    private Gs.ReelSymbol Filler() => new() { Id = World.Random.Range(FirstFiller, AfterFiller) };
}
