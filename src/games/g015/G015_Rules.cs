/*
 * Holds one shared, read-only book of the machine's rules, which the scene's constructor hands to
 * RulePages.Explain once the features are built.
 */
namespace Kavora.Games.G015;

internal static class G015_Rules
{
    public static readonly RuleBook Book = new(
    [
        new("rule_wild", "scarab"),
        new("g015_rule_free", "sun-pyramid") { Adds = ["rule_more_games"] },
        new("g015_rule_super", "meter-eye-on", "scarab") { Adds = ["rule_meter_bet", "rule_average_bet"] },
        new("g015_rule_jackpots") { Prizes = PrizeList.Jackpots, Adds = ["rule_match"] },
    ]);
}
