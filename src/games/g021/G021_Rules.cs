/*
 * Holds the rule pages as one book, built once and passed to RulePages.Explain at the end of the
 * scene's construction; the order of the entries is the order in the book.
 */
namespace Kavora.Games.G021;

internal static class G021_Rules
{
    public static readonly RuleBook Book = new(
    [
        new("g021_rule_belvanne", "heroine-tall"),
        new("g021_rule_respin", "pumpkin", "pumpkin-coach", "pumpkin-mini", "pumpkin-minor", "pumpkin-major", "pumpkin-grand") { Adds = ["rule_respin_pay"] },
        new("g021_rule_free", "glass-slipper", "pumpkin"),
        new("g021_rule_map", "pumpkin", "map-point", "building-1-cottage") { Adds = ["rule_meter_bet", "rule_average_bet"] },
        new("g021_rule_jackpots") { Prizes = PrizeList.Jackpots },
    ]);
}
