namespace Kavora.Client;

/// <summary>A text whose letters lean. Its lower left corner stays in place.</summary>
public class SkewedText(Node node, TextLook look) : Label(node, look)
{
    /// <summary>Degrees.</summary>
    public float m_SkewX;
    public float m_SkewY;

    public override void Draw(Pen pen)
    {
        var box = Node.Box;
        pen.Skew(TanOf(m_SkewX), TanOf(m_SkewY), box.X, box.Y);
        base.Draw(pen);
    }

    private static float TanOf(float degrees) => MathF.Tan(degrees * (MathF.PI / 180));
}
