/*
 * Lists the rules as text keys, each with its pictures or the jackpot prizes, in one static book
 * that is built once.
 */
namespace Kavora.Games.G020;

internal static class G020_Rules
{
    public static readonly RuleBook Book = new(
    [
        new("rule_wild_anywhere", "snow-star"),
        new("g020_rule_free", "bell", "gift-box") { Adds = ["rule_more_games"] },
        new("g020_rule_meter", "meter-lamp-on", "meter-star-on", "meter-tree-on") { Adds = ["rule_meter_bet"] },
        new("g020_rule_wheels", "candy-wheel"),
        new("g020_rule_jackpots") { Prizes = PrizeList.Jackpots },
    ]);
}
