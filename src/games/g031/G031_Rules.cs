/*
 * Holds the rule book that the scene hands to RulePages: three entries with named symbols, then
 * the jackpots.
 */
namespace Kavora.Games.G031;

internal static class G031_Rules
{
    public static readonly RuleBook Book = new(
    [
        new("rule_wild", "storm-god"),
        new("g031_rule_power", "power-face", "storm-coin", "thunder-coin", "surgecoin"),
        new("g031_rule_respin", "surgecoin"),
        new("g031_rule_jackpots") { Prizes = PrizeList.Jackpots with { Fifth = JackpotLevel.Maxi } },
    ]);
}
