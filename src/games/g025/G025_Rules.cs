/*
 * Lists the rule pages, pairing text keys with the pictures they show; G025_SlotMainGame hands the
 * book to RulePages.Explain.
 */
namespace Kavora.Games.G025;

internal static class G025_Rules
{
    public static readonly RuleBook Book = new(
    [
        new("rule_wild_anywhere", "gold-nugget"),
        new("g025_rule_tnt", "tnt-1", "tnt-2", "tnt-3", "tnt-meter"),
        new("g025_rule_wheel", "wheel", "lamp-on"),
        new("g025_rule_free", "plus-gem"),
        new("g025_rule_jackpots") { Prizes = PrizeList.Jackpots },
    ])
    { MoreLines = ("tallLines", "g025_rule_more_lines") };
}
