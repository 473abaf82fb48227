namespace Kavora.Client;

/// <summary>The counts of automatic spins that the player can choose.</summary>
public sealed record AutoView(Node Node, Button[] Choices);
