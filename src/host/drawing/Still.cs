using System.Numerics;

namespace Kavora.Host;

/// <summary>
/// Looks on at all that is drawn before it and shows nothing, until it holds. Then it shows what it saw last, also where that is long gone,
/// and takes it along when it is moved.
/// </summary>
public sealed class Still(Node node) : Visual(node)
{
    private DrawList? _seen;
    private Vector2 _from;

    public bool Holds { get; set; }

    public override void Draw(Pen pen)
    {
        if (!Holds)
        {
            pen.Copy(_seen ??= new DrawList());
            _from = pen.Origin;
        }
        else if (_seen is not null)
        {
            pen.Repeat(_seen, pen.Origin - _from);
        }
    }

    /// <summary>The screen has turned, and nothing that was seen has its place any more.</summary>
    protected internal override void OnResized() => _seen = null;

    protected internal override void OnEnabled() => World.Onlookers++;

    protected internal override void OnDisabled()
    {
        World.Onlookers--;
        (_seen, Holds) = (null, false);
    }
}
