namespace Kavora.Client;

/// <summary>Jackpots as a rule page lists them.</summary>
/// <param name="Odds">Where the machine's table has them, the smallest first.</param>
/// <param name="Name">What each is called, counted from 0; without it they stand on the bars MINI to GRAND.</param>
public sealed record PrizeList(string Odds, Func<RuleFacts, int, string>? Name = null)
{
    public static readonly PrizeList Jackpots = new("facts.jackpots");

    /// <summary>The jackpot below the GRAND, where there are five.</summary>
    public JackpotLevel Fifth { get; init; } = JackpotLevel.Mega;
}
