using Card = Pb.GsProtocol.CommonProgressScreenBingo.Types.BingoCard;
using Cell = Pb.GsProtocol.CommonProgressScreenBingo.Types.BingoCell;

namespace Kavora.Cluster.G039;

/// <summary>Five by five cells, column by column from the top. The one in the middle is a wheel and always counts as marked.</summary>
internal sealed class BingoCard
{
    public const int Side = 5;
    public const int Middle = 12;

    public static readonly string[] Jackpots = ["MINI", "MINOR", "MAJOR", "MEGA", "GRAND"];

    private const int Marked = 2;
    private const int Wheel = 3;

    private static readonly int[][] Lines =
    [
        .. Enumerable.Range(0, Side).Select(column => Line(column * Side, 1)),
        .. Enumerable.Range(0, Side).Select(row => Line(row, Side)),
        Line(0, Side + 1),
        Line(Side - 1, Side - 1),
    ];

    private static readonly Gs.CommonProgressScreenBingo.Types.BingoLine[] ToldLines =
        [.. Lines.Select(line => new Gs.CommonProgressScreenBingo.Types.BingoLine { CellIDList = { line.Select(cell => cell + 1) } })];

    private static readonly int[][][] LinesThrough = [.. Enumerable.Range(0, Side * Side).Select(cell => Lines.Where(line => line.Contains(cell)).ToArray())];

    /// <summary>The messages of cells without a mark. Most cells are so, and share them.</summary>
    private static readonly Cell[] EmptyCells = [.. Enumerable.Range(0, Side * Side).Select(cell => ToMessage(cell, null, isReadyToWin: false))];

    public Dictionary<int, Mark> Marks { get; set; } = [];

    public static IEnumerable<int> Around(int cell, bool withCorners) =>
        from other in Enumerable.Range(0, Side * Side)
        let across = Math.Abs((other / Side) - (cell / Side))
        let down = Math.Abs((other % Side) - (cell % Side))
        where other != Middle && (withCorners ? Math.Max(across, down) : across + down) == 1
        select other;

    public List<int> Empty() => [.. Enumerable.Range(0, Side * Side).Where(cell => !Has(cell))];

    /// <summary>The cells of all full lines, line by line; a cell pays once for each of them.</summary>
    public int[] Winners() => [.. Lines.Where(line => line.All(Has)).SelectMany(line => line)];

    /// <summary>Whether marks on these cells would fill a line.</summary>
    public bool WouldWin(HashSet<int> marks) => Lines.Any(line => line.All(cell => Has(cell) || marks.Contains(cell)));

    /// <summary>Coins add up on a cell; of two jackpots the greater one stays.</summary>
    public void Add(int cell, Mark mark) =>
        Marks[cell] = Marks.TryGetValue(cell, out var old) ? new Mark(old.Coins + mark.Coins, new[] { old.Jackpot, mark.Jackpot }.Max()) : mark;

    public Card ToMessage()
    {
        var card = new Card { LineList = { ToldLines } };
        for (int cell = 0; cell < Side * Side; cell++)
        {
            card.TotalCellMap[cell + 1] = ToMessage(cell);
        }

        return card;
    }

    public Cell ToMessage(int cell)
    {
        var mark = Marks.GetValueOrDefault(cell);
        bool isReadyToWin = !Has(cell) && Array.Exists(LinesThrough[cell], line => line.Count(Has) == Side - 1);
        return mark is null && !isReadyToWin ? EmptyCells[cell] : ToMessage(cell, mark, isReadyToWin);
    }

    private static Cell ToMessage(int cell, Mark? mark, bool isReadyToWin) => new()
    {
        Locate = new Gs.Point { X = cell / Side, Y = cell % Side },
        SymbolID = cell == Middle ? Wheel : mark is null ? 0 : Marked,
        IsReadyToWin = isReadyToWin,
        Coin = Coins.Text(mark?.Coins ?? 0),
        JPTypeList = { mark?.Jackpot is { } jackpot ? [Jackpots[jackpot]] : Array.Empty<string>() },
    };

    private static int[] Line(int first, int step) => [.. Enumerable.Range(0, Side).Select(place => first + (place * step))];

    private bool Has(int cell) => cell == Middle || Marks.ContainsKey(cell);

    internal sealed record Mark(decimal Coins, int? Jackpot);
}
