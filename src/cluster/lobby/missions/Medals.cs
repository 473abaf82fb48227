/*
 * Keeps each account's medals in a MedalState record and turns them into levels and rewards.
 * Missions calls Give when a mission is collected or its day ends with the reward still waiting.
 * Collect checks a level, pays it and answers with a fresh Track. The level reached and the VIP
 * standing are worked out anew on each call; collected levels and what they paid are stored,
 * because the stake behind a price can change.
 */
namespace Kavora.Cluster;

/// <summary>
/// The medal track: collected missions bring medals, medals bring levels, and each level has coins for everybody and more for VIPs. The
/// client adds them to the shown balance when they have flown there.
/// </summary>
internal sealed class Medals(MedalTable table, SettingsRecords settings, PlayerTable players, VipLevels vip, Events events)
{
    private const string Record = "medals";

    /// <summary>What gives the rewards their pictures and descriptions.</summary>
    public IEnumerable<Ss.Package> Packages =>
        from icon in table.Rewards.Select(reward => reward.Icon).Distinct()
        from isPremium in (bool[])[false, true]
        select new Ss.Package { PackageID = PackageOf(icon, isPremium), IconID = icon, InboxDescribeID = isPremium ? "medals_premium" : "medals_regular" };

    /// <summary>Gives the medals for the mission in this place of a day, also when it is collected on a later one.</summary>
    public void Give(Account account, int day, int mission)
    {
        var state = account.Read<MedalState>(Record);
        // A mission beyond the configured list brings 0 medals. The factor is that of the
        // mission's own day, not of the day of collecting.
        state.Medals += settings.MissionMedals.ElementAtOrDefault(mission) * events.Factor(Events.MoreMedals, day);
        account.Write(Record, state);
    }

    public Ts.MiniGameInfo Track(Account account)
    {
        var state = account.Read<MedalState>(Record);
        uint reached = LevelOf(account, state);
        // With 10 medals per level and 25 held, level 3 is reached and the bar shows 5 of 10. At
        // the last level the bar is shown full, as the remainder would drop to 0 with each further
        // ten.
        var track = new Ts.PlayerMissionMedalInfo
        {
            IsPremium = IsPremium(account),
            CurrLv = reached,
            CurrLvMedalNow = (uint)(reached == table.Levels ? table.PerLevel : state.Medals % table.PerLevel),
            CurrLvMedalMax = (uint)table.PerLevel,
            MaxLv = (uint)table.Levels,
            PaidMedalX2ETime = (ulong)(events.Running(Events.MoreMedals, account)?.End.ToUnixTimeSeconds() ?? 0),
        };
        for (uint level = 1; level <= table.Levels; level++)
        {
            track.LvRegularMap[level] = $"[\"{PackageOf(RewardOf(level).Icon, false)}\"]";
            track.LvPremiumMap[level] = $"[\"{PackageOf(RewardOf(level).Icon, true)}\"]";
            // A collected level keeps showing what it paid; the others show what they would pay at
            // the present stake.
            track.LvRegularStrMap[level] = Coins.Text(state.RegularPaid.TryGetValue(level, out decimal paid) ? paid : CoinsOf(account, level, false));
            track.LvPremiumStrMap[level] = Coins.Text(state.PremiumPaid.TryGetValue(level, out paid) ? paid : CoinsOf(account, level, true));
        }

        // Only what was received is listed.
        track.LvRegularRecvMap.Add(state.Regular.ToDictionary(static level => level, static _ => true));
        track.LvPremiumRecvMap.Add(state.Premium.ToDictionary(static level => level, static _ => true));
        return new Ts.MiniGameInfo { MissionMedalInfo = track };
    }

    public Ts.MiniGameInfo Collect(PlayerRequest player)
    {
        var account = player.Account;
        var asked = player.Call.Message<Ts.MiniGameCollectRequest>().Args;
        // A missing argument reads as 0: no level is refused below, and no premium flag means the
        // regular reward.
        uint level = asked.GetValueOrDefault("level");
        bool isPremium = asked.GetValueOrDefault("premium") != 0;
        var state = account.Read<MedalState>(Record);
        if (level < 1 || level > LevelOf(account, state))
        {
            throw new Refusal(Cs.EnumErrorCode.MissionMedalCollectLvFailed, $"Level {level} of the medal track is not reached.");
        }

        if (isPremium && !IsPremium(account))
        {
            throw new Refusal(Cs.EnumErrorCode.MissionMedalCollectPremiumFail, "The premium rewards are not open.");
        }

        // Add returns false for a level already in the set, so one call both tests and marks it.
        // The regular and premium rewards of a level are collected separately.
        if (!(isPremium ? state.Premium : state.Regular).Add(level))
        {
            throw new Refusal(Cs.EnumErrorCode.MissionMedalCollectReceived, $"The reward of level {level} has been collected.");
        }

        // Worked out once, so that the amount credited, stored and answered is the same.
        decimal coins = CoinsOf(account, level, isPremium);
        account.Credit(coins);
        (isPremium ? state.PremiumPaid : state.RegularPaid)[level] = coins;
        // Must come before Track, which reads the record again and has to find this level
        // collected.
        account.Write(Record, state);
        var answer = Track(account);
        answer.MissionMedalInfo.CurrRewardCoin = Coins.Text(coins);
        return answer;
    }

    /// <summary>
    /// Packages and the maps of Track both take their ids from here, so that each id in a map names
    /// a listed package.
    /// </summary>
    private static string PackageOf(string icon, bool isPremium) => $"{(isPremium ? "premium" : "regular")}:{icon}";

    /// <summary>The first level comes with the missions themselves.</summary>
    private uint LevelOf(Account account, MedalState state) =>
        account.Level < settings.MissionLevel ? 0 : (uint)Math.Min(table.Levels, 1 + (state.Medals / table.PerLevel));

    private bool IsPremium(Account account) => vip.Of(account).Level >= settings.PremiumMedalVip;

    /// <summary>
    /// Levels count from 1, so 0 must not be passed. With 5 rewards, level 5 takes the last and
    /// level 6 the first again.
    /// </summary>
    private MedalReward RewardOf(uint level) => table.Rewards[(int)(level - 1) % table.Rewards.Count];

    private decimal CoinsOf(Account account, uint level, bool isPremium) =>
        Coins.Times(players.Stake(account), isPremium ? RewardOf(level).PremiumOdds : RewardOf(level).Odds);
}
