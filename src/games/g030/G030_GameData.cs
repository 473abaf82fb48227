namespace Kavora.Games.G030;

/// <summary>The round, and the machine's own record as the last reply told it.</summary>
public sealed class G030_GameData(Node node) : RoundData<Gs.G030ExtraInfo>(node)
{
    /// <summary>The machine's own record, replaced whole by every reply.</summary>
    public Gs.G030ExtraInfo extraInfo = new();

    /// <summary>The little machines, in the order of the board.</summary>
    internal List<Gs.G030ClassicGmaeRecordInfo> Records =>
        [.. extraInfo.ClassicGameInfo?.ClassicGameRecordMap?.Map.OrderBy(entry => entry.Key).SelectMany(entry => entry.Value.List) ?? []];

    /// <summary>A reply without the record means an empty one. How many games are added on the way is told by the pots alone.</summary>
    public override void Take(Gs.G030ExtraInfo? info)
    {
        extraInfo = info ?? new();
        extraInfo.FgCommonInfo?.ExtraRound = 0;
        TakeLights();
    }
}
