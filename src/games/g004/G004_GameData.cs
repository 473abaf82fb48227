namespace Kavora.Games.G004;

/// <summary>The round, and the machine's own record as the last reply told it.</summary>
public sealed class G004_GameData(Node node) : RoundData(node)
{
    /// <summary>Replaced whole by each reply that carries one.</summary>
    public Gs.TessivarExtraInfo extraInfo { get; private set; } = new();

    public Gs.TessivarBankMap moneyBankHistory { get; private set; } = new();

    public Gs.Progress Coins => extraInfo.ProgressCoins ?? new Gs.Progress { Max = 1 };

    /// <summary>Whether the tokens were won by a bank; there the last entry of the picks stands for the choice of a multiplier.</summary>
    public bool IsBankPick => extraInfo.PickgameInfo is { PickgameHitPay: >= 1 };

    public int pickGameTotalTimes => extraInfo.PickgameInfo.AllCoins.Count - (IsBankPick ? 1 : 0);

    /// <summary>The tokens that are still to be picked.</summary>
    public string[] pickGameData => [.. extraInfo.PickgameInfo.AllCoins.Take(pickGameTotalTimes).Skip(extraInfo.PickgameInfo.NowPickgameTimes)];

    /// <summary>What the round has won so far; the server adds a feature to the total when it is collected.</summary>
    public decimal WonSoFar => decTotalWinNum
        + (extraInfo.WheelmapInfo is { } wheels ? ServerNumber.Decimal(wheels.WheelgameWinCoins) : 0)
        + (extraInfo.PickgameInfo is { } picks ? ServerNumber.Decimal(picks.WinCoins) : 0);

    /// <summary>What a reply leaves out stays as it was.</summary>
    public void Take(Gs.TessivarExtraInfo? info)
    {
        extraInfo = info ?? extraInfo;
        moneyBankHistory = extraInfo.BankmapInfo ?? moneyBankHistory;
    }
}
