namespace Kavora.Client;

public class NumberAnimation_UGUI(Node node) : NumberAnimation_Base(node)
{
    private static readonly string[] UnitArray = NumberUnits.Short;

    private Label? _label;

    /// <summary>The text on the same object.</summary>
    public Label m_txtNum => _label ??= Node.OwnLabel();

    public BestFitText_UGUI? m_BestFit { get; set; }

    /// <summary>Wraps the text, which stands for {0}.</summary>
    public string StringFormat { get; set; } = "";

    /// <summary>Most letters before the wrapping; -1 sets no limit.</summary>
    public int LengthLimit { get; set; } = -1;

    protected override void Draw(decimal amount)
    {
        m_txtNum.Set(Limit(Shorten(amount), amount, LengthLimit, UnitArray, StringFormat));
        if (m_BestFit.Exists())
        {
            m_BestFit.BestFitFont(false);
        }
    }
}
