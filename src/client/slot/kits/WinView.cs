namespace Kavora.Client;

/// <summary>What the logic of a big win needs. The letters are single objects, so that they can drop in one by one.</summary>
public sealed record WinView(Node Node, Func<Node[]> Letters, CounterView Counter, Particles Coins);
