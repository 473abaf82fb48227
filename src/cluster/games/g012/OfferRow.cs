namespace Kavora.Cluster.G012;

/// <summary>What the player chooses from. More scatters bring a better offer.</summary>
/// <param name="Pays">What the scatters win besides.</param>
internal sealed record OfferRow(int Scatters, decimal Pays, int FreeGames, int Respins);
