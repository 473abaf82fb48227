using System.Numerics;
using System.Text.Json;

namespace Kavora.Client;

/// <summary>The painted land of a machine's map, as its list tells it. It is longer than the window through which it is seen.</summary>
public sealed class MapLand
{
    /// <summary>How far the road runs below the places of its points.</summary>
    public const float Foot = 50;

    private readonly Art _art;
    private readonly string _group;
    private readonly HouseList _list;
    private readonly Rect _wide;
    private readonly Rect _upright;
    private readonly Vector2[] _way;
    private readonly Vector2 _pointSize;
    private readonly Vector2 _pointMiddle;
    private readonly Vector2 _walkerFoot;
    private readonly Vector2 _walkerAtBuilding;
    private readonly Picture _mark;
    private readonly float _markSize;
    private readonly float _markStep;

    public MapLand(SlotTheme theme, MapPlan plan)
    {
        (Theme, Plan, _art, _group) = (theme, plan, theme.World.Art, theme.Game + "-map");
        _list = new HouseList(_art.Facts(_group).List!);
        var (window, point, walker, trail) = (Of("window"), Of("point"), Of("walker"), Of("trail"));
        (_wide, _upright) = (HouseLayer.BoxOf(window.GetProperty("wide")), HouseLayer.BoxOf(window.GetProperty("upright")));
        _way = [.. Of("way").EnumerateArray().Select(place => Pair(place) - new Vector2(_wide.X, _wide.Y))];
        (_pointSize, _pointMiddle) = (Pair(point.GetProperty("size")), Pair(point.GetProperty("from")));
        (Closed, Reached) = (PictureOf(point, "closed"), PictureOf(point, "reached"));
        (Walker, WalkerSize) = (PictureOf(walker, "file").Bare, Pair(walker.GetProperty("size")));
        (_walkerFoot, _walkerAtBuilding) = (Pair(walker.GetProperty("foot")), Pair(walker.GetProperty("footAtBuilding")));
        (_mark, _markSize, _markStep) = (PictureOf(trail, "file"), trail.GetProperty("size").GetSingle(), trail.GetProperty("every").GetSingle());
        Size = new Vector2(_list.Layers.Where(layer => layer.Order == "back").Max(layer => layer.Wide!.Value.Right) - _wide.X, _wide.H);
    }

    public SlotTheme Theme { get; }

    public MapPlan Plan { get; }

    public Vector2 Size { get; }

    /// <summary>A point without a building, with the ground it stands on.</summary>
    public Picture Closed { get; }

    public Picture Reached { get; }

    public Picture Walker { get; }

    public Vector2 WalkerSize { get; }

    public Picture Frame => _art[_group + "/frame"];

    public Color Dark => _list.Colour("reelEnds", Color.Hex(0x140B3A));

    /// <summary>From the top left of the land; point 0 is the start.</summary>
    public Vector2 this[int point] => _way[point];

    /// <summary>The middle of the walker at a point. At the start he stands on the road.</summary>
    public Vector2 WalkerAt(int point)
    {
        var foot = point == 0 ? new Vector2(0, Foot) : Plan.IsBuilding(point) ? _walkerAtBuilding : _walkerFoot;
        return _way[point] + foot - new Vector2(0, WalkerSize.Y / 2);
    }

    /// <summary>Puts the pieces of an order on the window or on what moves in it.</summary>
    public void Add(Node on, string order)
    {
        var corner = new Node(on, order).Stands(new Place(-_wide.X, -_wide.Y, 0, 0), new Place(-_upright.X, -_upright.Y, 0, 0));
        HouseKit.Build(corner, _list.Layers.Where(layer => layer.Order == order), moves: true);
    }

    /// <summary>A point's picture about its place.</summary>
    public Image AddPoint(Node on, bool isReached)
    {
        var corner = _pointMiddle - _pointSize / 2;
        return new FittedImage(on.Box("picture", corner.X, corner.Y, _pointSize.X, _pointSize.Y), isReached ? Reached : Closed);
    }

    /// <summary>The marks that lie on the road from a point to the next once the player has come so far.</summary>
    public Node AddTrail(Node on, int from)
    {
        var trail = new Node(on, "trail").Fill();
        float way = _way[from + 1].X - _way[from].X;
        for (float x = _markStep / 2; x < way; x += _markStep)
        {
            trail.Picture(_mark.Name, _way[from].X + x - _markSize / 2, RoadAt(from, x / way) - _markSize / 2, _markSize);
        }

        return trail;
    }

    /// <summary>Its pictures are in memory only while the map is seen.</summary>
    public void Wake() => _art.Wake(_group, isUpright: false);

    public void Rest() => _art.Rest(_group);

    /// <summary>The road swings through its points; it is as steep at each as the line between its neighbours.</summary>
    private float RoadAt(int from, float part)
    {
        var (start, end) = (_way[from], _way[from + 1]);
        float rise = Slope(from) * (end.X - start.X);
        float fall = Slope(from + 1) * (end.X - start.X);
        float left = 1 - part;
        return Foot + left * left * ((1 + 2 * part) * start.Y + part * rise) + part * part * ((1 + 2 * left) * end.Y - left * fall);
    }

    private float Slope(int point)
    {
        var way = _way[Math.Min(point + 1, _way.Length - 1)] - _way[Math.Max(point - 1, 0)];
        return way.Y / way.X;
    }

    private static Vector2 Pair(JsonElement pair) => new(pair[0].GetSingle(), pair[1].GetSingle());

    private JsonElement Of(string key) => _list[key]!.Value;

    private Picture PictureOf(JsonElement thing, string key) => _art[thing.GetProperty(key).GetString()!];
}
