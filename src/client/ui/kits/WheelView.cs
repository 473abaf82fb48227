namespace Kavora.Client;

/// <summary>A wheel: <paramref name="Turns"/> is what its logic turns, against the clock with growing angles.</summary>
public sealed record WheelView(Node Node, Node Turns, Node Pointer, Label[] Words);
