/*
 * Lists the pages of the rules, each a text key with its pictures or prizes, which the main game
 * hands to RulePages.Explain as it builds the screen.
 */
namespace Kavora.Games.G027;

internal static class G027_Rules
{
    public static readonly RuleBook Book = new(
    [
        new("rule_wild_middle", "rabbit-wild"),
        new("g027_rule_lockup", "egg-teal", "lock-frame-a", "lock-frame-b", "lock-frame-c"),
        new("g027_rule_frames", "egg-gold", "egg-ruby"),
        new("g027_rule_map", "egg-teal", "building-1") { Adds = ["rule_meter_bet", "rule_average_bet"] },
        new("g027_rule_jackpots") { Prizes = PrizeList.Jackpots },
    ]);
}
