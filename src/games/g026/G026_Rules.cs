/*
 * Holds the rule pages in one static Book, built once and handed to RulePages.Explain as the last
 * step of the main game's constructor.
 */
namespace Kavora.Games.G026;

internal static class G026_Rules
{
    public static readonly RuleBook Book = new(
    [
        new("rule_wild_anywhere", "brick-house"),
        new("g026_rule_wolf", "wolf", "pot-gold", "pig-coin", "pot-sapphire", "pot-ruby"),
        new("g026_rule_wheel", "windmill"),
        new("g026_rule_free", "pig-coin"),
        new("g026_rule_jackpots") { Prizes = PrizeList.Jackpots },
    ])
    { MoreLines = ("tallLines", "g026_rule_more_lines") };
}
