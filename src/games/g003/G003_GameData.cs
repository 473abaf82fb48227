namespace Kavora.Games.G003;

/// <summary>The round, and the machine's own record as the last reply told it.</summary>
public sealed class G003_GameData(Node node) : RoundData<Gs.DrummalExtraInfo>(node)
{
    /// <summary>The machine's own record, replaced whole by each reply that carries one.</summary>
    public Gs.DrummalExtraInfo extraInfo = new();

    public Gs.Retrogem retrogem => extraInfo.Retrogame ?? new();

    /// <summary>The lit drums of the meter.</summary>
    public int LitDrums => extraInfo.Progress?.Current ?? 0;

    public override decimal? AverageBet => ServerNumber.DecimalIn(extraInfo.Sfg?.AvgBet);

    /// <summary>An entry or a collect without the record means an empty one.</summary>
    public override void Take(Gs.DrummalExtraInfo? info) => extraInfo = info ?? new();
}
