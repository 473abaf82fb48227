/*
 * Lists the pages of the machine's rules by text key, with the pictures shown on each, for the
 * main game to hand to RulePages.
 */
namespace Kavora.Games.G041;

internal static class G041_Rules
{
    /// <summary>
    /// MeterOpensAtThird has to agree with the LeastBet that the map's lock takes from
    /// BetAboveLowestThird.
    /// </summary>
    public static readonly RuleBook Book = new(
    [
        new("g041_rule_wisps", "drop-wisp", "flame-wisp", "star-wisp", "leaf-wisp"),
        new("g041_rule_wilds", "wild-board-blue", "wild-board-red", "wild-board-purple", "wild-board-green", "wild-board-gold"),
        new("g041_rule_wheel", "hex-lantern", "paper-lantern", "moon-lantern", "leaf-lantern") { Adds = ["rule_meter_bet"] },
        new("g041_rule_free", "flame-wisp", "wild-board-red"),
        new("g041_rule_jackpots") { Prizes = PrizeList.Jackpots, Adds = ["rule_jackpots_locked"] },
    ])
    { MeterOpensAtThird = true };
}
