namespace Kavora.Games.G026;

/// <summary>The round, and the machine's own record as the last reply told it.</summary>
public sealed class G026_GameData(Node node) : RoundData<Gs.G026ExtraInfo>(node)
{
    public const int WIN_FORECAST_PERCENTAGE = 80;

    public override decimal? AverageBet => BetIn(extraInfo.MapGameAvgbet);

    /// <summary>A reply without a record leaves the last one.</summary>
    public override void Take(Gs.G026ExtraInfo? info)
    {
        if (info is not null)
        {
            base.Take(info);
        }

        TakeLights();
    }
}
