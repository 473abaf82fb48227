/*
 * Plays out the whole wheel in one call, so a single reply carries each of its spins. For each
 * spin Play sets the weights, has PrizeOn build the prize of each segment, draws one and pays it
 * at once; it stops on the free games or when row.Jackpots has no more spins. Jackpot values live
 * in a local copy that changes from spin to spin. Golden buffalos are not paid but counted for the
 * caller.
 */
namespace Kavora.Cluster.G018;

/// <summary>The wheel before free games. It spins again after each prize, until it rests on the free games or has had its last spin.</summary>
internal static class JackpotWheel
{
    private static readonly int[] CoinSegments = [1, 5, 7, 11];
    private static readonly int[] BuffaloSegments = [2, 6, 10];
    private static readonly int[] JackpotSegments = [3, 9];

    /// <summary>Puts all spins into the reply and pays them; the answer is how many golden buffalos they have won.</summary>
    /// <param name="begins">Where each jackpot begins anew once it has been hit.</param>
    public static int Play(Round round, JackpotWheelRow row, decimal bet, IReadOnlyList<decimal> begins)
    {
        var won = new List<Gs.Prize>();
        decimal[] jackpots = [.. round.Jackpots];
        for (int spin = 0; spin < row.Jackpots.Count; spin++)
        {
            int[] weights = row.Weights.ToArray();
            foreach (var (segment, jackpot) in JackpotSegments.Zip(row.Jackpots[spin]))
            {
                // The weight goes by the jackpot that this spin puts there, whatever row.Weights
                // holds at 3 and 9. The array is a copy, so the table stays as it is.
                weights[segment] = row.JackpotWeights[jackpot];
            }

            var prizes = weights.Select((_, segment) => PrizeOn(jackpots, row, bet, spin, segment)).ToArray();
            int hit = round.Draws.Weighted("wheel", weights);
            var (wheel, prize) = (Of(prizes, hit), prizes[hit]);
            won.Add(prize);
            // The list already holds this spin's prize, so the third wheel sums up three prizes.
            wheel.SumPrize.Add(won);
            round.Reply.WheelGameList.Add(wheel);
            round.Win(Coins.Parse(prize.Coins?.Coin ?? prize.Jp?.Coins ?? ""));
            round.HitJackpot(Coins.Parse(prize.Jp?.Coins ?? ""));
            if (prize.NewGame is not null)
            {
                break;
            }

            if (Array.IndexOf(JackpotSegments, hit) is >= 0 and var side)
            {
                int jackpot = row.Jackpots[spin][side];
                // A later spin with the same jackpot offers its starting value, not the one just
                // paid.
                jackpots[jackpot] = begins[jackpot];
            }
        }

        return won.Sum(prize => prize.CollectSymbol?.Count ?? 0);
    }

    public static Gs.Wheel Of(IEnumerable<Gs.Prize> prizes, int hit) => new()
    {
        GridList = { prizes.Select(prize => new Gs.WheelGrid { PrizeList = { prize } }) },
        HitGridIndex = hit,
    };

    public static Gs.Prize CoinPrize(decimal bet, decimal odds) => new() { Coins = new Gs.PrizeCoins { Coin = Coins.Text(Coins.Times(bet, odds)) } };

    private static Gs.Prize PrizeOn(decimal[] jackpots, JackpotWheelRow row, decimal bet, int spin, int segment)
    {
        if (Array.IndexOf(CoinSegments, segment) is >= 0 and var coin)
        {
            // Odds of 5 bets pay 5 on the first spin, where spin is 0, then 10 and 15.
            return CoinPrize(bet, row.Odds[coin] * (spin + 1));
        }

        if (Array.IndexOf(BuffaloSegments, segment) is >= 0 and var herd)
        {
            return new Gs.Prize { CollectSymbol = new Gs.PrizeCollectSymbol { SymbolID = Prairie.GoldBuffalo, Count = row.Buffalos[herd] } };
        }

        if (Array.IndexOf(JackpotSegments, segment) is >= 0 and var side)
        {
            int jackpot = row.Jackpots[spin][side];
            return new Gs.Prize { Jp = new Gs.PrizeJP { JP = JackpotNames.All[jackpot], Coins = Coins.Text(Coins.Times(bet, jackpots[jackpot])) } };
        }

        // Of the twelve segments 0, 4 and 8 get here, as none of the lists holds them.
        return new Gs.Prize { NewGame = new Gs.PrizeNewGame() };
    }
}
