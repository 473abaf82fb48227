namespace Kavora.Games.G003;

/// <summary>The round, and the machine's own record as the last reply told it.</summary>
public sealed class G003_GameData(Node node) : RoundData(node)
{
    /// <summary>Replaced whole by each reply that carries one.</summary>
    public Gs.DrummalExtraInfo extraInfo = new();

    /// <summary>A reply without the record means an empty one.</summary>
    public void Take(Gs.DrummalExtraInfo? info) => extraInfo = info ?? new();
}
