namespace Kavora.Client;

/// <summary>
/// Soft light in the colour of the house's lamps. It is laid over the ground, not added to it, and comes and goes through a deeper tone of
/// itself: so it stays clean on any colour.
/// </summary>
internal sealed class GateLight(Node node, GateDress dress) : Image(node, dress.Piece("light"))
{
    /// <summary>Beams out of the middle in place of one light.</summary>
    public int Beams { get; init; }

    public override void Draw(Pen pen)
    {
        Color = dress.LightAt(Node.Fade);
        if (Beams == 0)
        {
            base.Draw(pen);
            return;
        }

        uint tint = pen.Tint(Color);
        for (int i = 0; i < Beams; i++)
        {
            DrawBeam(pen, (i + .3f * MathF.Sin(5 * i)) * MathF.Tau / Beams, .75f + .25f * MathF.Sin(3 * i), tint);
        }
    }

    /// <summary>One half of the light, drawn long: so it fades toward its end and its sides.</summary>
    private void DrawBeam(Pen pen, float angle, float length, uint tint)
    {
        const float Narrow = .008f;
        const float Wide = .06f;
        var box = Node.Box;
        var (sin, cos) = MathF.SinCos(angle);
        float middle = (Picture.U0 + Picture.U1) / 2;
        pen.Shape(
            Picture.Page.Texture,
            Corner(0, Narrow, middle, Picture.V0),
            Corner(length, Wide, Picture.U1, Picture.V0),
            Corner(length, -Wide, Picture.U1, Picture.V1),
            Corner(0, -Narrow, middle, Picture.V1));

        Vertex Corner(float along, float aside, float u, float v) =>
            new((along * cos - aside * sin) * box.W / 2, (along * sin + aside * cos) * box.W / 2, u, v, tint);
    }
}
