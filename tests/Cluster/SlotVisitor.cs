using Google.Protobuf;

namespace Kavora.Tests.Cluster;

/// <summary>Plays a machine as its client does and counts the coins as the client shows them.</summary>
internal sealed class SlotVisitor
{
    private readonly int _machine;
    private TestPlayer _player = null!;
    private Gs.EnumCollectGameType _collect;
    private decimal _collectWin;
    private bool _isFeatureOver;
    private int _lowest = 1;

    public SlotVisitor(int machine)
    {
        _machine = machine;
    }

    /// <summary>The coins in the client's top bar.</summary>
    public decimal Shown { get; private set; }

    public decimal Bet { get; private set; }

    /// <summary>The bet with which the last spin was played; a feature may have an average.</summary>
    public decimal PlayedWith { get; private set; }

    /// <summary>Everything that the current round has won, jackpots too.</summary>
    public decimal Won { get; private set; }

    public Gs.EnumGameType Next { get; private set; }

    /// <summary>The bet in use: the chosen one, else always the lowest that opens the machine's meter.</summary>
    public int BetLevel => Chosen ?? _lowest;

    public int? Chosen { get; set; }

    /// <summary>Records that came with the last reply.</summary>
    public IReadOnlyList<Ts.Request> Pushed { get; private set; } = [];

    public HashSet<string> Seen { get; } = [];

    public bool IsRoundOver => Next == Gs.EnumGameType.GameBase && _collect == Gs.EnumCollectGameType.CollectNone && !_isFeatureOver;

    /// <summary>Enters, also after a break: all that the client knows are the account and the entry reply.</summary>
    public async Task Enter(TestPlayer player)
    {
        _player = player;
        Shown = TestPlayer.Coins(player.Login.Player.Coins);
        var entry = await _player.Enter(_machine);
        var back = entry.ReconnectInfo;
        ChooseBet(entry.PlayerUpdate);
        Next = entry.NextGame;
        _collect = back.CollectGame;
        _collectWin = TestPlayer.Coins(back.CollectWin);
        _isFeatureOver = IsFeatureOver(entry.NextGame, RoundsOf(back));

        // Open picks are announced as their collect, and played to their end first.
        if (back.G013ExtraInfo?.WrapGame is { } picks && picks.CurrRound < picks.Coins.Count)
        {
            (Next, _collect) = (Gs.EnumGameType.GameWrap, Gs.EnumCollectGameType.CollectNone);
        }
    }

    public async Task Step()
    {
        if (_collect != Gs.EnumCollectGameType.CollectNone || _isFeatureOver)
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

    private async Task Spin()
    {
        bool isPaid = Next == Gs.EnumGameType.GameBase;
        var spin = await _player.Spin(_machine, bet: BetLevel);
        PlayedWith = TestPlayer.Coins(spin.CurrentBetCoins);
        if (isPaid)
        {
            Won = 0;
            Bet = PlayedWith;
            Shown -= Bet;
        }

        Shown += spin.PlayerUpdate.CurrLvReward?.LvUpCoins ?? 0;
        ChooseBet(spin.PlayerUpdate);
        Pushed = Ts.BatchPopListResponse.Parser.ParseFrom(spin.BatchPopList).PopList;
        Next = spin.NextGame;
        _collect = spin.CollectGame;
        _collectWin = TestPlayer.Coins(spin.CollectWin);
        _isFeatureOver = IsFeatureOver(spin.NextGame, RoundsOf(spin));
        Note(spin.CurrGame, spin.BigWinType);
        if (IsRoundOver)
        {
            CloseRound(spin.TotalWin);
        }
    }

    private async Task Collect()
    {
        bool isJackpot = _collect == Gs.EnumCollectGameType.CollectPelloranFastjp;
        var answer = await _player.Collect(_machine);
        if (isJackpot)
        {
            Shown += _collectWin;
            Won += _collectWin;
        }

        Seen.Add(isJackpot ? answer.PelloranExtraInfo.FastjpWinSymbol : $"collect {answer.CurrGame}");
        Note(answer.CurrGame, answer.BigWinType);
        Pushed = Ts.BatchPopListResponse.Parser.ParseFrom(answer.BatchPopList).PopList;
        Next = answer.NextGame;
        _collect = answer.CollectGame;
        _collectWin = 0;
        _isFeatureOver = IsFeatureOver(answer.NextGame, RoundsOf(answer));
        if (IsRoundOver)
        {
            CloseRound(answer.TotalWin);
        }
    }

    private void CloseRound(string total)
    {
        Shown += TestPlayer.Coins(total);
        Won += TestPlayer.Coins(total);
    }

    private void Note(Gs.EnumGameType game, Gs.EnumBigWinType tier)
    {
        Seen.Add(game.ToString());
        Seen.Add(tier.ToString());
    }

    private void ChooseBet(Gs.PlayerUpdInfo update)
    {
        if (update.MachineFeatureBet.Count > 0)
        {
            decimal lowest = TestPlayer.Coins(update.MachineFeatureBet[0]);
            _lowest = (int)update.MapBetValue.Where(bet => bet.Value >= lowest).Min(bet => bet.Key);
        }
    }

    /// <summary>Another feature may come before the last spin's free game is collected, but not before a super free game is; a wheel may, except in G018.</summary>
    private bool IsFeatureOver(Gs.EnumGameType next, Gs.CommonFreeGameInfo? rounds)
    {
        return rounds is { CurrRound: > 0 }
            && rounds.CurrRound == rounds.MaxRound + rounds.ExtraRound
            && (next == Gs.EnumGameType.GameBase
                || (rounds.CurrGame == Gs.EnumGameType.GameSuperfree && (next != Gs.EnumGameType.GameWheel || _machine == 18)));
    }

    /// <summary>The count of free spins, which stands in every machine's own record under the same name.</summary>
    private static Gs.CommonFreeGameInfo? RoundsOf(IMessage reply)
    {
        var record = reply.Descriptor.Oneofs.Single(oneof => oneof.Name == "extra_game_info").Accessor.GetCaseFieldDescriptor(reply);
        return record?.Accessor.GetValue(reply) is IMessage own
            ? own.Descriptor.FindFieldByName("fg_common_info")?.Accessor.GetValue(own) as Gs.CommonFreeGameInfo
            : null;
    }
}
