using System.Text.Json.Serialization;

namespace Kavora.Cluster.G002;

/// <summary>Twelve coins lie face down, three of each jackpot. The jackpot that shows three times first is won.</summary>
internal sealed class CoinPicks
{
    private const int ToWin = 3;

    private static readonly string[] Names = ["MINI", "MINOR", "MAJOR", "GRAND"];

    /// <summary>What the coins show in the order in which they are turned, 0 for the smallest jackpot.</summary>
    public List<int> Shown { get; set; } = [];

    /// <summary>The coins that the player has turned, from 1.</summary>
    public List<int> Turned { get; set; } = [];

    [JsonIgnore]
    public int Won => Shown[Needed - 1];

    [JsonIgnore]
    public bool IsOver => Turned.Count == Needed;

    private int Needed => Enumerable.Range(1, Shown.Count).First(count => Shown.Take(count).Count(shown => shown == Shown[count - 1]) == ToWin);

    public static CoinPicks Deal(Draws draws, int won)
    {
        var deck = Enumerable.Range(0, Names.Length * ToWin).Select(coin => coin % Names.Length).ToList();
        var picks = new CoinPicks();
        while (deck.Count > 0)
        {
            var place = draws.Number("order", deck.Count);
            picks.Shown.Add(deck[place]);
            deck.RemoveAt(place);
        }

        // The jackpot that would be complete first changes places with the one that is won.
        var first = picks.Won;
        picks.Shown = [.. picks.Shown.Select(shown => shown == first ? won : shown == won ? first : shown)];
        return picks;
    }

    /// <summary>Turns the coins that the player has touched, or the next one when he named none.</summary>
    public void Turn(IReadOnlyList<int> coins)
    {
        foreach (var coin in coins.Count > 0 ? coins : [Closed.First()])
        {
            if (IsOver || !Closed.Contains(coin))
            {
                throw new Refusal(Cs.EnumErrorCode.RequestParamInvalid, $"Coin {coin} cannot be turned.");
            }

            Turned.Add(coin);
        }
    }

    public Gs.QuivanneJPGameInputInfo ToMessage()
    {
        var message = new Gs.QuivanneJPGameInputInfo();
        message.Symbol.Add(Shown.Take(Needed).Select(shown => Names[shown]));
        message.Pos.Add(Turned.Concat(Enumerable.Repeat(0, Needed - Turned.Count)));
        return message;
    }

    /// <summary>What the coins would have shown that the player has left.</summary>
    public Gs.QuivanneJPGameInputInfo RestToMessage()
    {
        var message = new Gs.QuivanneJPGameInputInfo();
        message.Symbol.Add(Shown.Skip(Needed).Select(shown => Names[shown]));
        message.Pos.Add(Closed);
        return message;
    }

    private IEnumerable<int> Closed => Enumerable.Range(1, Shown.Count).Except(Turned);
}
