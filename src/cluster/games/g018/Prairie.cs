namespace Kavora.Cluster.G018;

/// <summary>The reels: their strips, symbols that change after they have landed, and what they pay then.</summary>
internal sealed class Prairie
{
    public const int WagonWheel = 0;
    public const int Campfire = 1;
    public const int GoldBuffalo = 2;
    public const int Wild = 3;
    public const int Buffalo = 4;
    public const int FirstAnimal = 5;
    public const int Animals = 4;

    /// <summary>A wild that multiplies has its factor plus this as its id.</summary>
    public const int FactorBase = 13;

    private const int Reels = 5;
    private const int Rows = 4;
    private const int AfterLanding = 2;

    private readonly G018Table _table;
    private readonly WayPays _pays;
    private readonly Strips[] _freeStrips;

    public Prairie(G018Table table)
    {
        _table = table;
        _pays = new WayPays(table.Symbols, [Wild, .. Enumerable.Range(FactorBase + 2, 9)]);
        BaseStrips = Lay(new Dictionary<int, int>(), 0);
        _freeStrips = [.. Enumerable.Range(0, Animals + 1).Select(changed => Lay(table.FreeWeights, changed))];
    }

    public Strips BaseStrips { get; }

    /// <summary>Turns each of one symbol into another, and notes it for the client.</summary>
    public static void Change(Window window, int before, Func<int> after, Gs.CommonReelActionList actions)
    {
        var change = new Gs.CommonReelActionChange { BeforeID = { before } };
        foreach (var (reel, row) in window.Cells.Where(cell => window[cell.Reel, cell.Row] == before))
        {
            window[reel, row] = after();
            var cell = window.Point(reel, row);
            change.ActSymbolList.Add(new Gs.CommonReelActionSymbol { SymbolLoc = cell, Symbol = cell.Symbol });
        }

        if (change.ActSymbolList.Count > 0)
        {
            actions.List.Add(new Gs.CommonReelAction { ReelActionBase = new Gs.CommonReelActionBase { Phase = AfterLanding }, ReelActionChange = change });
        }
    }

    public Strips FreeStrips(int goldBuffalos) => _freeStrips[_table.Ladder.Count(needed => goldBuffalos >= needed)];

    /// <summary>Each way pays times the factors of the wilds on it.</summary>
    public IReadOnlyList<Hit> Find(Window window) =>
    [
        .. _pays.Find(window).Select(hit => hit with
        {
            Odds = hit.Cells.GroupBy(cell => cell.X).Aggregate(hit.Odds, (odds, reel) => odds / reel.Count() * reel.Sum(FactorOf)),
        }),
    ];

    private static int FactorOf(Gs.SymbolPoint cell) => Math.Max(1, cell.Symbol.Id - FactorBase);

    /// <summary>Wilds stand on the three middle reels only. The first kinds of animal can have turned into buffalos.</summary>
    private Strips Lay(IReadOnlyDictionary<int, int> ownWeights, int changed) => new(
        [
            .. Enumerable.Range(0, Reels).Select(reel => _table.Symbols
                .Select(row => (
                    row.Id >= FirstAnimal && row.Id < FirstAnimal + changed ? Buffalo : row.Id,
                    row.Id == Wild && reel is 0 or Reels - 1 ? 0 : ownWeights.GetValueOrDefault(row.Id, row.Weight)))
                .ToArray()),
        ],
        Rows);
}
