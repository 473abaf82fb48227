namespace Kavora.Client;

/// <summary>Coins that fly to the player's balance.</summary>
public partial class CoinCollectSystem(Node node) : Component(node);
