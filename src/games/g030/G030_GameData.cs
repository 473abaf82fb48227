namespace Kavora.Games.G030;

/// <summary>The round, and the machine's own record as the last reply told it.</summary>
public sealed class G030_GameData(Node node) : RoundData<Gs.G030ExtraInfo>(node)
{
    private const uint LeastFreeGames = 8;

    /// <summary>The little machines, in the order of the board.</summary>
    internal List<Gs.G030ClassicGmaeRecordInfo> Records =>
        [.. extraInfo.ClassicGameInfo?.ClassicGameRecordMap?.Map.OrderBy(entry => entry.Key).SelectMany(entry => entry.Value.List) ?? []];

    /// <summary>The reply that wins free games need not count them yet. How many are added on the way is told by the pots alone.</summary>
    public override void Take(Gs.G030ExtraInfo? info)
    {
        info ??= new();
        info.FgCommonInfo ??= new() { MaxRound = LeastFreeGames };
        info.FgCommonInfo.ExtraRound = 0;
        base.Take(info);
        TakeLights();
    }
}
