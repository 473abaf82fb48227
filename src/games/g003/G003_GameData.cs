namespace Kavora.Games.G003;

/// <summary>The round, and the machine's own record as the last reply told it.</summary>
public sealed class G003_GameData(Node node) : RoundData<Gs.DrummalExtraInfo>(node)
{
    public Gs.Retrogem retrogem => extraInfo.Retrogame ?? new();

    /// <summary>The lit drums of the meter.</summary>
    public int LitDrums => extraInfo.Progress?.Current ?? 0;

    public override decimal? AverageBet => ServerNumber.DecimalIn(extraInfo.Sfg?.AvgBet);
}
