namespace Kavora.Play;

/// <summary>One line of a tour.</summary>
public sealed record TourStep(string Verb, IReadOnlyList<string> Words)
{
    public override string ToString() => string.Join(' ', Words.Prepend(Verb));

    /// <summary>Reads a tour; empty lines and what follows a # are for its readers.</summary>
    public static IReadOnlyList<TourStep> Read(string file) =>
        [.. File.ReadLines(file)
            .Select(line => line.Split('#')[0].Split(' ', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries))
            .Where(words => words.Length > 0)
            .Select(words => new TourStep(words[0], words[1..]))];
}
