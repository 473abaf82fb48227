/*
 * Holds the rule book as one shared list of text keys, with the pictures, added lines or prizes
 * that belong to each.
 */
namespace Kavora.Games.G008;

internal static class G008_Rules
{
    public static readonly RuleBook Book = new(
    [
        new("g008_rule_wild", "wisp"),
        new("g008_rule_free", "moon-lily"),
        new("g008_rule_respin", "leaf-coin", "frog-coin", "mini-coin", "minor-coin", "major-coin") { Adds = ["rule_respin_stay", "rule_respin_pay"] },
        new("g008_rule_jackpots") { Prizes = PrizeList.Jackpots },
    ]);
}
