namespace Kavora.Tests.Cluster;

/// <summary>Plays a machine as its client does and counts the coins as the client shows them.</summary>
internal sealed class SlotVisitor
{
    readonly int m_machine;
    TestPlayer m_player = null!;
    Gs.EnumCollectGameType m_collect;
    decimal m_collectWin;
    bool m_isFeatureOver;

    public SlotVisitor(int machine)
    {
        m_machine = machine;
    }

    /// <summary>The coins in the client's top bar.</summary>
    public decimal Shown { get; private set; }

    public decimal Bet { get; private set; }

    /// <summary>Everything that the current round has won, jackpots too.</summary>
    public decimal Won { get; private set; }

    public Gs.EnumGameType Next { get; private set; }

    /// <summary>The bet in use: always the lowest that opens the machine's meter.</summary>
    public int BetLevel { get; private set; } = 1;

    public HashSet<string> Seen { get; } = [];

    public bool IsRoundOver => Next == Gs.EnumGameType.GameBase && m_collect == Gs.EnumCollectGameType.CollectNone && !m_isFeatureOver;

    /// <summary>Enters, also after a break: all that the client knows are the account and the entry reply.</summary>
    public async Task Enter(TestPlayer player)
    {
        m_player = player;
        Shown = TestPlayer.Coins(player.Login.Player.Coins);
        var entry = await m_player.Enter(m_machine);
        var back = entry.ReconnectInfo;
        ChooseBet(entry.PlayerUpdate);
        Next = entry.NextGame;
        m_collect = back.CollectGame;
        m_collectWin = TestPlayer.Coins(back.CollectWin);
        m_isFeatureOver = IsFeatureOver(entry.CurrGame, entry.NextGame, back.PelloranExtraInfo?.FgCommonInfo);
    }

    public async Task Step()
    {
        if (m_collect != Gs.EnumCollectGameType.CollectNone || m_isFeatureOver)
        {
            await Collect();
        }
        else
        {
            await Spin();
        }
    }

    public async Task PlayRound()
    {
        do
        {
            await Step();
        }
        while (!IsRoundOver);
    }

    async Task Spin()
    {
        var isPaid = Next == Gs.EnumGameType.GameBase;
        var spin = await m_player.Spin(m_machine, bet: BetLevel);
        if (isPaid)
        {
            Won = 0;
            Bet = TestPlayer.Coins(spin.CurrentBetCoins);
            Shown -= Bet;
        }

        Shown += spin.PlayerUpdate.CurrLvReward?.LvUpCoins ?? 0;
        ChooseBet(spin.PlayerUpdate);
        Next = spin.NextGame;
        m_collect = spin.CollectGame;
        m_collectWin = TestPlayer.Coins(spin.CollectWin);
        m_isFeatureOver = IsFeatureOver(spin.CurrGame, spin.NextGame, spin.PelloranExtraInfo?.FgCommonInfo);
        Note(spin.CurrGame, spin.BigWinType);
        if (IsRoundOver)
        {
            CloseRound(spin.TotalWin);
        }
    }

    async Task Collect()
    {
        var isJackpot = m_collect == Gs.EnumCollectGameType.CollectPelloranFastjp;
        var wasFeature = m_isFeatureOver && m_collect == Gs.EnumCollectGameType.CollectNone;
        var answer = await m_player.Collect(m_machine);
        if (isJackpot)
        {
            Shown += m_collectWin;
            Won += m_collectWin;
        }

        Seen.Add(isJackpot ? answer.PelloranExtraInfo.FastjpWinSymbol : $"collect {answer.CurrGame}");
        Note(answer.CurrGame, answer.BigWinType);
        Next = answer.NextGame;
        m_collect = answer.CollectGame;
        m_collectWin = 0;
        m_isFeatureOver &= !wasFeature;
        if (IsRoundOver)
        {
            CloseRound(answer.TotalWin);
        }
    }

    void CloseRound(string total)
    {
        Shown += TestPlayer.Coins(total);
        Won += TestPlayer.Coins(total);
    }

    void Note(Gs.EnumGameType game, Gs.EnumBigWinType tier)
    {
        Seen.Add(game.ToString());
        Seen.Add(tier.ToString());
    }

    void ChooseBet(Gs.PlayerUpdInfo update)
    {
        if (update.MachineFeatureBet.Count > 0)
        {
            var lowest = TestPlayer.Coins(update.MachineFeatureBet[0]);
            BetLevel = (int)update.MapBetValue.Where(bet => bet.Value >= lowest).Min(bet => bet.Key);
        }
    }

    static bool IsFeatureOver(Gs.EnumGameType current, Gs.EnumGameType next, Gs.CommonFreeGameInfo? rounds)
    {
        return next == Gs.EnumGameType.GameBase && current != next && rounds is { CurrRound: > 0 };
    }
}
