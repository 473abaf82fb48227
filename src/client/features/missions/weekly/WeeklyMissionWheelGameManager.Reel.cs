using System.Numerics;

namespace Kavora.Client;

/// <summary>How the reel runs. Seats stand under each other; slot k of N rests on seat k, and seat 0 is the line on which it stops.</summary>
public sealed partial class WeeklyMissionWheelGameManager
{
    private const int SlowestSpeed = 8;
    private const int BelowLastSeat = 20;

    public Picture[] m_IconList;

    /// <summary>A label for each picture.</summary>
    public string[] m_IconString;
    public Template<WeeklyMissionWheelGameItem> m_SlotItem;

    /// <summary>Holds the slots. Its origin is the line on which the reel stops.</summary>
    public Node m_SlotTable;

    /// <summary>What each slot moves in a step.</summary>
    public float m_Speed;
    public float m_SpeedMax = 30;
    public int m_ItemRange = 210;
    public float m_SpeedUp = 1;
    public float m_SpeedDown = 2;
    public float m_SpeedTime = .001f;
    public int m_SpeedMaxDelayTime = 1;

    private readonly List<WeeklyMissionWheelGameItem> _slotItemList = [];
    private readonly Dictionary<int, int> _slotSeatList = [];
    private ENUM_SLOT_PLAYING _nowSlotPlaying;
    private bool _isPlaying;
    private int _slotEndSeat;
    private float _speedMaxTime;
    private int _stopNum;

    /// <summary>The slot that is placed next when the reel has stopped.</summary>
    private int _finalSeat;

    /// <summary>The slot that a realignment begins with.</summary>
    private int _remakeNum;
    private bool _isSeatRemake;

    /// <summary>The next slot that goes back to the top realigns the reel.</summary>
    private bool _isReakeReady;

    public enum ENUM_SLOT_PLAYING
    {
        READY = 0,
        START = 1,
        SPEEDMAX = 2,
        SLOWDOWNREADY = 3,
        SLOWDOWN = 4,
        END = 5,
    }

    private int Count => m_IconList.Length;

    private void SlotInit()
    {
        _slotEndSeat = -m_ItemRange * (Count / 2);
        for (int k = 0; k < Count; k++)
        {
            _slotSeatList[k] = k <= Count / 2 ? -k * m_ItemRange : (Count - k) * m_ItemRange;
            var slot = m_SlotItem.Copy(m_SlotTable);
            slot.DataInit(m_IconList[k], m_IconString[k]);
            slot.Node.Name = FormattableString.Invariant($"Item{k}");
            _slotItemList.Add(slot);
            Seat(k, k);
        }
    }

    private IEnumerator<Wait> SlotPlaying()
    {
        while (_isPlaying)
        {
            yield return m_SpeedTime;
            SlotPlayCheck();
            for (int k = 0; k < Count; k++)
            {
                if (_nowSlotPlaying == ENUM_SLOT_PLAYING.END)
                {
                    _finalSeat %= Count;
                    Seat(_finalSeat++, k);
                }
                else
                {
                    ItemMoveCheck(k);
                }
            }

            if (_isSeatRemake)
            {
                RemakeSeat();
                _isSeatRemake = false;
            }
        }
    }

    private void SlotPlayCheck()
    {
        switch (_nowSlotPlaying)
        {
            case ENUM_SLOT_PLAYING.START when m_Speed < m_SpeedMax:
                m_Speed += m_SpeedUp;
                break;
            case ENUM_SLOT_PLAYING.START:
                m_Speed = m_SpeedMax;
                _nowSlotPlaying = ENUM_SLOT_PLAYING.SPEEDMAX;
                break;
            case ENUM_SLOT_PLAYING.SPEEDMAX when _speedMaxTime < m_SpeedMaxDelayTime:
                _speedMaxTime += World.Delta;
                break;
            case ENUM_SLOT_PLAYING.SPEEDMAX:
                _nowSlotPlaying = ENUM_SLOT_PLAYING.SLOWDOWNREADY;
                break;
            case ENUM_SLOT_PLAYING.SLOWDOWN:
                SlowDown();
                break;
            case ENUM_SLOT_PLAYING.END:
                m_Speed = _speedMaxTime = 0;
                _isPlaying = _isSeatRemake = _isReakeReady = false;
                Run(SlotCheck());
                break;
        }
    }

    /// <summary>Stops before the slot would pass the line.</summary>
    private void SlowDown()
    {
        m_Speed = m_Speed > SlowestSpeed ? m_Speed - m_SpeedDown : SlowestSpeed;
        if (HeightOf(_stopNum) - m_Speed < 0)
        {
            m_Speed = 0;
            _nowSlotPlaying = ENUM_SLOT_PLAYING.END;
            _finalSeat = _stopNum;
        }
    }

    private void ItemMoveCheck(int num)
    {
        Put(num, HeightOf(num) - m_Speed);
        if (HeightOf(num) >= _slotEndSeat - BelowLastSeat)
        {
            return;
        }

        Put(num, HeightOf((num + 1) % Count) + m_ItemRange);
        if (_isReakeReady)
        {
            _isSeatRemake = true;
            _isReakeReady = false;
            _remakeNum = num;
        }

        if (_nowSlotPlaying == ENUM_SLOT_PLAYING.SLOWDOWNREADY && num == _stopNum)
        {
            _finalSeat = num;
            _isReakeReady = true;
            _nowSlotPlaying = ENUM_SLOT_PLAYING.SLOWDOWN;
        }
    }

    /// <summary>The slot that has just gone back takes the highest seat, the others follow below it at exact distances.</summary>
    private void RemakeSeat()
    {
        for (int i = 0; i < Count; i++)
        {
            Seat((_remakeNum + i) % Count, (Count / 2 + 1 + i) % Count);
        }
    }

    private float HeightOf(int slot) => _slotItemList[slot].Node.LocalPosition.Y;

    private void Seat(int slot, int seat) => Put(slot, _slotSeatList[seat]);

    private void Put(int slot, float height) => _slotItemList[slot].Node.LocalPosition = new Vector2(0, height);
}
