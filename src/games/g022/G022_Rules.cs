/*
 * Lists the rule pages that the constructor of G022_SlotMainGame passes to RulePages.Explain; an
 * entry names a rule and its pictures, and may add further rules or the jackpot prizes.
 */
namespace Kavora.Games.G022;

internal static class G022_Rules
{
    public static readonly RuleBook Book = new(
    [
        new("rule_wild", "star-wild"),
        new("g022_rule_choice", "ball-blue"),
        new("g022_rule_free", "ball-violet"),
        new("g022_rule_respin", "ball-violet", "ball-gold", "spin-star", "ball-violet-plus", "ball-gold-plus"),
        new("g022_rule_map", "ball-blue", "box-open", "building-1") { Adds = ["rule_meter_bet"] },
        new("g022_rule_hats", "dove", "hat") { Adds = ["rule_match"] },
        new("g022_rule_jackpots") { Prizes = PrizeList.Jackpots },
    ]);
}
