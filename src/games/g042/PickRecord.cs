using static Kavora.Games.G042.G042_RepeatGame;

namespace Kavora.Games.G042;

/// <summary>What a pick reveals. The first record of a game stands for its start.</summary>
/// <param name="Kind">What it does besides its coins.</param>
/// <param name="Amount">What its cell is worth, if the server has told it.</param>
/// <param name="Told">Further picks, if the server has told how many.</param>
/// <param name="Left">Picks that are left after it, without the further ones.</param>
public sealed record PickRecord(RepeatPrize Kind, decimal? Amount, int Told, int Left)
{
    /// <summary>How many picks the prize adds; one that adds any brings one at least.</summary>
    public int Added => Kind == RepeatPrize.AddRound ? Math.Max(1, Told) : 0;

    public decimal Coins => Amount ?? 0;

    public static PickRecord Of(Gs.CommonRepeatG042 record)
    {
        var first = record.PrizeList.FirstOrDefault();
        var kind = first?.ItemCase switch
        {
            Gs.Prize.ItemOneofCase.ExtraPay => RepeatPrize.ExtraPay,
            Gs.Prize.ItemOneofCase.AddRound => RepeatPrize.AddRound,
            Gs.Prize.ItemOneofCase.RankUp => RepeatPrize.RankUp,
            Gs.Prize.ItemOneofCase.Coins => RepeatPrize.Coins,
            _ => RepeatPrize.None,
        };
        string? coins = record.PrizeList.Select(prize => prize.Coins?.Coin).FirstOrDefault(text => !string.IsNullOrEmpty(text));
        int left = record.RepeatBase is { } count ? count.MaxRepeat - count.CurrentRepeat : 0;
        return new PickRecord(kind, ServerNumber.DecimalIn(coins), first?.AddRound?.Value ?? 0, left);
    }
}
