namespace Kavora.Cluster;

/// <summary>The player's own records, built from the account.</summary>
internal sealed class PlayerRecords
{
    readonly PlayerTable m_players;
    readonly IReadOnlyList<VipRow> m_vip;
    readonly IServerClock m_clock;

    public PlayerRecords(PlayerTable players, IReadOnlyList<VipRow> vip, IServerClock clock)
    {
        m_players = players;
        m_vip = vip;
        m_clock = clock;
    }

    public Ts.Player Player(Account account)
    {
        return new Ts.Player
        {
            SN = account.SerialNumber,
            ID = account.Id,
            Name = $"Player {account.SerialNumber}",
            Coins = Coins.Text(account.Coins),
            LV = account.Level,
            CurrentLvExp = Coins.Text(account.Experience),
            CurrentLvExpMax = Coins.Text(m_players.ExperienceOf(account.Level)),
            BetLevel = BetLevel(account.Level),
            CurrLevel = Level(account.Level),
            NextLevel = Level(account.Level + 1),
            CreatedTime = account.Created.ToUnixTimeSeconds(),
            LastLoginTime = m_clock.Now.ToUnixTimeSeconds(),
        };
    }

    public Ts.VipInfo Vip(Account account) => new()
    {
        Points = (ulong)account.VipPoints,
        Lv = VipOf(account).Level,
    };

    public VipRow VipOf(Account account) => m_vip.Last(row => row.Points <= account.VipPoints);

    Ts.PlayerBetLevel BetLevel(int level)
    {
        var count = m_players.BetCount(level);
        var bets = new Ts.PlayerBetLevel { Lv = (uint)level, BetLength = (uint)count };
        for (var i = 0; i < count; i++)
        {
            bets.MapBetValue[(uint)i + 1] = (ulong)m_players.Bets[i].Coins;
        }

        return bets;
    }

    Ts.PlayerLevel Level(int level) => new()
    {
        Lv = (uint)level,
        LvUpNeedExp = (ulong)m_players.ExperienceOf(level),
        LvUpGetCoins = (ulong)m_players.CoinsFor(level),
        LvUpGetVipPoints = (uint)m_players.Levels.VipPoints,
    };
}
