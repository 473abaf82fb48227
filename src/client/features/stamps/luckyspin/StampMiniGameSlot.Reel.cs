using System.Numerics;
using StampSound = Kavora.Client.SoundSysStamp.StampSound;

namespace Kavora.Client;

/// <summary>The reel: three cells that go round, the lowest of which carries the others.</summary>
public sealed partial class StampMiniGameSlot
{
    public float mAcceleration = 1;
    public float m_SpeedMax = 40;
    public float m_SlowDownSpeedMax = 10;
    public float mDeacceleration = 1;
    public float mPersist = 3;
    public float mPersistDelta = .03f;

    /// <summary>Seconds a step, which is one frame.</summary>
    public float m_Speed = .001f;

    /// <summary>From one cell to the next.</summary>
    public float m_Range = 185;

    /// <summary>A cell below this height comes in again at the top.</summary>
    public float m_ChangeSeat = -280;

    private SLOT_PLAY_TYPE m_SlotPlayType;
    private int m_HitSeat;
    private float m_NowSpeed;
    private float m_MaxDelayTime;

    /// <summary>Names the lowest view: 0 the last one, 2 the first.</summary>
    private int m_ItemType;

    /// <summary>The cell that came in last.</summary>
    private int m_LuckySpinCellNum;

    /// <summary>The view that shows what was hit; none before it comes in.</summary>
    private int m_ItemEndNum = -1;

    public enum SLOT_PLAY_TYPE
    {
        READY,
        SLOT,
        MAX,
        SLOWDOWN,
        END,
    }

    private int Lowest => m_StampSlotItem.Length - 1 - m_ItemType;

    public void SlotItemInit()
    {
        if (m_StampSlotItem.Length != 3 || m_LuckySpinCell.Count == 0)
        {
            return;
        }

        m_LuckySpinCellNum = m_LuckySpinCell.Count - 1;
        for (int i = 0; i < m_StampSlotItem.Length; i++)
        {
            Show(i, (m_LuckySpinCellNum + i) % m_LuckySpinCell.Count);
            Put(i, (1 - i) * m_Range);
        }
    }

    public void SlotPlayTypeCheck()
    {
        switch (m_SlotPlayType)
        {
            case SLOT_PLAY_TYPE.READY:
                m_NowSpeed = 0;
                break;
            case SLOT_PLAY_TYPE.SLOT when m_NowSpeed < m_SpeedMax:
                m_NowSpeed += mAcceleration;
                break;
            case SLOT_PLAY_TYPE.SLOT:
                m_NowSpeed = m_SpeedMax;
                m_SlotPlayType = SLOT_PLAY_TYPE.MAX;
                break;
            case SLOT_PLAY_TYPE.MAX when m_MaxDelayTime < mPersist:
                m_MaxDelayTime += mPersistDelta;
                break;
            case SLOT_PLAY_TYPE.MAX when mResponseRecv:
                mResponseRecv = false;
                m_SlotPlayType = SLOT_PLAY_TYPE.SLOWDOWN;
                break;
            case SLOT_PLAY_TYPE.SLOWDOWN:
                m_NowSpeed = m_NowSpeed > m_SlowDownSpeedMax ? m_NowSpeed - mDeacceleration : m_SlowDownSpeedMax;
                break;
            case SLOT_PLAY_TYPE.END:
                m_SlotPlayType = SLOT_PLAY_TYPE.READY;
                SlotInit();
                if (m_IsAutoMode)
                {
                    mAutoModeCoroutine = Run(OnAutoModeClick());
                }

                break;
        }
    }

    public void SlotMoveCheck()
    {
        for (int i = 0; i < m_StampSlotItem.Length; i++)
        {
            if (Height(i) - m_NowSpeed < m_ChangeSeat)
            {
                ComeInAgain(i);
            }
        }

        Stack(Height(Lowest) - m_NowSpeed);
        if (m_SlotPlayType == SLOT_PLAY_TYPE.SLOWDOWN && m_ItemEndNum >= 0 && Height(m_ItemEndNum) < 0)
        {
            m_SlotPlayType = SLOT_PLAY_TYPE.END;
            mSoundSysStamp.StopSound(StampSound.LuckySpin_LSE_Spin);
            m_Fx_LuckySpin.Active = true;
            mSoundSysStamp.PlaySound(StampSound.LuckySpin_LSE_Reward);
            Stack(-m_Range);
        }
    }

    private IEnumerator<Wait> SlotPlaying()
    {
        while (true)
        {
            yield return m_Speed;
            SlotPlayTypeCheck();
            if (m_SlotPlayType == SLOT_PLAY_TYPE.READY)
            {
                yield break;
            }

            SlotMoveCheck();
        }
    }

    private float Height(int view) => m_StampSlotItem[view].Node.LocalPosition.Y;

    private void Put(int view, float height) => m_StampSlotItem[view].Node.LocalPosition = new Vector2(0, height);

    private bool Show(int view, int cell) => m_StampSlotItem[view].DataInit(cell, m_LuckySpinCell[cell]);

    /// <summary>The view above it is now the lowest.</summary>
    private void ComeInAgain(int view)
    {
        m_LuckySpinCellNum = (m_LuckySpinCellNum + m_LuckySpinCell.Count - 1) % m_LuckySpinCell.Count;
        m_ItemType = m_StampSlotItem.Length - 1 - Above(view);
        if (m_SlotPlayType == SLOT_PLAY_TYPE.SLOWDOWN && m_LuckySpinCellNum == m_HitSeat)
        {
            m_ItemEndNum = view;
        }

        Show(view, m_LuckySpinCellNum);
    }

    private int Above(int view) => (view + m_StampSlotItem.Length - 1) % m_StampSlotItem.Length;

    private void Stack(float height)
    {
        int view = Lowest;
        for (int i = 0; i < m_StampSlotItem.Length; i++)
        {
            Put(view, height + i * m_Range);
            view = Above(view);
        }
    }
}
