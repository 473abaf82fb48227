/*
 * Holds the rule book of the game as one static value: entries in the order shown, each a text key
 * with the pictures beside it, the respin entry with two added lines and the last with the jackpot
 * prizes.
 */
namespace Kavora.Games.G011;

internal static class G011_Rules
{
    public static readonly RuleBook Book = new(
    [
        new("rule_wild", "fox-wild"),
        new("g011_rule_respin", "coin-leaf", "coin-acorn", "coin-paw", "coin-mini", "coin-minor", "coin-major")
        {
            Adds = ["rule_respin_stay", "rule_respin_pay"],
        },
        new("g011_rule_map", "dice", "fox", "item-row", "item-reels", "item-wild", "bridge"),
        new("g011_rule_houses", "paw", "house-1-cottage"),
        new("g011_rule_super", "house-4-manor", "item-wild"),
        new("rule_coin_jackpots") { Prizes = PrizeList.Jackpots },
    ])
    { MoreLines = ("threeRowLines", "g011_rule_more_lines") };
}
