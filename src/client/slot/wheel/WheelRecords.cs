namespace Kavora.Client;

/// <summary>Reads the wheels of a reply.</summary>
public static class WheelRecords
{
    /// <summary>All prizes of the sector that was hit.</summary>
    public static IReadOnlyList<Gs.Prize> HitPrizes(this Gs.Wheel wheel) => wheel.GridList[wheel.HitGridIndex].PrizeList;

    /// <summary>The jackpot among these prizes, if there is one.</summary>
    public static Gs.PrizeJP? Jackpot(this IEnumerable<Gs.Prize> prizes) => prizes.FirstOrDefault(prize => prize.Jp is not null)?.Jp;

    /// <summary>The lights that a machine's wheels have lit, if the last reply tells them.</summary>
    public static Gs.CommonProgressScreenLight? Lights(this ISlotGameData data) => data.progressScreenList?.List.FirstOrDefault()?.ProgressScreenLight;
}
