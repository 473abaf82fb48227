namespace Kavora.Cluster;

/// <summary>Experience from bets, levels and what they bring.</summary>
internal sealed class PlayerGrowth
{
    // The full level-up screen shows this amount times the highest factor of the jackpot ball.
    const decimal BallBonusShare = 0.1m;

    readonly PlayerTable m_players;

    public PlayerGrowth(PlayerTable players)
    {
        m_players = players;
    }

    /// <summary>Adds a bet's experience and credits the reward of every level reached.</summary>
    public void Bet(Account account, decimal bet)
    {
        account.Experience += bet;
        while (account.Level < m_players.Levels.Last && account.Experience >= m_players.ExperienceOf(account.Level))
        {
            account.Experience -= m_players.ExperienceOf(account.Level);
            account.Level++;
            account.Credit(m_players.CoinsFor(account.Level));
            account.VipPoints += m_players.Levels.VipPoints;
        }
    }

    /// <summary>The player's state after a result. The bets travel when they may have changed.</summary>
    public Gs.PlayerUpdInfo Update(Account account, int levelBefore, decimal miniBet, bool withBets)
    {
        var risen = account.Level > levelBefore;
        var update = new Gs.PlayerUpdInfo
        {
            CurrLv = account.Level,
            CurrLvNowExp = Coins.Text(account.Experience),
            CurrLvMaxExp = Coins.Text(m_players.ExperienceOf(account.Level)),
            CurrCoins = Coins.Text(account.Coins),
            NextLvReward = Reward(account.Level + 1, account.Level + 1),
        };
        if (risen)
        {
            update.LvUpType = Type(levelBefore, account.Level);
            update.CurrLvReward = Reward(levelBefore + 1, account.Level);
            update.LvUpJpballBonus = Coins.Text(decimal.Floor(m_players.CoinsFor(account.Level) * BallBonusShare));
        }

        if (risen || withBets)
        {
            var count = m_players.BetCount(account.Level);
            update.BetLength = (uint)count;
            for (var i = 0; i < count; i++)
            {
                update.MapBetValue[(uint)i + 1] = (ulong)m_players.Bets[i].Coins;
            }

            update.MachineFeatureBet.Add(Coins.Text(m_players.FeatureBet(account.Level) * miniBet));
        }

        return update;
    }

    Gs.PlayerLevelReward Reward(int first, int last) => new()
    {
        LvUpCoins = Enumerable.Range(first, last - first + 1).Sum(m_players.CoinsFor),
        LvUpVipPoints = m_players.Levels.VipPoints * (last - first + 1),
    };

    Gs.EnumLevelUpType Type(int before, int now)
    {
        var every = m_players.Levels.BigEvery;
        return before / every < now / every ? Gs.EnumLevelUpType.LvupBig : Gs.EnumLevelUpType.LvupNormal;
    }
}
