namespace Kavora.Cluster;

/// <summary>Draws the slices of wheels and tells them as clients read them.</summary>
internal static class Wheels
{
    public static int Hit(this Draws draws, string name, IReadOnlyList<WheelSlice> slices) => draws.Weighted(name, [.. slices.Select(slice => slice.Weight)]);

    /// <param name="bet">Some wheels are played with a bet of their own.</param>
    public static decimal WinOf(this WheelSlice slice, Round round, decimal? bet = null) =>
        Coins.Times(bet ?? round.Bet, slice.Jackpot is { } level ? round.Jackpots[level] : slice.Odds);

    /// <param name="hit">None for a wheel that has not turned yet.</param>
    public static Gs.Wheel ToMessage(this IReadOnlyList<WheelSlice> slices, Round round, int? hit = null, decimal? bet = null)
    {
        var wheel = new Gs.Wheel { HitGridIndex = hit ?? 0 };
        wheel.GridList.Add(slices.Select(slice => new Gs.WheelGrid { PrizeList = { PrizesOf(slice, slice.WinOf(round, bet)) } }));
        if (hit is { } place)
        {
            wheel.SumPrize.Add(wheel.GridList[place].PrizeList);
        }

        return wheel;
    }

    /// <summary>Free games come last.</summary>
    private static Gs.Prize[] PrizesOf(WheelSlice slice, decimal win)
    {
        var games = new Gs.Prize { MaxRound = new Gs.PrizeMaxRound { Value = (uint)slice.Games } };
        return slice switch
        {
            { Games: 0 } => [PrizeOf(slice, win)],
            { Jackpot: null, Request: 0 } => [games],
            _ => [PrizeOf(slice, win), games],
        };
    }

    private static Gs.Prize PrizeOf(WheelSlice slice, decimal win) => slice switch
    {
        { Jackpot: { } level } => new() { Jp = new Gs.PrizeJP { JP = JackpotNames.All[level], Coins = Coins.Text(win) } },
        { Tag: { } tag } => new() { Tag = new Gs.PrizeTag { Content = tag } },
        { Request: > 0 } => new() { Request = new Gs.PrizeRequest { RequestID = (uint)slice.Request } },
        _ => new() { Coins = new Gs.PrizeCoins { Coin = Coins.Text(win) } },
    };
}
