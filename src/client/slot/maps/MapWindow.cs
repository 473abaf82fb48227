using System.Numerics;

namespace Kavora.Client;

/// <summary>The part of a map's panel in which its land is seen, and along which the player scrolls it.</summary>
internal sealed class MapWindow
{
    /// <summary>Upright the walker stands so far down the screen, so that one sees what lies ahead.</summary>
    private const float WalkerDown = .6f;

    /// <summary>Where the map's title ends upright, from the top of the screen.</summary>
    private const float TitleEnds = 106;

    /// <summary>How far below the title a point's words are seen whole.</summary>
    private const float SignFades = 40;

    private readonly MapLand _land;
    private readonly ScrollArea _area;

    /// <param name="points">Their words give way to the map's title.</param>
    public MapWindow(Node panel, MapLand land, List<IMapPointBase> points)
    {
        _land = land;
        Node = new Node(panel, "window").Fill();
        _ = new RectMask(Node);
        _ = new Image(Node, Node.World.Art.White) { Color = land.Dark, Hit = true };
        land.Add(Node, "backdrop");
        _area = new ScrollArea(Node, Node.Box("content", 0, 0, land.Size.X, land.Size.Y), horizontal: true, vertical: false);
        _area.AddListener(_ => ClearTitle(points));
        land.AddGround(Content);
    }

    public Node Node { get; }

    /// <summary>The land, with all that stands on it.</summary>
    public Node Content => _area.Content;

    /// <summary>How far the land has been moved: 0 at its left end or, upright, at its top, 1 at the other.</summary>
    private float Scrolled
    {
        get => _area.Vertical ? 1 - _area.NormalizedPosition.Y : _area.NormalizedPosition.X;
        set => _area.NormalizedPosition = new Vector2(value, 1 - value);
    }

    /// <summary>Follows the form of the screen.</summary>
    public void Turn(bool upright)
    {
        (_area.Horizontal, _area.Vertical) = (!upright, upright);
        _area.Stop();
        Content.At(0, 0, _land.Size.X, _land.Size.Y);
    }

    /// <summary>Scrolls until a place of the walker stands in the middle; false where it does already.</summary>
    public bool BringInSight(Vector2 walker, float seconds)
    {
        var (window, room) = (_area.Node.Size, _area.Room);
        float part = _area.Vertical ? (-walker.Y - WalkerDown * window.Y) / room.Y : (walker.X - window.X / 2) / room.X;
        part = float.IsFinite(part) ? Math.Clamp(part, 0, 1) : 0;
        bool moves = Math.Abs(part - Scrolled) > .001f;
        if (seconds > 0)
        {
            Node.World.Tweens.To(() => Scrolled, value => Scrolled = value, part, seconds, _area).Eased(Ease.InOut);
        }
        else
        {
            Scrolled = part;
        }

        return moves;
    }

    /// <summary>The nearest place on the land at which something with so much room on both sides is seen whole.</summary>
    public float KeepInside(float x, float room)
    {
        float left = -_area.Offset.X;
        return Math.Clamp(x, left + room, left + _area.Node.Size.X - room);
    }

    /// <summary>Fades the words of points that come near the map's title: upright the land goes up behind that, but no words stand beside it.</summary>
    private void ClearTitle(List<IMapPointBase> points)
    {
        foreach (var sign in points.SelectMany(point => point.Signs))
        {
            float down = Node.Box.Top - Node.ToLocal(sign.ToWorld(new Vector2(0, sign.Box.Top))).Y;
            sign.Alpha = _area.Vertical ? Math.Clamp((down - TitleEnds) / SignFades, 0, 1) : 1;
        }
    }
}
