namespace Kavora.Client;

/// <summary>What a machine tells of itself, after the pay table and the picture of its lines or ways that every machine has.</summary>
public sealed record RuleBook(IReadOnlyList<RulePage> Pages)
{
    /// <summary>Further pay lines, by their name in the machine's table, and the text of their page.</summary>
    public (string Set, string Key)? MoreLines { get; init; }

    /// <summary>The machine's meter goes by the lowest third of the player's bets, not by his feature bet.</summary>
    public bool MeterOpensAtThird { get; init; }
}
