namespace Kavora.Cluster;

/// <summary>A request that was answered before, for the client that asks again with the same id.</summary>
/// <param name="Answer">None when it was too long ago.</param>
internal sealed record StoredAnswer(string Path, Answer? Answer);
