/*
 * Lists the rule pages in the order in which the book holds them, each with a text key and its
 * picture names. The scene passes the book to RulePages.Explain as its last step.
 */
namespace Kavora.Games.G014;

internal static class G014_Rules
{
    public static readonly RuleBook Book = new(
    [
        new("g014_rule_free", "wheel-coin"),
        new("g014_rule_respin", "train-gold", "train-mini", "train-minor", "train-major"),
        new("g014_rule_map", "train-red", "train-gold", "classic-00-seven-red") { Adds = ["rule_classic", "rule_meter_bet", "rule_average_bet"] },
        new("g014_rule_super", "building-1-halt", "building-2-water-tower", "building-3-engine-shed", "building-4-terminus") { Adds = ["rule_average_bet"] },
        new("g014_rule_jackpots") { Prizes = PrizeList.Jackpots },
    ]);
}
