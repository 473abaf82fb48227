namespace Kavora.Games.G038;

/// <summary>The round, and the machine's own record as the last reply told it.</summary>
public sealed class G038_GameData(Node node) : RoundData(node)
{
    public Gs.G038ExtraInfo extraInfo { get; private set; } = new();

    public void Take(Gs.G038ExtraInfo? info) => extraInfo = info ?? new Gs.G038ExtraInfo();
}
