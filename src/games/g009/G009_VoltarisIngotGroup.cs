namespace Kavora.Games.G009;

/// <summary>The ingots on the respin's board, for scripts that lay them out themselves.</summary>
public sealed class G009_VoltarisIngotGroup(CoinGrid board, G009_GameManager hub)
{
    /// <summary>Column by column from the top.</summary>
    public List<G009_VoltarisIngot> IngotAnimationList { get; } = [.. board.Coins.Select(coin => new G009_VoltarisIngot(coin, hub))];
}
