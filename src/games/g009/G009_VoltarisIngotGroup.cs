namespace Kavora.Games.G009;

/// <summary>For scripts that lay out the board of the respin themselves: its ingots.</summary>
public sealed class G009_VoltarisIngotGroup(CoinGrid board, G009_GameManager hub)
{
    /// <summary>The ingots of the board, column by column from the top.</summary>
    public List<G009_VoltarisIngot> IngotAnimationList { get; } = [.. board.Coins.Select(coin => new G009_VoltarisIngot(coin, hub))];
}
