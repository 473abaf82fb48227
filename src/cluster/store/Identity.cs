namespace Kavora.Cluster;

/// <summary>An account at a third party and the player that it signs in. Its token is kept as a hash only.</summary>
internal sealed record Identity(int Kind, string Id, string Player, string TokenHash);
