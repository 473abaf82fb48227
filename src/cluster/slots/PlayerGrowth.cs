namespace Kavora.Cluster;

/// <summary>Experience from bets, levels and what they bring.</summary>
internal sealed class PlayerGrowth : IPlayerGrowth
{
    private readonly PlayerTable _players;
    private readonly PlayerRecords _records;
    private readonly Events _events;
    private readonly FreeCoins _freeCoins;
    private readonly Draws _draws;

    public PlayerGrowth(PlayerTable players, PlayerRecords records, Events events, FreeCoins freeCoins, Draws draws)
    {
        _players = players;
        _records = records;
        _events = events;
        _freeCoins = freeCoins;
        _draws = draws;
    }

    public void Bet(Account account, decimal bet)
    {
        var forced = _draws.Forced("level") ?? 0;
        account.Experience += bet * _events.Factor(Events.MoreExperience);
        while (account.Level < _players.Levels.Last && (account.Level < forced || account.Experience >= _players.ExperienceOf(account.Level)))
        {
            account.Experience = Math.Max(0, account.Experience - _players.ExperienceOf(account.Level));
            account.Level++;
            account.Credit(_players.CoinsFor(account.Level) * _events.Factor(Events.MoreLevelCoins));
            account.Earn(_records.LevelPoints(account));
        }

        if (_draws.Forced("coins") is { } left && left < account.Coins)
        {
            account.Spend(account.Coins - left);
        }
    }

    public Gs.PlayerUpdInfo Update(Account account, int levelBefore, decimal miniBet, bool withBets)
    {
        var risen = account.Level > levelBefore;
        var update = new Gs.PlayerUpdInfo
        {
            CurrLv = account.Level,
            CurrLvNowExp = Coins.Text(account.Experience),
            CurrLvMaxExp = Coins.Text(_players.ExperienceOf(account.Level)),
            CurrCoins = Coins.Text(account.Coins),
            NextLvReward = Reward(account.Level + 1, account.Level + 1, _records.LevelPoints(account)),
        };
        if (risen)
        {
            update.LvUpType = Type(levelBefore, account.Level);
            update.CurrLvReward = Reward(levelBefore + 1, account.Level, account.NewVipPoints);
            update.IsVipLvUp = _records.HasVipRisen(account);
            update.LvUpJpballBonus = Coins.Text(_freeCoins.BallPrize(account));
        }

        if (risen || withBets)
        {
            var count = _players.BetCount(account.Level);
            update.BetLength = (uint)count;
            for (var i = 0; i < count; i++)
            {
                update.MapBetValue[(uint)i + 1] = (ulong)_players.Bets[i].Coins;
            }

            update.MachineFeatureBet.Add(Coins.Text(_players.FeatureBet(account.Level) * miniBet));
        }

        return update;
    }

    private Gs.PlayerLevelReward Reward(int first, int last, long vipPoints) => new()
    {
        LvUpCoins = Enumerable.Range(first, last - first + 1).Sum(_players.CoinsFor),
        LvUpVipPoints = vipPoints,
    };

    private Gs.EnumLevelUpType Type(int before, int now)
    {
        var every = _players.Levels.BigEvery;
        return before / every < now / every ? Gs.EnumLevelUpType.LvupBig : Gs.EnumLevelUpType.LvupNormal;
    }
}
