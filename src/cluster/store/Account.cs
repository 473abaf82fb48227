namespace Kavora.Cluster;

/// <summary>One player's account, as loaded for one request. The store writes it back when the request is granted.</summary>
internal sealed class Account(IRecords records, long serialNumber, string id, string device, decimal coins, DateTimeOffset created)
{
    public long SerialNumber { get; } = serialNumber;

    public string Id { get; } = id;

    /// <summary>The device whose guest this is. Empty for an account of a third party that was made on a device with another guest.</summary>
    public string Device { get; set; } = device;

    public DateTimeOffset Created { get; } = created;

    public decimal Coins { get; private set; } = coins;

    public int Level { get; set; } = 1;

    public decimal Experience { get; set; }

    public long VipPoints { get; set; }

    /// <summary>The VIP points that this request has brought.</summary>
    public long NewVipPoints { get; private set; }

    /// <summary>What the levels that this request has brought are worth, before any booster.</summary>
    public decimal LevelCoins { get; set; }

    /// <summary>The usual bet at which something was offered, while it is given; else none.</summary>
    public decimal? OfferedStake { get; private set; }

    /// <summary>
    /// When the day ends of which the player's client was last told; none before that. What was offered on it holds until the client knows the
    /// next one.
    /// </summary>
    public DateTimeOffset? DayEnds { get; set; }

    /// <summary>This moment, or the one next to it of the day that the client knows.</summary>
    public DateTimeOffset Today(DateTimeOffset now) => DayEnds is not { } end ? now
        : now >= end ? end.AddSeconds(-1)
        : now < end.AddDays(-1) ? end.AddDays(-1)
        : now;

    /// <summary>Gives what was offered on a day, which may be over for the client as well, and at a usual bet, which may have changed.</summary>
    public T AsOn<T>(DateTimeOffset? dayEnds, Func<T> give, decimal? stake = null)
    {
        var today = DayEnds;
        try
        {
            (DayEnds, OfferedStake) = (dayEnds, stake);
            return give();
        }
        finally
        {
            (DayEnds, OfferedStake) = (today, null);
        }
    }

    public void Earn(long vipPoints)
    {
        VipPoints += vipPoints;
        NewVipPoints += vipPoints;
    }

    public void Credit(decimal coins)
    {
        ArgumentOutOfRangeException.ThrowIfNegative(coins);
        Coins += coins;
    }

    public void Spend(decimal coins)
    {
        ArgumentOutOfRangeException.ThrowIfNegative(coins);
        if (Coins < coins)
        {
            throw new Refusal(Cs.EnumErrorCode.PlayerCoinsNotEnough, $"{coins} coins are needed.");
        }

        Coins -= coins;
    }

    /// <summary>What a feature keeps for this player; a new record when there is none yet.</summary>
    public T Read<T>(string name)
        where T : class, new()
    {
        return records.ReadRecord<T>(Id, name) ?? new T();
    }

    public void Write<T>(string name, T record)
        where T : class
    {
        records.WriteRecord(Id, name, record);
    }
}
