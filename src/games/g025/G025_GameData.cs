namespace Kavora.Games.G025;

/// <summary>The round, and the machine's own record as the last reply told it.</summary>
public sealed class G025_GameData(Node node) : RoundData<Gs.G025ExtraInfo>(node)
{
    public Gs.G025ExtraInfo extraInfo { get; private set; } = new() { FgCommonInfo = new() };

    /// <summary>The last record came with a count of free games.</summary>
    public bool HasFreeRecord { get; private set; }

    /// <summary>A reply without a record leaves the last one.</summary>
    public override void Take(Gs.G025ExtraInfo? info)
    {
        if (info is not null)
        {
            HasFreeRecord = info.FgCommonInfo is not null;
            info.FgCommonInfo ??= new();
            extraInfo = info;
        }

        TakeLights();
    }
}
