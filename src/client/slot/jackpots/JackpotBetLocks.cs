namespace Kavora.Client;

/// <summary>Jackpot bars that are locked below a bet level of their own. A press on a locked one raises the bet to that level.</summary>
public partial class JackpotBetLocks : Component, IMachinePart
{
    private readonly ISlotGameManager _hub;
    private readonly IReadOnlyList<int> _levels;
    private readonly JackpotLockBase[] _bars;

    /// <param name="levels">Bet levels from 1, the smallest jackpot first; they hold where the machine's settings name none.</param>
    /// <param name="look">Puts a lock on the bar of an amount, with what a press does; without it a <see cref="BarLock"/>.</param>
    public JackpotBetLocks(
        Node screen,
        ISlotGameManager hub,
        IReadOnlyList<int> levels,
        Func<NumberAnimation_GameJp_UGUI, Action, JackpotLockBase>? look = null)
        : base(new Node(screen, "jackpot-locks"))
    {
        (_hub, _levels) = (hub, levels);
        look ??= (amount, press) => new BarLock(amount, press);
        _bars = [.. hub.gameJpManager!.list_JpNumAni.Select((amount, bar) => look(amount, () => PressBar(bar)))];
    }

    public required AudioSourceCtrl LockSound { get; init; }

    public required AudioSourceCtrl UnlockSound { get; init; }

    private BarBottomGame Bar => _hub.barBottomGame;

    /// <summary>The place of the round's bet in the list of bets.</summary>
    private int RoundIndex => Bar.IndexOfBet(_hub.RoundBet);

    /// <summary>Whether a bar is open with the round's bet. A bet that is not offered any more opens none.</summary>
    public bool IsUnlocked(int bar) => bar < _bars.Length && Bar.m_vecBetRange.IndexOf(_hub.RoundBet) >= SegmentOf(bar);

    public void FollowBet(decimal bet, bool isFirst) => CheckJackpotBarState(RoundIndex, isFirst);

    /// <summary>Shows a place of the bar's bets. Only the two bars next to it say that they have changed.</summary>
    public void CheckJackpotBarState(int iRangeUse, bool bFirst)
    {
        int unlocked = Enumerable.Range(0, _bars.Length).Count(bar => iRangeUse >= SegmentOf(bar));
        foreach (var (i, bar) in _bars.Index())
        {
            bool isLocked = i >= unlocked;
            _hub.gameJpManager!.KeepAtBase(i, isLocked);
            bar.Show(isLocked, i == (isLocked ? unlocked : unlocked - 1), bFirst, (isLocked ? LockSound : UnlockSound).Play);
        }
    }

    /// <summary>Lets the bars stand still on what they pay: open ones all that they have grown to, locked ones their base.</summary>
    public void PauseJpUpdate(RoundData data) =>
        _hub.FreezeJackpots(
            [.. data.vecVoltarisRandJp.Zip(data.vecVoltarisBaseJp).Select((prizes, bar) => IsUnlocked(bar) ? prizes.First : prizes.Second)]);

    public void SetCurrentBet(int iRangeUse) => _hub.RaiseBetTo(iRangeUse);

    /// <summary>Raises the bet to the level that opens a bar, counted from 0.</summary>
    protected void PressBar(int bar)
    {
        if (bar >= 0 && bar < _bars.Length)
        {
            SetCurrentBet(SegmentOf(bar));
        }
    }

    private int SegmentOf(int bar)
    {
        var set = GameData.Instance.GetGameLevelDataManager().CurrentGameLevelData?.listJpUnlockBet ?? [];
        return (bar < set.Count ? set[bar] : _levels[bar]) - 1;
    }
}
