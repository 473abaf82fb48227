/*
 * Lists the entries of the machine's rule book in order, most with the pictures they explain, the
 * last with the jackpot prizes instead.
 */
namespace Kavora.Games.G006;

internal static class G006_Rules
{
    public static readonly RuleBook Book = new(
    [
        new("rule_wild", "butterfly"),
        new("g006_rule_free", "fire-tower-tall", "butterfly"),
        new("g006_rule_respin", "halvex-wood", "halvex-jade", "halvex-silver", "halvex-sun"),
        new("g006_rule_balls", "magic-ball", "bomb", "level-up", "extra-row", "jackpot-wheel"),
        new("g006_rule_jackpots") { Prizes = PrizeList.Jackpots },
    ]);
}
