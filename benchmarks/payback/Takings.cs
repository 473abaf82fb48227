/*
 * Breaks a tally down by game into a Markdown table, the game that won most first.
 */
using System.Globalization;
using Kavora.Cluster;

namespace Kavora.Benchmarks;

/// <summary>Where a machine's pay-back comes from, for whoever sets its numbers.</summary>
internal static class Takings
{
    private const string Heading = """
        | game | once in | wins, in bets | of 100 coins |
        | --- | --- | --- | --- |
        """;

    public static string Of(Machine machine, Tally tally)
    {
        var lines = tally.Games.OrderByDescending(game => game.Value.Wins).Select(game =>
        {
            var (times, wins) = game.Value;
            // Dividing by the average bet turns coins into bets: 1,000 rounds for 50,000 coins
            // average 50, so 10,000 coins won are 200 bets, or 10.0 each over 20 times.
            double bets = wins / tally.Bets * tally.Rounds;
            return string.Create(CultureInfo.InvariantCulture, $"| {machine.Row.Name} {game.Key} | {(double)tally.Rounds / times:0.0} | {bets / times:0.0} | {100 * wins / tally.Bets:0.0} |");
        });
        return string.Join('\n', lines.Prepend(Heading));
    }
}
