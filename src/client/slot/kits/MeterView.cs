namespace Kavora.Client;

/// <summary>A meter that coins fill; what it leads to stands at its end.</summary>
public sealed record MeterView(Node Node, Image Track, ProgressView Fill, Node Start, Image Goal);
