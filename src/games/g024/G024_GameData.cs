namespace Kavora.Games.G024;

/// <summary>The round, and the machine's own record as the last reply told it.</summary>
public sealed class G024_GameData(Node node) : RoundData<Gs.G024ExtraInfo>(node)
{
    public override decimal? AverageBet => ServerNumber.DecimalIn(extraInfo.MapGameAvgbet);

    /// <summary>The free games of this machine are counted whole by every reply; none are added on the way.</summary>
    public override void Take(Gs.G024ExtraInfo? info)
    {
        base.Take(info);
        FreeCount.ExtraRound = 0;
    }
}
