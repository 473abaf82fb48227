/*
 * Turns an account into the records that describe the player: name, balance, level, bets and VIP
 * standing. It also keeps the VIP year, whose state lies in the account under "vip" while the
 * points themselves are a field of the account. BeginVipDay has to run before the records of a day
 * are built, since it rolls the points over at the turn of the year. Vip only reads that state,
 * whereas VipNews also notes that a rise has been told.
 */
namespace Kavora.Cluster;

/// <summary>The player's own records, built from the account.</summary>
internal sealed class PlayerRecords(PlayerTable players, VipLevels vip, IServerClock clock)
{
    private const string VipRecord = "vip";

    public static string NameOf(Account account) => $"Player {account.SerialNumber}";

    public Ts.Player Player(Account account)
    {
        // On the last level NextLevel is null and so missing from the message. The login time is
        // simply the moment at which the record is built.
        return new Ts.Player
        {
            SN = account.SerialNumber,
            ID = account.Id,
            Name = NameOf(account),
            Coins = Coins.Text(account.Coins),
            LV = account.Level,
            CurrentLvExp = Coins.Text(players.ExperienceOf(account)),
            CurrentLvExpMax = Coins.Text(players.ExperienceOf(account.Level)),
            BetLevel = BetLevel(account.Level),
            CurrLevel = Level(account, account.Level),
            NextLevel = players.IsLast(account.Level) ? null : Level(account, account.Level + 1),
            CreatedTime = account.Created.ToUnixTimeSeconds(),
            LastLoginTime = clock.Now.ToUnixTimeSeconds(),
        };
    }

    public Ts.VipInfo Vip(Account account)
    {
        var state = account.Read<VipState>(VipRecord);
        var info = new Ts.VipInfo
        {
            Points = (ulong)account.VipPoints,
            Lv = vip.Own(account).Level,
            VipNowYear = (uint)state.Year,
            YearKickoff = new Ts.VipYearKickOff
            {
                VipKickOffYear = (uint)state.Year,
                VipYear10PctPoints = (ulong)state.Tenth,
                VipDecMultiPoints = (ulong)state.LastMonth,
                VipKickOffPoints = (ulong)(state.Tenth + state.LastMonth),
            },
        };
        // The event fields are filled only when a lift is running; otherwise they keep protobuf's
        // default of 0.
        if (vip.Lifted(account) is var (lifted, end))
        {
            info.EventLv = lifted.Level;
            // Rounded up, so that 0.2 seconds left still count as 1 and not as an event that is
            // over.
            info.EventRemainSec = (uint)Math.Ceiling((end - account.Today(clock.Now)).TotalSeconds);
        }

        return info;
    }

    /// <summary>VIP points count for a year. The next one begins with a tenth of them, and with all that December has brought.</summary>
    public void BeginVipDay(Account account)
    {
        var today = ServerDay.Date(clock.Now);
        var state = account.Read<VipState>(VipRecord);
        // Year 0 means that the state was never written, so a first look rolls nothing over. A
        // clock put back to an earlier year does nothing either.
        if (state.Year > 0 && today.Year > state.Year)
        {
            // With 1300 points now and 1000 when December began, 300 belong to December. If no
            // call fell in December, the fallback makes this 0 and all points go into the tenth.
            state.LastMonth = account.VipPoints - (state.BeforeDecember ?? account.VipPoints);
            // December's points are taken out first, or they would count twice: (1300 - 300) / 10
            // gives 100, and the new year begins with 100 + 300 = 400.
            state.Tenth = (account.VipPoints - state.LastMonth) / 10;
            state.BeforeDecember = null;
            account.VipPoints = state.Tenth + state.LastMonth;
            // The level already told sinks with the player's own, so that climbing back later
            // counts as a rise again.
            state.Level = Math.Min(state.Level, vip.Own(account).Level);
        }

        // The year never goes back, which keeps a clock that was put back and then corrected from
        // rolling the same year over twice.
        state.Year = Math.Max(state.Year, today.Year);
        // Only the first call in December sets the mark; later ones find it set and leave it, and
        // in other months it stays null.
        state.BeforeDecember ??= today.Month == 12 ? account.VipPoints : null;
        account.Write(VipRecord, state);
    }

    /// <summary>The VIP points that the next level brings this player.</summary>
    public long LevelPoints(Account account) => players.Levels.VipPoints * vip.Of(account).PointTimes;

    /// <summary>Whether the player has a VIP level that nobody has told them of.</summary>
    public bool HasVipRisen(Account account) => vip.Own(account).Level > account.Read<VipState>(VipRecord).Level;

    /// <summary>The VIP state with the news of a rise, which is told once.</summary>
    public Ts.VipInfo VipNews(Account account)
    {
        var info = Vip(account);
        // Compared before the told level is overwritten below; afterwards HasVipRisen would be
        // false.
        info.LvUp = HasVipRisen(account);
        var state = account.Read<VipState>(VipRecord);
        state.Level = info.Lv;
        account.Write(VipRecord, state);
        return info;
    }

    private Ts.PlayerBetLevel BetLevel(int level)
    {
        int count = players.BetCount(level);
        var bets = new Ts.PlayerBetLevel { Lv = (uint)level, BetLength = (uint)count };
        for (int i = 0; i < count; i++)
        {
            // The client's keys count from 1 and the bets from 0: with three bets allowed, keys 1
            // to 3 hold Bets[0] to Bets[2].
            bets.MapBetValue[(uint)i + 1] = (ulong)players.Bets[i].Coins;
        }

        return bets;
    }

    private Ts.PlayerLevel Level(Account account, int level) => new()
    {
        Lv = (uint)level,
        LvUpNeedExp = (ulong)players.ExperienceOf(level),
        LvUpGetCoins = (ulong)players.CoinsFor(account, level),
        LvUpGetVipPoints = (uint)LevelPoints(account),
    };
}
