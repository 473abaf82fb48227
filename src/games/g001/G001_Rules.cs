/*
 * Holds the machine's rule pages as one book, which the main game's constructor passes to
 * RulePages.Explain to make the hub's gameRule.
 */
namespace Kavora.Games.G001;

internal static class G001_Rules
{
    public static readonly RuleBook Book = new(
    [
        new("g001_rule_free", "pig-coin", "pig"),
        new("g001_rule_map", "pig-coin", "treasury-open", "building-1") { Adds = ["rule_meter_bet"] },
        new("g001_rule_super", "booster-0-free-games", "booster-1-coins", "booster-2-reel", "booster-3-row", "booster-4-pigs"),
        new("rule_sixth_reel") { Prizes = PrizeList.Jackpots },
    ]);
}
