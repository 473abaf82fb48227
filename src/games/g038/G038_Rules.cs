/*
 * Gathers the machine's rule entries, some with a picture or added texts, into the book that
 * G038_SlotMainGame passes to RulePages.Explain.
 */
namespace Kavora.Games.G038;

internal static class G038_Rules
{
    public static readonly RuleBook Book = new(
    [
        new("rule_wild", "diamond-wild"),
        new("g038_rule_box", "cash-box"),
        new("g038_rule_choice", "tycoon") { Adds = ["rule_choice_waits"] },
        new("g038_rule_map", "coin-set") { Adds = ["rule_meter_bet", "rule_average_bet"] },
        new("g038_rule_jackpots") { Prizes = PrizeList.Jackpots, Adds = ["rule_match", "rule_jackpots_locked"] },
    ])
    { MeterOpensAtThird = true };
}
