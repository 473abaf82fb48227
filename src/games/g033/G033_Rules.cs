/*
 * Lists the pages that explain the machine, in order: the wild, the wheel, the free games, the
 * letters, the mushroom bonus and the jackpots; G033_SlotMainGame hands the book to
 * RulePages.Explain.
 */
namespace Kavora.Games.G033;

internal static class G033_Rules
{
    public static readonly RuleBook Book = new(
    [
        new("rule_wild", "crystals"),
        new("g033_rule_wheel", "spell-book"),
        new("g033_rule_free", "pollen-flower", new("bloom-machine", "10")),
        new("g033_rule_words", new("letter-leaf", "S"), "sprigglet-figure") { Adds = ["g033_rule_no_letters", "rule_average_bet"] },
        new("g033_rule_bonus", "mushroom", "butterfly", "level-up", "skull"),
        new("g033_rule_jackpots") { Prizes = PrizeList.Jackpots, Adds = ["rule_jackpots_locked"] },
    ])
    { MeterOpensAtThird = true };
}
