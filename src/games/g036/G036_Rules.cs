/*
 * Lists the machine's rule pages: each joins a text key to the pictures it names, except the last,
 * which carries the jackpot prizes.
 */
namespace Kavora.Games.G036;

internal static class G036_Rules
{
    public static readonly RuleBook Book = new(
    [
        new("g036_rule_cup", "crossed-axes", "wyrm-crown"),
        new("g036_rule_super", "orb-wild", "wyrm-crown"),
        new("g036_rule_wilds", "banner-wild", "fire-wild"),
        new("g036_rule_dragons", "red-dragon-wild", "crowned-dragon-wild"),
        new("g036_rule_free", "hatchling"),
        new("g036_rule_jackpots") { Prizes = PrizeList.Jackpots },
    ]);
}
