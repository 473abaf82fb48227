/*
 * Lists the pages of the machine's rules, text keys with their pictures, for the scene to hand to
 * RulePages.Explain.
 */
namespace Kavora.Games.G032;

internal static class G032_Rules
{
    public static readonly RuleBook Book = new(
    [
        new("rule_wild_middle", "wild-1"),
        new("g032_rule_free", "windmill", "wild-2", "wild-3", "wild-5"),
        new("g032_rule_respin", "golden-boot", "paw-coin", "time-chest"),
        new("g032_rule_prizes", "coin-mini", "coin-minor", "coin-major", "coin-grand"),
        new("g032_rule_jackpots") { Prizes = PrizeList.Jackpots, Adds = ["rule_jackpots_locked"] },
    ]);
}
