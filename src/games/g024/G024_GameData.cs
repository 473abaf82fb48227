namespace Kavora.Games.G024;

/// <summary>The round, and the machine's own record as the last reply told it.</summary>
public sealed class G024_GameData(Node node) : RoundData(node)
{
    public Gs.G024ExtraInfo extraInfo { get; private set; } = new();

    public void Take(Gs.G024ExtraInfo? info) => extraInfo = info ?? new Gs.G024ExtraInfo();
}
