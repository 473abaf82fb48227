namespace Kavora.Games.G017;

/// <summary>The round, and the machine's own record as the last reply told it.</summary>
public sealed class G017_GameData(Node node) : RoundData(node)
{
    /// <summary>Replaced whole by every reply.</summary>
    public Gs.G017ExtraInfo extraInfo = Empty();

    public static Gs.G017ExtraInfo Empty() => new() { Progress = new Gs.Progress { Max = 1 }, MapInfo = new Gs.G017Map() };
}
