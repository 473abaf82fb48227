/*
 * Holds the rule pages as fixed data: each entry pairs a text with its pictures, and the two
 * jackpot entries also label their prizes by rung, counted from 0.
 */
namespace Kavora.Games.G003;

internal static class G003_Rules
{
    /// <summary>
    /// Rung 0 reads 5 drums and rung 4 reads 9, in step with G003_RapidJPManager.LeastCount.
    /// </summary>
    private const int DrumsForJackpot = 5;

    public static readonly RuleBook Book = new(
    [
        new("g003_rule_wild", "snare-drum", "mole-drummer"),
        new("g003_rule_drums", "thunder-drum"),
        new("g003_rule_drum_jackpots")
        {
            Prizes = new("facts.rapidJackpots", (_, rung) => Wording.Of("g003_rule_drum_count", RuleFacts.Text(DrumsForJackpot + rung))),
        },
        new("g003_rule_retrogem", "ruby-heart", "emerald-step", "topaz-kite", "sapphire-drop", "star-diamond", "classic-machine"),
        new("g003_rule_jackpots") { Prizes = new("facts.jackpots", (_, rung) => Wording.Of("g003_rule_machine", RuleFacts.Text(rung + 1))) },
        new("g003_rule_free", "star-diamond", "meter-icon-on") { Adds = ["rule_more_games"] },
    ]);
}
