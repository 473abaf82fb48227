using System.Text.Json.Serialization;

namespace Kavora.Cluster;

/// <summary>A board of cells where coins stay and the empty cells spin again, as long as rounds are left.</summary>
internal sealed class CoinBoard
{
    /// <summary>The coins by cells, reel by reel and each from the top; an empty cell is null.</summary>
    public LockedCoin?[] Cells { get; set; } = [];

    public int RoundsLeft { get; set; }

    public bool HasSpun { get; set; }

    [JsonIgnore]
    public bool IsFull => Cells.All(cell => cell is not null);

    [JsonIgnore]
    public bool IsOver => RoundsLeft == 0 || IsFull;

    /// <summary>The places where a coin can land.</summary>
    [JsonIgnore]
    public List<int> Empty => [.. Enumerable.Range(0, Cells.Length).Where(cell => Cells[cell] is null)];

    /// <summary>Plays a round by chance; the draw "land" can tell how many coins land, "cell" where.</summary>
    /// <param name="least">As many coins land at any rate.</param>
    public void Land(Draws draws, RespinRow respin, Func<LockedCoin> coin, int least = 0)
    {
        var empty = Empty;
        int count = draws.Forced("land") ?? empty.Count(_ => draws.Happens("lands here", respin.LandsOneIn));
        Land(draws.Take("cell", empty, Math.Max(count, least)).ToDictionary(cell => cell, _ => coin()), respin.Rounds);
    }

    [JsonIgnore]
    public List<int> Filled => [.. Enumerable.Range(0, Cells.Length).Except(Empty)];

    /// <summary>Plays a round. A coin that lands gives all rounds back.</summary>
    public void Land(IReadOnlyDictionary<int, LockedCoin> coins, int rounds)
    {
        foreach (var (cell, coin) in coins)
        {
            Cells[cell] = coin;
        }

        HasSpun = true;
        RoundsLeft = coins.Count > 0 ? rounds : RoundsLeft - 1;
    }
}
