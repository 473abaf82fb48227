namespace Kavora.Cluster.G017;

/// <summary>The way of the coin up the tower.</summary>
internal sealed class Climb
{
    private const int Top = 44;

    /// <summary>The step from which each bar is reached: eight with coins, then the jackpots.</summary>
    private static readonly int[] Bars = [0, 4, 7, 10, 13, 16, 19, 22, 25, 30, 36, Top];

    /// <summary>What the bars with coins pay, in bets. Clients know these numbers too.</summary>
    private static readonly decimal[] CoinOdds = [.5m, 1, 2, 3, 4, 5, 6, 8];
    private static readonly string[] Jackpots = ["Mini", "Minor", "Major", "Grand"];

    public int Spins { get; set; }

    public int Played { get; set; }

    /// <summary>The steps of the last spin.</summary>
    public int Added { get; set; }

    public int Steps { get; set; }

    /// <summary>Every reel has shown its own rune.</summary>
    public bool HasRunes { get; set; }

    public bool IsOver => Played == Spins || Bar == Bars.Length - 1;

    private int Bar => Array.FindLastIndex(Bars, step => step <= (HasRunes ? Top : Steps));

    /// <summary>The lowest bar pays less than the bet; no climb ends there.</summary>
    public bool IsAtStart => Bar == 0;

    public bool IsAtJackpot => Bar >= CoinOdds.Length;

    public decimal Prize(Round round) => PrizeOf(round, Bar);

    public Gs.G017StepGameInfo ToMessage(Round round) => new()
    {
        CurrGame = Gs.EnumGameType.GameStep,
        NowRound = (uint)Played,
        MaxRound = (uint)Spins,
        Add = (uint)Added,
        Sum = (uint)Steps,
        Prize = Describe(round, Bar),
        PrizeList = { Bars.Select((_, bar) => Describe(round, bar)) },
    };

    private static decimal PrizeOf(Round round, int bar) =>
        bar < CoinOdds.Length ? Coins.Times(round.Bet, CoinOdds[bar]) : round.Jackpot(bar - CoinOdds.Length);

    private static Gs.G017StepGamePrizeInfo Describe(Round round, int bar) => new()
    {
        PrizeType = "JPPrizeType." + (bar < CoinOdds.Length ? "Coins" : Jackpots[bar - CoinOdds.Length]),
        PrizeCoins = Coins.Text(PrizeOf(round, bar)),
    };
}
