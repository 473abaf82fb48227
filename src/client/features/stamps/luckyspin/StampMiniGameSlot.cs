/*
 * Runs a lucky spin from the press of the button to the collected state of the next one. DataInit
 * opens the game; SlotGameStart locks the buttons, starts the reel and sends the request; Take
 * stores the reply, which lets the reel slow down. When the reel has stopped, SlotInit reads the
 * number of spins again and unlocks. A held button turns on automatic mode, in which
 * OnAutoModeClick starts the next spin after a pause. _spinLock keeps a second spin from starting
 * while one is under way.
 */
using System.Globalization;
using System.Net;
using System.Numerics;
using StampMusic = Kavora.Client.SoundSysStamp.StampMusic;
using StampSound = Kavora.Client.SoundSysStamp.StampSound;

namespace Kavora.Client;

/// <summary>The lucky spin: one reel, whose stop the server chooses. What it wins waits until the player collects it.</summary>
public sealed partial class StampMiniGameSlot
{
    private const float HoldSeconds = 2;

    public float mAutoModeDelay = 2;

    /// <summary>The cells of the reel, kept from the first opening on.</summary>
    private readonly Dictionary<int, Ts.LuckySpinCell> _luckySpinCell = [];
    private bool _isAutoMode;

    /// <summary>The spin button is held.</summary>
    private bool _isSlotSpinClick;
    private float _autoModeDelayTime;
    private StepTask? _autoModeCoroutine;
    private int _spinsLeft;
    /// <summary>
    /// Locked from the start: nothing can spin before SlotInit has seen how many spins there are.
    /// </summary>
    private bool _spinLock = true;
    private bool _responseRecv;

    private static StampSystem Album => GameManager.Instance!.GetStampSystem();

    private static NetworkManager Link => GameManager.Instance!.GetNetworkManager()!;

    private static Ts.LuckySpinStatus Pool => Album.LuckySpinEntryData!.Status;

    /// <summary>Coins wait for the player. A server may leave a zero out.</summary>
    private static bool HasCoins => Pool.Coins is not ("" or "0");

    private static bool HasPrize => Pool.Packs.Count > 0 || HasCoins;

    /// <summary>
    /// Resets what an earlier opening left behind and needs LuckySpinEntryData to be there. The
    /// phase must be READY before SlotInit, which sets the buttons by it, and _itemType must be 0
    /// before SlotItemInit.
    /// </summary>
    public void DataInit()
    {
        _saveStampMiniGameSlotReward.Clear();
        m_MessageEasingScale.Node.Scale = Vector2.One;
        m_RewardEasingScale.Node.Scale = Vector2.Zero;
        m_RewardObj.Active = m_Fx_LuckySpin.Active = false;
        _itemType = 0;
        _isAutoMode = false;
        _isSlotSpinClick = false;
        _isCheckPrizeClose = false;
        _slotPlayType = SLOT_PLAY_TYPE.READY;
        SlotInit();
        if (_luckySpinCell.Count == 0)
        {
            foreach (var cell in Album.LuckySpinEntryData!.Cells)
            {
                _luckySpinCell[_luckySpinCell.Count] = cell;
            }
        }

        SlotItemInit();
        mSoundSysStamp.FadeStop(StampMusic.Stamp_BGM_Main);
        mSoundSysStamp.PlayMusic(StampMusic.LuckySpin_BGM_Main);
    }

    public void OnSpinPonterDownClick() => _isSlotSpinClick = true;

    public void OnSpinPonterUpClick()
    {
        _isSlotSpinClick = false;
        _autoModeDelayTime = 0;
        // After a long press OnFrame has already started a spin and set _isAutoMode, so letting go
        // does not start another.
        if (!_isAutoMode && !_spinLock)
        {
            SlotGameStart();
        }
    }

    /// <summary>
    /// Ends automatic mode but not the spin under way: that one runs to its stop, and the spin
    /// button stays disabled until SlotInit unlocks it. A pending pause before the next spin is
    /// cancelled.
    /// </summary>
    public void OnStopClick()
    {
        _autoModeCoroutine?.Stop();
        _isAutoMode = false;
        m_SpinButton.Node.Active = true;
        m_SpinButton.Interactable = !_spinLock;
        m_StopButton.Node.Active = false;
    }

    public void SlotGameStart()
    {
        mSoundSysStamp.FadeStop(StampMusic.LuckySpin_BGM_Main);
        m_Fx_LuckySpin.Active = false;
        mSoundSysStamp.PlaySound(StampSound.LuckySpin_LSE_Spin);
        if (m_MessageEasingScale.Node.Scale.X != 0)
        {
            m_MessageEasingScale.From(1).To(0, ScaleSeconds);
        }

        _spinLock = true;
        // Has to come before UpdateButtons, which disables closing and prizes when the phase is
        // not READY.
        _slotPlayType = SLOT_PLAY_TYPE.SLOT;
        UpdateButtons();
        // Counts the spin at once, without waiting for the server; Take then puts the server's
        // number in its place.
        ShowSpins(_spinsLeft - 1);
        Run(SlotPlaying());
        SendLuckySpin();
    }

