/*
 * Names the four entries of the rules with their pictures, which the main game hands to
 * RulePages.Explain while building the scene.
 */
namespace Kavora.Games.G012;

internal static class G012_Rules
{
    public static readonly RuleBook Book = new(
    [
        new("g012_rule_wild", "macaw"),
        new("g012_rule_choice", "star-pinata"),
        new("g012_rule_respin", "chilli", "chilli-block") { Adds = ["rule_respin_stay"] },
        new("g012_rule_jackpots") { Prizes = PrizeList.Jackpots },
    ]);
}
