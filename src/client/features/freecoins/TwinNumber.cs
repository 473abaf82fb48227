namespace Kavora.Client;

/// <summary>An amount that stands in two places.</summary>
internal sealed class TwinNumber(Node node, Label twin) : NumberAnimation_UGUI(node)
{
    protected override void Draw(decimal amount)
    {
        base.Draw(amount);
        twin.Text = m_txtNum.Text;
    }
}
