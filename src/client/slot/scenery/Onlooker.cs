using System.Numerics;

namespace Kavora.Client;

/// <summary>A machine's figure, which looks where something happens.</summary>
internal sealed class Onlooker
{
    private readonly Head _head;

    /// <param name="figure">Holds its picture in parts.</param>
    public Onlooker(Node figure) => _head = new Head(figure);

    /// <summary>Turns towards something on the screen, wherever the figure sits.</summary>
    /// <param name="far">In pixels of its picture.</param>
    public void Watch(Node thing, float far, float size = 1)
    {
        var figure = _head.Node;
        var picture = figure.Find<Image>()!;
        float scale = picture.Node.Size.X / picture.Picture.Width;
        var way = figure.ToLocal(thing.WorldPosition) - new Vector2(figure.Box.X + _head.Middle.X * scale, figure.Box.Top - _head.Middle.Y * scale);
        way *= far / Math.Max(1, way.Length());
        _head.Look(way.X, way.Y, size);
    }

    public void LookAhead() => _head.LookAhead();

    public void Blink(float after) => _head.Blink(after: after);

    /// <summary>Lets the figure look down and shut its eyes: what it has watched came to nothing.</summary>
    public void Sigh()
    {
        _head.Look(0, -8, seconds: 1);
        _head.Shut(.6f);
    }

    public void ComeClose()
    {
        _head.Look(0, -5, 1.18f);
        _head.Blink(2, after: .5f);
    }

    public void Rock() => _head.Rock();
}
