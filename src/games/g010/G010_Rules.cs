/*
 * Holds the machine's rule pages in one static book, which the main game gives to
 * RulePages.Explain.
 */
namespace Kavora.Games.G010;

internal static class G010_Rules
{
    /// <summary>
    /// Entries begin with a text key; the last one names no symbols and has a prize list instead.
    /// </summary>
    public static readonly RuleBook Book = new(
    [
        new("rule_wild", "wolf-wild"),
        new("g010_rule_free", "howling-moon") { Adds = ["rule_more_games"] },
        new("g010_rule_respin", "coin-blue", "coin-red", "coin-mini", "coin-minor", "coin-major", "coin-grand") { Adds = ["rule_respin_pay"] },
        new("g010_rule_moons", "red-moon"),
        new("g010_rule_map", "coin-blue", "kit/chest", "building-1-stump") { Adds = ["rule_meter_bet", "rule_average_bet"] },
        new("g010_rule_super", "wolf-wild", "building-4-castle") { Adds = ["rule_average_bet"] },
        new("rule_all_coin_jackpots") { Prizes = PrizeList.Jackpots },
    ]);
}