    /// <summary>Ready for the next spin, if there is one.</summary>
    public void SlotInit()
    {
        ShowSpins(Pool.Spins);
        _hint.Says(_spinsLeft > 0 ? "stamps_hold_to_spin" : "stamps_how_lucky");
        _nowSpeed = 0;
        _maxDelayTime = 0;
        _itemEndNum = -1;
        // Automatic mode survives only while spins are left, so the last one ends it and brings
        // the spin button back.
        _isAutoMode &= _spinsLeft > 0;
        m_SpinButton.Node.Active = !_isAutoMode;
        m_StopButton.Node.Active = _isAutoMode;
        _spinLock = _spinsLeft < 1;
        UpdateButtons();
    }

    /// <summary>Stamps of a pack that was opened meanwhile may have brought spins.</summary>
    public void OnSpinsKnown()
    {
        // During a spin SlotInit would set the speed to 0 and lift the lock. The number is not
        // lost, because SlotInit runs again when the reel stops.
        if (m_Obj.Active && _slotPlayType == SLOT_PLAY_TYPE.READY)
        {
            SlotInit();
        }
    }

    public void UpdateButtons()
    {
        m_SpinButton.Interactable = !_spinLock;
        CheckPrizeButtonUpdate();
        m_CloseButton.Interactable = _slotPlayType == SLOT_PLAY_TYPE.READY;
    }

    public void CheckPrizeButtonUpdate() => m_CheckPrizeButton.Interactable = HasPrize && _slotPlayType == SLOT_PLAY_TYPE.READY;

    public void SendLuckySpin()
    {
        // Cleared before sending, so that an earlier reply cannot stop the new spin.
        _responseRecv = false;
        Link.SendInterface(HttpInterfaceInfo.LUCKY_SPIN, null, LuckySpinAckCallBack);
    }

    /// <summary>An error reply ends the connection before it comes here. Without a cell to stop on the reel would turn for ever.</summary>
    public void LuckySpinAckCallBack(RequestResultInfo requestResultInfo)
    {
        if (requestResultInfo.HttpStatusCode == HttpStatusCode.OK && !Destroyed
            && ReplyGuard.ReadCredit(requestResultInfo, Ts.LuckySpinAck.Parser, isUsable: CanStop) is { } reply)
        {
            Take(reply);
        }
    }

    /// <summary>The reply inside its envelope.</summary>
    public void LuckySpinAckCallBack(Ts.Request envelope, byte[] reply)
    {
        World.Log.Info($"{envelope.Command}");
        Take(Ts.LuckySpinAck.Parser.ParseFrom(reply));
    }

    /// <summary>
    /// Does nothing in automatic mode. Waiting prizes are shown first, and _isNextCloseWindow notes
    /// that closing was asked for. Otherwise the node is just hidden, which keeps the cells for the
    /// next opening, and an open album is refreshed.
    /// </summary>
    public void OnSlotGameCloseClick()
    {
        if (_isAutoMode)
        {
            return;
        }

        if (HasPrize)
        {
            ShowPrizes(true);
            _isNextCloseWindow = true;
            return;
        }

        StampKit.PlayBack();
        mSoundSysStamp.FadeStop(StampMusic.LuckySpin_BGM_Main);
        mSoundSysStamp.PlayMusic(StampMusic.Stamp_BGM_Main);
        m_Obj.Active = false;
        if (StampPrefabManager.OpenAlbum is { Destroyed: false } album)
        {
            album.RefreshPage();
            album.RedballInit();
            PageKit.TurnAgain(album.m_MainLobbyObj);
        }
    }

    /// <summary>Holding the button starts automatic spins.</summary>
    protected override void OnFrame()
    {
        if (_spinLock || !_isSlotSpinClick)
        {
            return;
        }

        if (_isAutoMode)
        {
            _isAutoMode = false;
            return;
        }

        if (_autoModeDelayTime < HoldSeconds)
        {
            _autoModeDelayTime += World.Delta;
            return;
        }

        m_SpinButton.Node.Active = false;
        m_StopButton.Node.Active = true;
        _isAutoMode = true;
        _isSlotSpinClick = false;
        _autoModeDelayTime = 0;
        SlotGameStart();
    }

    private void OnSpinPress(bool isDown)
    {
        if (isDown)
        {
            OnSpinPonterDownClick();
        }
        else
        {
            OnSpinPonterUpClick();
        }
    }

    /// <summary>
    /// A reply is usable if it has a status, which Take reads, and if its hit is a cell on this
    /// reel, since ComeInAgain would otherwise never find it.
    /// </summary>
    private bool CanStop(Ts.LuckySpinAck ack) => ack.Status is not null && _luckySpinCell.ContainsKey(ack.Hit);

    private void Take(Ts.LuckySpinAck ack)
    {
        World.Log.Info($"LuckySpinAck: {ack}");
        // Updates the album's data, from which SlotInit takes the number of spins once the reel
        // stands.
        Album.UpdateLuckySpinByLuckySpinAck(ack);
        _hitSeat = ack.Hit;
        ShowSpins(ack.Status.Spins);
        _responseRecv = true;
    }

    private void ShowSpins(int left)
    {
        _spinsLeft = left;
        // Just 1 takes the singular; 0 uses the plural text.
        m_SpinNumText.Says(left == 1 ? "stamps_spin_left" : "stamps_spins_left", left.ToString(CultureInfo.InvariantCulture));
    }

    private IEnumerator<Wait> OnAutoModeClick()
    {
        yield return mAutoModeDelay;
        // Asks again after the pause, because automatic mode may have ended meanwhile.
        if (_isAutoMode)
        {
            SlotGameStart();
        }
    }
}
