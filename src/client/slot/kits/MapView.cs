using System.Numerics;

namespace Kavora.Client;

/// <summary>A machine's map: points from the first to the last, and the marker that walks over them.</summary>
public sealed class MapView : Component
{
    private readonly Picture[] _before;
    private readonly Picture[] _after;
    private int _reached;

    public MapView(Node node, Image[] points, Picture[] before, Picture[] after, Node marker, Button close)
        : base(node)
    {
        Points = points;
        Marker = marker;
        Close = close;
        _before = before;
        _after = after;
        marker.OnForm(_ => Reach(_reached));
    }

    public Image[] Points { get; }

    public Node Marker { get; }

    public Button Close { get; }

    /// <summary>Shows how many points are behind the player, and puts the marker on the last of them.</summary>
    public void Reach(int count)
    {
        _reached = count;
        for (int i = 0; i < Points.Length; i++)
        {
            Points[i].Picture = i < count ? _after[i] : _before[i];
        }

        Marker.Active = count > 0;
        if (count > 0)
        {
            Marker.Position = PlaceOn(count - 1);
        }
    }

    /// <summary>Where the marker stands on a point.</summary>
    public Vector2 PlaceOn(int point) => Points[point].Node.Position + new Vector2(0, 34);
}
