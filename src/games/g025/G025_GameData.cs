namespace Kavora.Games.G025;

/// <summary>The round, and the machine's own record as the last reply told it.</summary>
public sealed class G025_GameData(Node node) : RoundData(node)
{
    public Gs.G025ExtraInfo extraInfo { get; private set; } = new() { FgCommonInfo = new() };

    /// <summary>The meters of the game under way, reel by reel.</summary>
    public IEnumerable<MeterState> RunningMeters =>
        commonBuffList_End?.List[0].Screen.CommonBuffReelList.Select(reel => MeterState.Of(reel.Base.State, reel.Base.Count, reel.Base.RunCount)) ?? [];

    /// <summary>The meters that wait at a place of the bar's bets; none for a bet that was never played.</summary>
    public IEnumerable<MeterState> MetersOf(int bet) => extraInfo.BetLevelMap.TryGetValue((ulong)bet + 1, out var level)
        ? level.BlazeBuff.Reels.Select(reel => MeterState.Of(reel.State, reel.Count, reel.RunCount))
        : [];

    /// <summary>A reply without a record leaves the last one.</summary>
    public void Take(Gs.G025ExtraInfo? info)
    {
        info ??= extraInfo;
        info.FgCommonInfo ??= new();
        extraInfo = info;
    }
}
