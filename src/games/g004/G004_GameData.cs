using System.Globalization;
using static Pb.GsProtocol.EnumGameType;

namespace Kavora.Games.G004;

/// <summary>The round, and the machine's own record as the last reply told it. The games tell what is played; old records may be left standing.</summary>
public sealed class G004_GameData(Node node) : RoundData<Gs.TessivarExtraInfo>(node)
{
    public Gs.TessivarBankMap moneyBankHistory { get; private set; } = new();

    public int coinProgressMax { get; private set; } = 1;

    /// <summary>The meter is full when the banks come next, whatever the server has counted.</summary>
    public int Coins => nextGameType == GameSuperfree ? coinProgressMax : extraInfo.ProgressCoins?.Current ?? 0;

    public Gs.TessivarPickGameMap Picks => extraInfo.PickgameInfo ?? new();

    /// <summary>The round has come to the leaves, or beyond them. The last game tells it only when none is next.</summary>
    public bool HasPicks => (nextGameType == GameBase ? currentGameType : nextGameType) is GamePick or GameMoneybag;

    /// <summary>The bank of this visit has been opened, whatever the server names as the next game.</summary>
    public bool IsBankOpen => HasPicks || (currentGameType == GameSuperfree && extraInfo.BankgameInfo is not null);

    /// <summary>Whether the tokens were won by a bank; there the last entry of the picks stands for the choice of a multiplier.</summary>
    public bool IsBankPick => HasPicks && hitPickMultiple >= 1;

    public long hitPickMultiple => Picks.PickgameHitPay;

    public long[] otherPickMultiple => [.. Picks.PickgameOtherPay];

    public int pickGameTotalTimes => Picks.AllCoins.Count - (IsBankPick ? 1 : 0);

    /// <summary>The tokens that are still to be picked.</summary>
    public string[] pickGameData => [.. Picks.AllCoins.Take(pickGameTotalTimes).Skip(Picks.NowPickgameTimes)];

    /// <summary>An amount of the features that cannot be read counts as none.</summary>
    public static decimal Amount(string text) => decimal.TryParse(text, NumberStyles.Number, CultureInfo.InvariantCulture, out decimal amount) ? amount : 0;

    /// <summary>The map stays on the page of the visit until <see cref="EndVisit"/>.</summary>
    public void TakeCollected(Gs.TessivarExtraInfo? info)
    {
        var visited = moneyBankHistory;
        Take(info);
        moneyBankHistory = visited;
    }

    /// <summary>The map turns to the page that comes next.</summary>
    public void EndVisit() => moneyBankHistory = extraInfo.BankmapInfo ?? moneyBankHistory;

    /// <summary>What a reply leaves out stays as it was.</summary>
    public override void Take(Gs.TessivarExtraInfo? info)
    {
        base.Take(info ?? extraInfo);
        FreeCount = new(); // it has no free games, whatever the record counts
        moneyBankHistory = extraInfo.BankmapInfo ?? moneyBankHistory;
        coinProgressMax = extraInfo.ProgressCoins is { Max: > 0 and var max } ? max : coinProgressMax;
    }
}
