namespace Kavora.Client;

/// <param name="Key">Its row in texts/Language.txt: the heading, a line for each rule, and perhaps a last line "=a;b" with a caption for each picture.</param>
public sealed record RulePage(string Key, params RulePicture[] Pictures)
{
    /// <summary>Keys of rules that other machines have too; they follow the page's own.</summary>
    public IReadOnlyList<string> Adds { get; init; } = [];

    /// <summary>The jackpots that the page lists in place of pictures.</summary>
    public PrizeList? Prizes { get; init; }
}
