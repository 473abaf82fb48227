using System.Globalization;

namespace Kavora.Client;

/// <summary>Shows an amount and rolls it from a start to an end, redrawing its text on the way.</summary>
public abstract partial class NumberAnimation_Base(Node node) : Component(node)
{
    private const double ShortestRoll = 0.00001;

    private readonly NumberText _text = new();
    private decimal _startNum;

    public Action? m_actCallBack { get; set; }

    public decimal m_decEndNum { get; private set; }

    /// <summary>Seconds from start to end.</summary>
    public double m_doubleRollTime { get; private set; }

    public bool bIgnoreTimeScale { get; set; }

    public string m_sShowType { get; set; } = "N0";

    public float m_fTimeCount { get; set; }

    /// <summary>Seconds between two drawings, where drawing is limited.</summary>
    public float fShowPerSecond { get; set; } = 0.06f;

    /// <summary>The amount shown now.</summary>
    public decimal m_decNowNum { get; set; }

    /// <summary>Goes on after the end is reached and tells it each frame, so that the next roll can follow.</summary>
    public bool m_bLoop { get; set; }

    public List<UnitChange> m_vecChangeUnit { get; set; } = [];

    public GamePauseSystem.ActType actType { get; set; }

    /// <summary>Draws only every <see cref="fShowPerSecond"/> seconds while the amount rolls.</summary>
    public bool bUpdateByTimeCount { get; set; }

    /// <summary>The end of a roll is still to be told.</summary>
    internal bool IsRolling { get; private set; }

    public void CheckUnit()
    {
        if (m_vecChangeUnit.Exists(static unit => unit.longDivisor < 1))
        {
            World.Log.Info("單位除數小於 1 ，不符合規定，將清除單位設定，請檢查場景設定", this);
            m_vecChangeUnit.Clear();
        }
    }

    /// <summary>Shows an amount at once, without a roll.</summary>
    public void SetNumberImmediately(decimal num, bool loop)
    {
        _startNum = m_decEndNum = m_decNowNum = num;
        CheckUnit();
        Draw(num);
        m_bLoop = loop;
    }

    public virtual void SetNumber(decimal start, decimal end, float rollTime, bool bEnabled, Action? callback, bool loop)
    {
        m_decNowNum = start;
        StartRoll(start, end, rollTime, bEnabled, callback, loop);
    }

    /// <summary>Rolls on from what is shown to the last end and this amount more.</summary>
    public void SetNumberAdd(decimal add, float rollTime, bool bEnabled, Action? callback, bool loop) =>
        StartRoll(m_decNowNum, m_decEndNum + add, rollTime, bEnabled, callback, loop);

    /// <summary>One frame of the roll.</summary>
    protected void Roll()
    {
        if (!GamePauseSystem.CheckActTypeCanRun(actType))
        {
            return;
        }

        if (m_doubleRollTime < ShortestRoll)
        {
            World.Log.Info("m_doubleRollTime被設為小於 0.00001。防呆已經將其設為 0.00001，要檢查看看使用方式？", this);
            m_doubleRollTime = ShortestRoll;
        }

        float delta = bIgnoreTimeScale ? World.Step : World.Delta;
        m_decNowNum += (m_decEndNum - _startNum) * (decimal)Math.Min(1, delta / m_doubleRollTime);
        if (m_decEndNum > _startNum ? m_decNowNum > m_decEndNum : m_decNowNum < m_decEndNum)
        {
            m_decNowNum = m_decEndNum;
        }

        bool over = m_decNowNum == m_decEndNum;
        if (!over && bUpdateByTimeCount)
        {
            m_fTimeCount += World.Delta;
            if (m_fTimeCount < fShowPerSecond)
            {
                return;
            }

            m_fTimeCount -= fShowPerSecond;
        }

        Draw(Shown);
        if (over)
        {
            // A roll that the callback starts must not end with this one.
            IsRolling = false;
            m_actCallBack?.Invoke();
            Enabled = m_bLoop || IsRolling && Enabled;
        }
    }

    /// <summary>What stands for the rolled amount on the screen.</summary>
    protected virtual decimal Shown => m_decNowNum;

    protected abstract void Draw(decimal amount);

    /// <summary>Builds the text with the unit that fits, or as it is.</summary>
    internal NumberText Shorten(decimal amount)
    {
        return FindUnit(amount) is { } unit
            ? _text.Clear().Add(decimal.Floor(decimal.Floor(amount) / unit.longDivisor), m_sShowType).Add(unit.m_sUnit)
            : _text.Clear().Add(amount, m_sShowType);
    }

    /// <summary>Cuts further groups of three digits off until the text is short enough, then puts it into its frame.</summary>
    internal ReadOnlySpan<char> Limit(NumberText text, decimal amount, int limit, string[] units, string format)
    {
        decimal divisor = 1;
        for (int i = 0; limit != -1 && text.Length > limit && i < units.Length; i++)
        {
            divisor *= 1000;
            text.Clear().Add(decimal.Floor(amount / divisor), m_sShowType).Add(units[i]);
        }

        return format.Length == 0 ? text.Span : string.Format(CultureInfo.InvariantCulture, format, text.ToString());
    }

    private protected UnitChange? FindUnit(decimal amount)
    {
        if (m_vecChangeUnit.Count == 0)
        {
            return null;
        }

        int digits = _text.Clear().Add(decimal.Floor(amount), "0").Length;
        for (int i = m_vecChangeUnit.Count - 1; i >= 0; i--)
        {
            if (m_vecChangeUnit[i].m_iChangeLenght < digits)
            {
                return m_vecChangeUnit[i];
            }
        }

        return null;
    }

    protected override void OnFirstFrame()
    {
        if (m_doubleRollTime == 0)
        {
            Enabled = false;
        }

        CheckUnit();
    }

    protected override void OnFrame() => Roll();

    protected override void OnDestroyed() => m_actCallBack = null;

    private void StartRoll(decimal start, decimal end, float rollTime, bool bEnabled, Action? callback, bool loop)
    {
        if (rollTime < ShortestRoll)
        {
            World.Log.Info("數字滾動工具的時間被設為小於 0.00001。防呆已經將其設為 0.00001f，若需要馬上設定數字，請使用 SetNumberImmediately", this);
        }

        CheckUnit();
        _startNum = start;
        m_decEndNum = end;
        m_actCallBack = callback;
        m_doubleRollTime = Math.Max(rollTime, ShortestRoll);
        IsRolling = true;
        Enabled = bEnabled;
        m_bLoop = loop;
    }
}
