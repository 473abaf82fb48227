/*
 * Holds the rule pages as fixed data: an entry names its text and, where it has them, its symbols
 * and added lines, and the main game's constructor hands the book to RulePages.Explain.
 */
namespace Kavora.Games.G035;

internal static class G035_Rules
{
    public static readonly RuleBook Book = new(
    [
        new("rule_wild", "fennec"),
        new("g035_rule_free", "lamp") { Adds = ["rule_more_games"] },
        new("g035_rule_respin", "pouch", "clasp-purse", "heart-purse", "satchel") { Adds = ["rule_respin_pay"] },
        new("g035_rule_jackpots") { Prizes = PrizeList.Jackpots with { Fifth = JackpotLevel.Maxi }, Adds = ["rule_jackpots_locked"] },
    ])
    { MeterOpensAtThird = true };
}
