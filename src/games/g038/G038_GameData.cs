namespace Kavora.Games.G038;

/// <summary>The round, and the machine's own record as the last reply told it.</summary>
public sealed class G038_GameData(Node node) : RoundData<Gs.G038ExtraInfo>(node)
{
    public override decimal? AverageBet => BetIn(extraInfo.MapGameAvgbet);

    /// <summary>The free games of this machine are counted whole by every reply; none are added on the way.</summary>
    public override void Take(Gs.G038ExtraInfo? info)
    {
        base.Take(info);
        FreeCount.ExtraRound = 0;
    }
}
