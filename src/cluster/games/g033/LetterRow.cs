namespace Kavora.Cluster.G033;

/// <summary>The letters of the word map, how often each one comes, and what each pays when the map is full.</summary>
internal sealed record LetterRow(string Phrase, IReadOnlyList<int> Weights, int OneCellIn, decimal Odds);
