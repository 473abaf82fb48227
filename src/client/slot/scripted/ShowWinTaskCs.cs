/*
 * Runs one win display from Start to completion, with sounds that can be paused. Start takes the
 * type given by SetShowWinType or lets Choose weigh the amounts. A big win goes through
 * ShowBigWin, RollRest and Complete, the other two through RollWithSound, EndRoll and Complete.
 * Callbacks handed to the win effect and the bar are wrapped by Unless, so that Abort can cut them
 * off through the shared _isAbort flag. The type and any custom amounts have to be set before
 * Start and stay in force for later runs.
 */
using static Kavora.Client.SoundSystemCommon_Slot;

namespace Kavora.Client;

/// <summary>
/// Shows a round's win as one task: the overlay of a big win and then a short count on the bar, or a count on the bar alone.
/// </summary>
public class ShowWinTaskCs(ISlotGameManager slotGameManager, SoundSource? winningLowAudio, SoundSource? winningLowStopAudio)
    : BaseListenableCs, ITaskCs, IPauseSystemListener
{
    /// <summary>
    /// Given to the bar for the count after a big win, where RollWithSound gives -1.
    /// </summary>
    private const float ShortRoll = .5f;

    private readonly ISlotGameManager _slotGameManager = slotGameManager;
    private readonly SoundSource? _winningLowAudio = winningLowAudio;
    private readonly SoundSource? _winningLowStopAudio = winningLowStopAudio;
    private readonly GamePauseSystem.ActType _pauseLevel = GamePauseSystem.ActType.LowLevel;
    private EnumShowWinType _showWinType;
    private decimal _initialMoney;
    private decimal _finalMoney;
    private bool _isCustomInitialMoney;
    private bool _isCustomFinalMoney;
    private bool _isAbort;
    private bool _isWinningLowAudioPlaying;
    private bool _isWinningLowStopAudioPlaying;
    private bool _isBigWinAudioPlaying;

    /// <summary>Where the count begins: unless it is given, at what the bar shows at this moment.</summary>
    public decimal StartMoney => _isCustomInitialMoney ? _initialMoney : _initialMoney = Bar.GetBotBarCurrentMoney();

    /// <summary>Where the count ends: unless it is given, at the round's total at this moment.</summary>
    public decimal EndMoney => _isCustomFinalMoney ? _finalMoney : _finalMoney = Data.decTotalWinNum;

    /// <summary>
    /// Reads both ends anew at each access, so with no given start it shrinks while the bar counts
    /// up.
    /// </summary>
    public decimal GainMoney => EndMoney - StartMoney;

    public bool IsMoneyAlreadyEqual => EndMoney == StartMoney;

    public bool IsBigWin => Data.bigWinType != Gs.EnumBigWinType.BigwinNone;

    /// <summary>
    /// The limit itself counts as red: with a bet of 10 and a rate of 5, a gain of 50 is red and 49
    /// is not.
    /// </summary>
    public bool IsRedRolling => GainMoney >= Data.decCurrentBetCoins * _slotGameManager.winEffectManager.m_dWinRate_Small;

    public bool IsWhiteRolling => GainMoney > 0;

    private BarBottomGame Bar => _slotGameManager.barBottomGame;

    private ISlotGameData Data => _slotGameManager.slotGameData;

    public void SetShowWinType(EnumShowWinType showWinType) => _showWinType = showWinType;

    public void SetInitialMoney(decimal money)
    {
        _initialMoney = money;
        // This flag, not the amount, marks the start as given, so 0 can be given too.
        _isCustomInitialMoney = true;
    }

    public void SetInitialMoneyZero() => SetInitialMoney(0);

    public void SetFinalMoney(decimal money)
    {
        _finalMoney = money;
        _isCustomFinalMoney = true;
    }

    public void Start()
    {
        // Has to precede the switch, whose default case completes at once; set afterwards, it
        // would undo that completion.
        SetIncomplete();
        GamePauseSystem.RegisterListener(this);
        _isAbort = false;
        // A given type skips Choose and with it the test for equal amounts.
        switch (_showWinType == EnumShowWinType.None ? Choose() : _showWinType)
        {
            case EnumShowWinType.BigWin:
                ShowBigWin();
                break;
            case EnumShowWinType.RedRolling:
                RollWithSound(true);
                break;
            case EnumShowWinType.WhiteRolling:
                RollWithSound(false);
                break;
            default:
                Complete();
                break;
        }
    }

    /// <summary>The task never completes. What it shows runs on in silence.</summary>
    public void Abort()
    {
        // Callbacks already handed out read this flag when they fire, so neither the remaining
        // count nor Complete follows.
        _isAbort = true;
        GamePauseSystem.UnregisterListener(this);
        Stop(_winningLowAudio);
        Stop(_winningLowStopAudio);
        _isWinningLowAudioPlaying = _isWinningLowStopAudioPlaying = false;
        // Goes straight to StopBigWinAudio, so the closing sound of EndBigWinAudio is not played.
        if (_isBigWinAudioPlaying)
        {
            StopBigWinAudio();
        }
    }

    public GamePauseSystem.ActType GetPauseLevel() => _pauseLevel;

    public void Pause()
    {
        foreach (var audio in new[] { _winningLowAudio, _winningLowStopAudio })
        {
            if (audio.Exists())
            {
                audio.Pause();
            }
        }
    }

    public void Resume()
    {
        // Pause halts both sources whatever the flags say; the flags here keep a source that this
        // task has not started from being resumed.
        if (_isWinningLowAudioPlaying && _winningLowAudio.Exists())
        {
            _winningLowAudio.UnPause();
        }

        if (_isWinningLowStopAudioPlaying && _winningLowStopAudio.Exists())
        {
            _winningLowStopAudio.UnPause();
        }
    }

    private static void Play(SoundSource? audio)
    {
        if (audio.Exists())
        {
            audio.Play();
        }
    }

    private static void Stop(SoundSource? audio)
    {
        if (audio.Exists())
        {
            audio.Stop();
        }
    }

    private EnumShowWinType Choose()
    {
        // Asked before the big win, so equal amounts show nothing even if the round has a big win
        // type.
        if (IsMoneyAlreadyEqual)
        {
            return EnumShowWinType.None;
        }

        // The order matters: a positive gain that is large enough for red also passes
        // IsWhiteRolling.
        return IsBigWin ? EnumShowWinType.BigWin
            : IsRedRolling ? EnumShowWinType.RedRolling
            : IsWhiteRolling ? EnumShowWinType.WhiteRolling
            : EnumShowWinType.None;
    }

    private void ShowBigWin()
    {
        // The first callback ends the big win sound, the second starts the short count, and the
        // task completes when that count does.
        _slotGameManager.winEffectManager.ShowWinEffect(Data.bigWinType, Data.decBigWinTypeWin, Unless(EndBigWinAudio), Unless(RollRest));
        _slotGameManager.soundSystemCommon_Slot.Play(SlotCommonAudioSource.LSE_Slot_BigWin);
        _isBigWinAudioPlaying = true;
    }

    private void EndBigWinAudio()
    {
        _slotGameManager.soundSystemCommon_Slot.Play(SlotCommonAudioSource.SE_Slot_BigWinStop);
        StopBigWinAudio();
    }

    private void StopBigWinAudio()
    {
        _slotGameManager.soundSystemCommon_Slot.Stop(SlotCommonAudioSource.LSE_Slot_BigWin);
        _isBigWinAudioPlaying = false;
    }

    /// <summary>
    /// Reads the amounts when the effect calls back, not at Start, so without a given start the
    /// count begins at what the bar shows by then.
    /// </summary>
    private void RollRest() => Bar.RollBotBarMoney(StartMoney, EndMoney, bBig: false, ShortRoll, Unless(Complete), bOpenRollImmediatelyBtn: false);

    private void RollWithSound(bool isBig)
    {
        Bar.RollBotBarMoney(StartMoney, EndMoney, isBig, -1, Unless(EndRoll), true);
        Play(_winningLowAudio);
        _isWinningLowAudioPlaying = true;
    }

    /// <summary>
    /// Swaps the counting sound for the closing one and completes right away, without waiting for
    /// the closing sound to end.
    /// </summary>
    private void EndRoll()
    {
        Stop(_winningLowAudio);
        _isWinningLowAudioPlaying = false;
        Play(_winningLowStopAudio);
        _isWinningLowStopAudioPlaying = true;
        Complete();
    }

    private void Complete()
    {
        // Done before the listeners are told: one that starts the task again would otherwise lose
        // its new registration.
        GamePauseSystem.UnregisterListener(this);
        InvokeOnComplete();
    }

    /// <summary>
    /// The flag is tested when the callback fires, not when it is wrapped, so an Abort in between
    /// still takes effect.
    /// </summary>
    private Action Unless(Action step) => () =>
    {
        if (!_isAbort)
        {
            step();
        }
    };
}
