/*
 * Turns the three views of the reel step by step and brings them to rest on the cell that the
 * server named. SlotPlaying is the loop: each step lets SlotPlayTypeCheck set speed and phase,
 * then SlotMoveCheck shift the views. The phases run READY, SLOT, MAX, SLOWDOWN, END and back to
 * READY. MAX waits for _responseRecv, and SLOWDOWN waits until the cell of _hitSeat has come in at
 * the top and sunk to the middle. SlotItemInit must have filled the views before a spin starts.
 */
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
    /// <summary>
    /// Compared with a sum that grows by mPersistDelta a step, not with real seconds: 3 / .03 gives
    /// about 100 steps at full speed.
    /// </summary>
    public float mPersist = 3;
    public float mPersistDelta = .03f;

    /// <summary>Seconds a step, which is one frame.</summary>
    public float m_Speed = .001f;

    /// <summary>From one cell to the next.</summary>
    public float m_Range = 185;

    /// <summary>A cell below this height comes in again at the top.</summary>
    public float m_ChangeSeat = -280;

    private SLOT_PLAY_TYPE _slotPlayType;
    private int _hitSeat;
    private float _nowSpeed;
    private float _maxDelayTime;

    /// <summary>Names the lowest view: 0 the last one, 2 the first.</summary>
    private int _itemType;

    /// <summary>The cell that came in last.</summary>
    private int _luckySpinCellNum;

    /// <summary>The view that shows what was hit; none before it comes in.</summary>
    private int _itemEndNum = -1;

    public enum SLOT_PLAY_TYPE
    {
        READY,
        SLOT,
        MAX,
        SLOWDOWN,
        END,
    }

    /// <summary>
    /// With three views, _itemType 0 gives view 2, 1 gives view 1 and 2 gives view 0.
    /// </summary>
    private int Lowest => m_StampSlotItem.Length - 1 - _itemType;

    /// <summary>
    /// Lays out the reel at rest. With ten cells, views 0, 1 and 2 show cells 9, 0 and 1 at heights
    /// 185, 0 and -185. View 2 is then the lowest, so _itemType has to be 0 beforehand. Without
    /// cells, or with another number of views, nothing is changed.
    /// </summary>
    public void SlotItemInit()
    {
        if (m_StampSlotItem.Length != 3 || _luckySpinCell.Count == 0)
        {
            return;
        }

        _luckySpinCellNum = _luckySpinCell.Count - 1;
        for (int i = 0; i < m_StampSlotItem.Length; i++)
        {
            Show(i, (_luckySpinCellNum + i) % _luckySpinCell.Count);
            Put(i, (1 - i) * m_Range);
        }
    }

    /// <summary>
    /// Moves the phase on by at most one a step. From rest the speed needs 40 steps to reach 40,
    /// and slowing down to 10 takes 30 more.
    /// </summary>
    public void SlotPlayTypeCheck()
    {
        switch (_slotPlayType)
        {
            case SLOT_PLAY_TYPE.READY:
                _nowSpeed = 0;
                break;
            case SLOT_PLAY_TYPE.SLOT when _nowSpeed < m_SpeedMax:
                _nowSpeed += mAcceleration;
                break;
            case SLOT_PLAY_TYPE.SLOT:
                _nowSpeed = m_SpeedMax;
                _slotPlayType = SLOT_PLAY_TYPE.MAX;
                break;
            case SLOT_PLAY_TYPE.MAX when _maxDelayTime < mPersist:
                _maxDelayTime += mPersistDelta;
                break;
            // Until the reply is in, no case matches here and the reel keeps its full speed. The
            // flag is used up so that it counts for one spin.
            case SLOT_PLAY_TYPE.MAX when _responseRecv:
                _responseRecv = false;
                _slotPlayType = SLOT_PLAY_TYPE.SLOWDOWN;
                break;
            case SLOT_PLAY_TYPE.SLOWDOWN:
                _nowSpeed = _nowSpeed > m_SlowDownSpeedMax ? _nowSpeed - mDeacceleration : m_SlowDownSpeedMax;
                break;
            case SLOT_PLAY_TYPE.END:
                // READY has to be set before SlotInit, because UpdateButtons enables closing and
                // prizes by it.
                _slotPlayType = SLOT_PLAY_TYPE.READY;
                SlotInit();
                if (_isAutoMode)
                {
                    _autoModeCoroutine = Run(OnAutoModeClick());
                }

                break;
        }
    }

    /// <summary>
    /// Tests the old heights first, then places the whole stack from the lowest view, so the
    /// distances stay exact. At speed 40 a lowest view at -250 would reach -290 and goes to the
    /// top; the one above it, at -65, becomes the lowest and is put at -105.
    /// </summary>
    public void SlotMoveCheck()
    {
        for (int i = 0; i < m_StampSlotItem.Length; i++)
        {
            if (Height(i) - _nowSpeed < m_ChangeSeat)
            {
                ComeInAgain(i);
            }
        }

        Stack(Height(Lowest) - _nowSpeed);
        // Once the hit view sinks below 0 it is the middle one, so stacking from -m_Range sets it
        // exactly on height 0.
        if (_slotPlayType == SLOT_PLAY_TYPE.SLOWDOWN && _itemEndNum >= 0 && Height(_itemEndNum) < 0)
        {
            _slotPlayType = SLOT_PLAY_TYPE.END;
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
            // Leaves before another move, so the cells stay where the stop has put them.
            if (_slotPlayType == SLOT_PLAY_TYPE.READY)
            {
                yield break;
            }

            SlotMoveCheck();
        }
    }

    private float Height(int view) => m_StampSlotItem[view].Node.LocalPosition.Y;

    private void Put(int view, float height) => m_StampSlotItem[view].Node.LocalPosition = new Vector2(0, height);

    private bool Show(int view, int cell) => m_StampSlotItem[view].DataInit(cell, _luckySpinCell[cell]);

    /// <summary>Brings a view in again at the top. The view above it is now the lowest.</summary>
    private void ComeInAgain(int view)
    {
        // Counts down and wraps: of ten cells, 9 is followed by 8, and 0 by 9.
        _luckySpinCellNum = (_luckySpinCellNum + _luckySpinCell.Count - 1) % _luckySpinCell.Count;
        _itemType = m_StampSlotItem.Length - 1 - Above(view);
        // The hit cell may pass many times at full speed; it counts when it comes in during
        // SLOWDOWN, so it can still sink to the middle.
        if (_slotPlayType == SLOT_PLAY_TYPE.SLOWDOWN && _luckySpinCellNum == _hitSeat)
        {
            _itemEndNum = view;
        }

        Show(view, _luckySpinCellNum);
    }

    /// <summary>
    /// View 2 has view 1 above it, view 1 has view 0, and view 0 has view 2, which closes the ring.
    /// </summary>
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
