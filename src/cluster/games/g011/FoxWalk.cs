namespace Kavora.Cluster.G011;

/// <summary>The fox's way over the dice map, and the free games that it has gathered. Items and bridges serve once.</summary>
internal sealed class FoxWalk
{
    private const int DieFaces = 6;
    private const int MostSets = 4;

    /// <summary>What lies on a grid whose item was taken, or could add nothing.</summary>
    private static readonly GridRow Emptied = new(Odds: 1);

    public int Grid { get; set; }

    /// <summary>How far the die led the fox; 0 when the throw brought points, or the fox came over a bridge.</summary>
    public int Steps { get; set; }

    public GridRow Found { get; set; } = new();

    public List<int> Visited { get; set; } = [];

    public int Games { get; set; }

    public int Sets { get; set; } = 1;

    public bool HasFourRows { get; set; }

    public List<int> WildReels { get; set; } = [];

    public bool IsAtGoal(MapRow map) => Grid == map.Grids.Count - 1;

    /// <summary>Crosses the bridge at which the fox stands, or throws the die; the answer is the house points that it brought.</summary>
    public int Play(Round round, MapRow map)
    {
        Steps = 0;
        if (Found.Bridge != 0)
        {
            Reach(round, map, Found.Bridge);
            return 0;
        }

        Steps = round.Draws.Forced("die") ?? (round.Draws.Happens("die shows a paw", map.PawsOneIn) ? 0 : 1 + round.Draws.Number("pips", DieFaces));
        if (Steps == 0)
        {
            Found = new GridRow();
            return map.Paws[round.Draws.Number("die points", map.Paws.Count)];
        }

        Steps = Math.Min(Steps, map.Grids.Count - 1 - Grid);
        Reach(round, map, Grid + Steps);
        return 0;
    }

    public Gs.G011ChessMapInfo ToMessage(MapRow map, decimal bet) => new()
    {
        MapList = { map.Grids.Select((_, grid) => Reward(On(map, grid), bet)) },
        AddReward = Reward(Found, bet),
        NowGrid = Grid,
        MoveGrid = Steps,
        FinalFgRound = Games,
        FinalScreen = Sets,
        FinalScreenRow = HasFourRows ? 1 : 0,
        FinalReelToWild = { WildReels },
    };

    private static Gs.G011ChessMapReward Reward(GridRow row, decimal bet) => new()
    {
        Coins = Coins.Text(Coins.Times(bet, row.Odds)),
        AddFgExtra = row.Games,
        AddScreen = row.Sets,
        AddScreenRow = row.Rows,
        ReelToWild = { row.WildReel is { } reel ? [reel] : Array.Empty<int>() },
        MoveToGrid = row.Bridge,
    };

    private GridRow On(MapRow map, int grid)
    {
        var row = map.Grids[grid];
        bool isSpent = Visited.Contains(grid) || (row.Rows > 0 && HasFourRows);
        return !isSpent ? row : row.Odds > 0 ? row with { Bridge = 0 } : Emptied;
    }

    private void Reach(Round round, MapRow map, int grid)
    {
        Grid = grid;
        Found = On(map, grid);
        Visited.Add(grid);
        round.Win(Coins.Times(round.Bet, Found.Odds));
        Games += Found.Games;
        Sets = Math.Min(MostSets, Sets + Found.Sets);
        HasFourRows |= Found.Rows > 0;
        if (Found.WildReel is { } reel)
        {
            WildReels.Add(reel);
        }
    }
}
