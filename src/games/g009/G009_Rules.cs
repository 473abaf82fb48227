/*
 * Holds the pages of the rules as fixed data: each entry joins the key of a text to the pictures
 * shown with it, and the respin's entry adds two more texts.
 */
namespace Kavora.Games.G009;

internal static class G009_Rules
{
    public static readonly RuleBook Book = new(
    [
        new("rule_wild", "fortune-god"),
        new("g009_rule_dance", "lion", "ball"),
        new("g009_rule_free", "fortune-god", "lion"),
        new("g009_rule_respin", "ingot-low", "ingot-high", "ingot-mini", "ingot-minor", "ingot-major") { Adds = ["rule_respin_stay", "rule_respin_pay"] },
        new("rule_coin_jackpots") { Prizes = PrizeList.Jackpots },
    ]);
}
