namespace Kavora.Client;

/// <summary>Reads the wheels of a reply.</summary>
public static class WheelRecords
{
    /// <summary>The first prize of the sector that was hit.</summary>
    public static Gs.Prize HitPrize(this Gs.Wheel wheel) => wheel.GridList[wheel.HitGridIndex].PrizeList[0];

    /// <param name="other">Words and colours of what is neither coins nor a jackpot.</param>
    public static IEnumerable<WheelSector> Sectors(this Gs.Wheel wheel, Func<Gs.Prize, WheelSector> other) => wheel.GridList.Select((grid, place) => grid.PrizeList[0] switch
    {
        { Jp: { } jackpot } => WheelSector.Jackpot(JackpotNames.LevelIn(jackpot.JP)),
        { Coins: { } coins } => WheelSector.Coins(ServerNumber.Decimal(coins.Coin), place),
        var prize => other(prize),
    });

    /// <summary>The lights that a machine's wheels have lit, as the last reply told them.</summary>
    public static Gs.CommonProgressScreenLight Lights(this ISlotGameData data) =>
        data.progressScreenList?.List.FirstOrDefault()?.ProgressScreenLight ?? new Gs.CommonProgressScreenLight();
}
