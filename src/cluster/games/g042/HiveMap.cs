using System.Text.Json.Serialization;

namespace Kavora.Cluster.G042;

/// <summary>The meter and the road of cells and buildings. Each cell can win one booster for the building ahead.</summary>
internal sealed class HiveMap
{
    public const string AddFreeSpin = "AddFreeSpin";
    public const string WildMulX2 = "WildMulX2";
    public const string AddReel = "AddReel";
    public const string AddRow = "AddRow";
    public const string Add100Wild = "Add100Wild";

    public static readonly string[] AllBoosters = [AddFreeSpin, WildMulX2, AddReel, AddRow, Add100Wild];

    private static readonly int[] Buildings = [3, 7, 12, 18];

    public int Honey { get; set; }

    /// <summary>Points behind the player.</summary>
    public int Reached { get; set; }

    public List<string> Boosters { get; set; } = [];

    /// <summary>The bets of the spins that have filled the meter since the last building.</summary>
    public BetAverage MeterBets { get; set; } = new();

    /// <summary>The average of the bets that have filled the meter. The map's games use it: raising the bet at the last moment wins nothing.</summary>
    [JsonIgnore]
    public decimal AverageBet => MeterBets.Or(0);

    [JsonIgnore]
    public bool IsAtBuilding => Buildings.Contains(Reached);

    /// <summary>What the cell of the player can win.</summary>
    [JsonIgnore]
    public string Booster => AllBoosters[Reached - 1 - Buildings.LastOrDefault(building => building < Reached)];

    /// <summary>Tells whether the meter is full and the next point is reached.</summary>
    public bool Collect(Round round, int honey, int usual)
    {
        MeterBets.Add(round.Bet);
        Honey += honey;
        if (Honey < round.NextStep(usual))
        {
            return false;
        }

        Honey = round.TakeStep(Honey, usual);
        Reached++;
        return true;
    }

    public void LeaveBuilding()
    {
        Boosters.Clear();
        MeterBets = new BetAverage();
        Reached %= Buildings[^1];
    }

    /// <param name="isPlayedOut">The games of the building are over; behind the last one the road is back at its start.</param>
    public Gs.CommonProgressScreenList ToMessage(Gs.Progress meter, bool isPlayedOut)
    {
        var data = new Gs.CommonProgressScreenMap.Types.MapScreenData
        {
            NowCellIdx = isPlayedOut ? Reached % Buildings[^1] : Reached,
            CollectNowCount = meter.Current,
            CollectMaxCount = meter.Max,
            ExtScreenBuff = { Boosters },
        };
        var map = new Gs.CommonProgressScreenMap { RunData = data, EndData = data };
        return new() { List = { new Gs.CommonProgressScreen { ProgressScreenType = Gs.EnumProgressScreenType.ProgressScreenMap, ProgressScreenMap = map } } };
    }
}
