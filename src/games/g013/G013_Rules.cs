/*
 * Lists the entries of the rule pages, each a key with its pictures or extras, which the scene
 * passes to RulePages.Explain.
 */
namespace Kavora.Games.G013;

internal static class G013_Rules
{
    public static readonly RuleBook Book = new(
    [
        new("g013_rule_bubbles", "bubble", "bubble-coins", "bubble-riches"),
        new("g013_rule_free", "tail-coin", "super-bonus") { Adds = ["rule_meter_bet"] },
        new("g013_rule_pick", "bubble-coin", "bubble-mini", "bubble-minor", "bubble-major", "bubble-grand"),
        new("g013_rule_jackpots") { Prizes = PrizeList.Jackpots },
    ]);
}
