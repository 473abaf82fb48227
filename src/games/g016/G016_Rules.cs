/*
 * Lists the rule pages of this machine, each a text key with its pictures or prizes; the main game
 * hands them to RulePages.Explain.
 */
namespace Kavora.Games.G016;

internal static class G016_Rules
{
    public static readonly RuleBook Book = new(
    [
        new("g016_rule_free", "oban-coin", "clay-cat"),
        new("g016_rule_fast", new("fast-lantern", "×2"), "oban-coin", "clay-cat"),
        new("g016_rule_map", "oban-coin", "treasury", "building-1-tea") { Adds = ["rule_meter_bet", "rule_average_bet"] },
        new("rule_sixth_reel") { Prizes = PrizeList.Jackpots },
    ]);
}
