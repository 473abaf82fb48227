/*
 * Draws a whole pick bonus at once and keeps how far the player has come in it. Draw fills Prizes
 * and adds up Win through Add; G013Rules.Pick then raises Made, and offers Win when Made reaches
 * the number of prizes. ToMessage tells the full list of prizes along with Made.
 */
namespace Kavora.Cluster.G013;

/// <summary>The prizes of the pick bonus. All are drawn at its start; whichever bubble is picked holds the next one.</summary>
internal sealed class BubblePicks
{
    private const int PlainEnd = 0;
    private const int FirstJackpotEnd = 2;

    public List<string> Prizes { get; set; } = [];

    public bool EndsWithShell { get; set; }

    public decimal Win { get; set; }

    public int Made { get; set; }

    public static BubblePicks Draw(Round round, PickRow row)
    {
        var picks = new BubblePicks();
        int end = round.Draws.Weighted("shell", row.ShellWeights);
        picks.EndsWithShell = end != PlainEnd;
        // A shell takes one of the picks: 6 picks with a shell are 5 plain prizes and the shell
        // last.
        int plain = (round.Draws.Forced("picks") ?? row.Picks) - (picks.EndsWithShell ? 1 : 0);
        for (int i = 0; i < plain; i++)
        {
            picks.Add(Coins.Times(round.Bet, row.Odds[round.Draws.Weighted("prize", row.Weights)]));
        }

        if (end >= FirstJackpotEnd)
        {
            // Ends 2 to 5 become jackpots 0 to 3. The list shows the name, while Win takes the
            // coins.
            picks.Add(round.Jackpot(end - FirstJackpotEnd), JackpotNames.All[end - FirstJackpotEnd]);
            round.HitJackpot(round.Jackpot(end - FirstJackpotEnd));
        }
        else if (picks.EndsWithShell)
        {
            picks.Add(Coins.Times(round.Bet, row.ShellOdds));
        }

        return picks;
    }

    public Gs.G013WrapGame ToMessage(Round round) => new()
    {
        Coins = { Prizes },
        Jp = { Coins.Texts(round.Bet, round.Jackpots) },
        CurrRound = Made,
        SpecialEnd = EndsWithShell,
    };

    private void Add(decimal coins, string? name = null)
    {
        Prizes.Add(name ?? Coins.Text(coins));
        Win += coins;
    }
}
