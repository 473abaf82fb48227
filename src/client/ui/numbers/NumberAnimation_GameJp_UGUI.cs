namespace Kavora.Client;

/// <summary>A jackpot: the rolled value counts for one unit of bet. Its owner moves it on.</summary>
public sealed class NumberAnimation_GameJp_UGUI : NumberAnimation_Base
{
    private Label? _label;
    private decimal? _heldAt;

    public NumberAnimation_GameJp_UGUI(Node node)
        : base(node) => bUpdateByTimeCount = true;

    /// <summary>The text on the same object.</summary>
    public Label m_txtNum => _label ??= Node.OwnLabel();

    public BestFitText_UGUI? m_BestFit { get; set; }

    public decimal decCurrentBet { get; set; }

    /// <summary>Shown in place of the rolled value, which rolls on unseen.</summary>
    public decimal? KeptAt { get; set; }

    /// <summary>The bar stands while the value rolls on unseen.</summary>
    public bool IsHeld
    {
        get => _heldAt is not null;
        set => _heldAt = value ? _heldAt ?? m_decNowNum : null;
    }

    /// <summary>What the bar promises, with the bet.</summary>
    public decimal Amount => (KeptAt ?? _heldAt ?? m_decNowNum) * decCurrentBet;

    protected override decimal Shown => m_vecChangeUnit.Count > 0 ? decimal.Floor(Amount) : Amount;

    /// <summary>One frame of the roll; nothing while the component is off.</summary>
    public void GameJp_Update()
    {
        if (Enabled)
        {
            Roll();
        }
    }

    /// <summary>Shows the amount of this moment, also on a bar that stands.</summary>
    public void DrawNow() => Draw(Shown);

    /// <summary>A held bar begins anew as well.</summary>
    public override void SetNumber(decimal start, decimal end, float rollTime, bool bEnabled, Action? callback, bool loop)
    {
        base.SetNumber(start, end, rollTime, bEnabled, callback, loop);
        if (_heldAt > start)
        {
            _heldAt = start;
        }
    }

    /// <summary>The value is this high at least, and a held bar shows that.</summary>
    public void RiseTo(decimal value)
    {
        m_decNowNum = Math.Max(m_decNowNum, value);
        if (_heldAt < value)
        {
            _heldAt = value;
        }
    }

    /// <summary>Shows a prize as it is, until the next roll.</summary>
    public void StandOn(decimal prize)
    {
        Enabled = false;
        m_txtNum.Set(prize);
    }

    protected override void Draw(decimal amount)
    {
        m_txtNum.Set(Shorten(amount).Span);
        if (m_BestFit.Exists())
        {
            m_BestFit.BestFitFont(false);
        }
    }

    protected override void OnFirstFrame() => CheckUnit();

    protected override void OnFrame()
    {
    }
}
