/*
 * Lists the pages of the rules with their pictures and additions; the main game's constructor
 * hands them to RulePages.Explain.
 */
namespace Kavora.Games.G004;

internal static class G004_Rules
{
    public static readonly RuleBook Book = new(
    [
        new("rule_wild", "stag"),
        new("g004_rule_wheel", "acorn-wheel", "falling-token"),
        new("g004_rule_banks", "bank-closed", "bank-coins", "bank-key") { Adds = ["rule_meter_bet", "rule_average_bet"] },
        new("g004_rule_jackpots") { Prizes = PrizeList.Jackpots },
    ]);
}
