namespace Kavora.Cluster;

/// <summary>A reply that was given before, for the client that asks again with the same request id.</summary>
internal sealed record StoredAnswer(string Path, Answer Answer);
