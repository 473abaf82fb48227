using Kavora.Host;
using static Kavora.Client.SoundSystemCommon_Slot;

namespace Kavora.Client;

/// <summary>Locks the jackpot bars that the bet does not reach. A press on a locked bar raises the bet. Jackpots count from 0, the smallest.</summary>
public sealed class JackpotLocks
{
    private const float ScalingTime = .2f;
    private const float HintTime = 1;

    private readonly ISlotGameManager _hub;
    private readonly IReadOnlyList<int> _defaults;
    private readonly JackpotBarLock[] _bars;
    private int _open = -1;

    /// <param name="hub">Its jackpot bars are built already.</param>
    /// <param name="defaults">The bets, counted from 1, that open the jackpots where the lobby's settings name none.</param>
    public JackpotLocks(ISlotGameManager hub, params IReadOnlyList<int> defaults)
    {
        (_hub, _defaults) = (hub, defaults);
        _bars = [.. hub.gameJpManager!.list_JpNumAni.Select((amount, jackpot) => new JackpotBarLock(amount, () => SetCurrentBet(Levels[jackpot] - 1)))];
    }

    public required AudioSourceCtrl LockSound { get; init; }

    public required AudioSourceCtrl UnlockSound { get; init; }

    /// <summary>The bars have followed the bet at this place of the list.</summary>
    public Action<int>? Followed { get; set; }

    private BarBottomGame Bar => _hub.barBottomGame;

    private IReadOnlyList<int> Levels =>
        GameData.Instance.GetGameLevelDataManager().CurrentGameLevelData?.listJpUnlockBet is { } set && set.Count >= _bars.Length ? set : _defaults;

    public bool IsOpen(int jackpot) => jackpot < _open;

    /// <summary>Follows the bet of the round; the first time at once. The two bars where open meets locked tell of a change.</summary>
    public void CheckJackpotBarState()
    {
        var bets = Bar.m_vecBetRange;
        int bet = bets.IndexOf(_hub.RoundBet) is >= 0 and var place ? place : Bar.m_iBetRangeUse;
        float time = _open < 0 ? 0 : ScalingTime;
        _open = Levels.Take(_bars.Length).TakeWhile(level => bet + 1 >= level).Count();
        foreach (var (jackpot, bar) in _bars.Index())
        {
            if (IsOpen(jackpot))
            {
                bar.ShowUnlockHint(jackpot == _open - 1, time, HintTime, UnlockSound.Play);
            }
            else
            {
                bar.Needs(Levels[jackpot] <= bets.Count ? bets[Levels[jackpot] - 1] : null);
                bar.ShowLockHint(jackpot == _open, time, HintTime, LockSound.Play);
            }
        }

        Followed?.Invoke(bet);
    }

    /// <summary>The bars stand still on what they pay: open ones all that they have grown to, locked ones their least.</summary>
    public void PauseJpUpdate(IReadOnlyList<string> grown, IReadOnlyList<string> least) =>
        _hub.gameJpManager!.StandAt([.. grown.Zip(least).Select((prizes, jackpot) => IsOpen(jackpot) ? prizes.First : prizes.Second)]);

    private void SetCurrentBet(int bet)
    {
        if (!Bar.m_btnPositive.Interactable || Bar.m_iBetRangeUse >= bet || bet >= Bar.m_vecBetRange.Count)
        {
            return;
        }

        _hub.soundSystemCommon_Slot.Play(SlotCommonAudioSource.SE_Slot_BetButton_01 + bet);
        Bar.Btn_SetBet(bet);
        _hub.gameJpManager!.SetCurrentBet(Bar.GetCurrentBet());
        CheckJackpotBarState();
    }
}
