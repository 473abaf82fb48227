using System.Text.Json.Serialization;

namespace Kavora.Cluster.G006;

/// <summary>The board of the respin. A cell's number is its column times ten plus its row.</summary>
internal sealed class TotemBoard
{
    public const int Bomb = 3;
    public const int Jackpot = 4;
    public const int LevelUp = 5;
    public const int AddRow = 6;

    private const int Empty = -1;
    private const int Totem = 0;
    private const int Ball = 18;
    private const int Columns = 5;
    private const int FirstRows = 6;
    private const int MostRows = 10;
    private const int MostLevelUps = 2;

    /// <summary>The totem's symbol at each level.</summary>
    public static IReadOnlyList<int> Totems { get; } = [2, 1, 9, 8];

    public int[] Cells { get; set; } = [];

    /// <summary>The symbols as the last spin landed them, before its balls opened.</summary>
    public int[] Landed { get; set; } = [];

    public int Level { get; set; }

    public FreeRounds Rounds { get; set; } = new();

    /// <summary>The jackpot cells of the last spin, and how many of them have had their wheels.</summary>
    public List<int> Wheels { get; set; } = [];

    public int WheelsPlayed { get; set; }

    /// <summary>What the wheels gave, by cell, as the symbol carries it.</summary>
    public Dictionary<int, string> Prizes { get; set; } = [];

    /// <summary>What all wheels of the board have paid.</summary>
    public decimal WheelWins { get; set; }

    [JsonIgnore]
    public List<int> Open => [.. Enumerable.Range(0, Cells.Length).Where(cell => cell % MostRows < FirstRows && Cells[cell] == Empty)];

    [JsonIgnore]
    public bool IsOver => Rounds.IsOver || Open.Count == 0;

    private int Rows => Cells.Take(MostRows).Count(cell => cell != Empty);

    public static TotemBoard Start(int level, int rounds)
    {
        var board = new TotemBoard
        {
            Cells = [.. Enumerable.Range(0, Columns * MostRows).Select(cell => cell < FirstRows ? Totem : Empty)],
            Level = level,
            Rounds = new FreeRounds { Total = rounds },
        };
        board.Landed = board.Symbols();
        return board;
    }

    /// <summary>How many totems stand in the column of a cell.</summary>
    public int TotemsBeside(int cell) => Cells.Skip(cell / MostRows * MostRows).Take(MostRows).Count(one => one is not (Empty or Jackpot));

    /// <summary>Plays a spin. Balls open in the order of their cells; a spin that lands anything earns another.</summary>
    public void Land(IReadOnlyList<int> totems, IReadOnlyList<int> balls, Func<int> special)
    {
        Rounds.Begin();
        Wheels = [];
        WheelsPlayed = 0;
        foreach (int cell in totems.Concat(balls))
        {
            Cells[cell] = balls.Contains(cell) ? Ball : Totem;
        }

        Landed = Symbols();
        foreach (int cell in balls.Order())
        {
            Reveal(cell, special());
        }

        Rounds.Extra = totems.Count + balls.Count > 0 && Open.Count > 0 ? 1 : 0;
    }

    /// <summary>The wins of the board, on which everything but a jackpot counts as a totem.</summary>
    public IReadOnlyList<Hit> Hits(IReadOnlyList<decimal> pays)
    {
        int totem = Totems[Level];
        int[][] columns = [.. Cells.Select(cell => cell is Empty or Jackpot ? Empty : totem).Chunk(MostRows)];
        return new WayPays([new SymbolRow(totem, "totem", 0, pays)]).Find(new Window(columns, 0, MostRows));
    }

    public Gs.CommonReSpinGameInfo ToMessage() => new()
    {
        CurrRound = (uint)Rounds.Played,
        MaxRound = (uint)Rounds.Total,
        ExtraRound = (uint)Rounds.Extra,
        ReelScreenInitTable = Picture(Landed),
        ReelScreenTable = Picture(Symbols()),
    };

    private int[] Symbols() => [.. Cells.Select(cell => cell == Totem ? Totems[Level] : cell)];

    private Gs.ReelScreenTable Picture(int[] symbols)
    {
        var window = new Window([.. symbols.Chunk(MostRows)], 0, MostRows);
        foreach (var (cell, prize) in Prizes)
        {
            window.Load(cell / MostRows, cell % MostRows, prize);
        }

        return window.ToMessage();
    }

    /// <summary>What cannot rise any further becomes a bomb.</summary>
    private void Reveal(int cell, int special)
    {
        bool isSpent = (special == LevelUp && Cells.Count(one => one == LevelUp) == MostLevelUps) || (special == AddRow && Rows == MostRows);
        switch (Cells[cell] = isSpent ? Bomb : special)
        {
            case Jackpot:
                Wheels.Add(cell);
                break;
            case LevelUp:
                Level++;
                break;
            case AddRow:
                Fill([.. Enumerable.Range(0, Columns).Select(column => (column * MostRows) + Rows)]);
                break;
            default:
                Fill(Open.FindAll(near => Math.Abs((near / MostRows) - (cell / MostRows)) <= 1 && Math.Abs((near % MostRows) - (cell % MostRows)) <= 1));
                break;
        }
    }

    private void Fill(List<int> cells) => cells.ForEach(cell => Cells[cell] = Totem);
}
