/*
 * Holds the fixed rule book of this machine, which the main game's constructor hands to the rule
 * pages.
 */
namespace Kavora.Games.G039;

internal static class G039_Rules
{
    /// <summary>
    /// Built once, when the type is first used, and then shared.
    /// </summary>
    public static readonly RuleBook Book = new(
    [
        new("g039_rule_wild", "bonbon-wild", "lollipop-wild", "ice-pop-wild"),
        new("g039_rule_card", "chocolate-coin", new("card-ball", "MINI")),
        new("g039_rule_bingo", "bingo-wheel"),
        new("g039_rule_free", "gumball-machine"),
        new("g039_rule_meter", "mega-cup", "super-cake") { Adds = ["rule_meter_bet", "rule_average_bet"] },
        new("g039_rule_jackpots") { Prizes = PrizeList.Jackpots },
    ])
    { MeterOpensAtThird = true };
}
