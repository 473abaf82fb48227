namespace Kavora.Games.G023;

/// <summary>The round, and the machine's own record as the last reply told it.</summary>
public sealed class G023_GameData(Node node) : RoundData(node)
{
    /// <summary>Replaced whole by every reply.</summary>
    public Gs.G023ExtraInfo extraInfo = new();

    public decimal MapBet => ServerNumber.Decimal(extraInfo.MapGameAvgbet);

    /// <summary>Where the player stands; a reply without a map stands at its start.</summary>
    public Gs.CommonProgressScreenMap Map =>
        progressScreenList?.List.FirstOrDefault()?.ProgressScreenMap ?? new() { RunData = new(), EndData = new() { CollectMaxCount = 1 } };

    /// <summary>The name of what the jackpot reel shows; empty when nothing is said of it.</summary>
    public string GetFastJpData() => extraInfo.FastGameList?.List.LastOrDefault(game => game.FastGameJp is not null)?.FastGameJp.Jp ?? "";
}
