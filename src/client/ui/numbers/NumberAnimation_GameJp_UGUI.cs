namespace Kavora.Client;

/// <summary>A jackpot: the rolled value counts for one unit of bet. Its owner moves it on.</summary>
public sealed class NumberAnimation_GameJp_UGUI : NumberAnimation_Base
{
    private Label? _label;

    public NumberAnimation_GameJp_UGUI(Node node)
        : base(node) => bUpdateByTimeCount = true;

    /// <summary>The text on the same object.</summary>
    public Label m_txtNum => _label ??= Node.OwnLabel();

    public BestFitText_UGUI? m_BestFit { get; set; }

    public decimal decCurrentBet { get; set; }

    /// <summary>Shown in place of the rolled value, which rolls on unseen.</summary>
    public decimal? KeptAt { get; set; }

    protected override decimal Shown => m_vecChangeUnit.Count > 0 ? decimal.Floor(Amount) : Amount;

    private decimal Amount => (KeptAt ?? m_decNowNum) * decCurrentBet;

    /// <summary>One frame of the roll; nothing while the component is off.</summary>
    public void GameJp_Update()
    {
        if (Enabled)
        {
            Roll();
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
