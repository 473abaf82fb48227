using System.Text.Json.Serialization;
using static Pb.GsProtocol.G011HousePageInfo.Types;

namespace Kavora.Cluster.G011;

/// <summary>A player's house points and houses. Points remember the bet that earned them, so that raising it later gains nothing.</summary>
internal sealed class Village
{
    private static readonly EnumHouseGridStatus[] Kinds =
        [EnumHouseGridStatus.HouseOpenCoins, EnumHouseGridStatus.HouseOpenDenmoor, EnumHouseGridStatus.HouseOpenVoltaris];

    private static readonly HouseInfo NotBuilt = new();

    public int Points { get; set; }

    public decimal AverageBet { get; set; }

    public List<House> Houses { get; set; } = [];

    public House? Last { get; set; }

    public int FinishedPages { get; set; }

    /// <summary>What the super free games of the page of the last purchase are played for.</summary>
    public decimal PageBet { get; set; }

    [JsonIgnore]
    public int LastPage => Last?.Page ?? 1;

    public void Earn(int points, decimal bet)
    {
        AverageBet = decimal.Floor(((AverageBet * Points) + (bet * points)) / (Points + points));
        Points += points;
    }

    /// <summary>Each page hides one map and one respin, and its last house holds coins.</summary>
    public House Buy(Round round, G011Table table, int page, int number)
    {
        bool isOffered = page >= 1 && page <= Math.Min(FinishedPages + 1, table.Pages.Count) && number >= 1 && number <= table.Houses;
        if (!isOffered || On(page).Any(house => house.Number == number) || Points < round.NextStep(table.Pages[page - 1].Cost))
        {
            throw new Refusal(Cs.EnumErrorCode.RequestParamInvalid, $"House {number} of page {page} cannot be bought with {Points} points.");
        }

        var row = table.Pages[page - 1];
        int[] features = [.. Kinds.Skip(1).Select(kind => On(page).Any(house => house.Holds == kind) ? 0 : 1)];
        int others = table.Houses - On(page).Count() - 1;
        var holds = Kinds[others == 0 ? 0 : round.Draws.Weighted("house", [Math.Max(0, others - features.Sum()), .. features])];
        decimal coins = holds == EnumHouseGridStatus.HouseOpenCoins ? Coins.Times(AverageBet, row.Odds[round.Draws.Number("house coins", row.Odds.Count)]) : 0;
        Points = round.TakeStep(Points, row.Cost);
        Houses.Add(Last = new House(page, number, holds, coins, AverageBet));
        PageBet = decimal.Floor(On(page).Average(house => house.Bet));
        return Last;
    }

    public bool IsFull(G011Table table, int page) => On(page).Count() == table.Houses;

    /// <summary>The next page opens. Once all are full, the village is built anew, in any order; so the best page comes no oftener than the others.</summary>
    public void FinishPage(G011Table table)
    {
        FinishedPages = Math.Max(FinishedPages, LastPage);
        if (Houses.Count == table.Pages.Count * table.Houses)
        {
            Houses.Clear();
        }
    }

    /// <summary>For tests: the village is built up to this page, of which only the first house is left to buy.</summary>
    public void BuildUpTo(G011Table table, int page, decimal bet)
    {
        FinishedPages = page - 1;
        Houses =
        [
            .. from built in Enumerable.Range(1, page)
               from number in Enumerable.Range(1, table.Houses)
               where built < page || number > 1
               select new House(built, number, Kinds[number % Kinds.Length], bet, bet),
        ];
    }

    public Gs.G011HousePageInfo ToMessage(Round round, G011Table table) => new()
    {
        Page01 = { Page(table, 1) },
        Page02 = { Page(table, 2) },
        Page03 = { Page(table, 3) },
        Page04 = { Page(table, 4) },
        PageLocker = { table.Pages.Select((_, i) => i > FinishedPages) },
        PageCostPoints = { table.Pages.Select((page, i) => round.NextStep(page.Cost, HousesBefore(table, i))) },
        IsAllPageUnlocked = FinishedPages == table.Pages.Count,
        PlayerOwnPoints = Points,
        MapAvgBetCoins = Coins.Text(Last?.Bet ?? AverageBet),
        SfgAvgBetCoins = Coins.Text(PageBet),
        PlayerInputInfo = new Gs.G011HouseGameInputInfo { TargetPage = LastPage, OpenHouse = Last?.Number ?? 0 },
    };

    /// <summary>How many houses are bought before the first one of a page that is still locked.</summary>
    private int HousesBefore(G011Table table, int page) =>
        Enumerable.Range(FinishedPages, Math.Max(0, page - FinishedPages)).Sum(before => table.Houses - On(before + 1).Count());

    private IEnumerable<House> On(int page) => Houses.Where(house => house.Page == page);

    private HouseInfo[] Page(G011Table table, int page)
    {
        var infos = new HouseInfo[table.Houses];
        Array.Fill(infos, NotBuilt);
        foreach (var house in On(page))
        {
            infos[house.Number - 1] = new HouseInfo { Status = house.Holds, Coins = Coins.Text(house.Coins) };
        }

        return infos;
    }
}
