namespace Kavora.Client;

/// <summary>A label whose letters grow with the piece that it stands on.</summary>
/// <param name="height">Of that piece, where the letters have the size that the look says. A size that is set later is meant for it, too.</param>
public sealed class GrowingLabel(Node node, TextLook look, float height) : Label(node, look)
{
    private TextLook _look = look;
    private TextLook _drawn = look;

    public override void Draw(Pen pen)
    {
        if (Look != _drawn)
        {
            _look = Look;
        }

        float scale = Node.Parent!.Size.Y / height;
        if (Math.Abs(_look.Size * scale - Look.Size) > .01f)
        {
            Look = _look with { Size = _look.Size * scale, Edge = _look.Edge < 0 ? -1 : _look.Edge * scale };
        }

        _drawn = Look;
        base.Draw(pen);
    }
}
