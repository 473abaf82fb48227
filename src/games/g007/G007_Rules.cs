/*
 * Lists the machine's rules for the help pages, in the order given.
 */
namespace Kavora.Games.G007;

internal static class G007_Rules
{
    /// <summary>
    /// An entry starts with the key of its text, followed by its pictures; Adds appends further
    /// texts, and the last entry brings the list of jackpots in place of pictures.
    /// </summary>
    public static readonly RuleBook Book = new(
    [
        new("rule_wild", "trident-wild"),
        new("g007_rule_free", "reef-sprite", "burst-bubble") { Adds = ["rule_more_games"] },
        new("g007_rule_respin", "pearl-shell", "royal-shell", "mini-shell", "minor-shell", "major-shell") { Adds = ["rule_respin_stay", "rule_respin_pay"] },
        new("g007_rule_map", "pearl-shell", "treasury-open", "building-1") { Adds = ["rule_meter_bet", "rule_average_bet"] },
        new("g007_rule_super", "trident-wild", "building-4") { Adds = ["rule_average_bet"] },
        new("rule_coin_jackpots") { Prizes = PrizeList.Jackpots },
    ]);
}
