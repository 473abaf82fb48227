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

    /// <summary>Kept from the first opening on.</summary>
    private readonly Dictionary<int, Ts.LuckySpinCell> m_LuckySpinCell = [];
    private bool m_IsAutoMode;

    /// <summary>The spin button is held.</summary>
    private bool m_IsSlotSpinClick;
    private float m_AutoModeDelayTime;
    private StepTask? mAutoModeCoroutine;
    private int mSpinsLeft;
    private bool mSpinLock = true;
    private bool mResponseRecv;

    private static StampSystem Album => GameManager.Instance!.GetStampSystem();

    private static NetworkManager Link => GameManager.Instance!.GetNetworkManager()!;

    private static Ts.LuckySpinStatus Pool => Album.LuckySpinEntryData!.Status;

    private static bool HasPrize => Pool.Packs.Count > 0 || Pool.Coins != "0";

    public void DataInit()
    {
        ShowSpins(Pool.Spins);
        _hint.Says(mSpinsLeft > 0 ? "stamps_hold_to_spin" : "stamps_how_lucky");
        m_SaveStampMiniGameSlotReward.Clear();
        m_MessageEasingScale.Node.Scale = Vector2.One;
        m_RewardEasingScale.Node.Scale = Vector2.Zero;
        m_RewardObj.Active = false;
        m_ItemType = 0;
        m_IsAutoMode = false;
        m_IsSlotSpinClick = false;
        m_IsCheckPrizeClose = false;
        m_SlotPlayType = SLOT_PLAY_TYPE.READY;
        SlotInit();
        if (m_LuckySpinCell.Count == 0)
        {
            foreach (var cell in Album.LuckySpinEntryData!.Cells)
            {
                m_LuckySpinCell[m_LuckySpinCell.Count] = cell;
            }
        }

        SlotItemInit();
        mSoundSysStamp.FadeStop(StampMusic.Stamp_BGM_Main);
        mSoundSysStamp.PlayMusic(StampMusic.LuckySpin_BGM_Main);
    }

    public void OnSpinPonterDownClick() => m_IsSlotSpinClick = true;

    public void OnSpinPonterUpClick()
    {
        m_IsSlotSpinClick = false;
        m_AutoModeDelayTime = 0;
        if (!m_IsAutoMode && !mSpinLock)
        {
            SlotGameStart();
        }
    }

    public void OnStopClick()
    {
        mAutoModeCoroutine?.Stop();
        m_IsAutoMode = false;
        m_SpinButton.Node.Active = true;
        m_SpinButton.Interactable = !mSpinLock;
        m_StopButton.Node.Active = false;
    }

    public void SlotGameStart()
    {
        mSoundSysStamp.FadeStop(StampMusic.LuckySpin_BGM_Main);
        m_Fx_LuckySpin.Active = false;
        mSoundSysStamp.PlaySound(StampSound.LuckySpin_LSE_Spin);
        if (m_MessageEasingScale.Node.Scale.X != 0)
        {
            m_MessageEasingScale.SetInformation(0, ScaleSeconds, Vector3.One, Vector3.UnitZ, true, false);
        }

        mSpinLock = true;
        m_SlotPlayType = SLOT_PLAY_TYPE.SLOT;
        UpdateButtons();
        ShowSpins(mSpinsLeft - 1);
        Run(SlotPlaying());
        SendLuckySpin();
    }

    /// <summary>Ready for the next spin, if there is one.</summary>
    public void SlotInit()
    {
        m_NowSpeed = 0;
        m_MaxDelayTime = 0;
        m_ItemEndNum = -1;
        m_IsAutoMode &= mSpinsLeft > 0;
        m_SpinButton.Node.Active = !m_IsAutoMode;
        m_StopButton.Node.Active = m_IsAutoMode;
        mSpinLock = mSpinsLeft < 1;
        UpdateButtons();
    }

    public void UpdateButtons()
    {
        m_SpinButton.Interactable = !mSpinLock;
        CheckPrizeButtonUpdate();
        m_CloseButton.Interactable = m_SlotPlayType == SLOT_PLAY_TYPE.READY;
    }

    public void CheckPrizeButtonUpdate() => m_CheckPrizeButton.Interactable = HasPrize && m_SlotPlayType == SLOT_PLAY_TYPE.READY;

    public void SendLuckySpin()
    {
        mResponseRecv = false;
        Link.SendInterface(HttpInterfaceInfo.LUCKY_SPIN, null, LuckySpinAckCallBack);
    }

    /// <summary>An error reply ends the connection before it comes here.</summary>
    public void LuckySpinAckCallBack(RequestResultInfo requestResultInfo)
    {
        if (requestResultInfo.HttpStatusCode == HttpStatusCode.OK && !Destroyed && ReplyGuard.ReadCredit(requestResultInfo, Ts.LuckySpinAck.Parser) is { } reply)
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

    public void OnSlotGameCloseClick()
    {
        if (m_IsAutoMode)
        {
            return;
        }

        if (HasPrize)
        {
            ShowPrizes(true);
            m_IsNextCloseWinodw = true;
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
        }
    }

    /// <summary>Holding the button starts automatic spins.</summary>
    protected override void OnFrame()
    {
        if (mSpinLock || !m_IsSlotSpinClick)
        {
            return;
        }

        if (m_IsAutoMode)
        {
            m_IsAutoMode = false;
            return;
        }

        if (m_AutoModeDelayTime < HoldSeconds)
        {
            m_AutoModeDelayTime += World.Delta;
            return;
        }

        m_SpinButton.Node.Active = false;
        m_StopButton.Node.Active = true;
        m_IsAutoMode = true;
        m_IsSlotSpinClick = false;
        m_AutoModeDelayTime = 0;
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

    private void Take(Ts.LuckySpinAck ack)
    {
        World.Log.Info($"LuckySpinAck: {ack}");
        Album.UpdateLuckySpinByLuckySpinAck(ack);
        m_HitSeat = ack.Hit;
        ShowSpins(ack.Status.Spins);
        mResponseRecv = true;
    }

    private void ShowSpins(int left)
    {
        mSpinsLeft = left;
        m_SpinNumText.Says("stamps_spins_left", left.ToString(CultureInfo.InvariantCulture));
    }

    private IEnumerator<Wait> OnAutoModeClick()
    {
        yield return mAutoModeDelay;
        if (m_IsAutoMode)
        {
            SlotGameStart();
        }
    }
}
