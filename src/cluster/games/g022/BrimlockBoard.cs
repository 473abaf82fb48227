using System.Text.Json.Serialization;

namespace Kavora.Cluster.G022;

/// <summary>The cells of the respin, reel by reel from the top. A violet ball takes the worth of all blue ones, a golden one that of all balls.</summary>
internal sealed class BrimlockBoard
{
    public const int Blue = 1;
    public const int Violet = 2;

    private const int Golden = 3;
    private const int Rows = 3;

    /// <summary>A ball that also adds a spin has the number of its kind and so many more.</summary>
    private const int Plus = 3;

    /// <summary>A star that adds a spin and is gone with the next one.</summary>
    private const int SpinStar = 7;

    public LockedCoin?[] Cells { get; set; } = [];

    public int SpinsLeft { get; set; }

    [JsonIgnore]
    public decimal Worth => Cells.Sum(ball => ball?.Coins ?? 0);

    [JsonIgnore]
    public int Balls => Cells.Count(ball => ball is { Symbol: not SpinStar });

    [JsonIgnore]
    public bool IsFull => Balls == Cells.Length;

    [JsonIgnore]
    public bool IsPlaying => SpinsLeft > 0 && !IsFull;

    public static string Extra(decimal coins) => $"{{\"TopUpCoins\":\"{Coins.Text(coins)}\"}}";

    public void Spin(Draws draws, BrimlockRow table)
    {
        Cells = [.. Cells.Select(ball => ball is { Symbol: SpinStar } ? null : ball)];
        var empty = Enumerable.Range(0, Cells.Length).Where(cell => Cells[cell] is null);
        var landed = (draws.Forced("land") is { } count ? empty.Take(count) : empty.Where(_ => draws.Happens("lands here", table.LandsOneIn)))
            .Select(cell => (Cell: cell, Symbol: table.Symbols[draws.Weighted("ball", table.Weights)]))
            .ToList();
        SpinsLeft += landed.Count(ball => ball.Symbol > Plus) - 1;

        // Violet balls gather first, then the golden ones one after another.
        decimal blue = Cells.Sum(ball => ball is { Symbol: Blue } ? ball.Coins : 0);
        foreach (var (cell, symbol) in landed.OrderBy(ball => IsGolden(ball.Symbol)))
        {
            Cells[cell] = new LockedCoin(symbol, symbol == SpinStar ? 0 : IsGolden(symbol) ? Worth : blue);
        }
    }

    public Gs.ReelScreenTable ToMessage()
    {
        var symbols = Cells.Select(
            ball => ball is null ? new Gs.ReelSymbol { Id = -1 } : new Gs.ReelSymbol { Id = ball.Symbol, ExtraInfo = Extra(ball.Coins) });
        return new Gs.ReelScreenTable { Screens = { symbols.Chunk(Rows).Select(column => new Gs.ReelScreen { Symbols = { column } }) } };
    }

    private static bool IsGolden(int symbol) => symbol is Golden or Golden + Plus;
}
