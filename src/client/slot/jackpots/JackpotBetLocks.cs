using static Kavora.Client.SoundSystemCommon_Slot;

namespace Kavora.Client;

/// <summary>Jackpot bars that are locked below a bet level of their own. A press on a locked one raises the bet to that level.</summary>
public class JackpotBetLocks : Component
{
    private const int LastNote = SlotCommonAudioSource.SE_Slot_BetButton_25 - SlotCommonAudioSource.SE_Slot_BetButton_01;

    private readonly ISlotGameManager _hub;
    private readonly IReadOnlyList<int> _levels;
    private readonly BarLock[] _bars;

    /// <param name="levels">Bet levels from 1, the smallest jackpot first; they hold where the machine's settings name none.</param>
    public JackpotBetLocks(Node screen, ISlotGameManager hub, IReadOnlyList<int> levels)
        : base(new Node(screen, "jackpot-locks"))
    {
        (_hub, _levels) = (hub, levels);
        _bars = [.. hub.gameJpManager!.list_JpNumAni.Select((amount, bar) => new BarLock(amount, () => SetCurrentBet(SegmentOf(bar))))];
    }

    public required AudioSourceCtrl LockSound { get; init; }

    public required AudioSourceCtrl UnlockSound { get; init; }

    /// <summary>The bet was raised from here.</summary>
    public required Action Raised { get; init; }

    private BarBottomGame Bar => _hub.barBottomGame;

    /// <summary>The place of the round's bet in the list of bets.</summary>
    private int RoundIndex => Bar.m_vecBetRange.IndexOf(_hub.RoundBet) is >= 0 and var index ? index : Bar.m_iBetRangeUse;

    public bool IsUnlocked(int bar) => RoundIndex >= SegmentOf(bar);

    /// <summary>Follows the round's bet. Only the two bars next to it say that they have changed.</summary>
    public void CheckJackpotBarState(bool bFirst)
    {
        int unlocked = Enumerable.Range(0, _bars.Length).Count(IsUnlocked);
        foreach (var (i, bar) in _bars.Index())
        {
            bool isLocked = i >= unlocked;
            bar.Show(isLocked, i == (isLocked ? unlocked : unlocked - 1), bFirst, (isLocked ? LockSound : UnlockSound).Play);
        }
    }

    /// <summary>The bars stand still on what they pay: open ones all that they have grown to, locked ones their base.</summary>
    public void PauseJpUpdate(RoundData data) =>
        _hub.gameJpManager!.StandAt([.. data.vecVoltarisRandJp.Zip(data.vecVoltarisBaseJp).Select((prizes, bar) => IsUnlocked(bar) ? prizes.First : prizes.Second)]);

    /// <summary>Never lowers the bet, and changes none while the bet buttons cannot.</summary>
    public void SetCurrentBet(int iRangeUse)
    {
        if (!Bar.m_btnPositive.Interactable || Bar.m_iBetRangeUse >= iRangeUse || iRangeUse >= Bar.m_vecBetRange.Count)
        {
            return;
        }

        _hub.soundSystemCommon_Slot.Play(SlotCommonAudioSource.SE_Slot_BetButton_01 + Math.Min(iRangeUse, LastNote));
        Bar.Btn_SetBet(iRangeUse);
        _hub.gameJpManager!.SetCurrentBet(Bar.GetCurrentBet());
        Raised();
    }

    private int SegmentOf(int bar)
    {
        var set = GameData.Instance.GetGameLevelDataManager().CurrentGameLevelData?.listJpUnlockBet ?? [];
        return (bar < set.Count ? set[bar] : _levels[bar]) - 1;
    }
}
