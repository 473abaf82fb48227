/*
 * Lists the machine's rules, each a text key with the names of its pictures; some add further rule
 * texts or the table of jackpots.
 */
namespace Kavora.Games.G023;

internal static class G023_Rules
{
    public static readonly RuleBook Book = new(
    [
        new("g023_rule_tricks", "wild-flame", "imp", "fireball"),
        new("g023_rule_free", "fire-gate"),
        new("g023_rule_map", "wild-flame", "classic-01-seven-red", "building-1") { Adds = ["rule_classic", "rule_meter_bet", "rule_average_bet"] },
        new("g023_rule_super", "wild-flame", "building-4") { Adds = ["rule_average_bet"] },
        new("rule_sixth_reel") { Prizes = PrizeList.Jackpots },
    ]);
}
