namespace Kavora.Cluster;

/// <summary>Experience from bets, levels and what they bring.</summary>
internal sealed class PlayerGrowth(PlayerTable players, PlayerRecords records, Events events, FreeCoins freeCoins, Draws draws) : IPlayerGrowth
{
    public void Bet(Account account, decimal bet)
    {
        int forced = draws.Forced("level") ?? 0;
        int levelBefore = account.Level;
        account.Experience += players.ExperienceFrom(bet, account.Level) * events.Factor(Events.MoreExperience, account);
        while (!players.IsLast(account.Level) && (account.Level < forced || account.Experience >= players.ExperienceOf(account.Level)))
        {
            account.Experience = Math.Max(0, account.Experience - players.ExperienceOf(account.Level));
            account.Level++;
            decimal coins = players.CoinsFor(account, account.Level);
            account.LevelCoins += coins;
            account.Credit(coins * events.Factor(Events.MoreLevelCoins, account));
            account.Earn(records.LevelPoints(account));
        }

        // This bet counts only from here on: a level brings what was told before it.
        var usual = account.Read<UsualBet>(UsualBet.Record);
        usual.Add(bet);
        if (account.Level > levelBefore)
        {
            usual.Opening = players.OpeningBet(account.Level, usual);

            // The last level ends the boosters of the next one, so the lobby's news are told anew.
            usual.Told = players.IsLast(account.Level) ? 0 : usual.Told;
        }

        account.Write(UsualBet.Record, usual);
        if (draws.Forced("coins") is { } left && left < account.Coins)
        {
            account.Spend(account.Coins - left);
        }
    }

    public Gs.PlayerUpdInfo Update(Account account, int levelBefore, decimal miniBet, bool withBets)
    {
        bool risen = account.Level > levelBefore;
        var update = new Gs.PlayerUpdInfo
        {
            CurrLv = account.Level,
            CurrLvNowExp = Coins.Text(players.ExperienceOf(account)),
            CurrLvMaxExp = Coins.Text(players.ExperienceOf(account.Level)),
            CurrCoins = Coins.Text(account.Coins),
            NextLvReward = players.IsLast(account.Level)
                ? new Gs.PlayerLevelReward()
                : Reward(players.CoinsFor(account, account.Level + 1), records.LevelPoints(account)),
        };
        if (risen)
        {
            update.LvUpType = Type(levelBefore, account.Level);
            update.CurrLvReward = Reward(account.LevelCoins, account.NewVipPoints);
            update.IsVipLvUp = records.HasVipRisen(account);
            update.LvUpJpballBonus = Coins.Text(freeCoins.BallPrize(account));
        }

        if (risen || withBets)
        {
            int count = players.BetCount(account.Level);
            update.BetLength = (uint)count;
            for (int i = 0; i < count; i++)
            {
                update.MapBetValue[(uint)i + 1] = (ulong)players.Bets[i].Coins;
            }

            update.MachineFeatureBet.Add(Coins.Text(players.OpeningBet(account) * miniBet));
        }

        return update;
    }

    private static Gs.PlayerLevelReward Reward(decimal coins, long vipPoints) => new() { LvUpCoins = (long)coins, LvUpVipPoints = vipPoints };

    private Gs.EnumLevelUpType Type(int before, int now)
    {
        int every = players.Levels.BigEvery;
        return before / every < now / every ? Gs.EnumLevelUpType.LvupBig : Gs.EnumLevelUpType.LvupNormal;
    }
}
