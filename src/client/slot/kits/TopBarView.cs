namespace Kavora.Client;

/// <summary>What the logic of a machine's top bar needs.</summary>
public sealed record TopBarView(Node Node, Label Title, Label Coins, Node CoinIcon, Label Level, ProgressView Experience, Button Home, Button Buy, Button Menu);
