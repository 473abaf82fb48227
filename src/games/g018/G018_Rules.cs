/*
 * Holds the one rule book of the machine, built once and handed to RulePages.Explain when the main
 * game sets up its scene.
 */
namespace Kavora.Games.G018;

internal static class G018_Rules
{
    public static readonly RuleBook Book = new(
    [
        new("g018_rule_wild", "horseshoe", new("horseshoe-multiplier", "x2")),
        new("g018_rule_wheel", "wagon-wheel"),
        new("g018_rule_free", "gold-buffalo", "campfire"),
        new("g018_rule_map", "buffalo", "ingot", "building-1-hut") { Adds = ["rule_meter_bet", "rule_average_bet"] },
        new("g018_rule_jackpots") { Prizes = PrizeList.Jackpots },
    ]);
}
