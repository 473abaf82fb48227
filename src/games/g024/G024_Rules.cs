/*
 * Declares the entries of the rule book, with keys, picture names and additions, which the scene's
 * constructor hands to RulePages.Explain.
 */
namespace Kavora.Games.G024;

internal static class G024_Rules
{
    public static readonly RuleBook Book = new(
    [
        new("rule_wild", "coin"),
        new("g024_rule_choice", "thunder-drum") { Adds = ["rule_choice_waits"] },
        new("g024_rule_gold", "gold-wild", "storm-cloud"),
        new("g024_rule_super", "lamp-on") { Adds = ["rule_meter_bet", "rule_average_bet"] },
        new("g024_rule_jackpots") { Prizes = PrizeList.Jackpots, Adds = ["rule_match"] },
    ]);
}
