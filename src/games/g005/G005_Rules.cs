/*
 * Lists the pages of the rules, each a text with its symbols and, where needed, added lines or the
 * jackpot prizes; the main game passes the book to RulePages when it builds the screen.
 */
namespace Kavora.Games.G005;

internal static class G005_Rules
{
    public static readonly RuleBook Book = new(
    [
        new("rule_wild", "cloud-tiger"),
        new("g005_rule_free", "sky-temple") { Adds = ["rule_more_games"] },
        new("g005_rule_respin", "paw-coin", "tortoise-coin", "mini-coin", "minor-coin", "major-coin") { Adds = ["rule_respin_stay", "rule_respin_pay"] },
        new("g005_rule_map", "paw-coin", "map-ingot-on", "building-1") { Adds = ["rule_classic", "rule_meter_bet", "rule_average_bet"] },
        new("g005_rule_super", "cloud-tiger", "building-4") { Adds = ["rule_average_bet"] },
        new("rule_coin_jackpots") { Prizes = PrizeList.Jackpots },
    ]);
}
