/*
 * Converts the settings table, the VIP rows and the machines into messages for clients, and reads
 * single settings for the server's own use. Fixed and VipLevels are built once in the constructor
 * and then shared by all players, while Slots is built for each account because its bets depend on
 * the player. The server's numbers are parsed from the same Fixed map that clients receive, so
 * both sides go by the same values.
 */
using System.Globalization;

namespace Kavora.Cluster;

/// <summary>The settings tables in the form in which clients take them.</summary>
internal sealed class SettingsRecords
{
    /// <summary>
    /// These constants are keys into the settings table, not values. Number and MissionMedals throw
    /// when their key is missing from it.
    /// </summary>
    private const int HighestGrowth = 21002;
    private const int GrowthSpeed = 21004;
    private const int MissionOpens = 21202;
    private const int StampOpens = 21204;
    private const int BetsOpen = 21209;
    private const int MedalsOfMissions = 113001;
    private const int PremiumMedalsOpen = 113101;
    private const int WeeklyMiddle = 113102;

    private readonly IReadOnlyList<Machine> _machines;
    private readonly PlayerTable _players;

    public SettingsRecords(Tables tables, IReadOnlyList<Machine> machines, PlayerTable players, VipLevels vip)
    {
        _machines = machines;
        _players = players;
        Fixed = ReadFixed(tables);
        // Set after the table has been read, so it replaces an entry of the same key there. Bets
        // that open at levels 1, 5 and 10 give "1,5,10".
        Fixed.Map[BetsOpen] = new Ss.Fixed { ID = BetsOpen, Value = string.Join(',', players.Bets.Select(bet => bet.Level)) };
        VipLevels = ReadVip(vip.Rows);
    }

    /// <summary>
    /// LobbyEntry puts this very object into its answers, so it must not be changed for a single
    /// player.
    /// </summary>
    public Ss.FixedMap Fixed { get; }

    public Ss.VipLevelList VipLevels { get; }

    /// <summary>
    /// The division is done in decimals and keeps fractions: a stored speed of 250 becomes 0.025
    /// and a stored limit of 500 becomes 5.
    /// </summary>
    public JackpotGrowth JackpotGrowth => new(Number(GrowthSpeed) / 10_000, Number(HighestGrowth) / 100);

    public int MissionLevel => (int)Number(MissionOpens);

    public int StampLevel => (int)Number(StampOpens);

    /// <summary>The medals for each mission of a day, in their order.</summary>
    public IEnumerable<int> MissionMedals => Fixed.Map[MedalsOfMissions].Value.Split(',').Select(text => int.Parse(text, CultureInfo.InvariantCulture));

    /// <summary>The VIP level that opens the premium rewards of the medal track.</summary>
    public int PremiumMedalVip => (int)Number(PremiumMedalsOpen);

    /// <summary>The points of a week that open its boxes.</summary>
    public int WeeklyMiddlePoints => (int)Number(WeeklyMiddle);

    public Ss.SlotSetList Slots(Account account)
    {
        var list = new Ss.SlotSetList();
        for (int i = 0; i < _machines.Count; i++)
        {
            // The place in the list of machines becomes the sort number, counted from 1;
            // reordering that list reorders the lobby.
            list.List.Add(Slot(_machines[i], i + 1, account));
        }

        return list;
    }

    /// <summary>
    /// Parsed anew at each call and with the invariant culture, so a decimal point reads the same
    /// on every host.
    /// </summary>
    private decimal Number(int key) => decimal.Parse(Fixed.Map[key].Value, CultureInfo.InvariantCulture);

