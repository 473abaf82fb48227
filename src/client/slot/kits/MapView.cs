using Kavora.Host;

namespace Kavora.Client;

/// <summary>A machine's map: points from the first to the last, and the marker that walks over them.</summary>
public sealed class MapView(Node node, Image[] points, Picture[] before, Picture[] after, Node marker, Button close) : Component(node)
{
    public Image[] Points { get; } = points;

    public Node Marker { get; } = marker;

    public Button Close { get; } = close;

    /// <summary>Shows how many points are behind the player, and puts the marker on the last of them.</summary>
    public void Reach(int count)
    {
        for (int i = 0; i < Points.Length; i++)
        {
            Points[i].Picture = i < count ? after[i] : before[i];
        }

        Marker.Active = count > 0;
        if (count > 0)
        {
            Marker.Position = PlaceOn(count - 1);
        }
    }

    /// <summary>Where the marker stands on a point.</summary>
    public System.Numerics.Vector2 PlaceOn(int point) => Points[point].Node.Position + new System.Numerics.Vector2(0, 34);
}
