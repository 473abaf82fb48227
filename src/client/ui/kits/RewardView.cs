namespace Kavora.Client;

/// <summary>What a reward's logic needs; coins start to fly at <paramref name="CoinsStart"/>.</summary>
public sealed record RewardView(Node Node, Label Title, Label Amount, Button Collect, Node CoinsStart, Node Figure);
