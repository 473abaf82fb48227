namespace Kavora.Cluster.G011;

/// <summary>A house that was bought, with the bet that its points were earned at.</summary>
internal sealed record House(int Page, int Number, Gs.G011HousePageInfo.Types.EnumHouseGridStatus Holds, decimal Coins, decimal Bet);
