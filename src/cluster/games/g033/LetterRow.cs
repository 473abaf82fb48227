namespace Kavora.Cluster.G033;

/// <summary>The letters of the word map, how often each one comes, and what a letter pays that was there already.</summary>
internal sealed record LetterRow(string Phrase, IReadOnlyList<int> Weights, int OneCellIn, decimal ExtraOdds);
