using System.Globalization;

namespace Kavora.Cluster.G017;

/// <summary>A floor of a building. Whichever coin the player picks, it shows the first prize.</summary>
internal sealed class Floor
{
    private const string All = "all";
    private const string End = "end";

    /// <summary>The prizes as the table names them, but with coins in place of odds.</summary>
    public List<string> Prizes { get; set; } = [];

    /// <summary>The coin that was picked, from 1.</summary>
    public int Picked { get; set; }

    /// <summary>The coins won up to this floor.</summary>
    public decimal Sum { get; set; }

    /// <summary>The multipliers found up to this floor, added up.</summary>
    public int Times { get; set; }

    public decimal Total => Sum * Math.Max(1, Times);

    /// <summary>The floors that the player will get to, from the lowest.</summary>
    public static List<Floor> Draw(IReadOnlyList<IReadOnlyList<string>> rows, Draws draws, decimal bet)
    {
        var floors = new List<Floor>();
        foreach (var row in rows.TakeWhile(_ => floors.LastOrDefault()?.Prizes[0] != End))
        {
            var left = row.Select(prize => IsCoins(prize) ? Coins.Text(Coins.Times(bet, Number(prize))) : prize).ToList();
            List<string> prizes = [.. draws.Take("pick", left, 1), .. draws.Take("place", left, left.Count)];
            var won = prizes[0] == All ? prizes : prizes[..1];
            var below = floors.LastOrDefault() ?? new Floor();
            floors.Add(new Floor
            {
                Prizes = prizes,
                Sum = below.Sum + won.Where(IsCoins).Sum(Number),
                Times = below.Times + won.Where(prize => prize[0] == 'x').Sum(prize => (int)Number(prize[1..])),
            });
        }

        return floors;
    }

    public Gs.G017MapSuperGameInfo ToMessage() => new()
    {
        Prizes = { Prizes.Select(Describe) },
        ChooseLocate = Picked,
        SumCoin = Coins.Text(Sum),
        SumMpl = Times,
        IsWinAll = Prizes[0] == All,
    };

    private static bool IsCoins(string prize) => char.IsAsciiDigit(prize[0]);

    private static decimal Number(string text) => decimal.Parse(text, CultureInfo.InvariantCulture);

    private static Gs.G017MapSuperGameWheel Describe(string prize) => prize switch
    {
        All => new() { PrizeType = "PrizeType.AllWin" },
        End => new() { PrizeType = "PrizeType.End" },
        ['x', .. var times] => new() { PrizeType = "PrizeType.XOdds", PrizeItem = times },
        _ => new() { PrizeType = "PrizeType.Coins", PrizeItem = prize },
    };
}
