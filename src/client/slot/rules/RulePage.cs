namespace Kavora.Client;

/// <param name="Key">Its text: the heading, a line for each rule, and perhaps a last line "=a;b" with a caption for each picture.</param>
public sealed record RulePage(string Key, params RulePicture[] Pictures)
{
    /// <summary>Keys of rules that other machines have too; they follow its own.</summary>
    public IReadOnlyList<string> Adds { get; init; } = [];

    /// <summary>Stands in place of the pictures.</summary>
    public PrizeList? Prizes { get; init; }
}
