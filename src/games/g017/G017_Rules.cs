/*
 * Lists the pages that explain the machine's rules, each with the name of its text and its
 * pictures; the screen's constructor passes the book to RulePages.Explain.
 */
namespace Kavora.Games.G017;

internal static class G017_Rules
{
    public static readonly RuleBook Book = new(
    [
        new("rule_wild", "phoenix"),
        new("g017_rule_free", "ember-cog", "spark-shield"),
        new("g017_rule_tower", "step-tower", "step-22", "rune-18", "tower-coin"),
        new("g017_rule_map", "ember-cog", "spark-shield", "ingot", "building-1") { Adds = ["rule_meter_bet", "rule_average_bet"] },
        new("g017_rule_pick", "building-5") { Adds = ["rule_average_bet"] },
        new("g017_rule_jackpots") { Prizes = PrizeList.Jackpots },
    ]);
}
