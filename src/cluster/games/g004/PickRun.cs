using System.Text.Json.Serialization;

namespace Kavora.Cluster.G004;

/// <summary>The tokens of a pick game, all drawn at its start. The choice of a multiplier counts as one more pick.</summary>
internal sealed class PickRun
{
    public decimal Bet { get; set; }

    public List<decimal> Tokens { get; set; } = [];

    public int Made { get; set; }

    /// <summary>The multipliers, first the one that is won; none in the picks of the wheel.</summary>
    public List<long> Multipliers { get; set; } = [];

    [JsonIgnore]
    public int All => Tokens.Count + Math.Min(1, Multipliers.Count);

    [JsonIgnore]
    public decimal Win => Tokens.Sum() * Multipliers.FirstOrDefault(1);

    /// <summary>What the tokens have won so far, before any multiplier.</summary>
    [JsonIgnore]
    public decimal Picked => Tokens.Take(Made).Sum();

    public static PickRun Deal(Draws draws, int picks, IReadOnlyList<WheelSlice> tokens, decimal bet) => new()
    {
        Bet = bet,
        Tokens = [.. Enumerable.Range(0, draws.Forced("picks") ?? picks).Select(_ => Coins.Times(bet, tokens[draws.Hit("token", tokens)].Odds))],
    };

    public Gs.TessivarPickGameMap ToMessage() => new()
    {
        AllCoins = { Tokens.Append(0).Take(All).Select(Coins.Text) },
        NowPickgameTimes = Made,
        TotalPickgameTimes = All,
        PickgameHitPay = Multipliers.FirstOrDefault(),
        PickgameOtherPay = { Multipliers.Skip(1) },
        WinCoins = Coins.Text(Made == All ? Win : Picked),
    };
}
