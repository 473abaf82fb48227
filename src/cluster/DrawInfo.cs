namespace Kavora.Cluster;

/// <summary>A draw that test mode can force, and what its values mean.</summary>
public sealed record DrawInfo(string Name, string Meaning);
