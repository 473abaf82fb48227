/*
 * Holds the rule book's entries: the wild, the free games and the jackpots with their prizes.
 */
namespace Kavora.Games.G002;

internal static class G002_Rules
{
    public static readonly RuleBook Book = new(
    [
        new("rule_wild", "sun-coin"),
        new("g002_rule_free", "lantern") { Adds = ["rule_more_games"] },
        new("g002_rule_jackpots") { Prizes = PrizeList.Jackpots, Adds = ["rule_match"] },
    ]);
}
