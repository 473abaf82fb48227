namespace Kavora.Client;

/// <summary>Shows whole numbers with separators and nothing else.</summary>
public sealed class NumberAnimation_TMP(Node node) : NumberAnimation_Base(node)
{
    private Label? _label;
    private ulong _goalNum;

    /// <summary>The text on the same object.</summary>
    public Label m_txtNum => _label ??= Node.OwnLabel();

    protected override void Draw(decimal amount)
    {
        if (FindUnit(amount) is not null)
        {
            m_txtNum.Set(Shorten(amount).Span);
            return;
        }

        // Amounts outside of what the text can show stop at its ends instead of failing on each frame.
        _goalNum = (ulong)Math.Clamp(decimal.Truncate(amount), 0, ulong.MaxValue);
        TMP_IntegerText.SetText(m_txtNum, _goalNum, true);
    }
}
