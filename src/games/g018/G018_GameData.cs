namespace Kavora.Games.G018;

/// <summary>The round, and the machine's own record as the last reply told it.</summary>
public sealed partial class G018_GameData(Node node) : RoundData<Gs.G018ExtraInfo>(node, new() { Progress = new(), MapInfo = new() }), IRoad
{
    public const int WagonWheel = 0;
    public const int Campfire = 1;
    public const int GoldBuffalo = 2;
    public const int Wild = 3;
    public const int Buffalo = 4;
    public const int FirstAnimal = 5;

    /// <summary>A wild that multiplies has its factor plus this as its id.</summary>
    public const int FactorBase = 13;

    /// <summary>The phase of changes that are shown when the reels stand.</summary>
    private const int AfterLanding = 2;

    public enum WheelType
    {
        None = 0,
        Jackpot = 1,
        Bonus = 2,
        SuperFree = 3,
    }

    public MapPlan Plan { get; } = new(
        "g018_map", "ingot", (2, "building-1-hut"), (7, "building-2-mill"), (13, "building-3-barn"), (20, "building-4-fort"));

    public Gs.Progress Progress => extraInfo.Progress;

    public int MapStep => extraInfo.MapInfo.MapStep;

    /// <summary>The pictures of the animals, in the order in which they turn into buffalos.</summary>
    public static IReadOnlyList<string> Animals { get; } = ["g018/eagle", "g018/puma", "g018/mustang", "g018/ram"];

    public WheelType Wheel => (WheelType)extraInfo.WheelType;

    public int GoldBuffalos => extraInfo.SymbolCount.GetValueOrDefault(GoldBuffalo);

    /// <summary>The animals that a stampede turns into buffalos.</summary>
    public List<Gs.CommonReelActionChange> Stampedes => Changes(before => before >= FirstAnimal && before < FirstAnimal + Animals.Count);

    /// <summary>The changes of some symbols that are shown after they have landed.</summary>
    public List<Gs.CommonReelActionChange> Changes(Func<int, bool> before) =>
    [
        .. from action in extraInfo.ReelActionList?.List ?? []
           where action.ReelActionBase?.Phase == AfterLanding
           let change = action.ReelActionChange
           where change is { BeforeID.Count: > 0, ActSymbolList.Count: > 0 } && before(change.BeforeID[0]) && currentScreenTable.Shows(change.ActSymbolList)
           select change,
    ];

    /// <summary>Meter and map stay as they were where a reply leaves them out.</summary>
    public override void Take(Gs.G018ExtraInfo? info)
    {
        info ??= new();
        info.Progress ??= extraInfo.Progress;
        info.MapInfo ??= extraInfo.MapInfo;
        base.Take(info);
    }
}
