/*
 * Holds the rule book that the main game's constructor passes to RulePages.Explain, each entry
 * pairing a text key with picture names. The jackpot prize texts are computed: the rung is added
 * to the first respin.coins number, so 6 and rung 2 would read 8.
 */
namespace Kavora.Games.G042;

internal static class G042_Rules
{
    public static readonly RuleBook Book = new(
    [
        new("rule_wild", "bee-wild"),
        new("g042_rule_free", "queen-bee", "bee-wild"),
        new("g042_rule_respin", "honey-coin") { Adds = ["rule_respin_stay"] },
        new("g042_rule_picks", "prize-coins", "prize-rounds", "prize-pay", "prize-rank"),
        new("g042_rule_map", "honey-coin", "map-cell", "building-1") { Adds = ["rule_meter_bet", "rule_average_bet"] },
        new(
            "g042_rule_super",
            "booster-0-free-spin", "booster-1-wild-x2", "booster-2-add-reel", "booster-3-add-row", "booster-4-many-wilds", "knight-bee-wild"),
        new("g042_rule_jackpots")
        {
            Prizes = new("facts.jackpots", (facts, rung) => Wording.Of("g042_rule_honey", RuleFacts.Text(facts.Numbers("respin.coins")[0] + rung))),
        },
    ]);
}
