namespace Kavora.Games.G015;

/// <summary>The round, and the machine's own record as the last reply told it.</summary>
public sealed partial class G015_GameData(Node node) : RoundData<Gs.G015ExtraInfo>(node)
{
    public override decimal? AverageBet => ServerNumber.DecimalIn(extraInfo.AvgBet);
}
