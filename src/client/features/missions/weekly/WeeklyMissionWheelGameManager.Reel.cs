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

    /// <summary>Its origin is the line.</summary>
    public Node m_SlotTable;

    /// <summary>What each slot moves in a step.</summary>
    public float m_Speed;
    public float m_SpeedMax = 30;
    public int m_ItemRange = 210;
    public float m_SpeedUp = 1;
    public float m_SpeedDown = 2;
    public float m_SpeedTime = .001f;
    public int m_SpeedMaxDelayTime = 1;

    private readonly List<WeeklyMissionWheelGameItem> m_SlotItemList = [];
    private readonly Dictionary<int, int> m_SlotSeatList = [];
    private ENUM_SLOT_PLAYING m_NowSlotPlaying;
    private bool m_IsPlaying;
    private int m_SlotEndSeat;
    private float m_SpeedMaxTime;
    private int m_StopNum;

    /// <summary>The slot that is placed next when the reel has stopped.</summary>
    private int m_FinallSeat;

    /// <summary>The slot that a realignment begins with.</summary>
    private int m_RemakeNum;
    private bool m_IsSeatRemake;

    /// <summary>The next slot that goes back to the top realigns the reel.</summary>
    private bool m_IsReakeReady;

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
        m_SlotEndSeat = -m_ItemRange * (Count / 2);
        for (int k = 0; k < Count; k++)
        {
            m_SlotSeatList[k] = k <= Count / 2 ? -k * m_ItemRange : (Count - k) * m_ItemRange;
            var slot = m_SlotItem.Copy(m_SlotTable);
            slot.DataInit(m_IconList[k], m_IconString[k]);
            slot.Node.Name = FormattableString.Invariant($"Item{k}");
            m_SlotItemList.Add(slot);
            Seat(k, k);
        }
    }

    private IEnumerator<Wait> SlotPlaying()
    {
        while (m_IsPlaying)
        {
            yield return m_SpeedTime;
            SlotPlayCheck();
            for (int k = 0; k < Count; k++)
            {
                if (m_NowSlotPlaying == ENUM_SLOT_PLAYING.END)
                {
                    m_FinallSeat %= Count;
                    Seat(m_FinallSeat++, k);
                }
                else
                {
                    ItemMoveCheck(k);
                }
            }

            if (m_IsSeatRemake)
            {
                RemakeSeat();
                m_IsSeatRemake = false;
            }
        }
    }

    private void SlotPlayCheck()
    {
        switch (m_NowSlotPlaying)
        {
            case ENUM_SLOT_PLAYING.START when m_Speed < m_SpeedMax:
                m_Speed += m_SpeedUp;
                break;
            case ENUM_SLOT_PLAYING.START:
                m_Speed = m_SpeedMax;
                m_NowSlotPlaying = ENUM_SLOT_PLAYING.SPEEDMAX;
                break;
            case ENUM_SLOT_PLAYING.SPEEDMAX when m_SpeedMaxTime < m_SpeedMaxDelayTime:
                m_SpeedMaxTime += World.Delta;
                break;
            case ENUM_SLOT_PLAYING.SPEEDMAX:
                m_NowSlotPlaying = ENUM_SLOT_PLAYING.SLOWDOWNREADY;
                break;
            case ENUM_SLOT_PLAYING.SLOWDOWN:
                SlowDown();
                break;
            case ENUM_SLOT_PLAYING.END:
                m_Speed = m_SpeedMaxTime = 0;
                m_IsPlaying = m_IsSeatRemake = m_IsReakeReady = false;
                Run(SlotCheck());
                break;
        }
    }

    /// <summary>Stops before the slot would pass the line.</summary>
    private void SlowDown()
    {
        m_Speed = m_Speed > SlowestSpeed ? m_Speed - m_SpeedDown : SlowestSpeed;
        if (HeightOf(m_StopNum) - m_Speed < 0)
        {
            m_Speed = 0;
            m_NowSlotPlaying = ENUM_SLOT_PLAYING.END;
            m_FinallSeat = m_StopNum;
        }
    }

    private void ItemMoveCheck(int num)
    {
        Put(num, HeightOf(num) - m_Speed);
        if (HeightOf(num) >= m_SlotEndSeat - BelowLastSeat)
        {
            return;
        }

        Put(num, HeightOf((num + 1) % Count) + m_ItemRange);
        if (m_IsReakeReady)
        {
            m_IsSeatRemake = true;
            m_IsReakeReady = false;
            m_RemakeNum = num;
        }

        if (m_NowSlotPlaying == ENUM_SLOT_PLAYING.SLOWDOWNREADY && num == m_StopNum)
        {
            m_FinallSeat = num;
            m_IsReakeReady = true;
            m_NowSlotPlaying = ENUM_SLOT_PLAYING.SLOWDOWN;
        }
    }

    /// <summary>The slot that has just gone back takes the highest seat, the others follow below it at exact distances.</summary>
    private void RemakeSeat()
    {
        for (int i = 0; i < Count; i++)
        {
            Seat((m_RemakeNum + i) % Count, (Count / 2 + 1 + i) % Count);
        }
    }

    private float HeightOf(int slot) => m_SlotItemList[slot].Node.LocalPosition.Y;

    private void Seat(int slot, int seat) => Put(slot, m_SlotSeatList[seat]);

    private void Put(int slot, float height) => m_SlotItemList[slot].Node.LocalPosition = new Vector2(0, height);
}
