/*
 * Lists the machine's rules in one shared book, each entry joining a key to picture names, further
 * keys or a prize list.
 */
namespace Kavora.Games.G030;

internal static class G030_Rules
{
    public static readonly RuleBook Book = new(
    [
        new("rule_wild", "rainbow"),
        new("g030_rule_pots", "golden-pot"),
        new("g030_rule_lanterns", "meter-light") { Adds = ["rule_meter_bet", "rule_average_bet"] },
        new("g030_rule_classic", "machine-mini", "machine-major", "machine-grand"),
        new("g030_rule_jackpots") { Prizes = PrizeList.Jackpots },
    ]);
}
