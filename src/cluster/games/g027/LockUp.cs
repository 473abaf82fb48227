namespace Kavora.Cluster.G027;

/// <summary>The lock-up game: each egg puts a frame on its cell or makes the one there better. In the end every frame opens with a prize.</summary>
internal sealed class LockUp
{
    public const int Egg = 1;
    public const int Reels = 5;
    public const int Rows = 3;

    private const int Gold = 3;

    public FreeRounds Rounds { get; set; } = new();

    /// <summary>The level of each cell's frame, reel by reel from the top; 0 for a cell without one.</summary>
    public int[] Levels { get; set; } = new int[Reels * Rows];

    /// <summary>What the frames have paid; it joins the round's total when it is collected.</summary>
    public decimal Win { get; set; }

    public Gs.WinScreenTable FramedCells => new() { Points = { Framed.Select(PointOf) } };

    /// <summary>The first entry stands for the whole screen.</summary>
    public Gs.CommonBuffList Frames => new()
    {
        List =
        {
            new Gs.CommonBuff(),
            Framed.Select(cell => new Gs.CommonBuff { Cell = new() { Point = PointOf(cell), Base = new() { Count = Levels[cell] } } }),
        },
    };

    private IEnumerable<int> Framed => Enumerable.Range(0, Levels.Length).Where(cell => Levels[cell] > 0);

    /// <summary>Puts frames on the cells where eggs have landed; the answer is what eggs in golden frames pay.</summary>
    public Gs.G027LockUpBonusScreen Land(Round round, Window window, LockUpRow row)
    {
        var paid = new Gs.G027LockUpBonusScreen();
        foreach (int cell in Enumerable.Range(0, Levels.Length).Where(cell => window[cell / Rows, cell % Rows] == Egg))
        {
            if (Levels[cell] == Gold)
            {
                paid.SymbolExtraInfoList.Add(CoinPrize(round, cell, row.GoldOdds));
            }

            Levels[cell] = Math.Min(Gold, Levels[cell] + 1);
        }

        return paid;
    }

    /// <summary>The prizes of all frames, by their level.</summary>
    public Dictionary<int, Gs.G027LockUpBonusScreen> Reveal(Round round, LockUpRow row) => Framed.GroupBy(cell => Levels[cell]).ToDictionary(
        level => level.Key,
        level => new Gs.G027LockUpBonusScreen { SymbolExtraInfoList = { level.Select(cell => Open(round, cell, row)) } });

    public Gs.G027LockUpGameInfo ToMessage() => new()
    {
        NowRound = (uint)Rounds.Played,
        MaxRound = (uint)Rounds.Total,
        AddRound = (uint)Rounds.Extra,
        TotalWinCoins = Coins.Text(Win),
        ScoreScreen = Gs.ReelScreenTable.Parser.ParseFrom(Rounds.Screen),
        BufferScreen = Frames,
    };

    private static Gs.SymbolPoint PointOf(int cell) => new() { X = cell / Rows, Y = cell % Rows };

    private Gs.G027SymbolExtraInfo Open(Round round, int cell, LockUpRow row)
    {
        int jackpot = Levels[cell] == Gold ? round.Draws.Weighted("jackpot", row.JackpotWeights) - 1 : -1;
        if (jackpot < 0)
        {
            return CoinPrize(round, cell, row.Odds[Levels[cell] - 1]);
        }

        decimal prize = round.Jackpot(jackpot);
        Win += prize;
        round.HitJackpot(prize);
        return new() { Point = PointOf(cell), SymbolId = Gold, Coins = Coins.Text(0), JpType = JackpotNames.All[jackpot], JpCoins = Coins.Text(prize) };
    }

    private Gs.G027SymbolExtraInfo CoinPrize(Round round, int cell, IReadOnlyList<decimal> odds)
    {
        decimal coins = Coins.Times(round.Bet, odds[round.Draws.Number("value", odds.Count)]);
        Win += coins;
        return new() { Point = PointOf(cell), SymbolId = Levels[cell], Coins = Coins.Text(coins), JpType = JackpotNames.None, JpCoins = Coins.Text(0) };
    }
}