    private Ss.SlotSet Slot(Machine machine, int place, Account account)
    {
        var facts = machine.Facts;
        // The lists go out as text in JSON form. Jackpots of 10 and 20 without rapid ones give
        // {"JP":[10,20],"RAPID":[]}, and any fraction of a jackpot is cut off.
        var slot = new Ss.SlotSet
        {
            ID = machine.Row.Id,
            SortID = place,
            SlotName = machine.Row.Title,
            IsOpenHall = machine.IsOpen ? 1 : 0,
            Mark = (int)Mark(machine),
            UnlockLV = machine.Row.UnlockLevel,
            MiniBet = facts.MiniBet,
            BigWin = List(facts.BigWins),
            BigWinTime = List(facts.BigWinSeconds),
            JpUnlockBet = List(facts.JackpotBets),
            JPPay = $"{{\"JP\":{List(facts.Jackpots.Select(decimal.ToInt32))},\"RAPID\":{List(facts.RapidJackpots.Select(decimal.ToInt32))}}}",
        };
        // Bets are kept per unit, so they are multiplied by the machine's MiniBet to get the coins
        // that a player would see.
        slot.FeatureCoins.Add(Coins.Text(_players.OpeningBet(account) * facts.MiniBet));
        slot.FourBetCoins.Add(FourBets(account.Level).Select(coins => Coins.Text(coins * facts.MiniBet)));
        return slot;
    }

    /// <summary>Four bets to choose from before a machine is entered, spread over what the level allows.</summary>
    private IEnumerable<decimal> FourBets(int level)
    {
        // The index of the highest bet allowed, which needs a count of at least 1.
        int highest = _players.BetCount(level) - 1;
        // Multiplying before dividing spreads the picks evenly: ten bets give the indexes 0, 3, 6
        // and 9. With few bets some repeat, as three give 0, 0, 1 and 2.
        return Enumerable.Range(0, 4).Select(i => (decimal)_players.Bets[highest * i / 3].Coins);
    }

    /// <summary>
    /// The first match wins, so a closed machine is shown as coming soon even if its row says hot
    /// or new.
    /// </summary>
    private static Ss.EnumSlotMarkType Mark(Machine machine) => machine switch
    {
        { IsOpen: false } or { Row.Mark: MachineMark.Soon } => Ss.EnumSlotMarkType.SlotMarkComingSoon,
        { Row.Mark: MachineMark.Hot } => Ss.EnumSlotMarkType.SlotMarkHot,
        { Row.Mark: MachineMark.New } => Ss.EnumSlotMarkType.SlotMarkNew,
        _ => Ss.EnumSlotMarkType.SlotMarkNone,
    };

    /// <summary>
    /// An empty list becomes "[]", which is still valid JSON.
    /// </summary>
    private static string List(IEnumerable<int> numbers) => $"[{string.Join(',', numbers)}]";

    private static Ss.FixedMap ReadFixed(Tables tables)
    {
        var map = new Ss.FixedMap();
        foreach (var (key, value) in tables.Read<Dictionary<string, string>>("settings"))
        {
            // A key that is not a whole number throws here, and then the constructor fails.
            int id = int.Parse(key, CultureInfo.InvariantCulture);
            map.Map[id] = new Ss.Fixed { ID = id, Value = value };
        }

        return map;
    }

    private static Ss.VipLevelList ReadVip(IReadOnlyList<VipRow> rows)
    {
        var list = new Ss.VipLevelList();
        // The VIP rows keep their order and their units, such as tenths and percent; only the flag
        // for collecting all gifts turns into 1 or 0.
        list.List.Add(rows.Select(row => new Ss.VipLevel
        {
            VipLv = row.Level,
            VipUpPoint = (ulong)row.Points,
            BuyCoinMulti = row.ShopTenths,
            VipAlbumSetMulti = row.AlbumTenths,
            GetVipPointMulti = row.PointTimes,
            VipGetFreeCoinMulti = row.FreeCoinPercent,
            FbCoinGifts = row.FriendGift,
            StoreFreeCoinMulti = row.StoreBonusTimes,
            VipInboxDailyGift = row.DailyGift,
            CollectAllGifts = row.CollectAll ? 1u : 0u,
        }));
        return list;
    }
}
