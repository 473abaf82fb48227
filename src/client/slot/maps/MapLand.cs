using System.Numerics;
using System.Text.Json;

namespace Kavora.Client;

/// <summary>
/// The painted land of a machine's map, as its list tells it. It is longer than the window through which it is seen; upright it is folded.
/// </summary>
public sealed class MapLand
{
    /// <summary>How far the road runs below the places of its points.</summary>
    public const float Foot = 50;

    /// <summary>How much of the shade between two terraces lies on the upper one.</summary>
    private const float SlopeOverLand = 96;
    private const float SlopeHeight = 468;

    private readonly Art _art;
    private readonly string[] _groups;
    private readonly HouseList _list;
    private readonly Rect _window;
    private readonly Vector2[] _way;
    private readonly MapClimb _climb;
    private readonly Vector2 _pointSize;
    private readonly Vector2 _pointMiddle;
    private readonly Vector2[] _stands;
    private readonly Picture _mark;
    private readonly float _markSize;
    private readonly float _markStep;

    public MapLand(SlotTheme theme, MapPlan plan)
    {
        (Theme, Plan, _art) = (theme, plan, theme.World.Art);
        _groups = [theme.Game + "-map", "road"];
        _list = new HouseList(_art.Facts(_groups[0]).List!);
        var (window, point, walker, trail) = (Of("window"), Of("point"), Of("walker"), Of("trail"));
        _window = HouseLayer.BoxOf(window.GetProperty("wide"));
        _way = [.. Of("way").EnumerateArray().Select(place => Pair(place) - new Vector2(_window.X, _window.Y))];
        _climb = new MapClimb(Of("climb"), _window.H);
        (_pointSize, _pointMiddle) = (Pair(point.GetProperty("size")), Pair(point.GetProperty("from")));
        (Closed, Reached) = (PictureOf(point, "closed"), PictureOf(point, "reached"));
        (Walker, WalkerSize) = (PictureOf(walker, "file").Bare, Pair(walker.GetProperty("size")));

        // At the start he stands on the road.
        var (foot, footAtBuilding) = (Pair(walker.GetProperty("foot")), Pair(walker.GetProperty("footAtBuilding")));
        _stands =
        [
            .. _way.Select((place, step) =>
                place + (step == 0 ? new Vector2(0, Foot) : plan.IsBuilding(step) ? footAtBuilding : foot) - new Vector2(0, WalkerSize.Y / 2)),
        ];
        Pays = _art[Of("pays").GetString()!];
        (_mark, _markSize, _markStep) = (PictureOf(trail, "file"), trail.GetProperty("size").GetSingle(), trail.GetProperty("every").GetSingle());
    }

    public SlotTheme Theme { get; }

    public MapPlan Plan { get; }

    public Vector2 Size => IsUpright ? _climb.Size : new Vector2(Ground.Max(layer => layer.Wide!.Value.Right) - _window.X, _window.H);

    /// <summary>A point without a building, with the ground it stands on.</summary>
    public Picture Closed { get; }

    public Picture Reached { get; }

    /// <summary>What a point without a building pays.</summary>
    public Picture Pays { get; }

    public Picture Walker { get; }

    public Vector2 WalkerSize { get; }

    public Picture Frame => _art[_groups[0] + "/frame"];

    public Color Dark => _list.Colour("reelEnds", Color.Hex(0x140B3A));

    private bool IsUpright => Theme.World.Screen.Upright;

    private IEnumerable<HouseLayer> Ground => _list.Layers.Where(layer => layer.Order == "back");

    /// <summary>Where a point lies, from the top left of the unfolded land; point 0 is the start.</summary>
    public Vector2 this[int point] => _way[point];

    /// <summary>Where a point lies in this form of the screen.</summary>
    public Vector2 PlaceOf(int point) => IsUpright ? _climb.Fold(_climb.RowOf(point), _way[point]) : _way[point];

    /// <summary>The middle of the walker, and whether he goes to the left. Between two points he is a part of the way to the next.</summary>
    public (Vector2 Place, bool GoesLeft) WalkerAt(float way)
    {
        int from = (int)way;
        var (start, end) = (StandAt(from), StandAt(Math.Min(from + 1, Plan.Points)));
        var step = end - start;
        float part = way - from;
        if (!IsUpright)
        {
            return (start + part * step, false);
        }

        int row = _climb.RowOf(from);
        if (part == 0 || row == _climb.RowOf(from + 1))
        {
            return (_climb.Fold(row, start + part * step), MapClimb.IsMirrored(row));
        }

        // He leaves this terrace at the side and comes in again one terrace higher.
        float leaves = _climb.PartOf(row).To + WalkerSize.X / 2;
        float enters = _climb.PartOf(row + 1).From - WalkerSize.X / 2;
        float x = start.X + part * (leaves - start.X + end.X - enters);
        if (x > leaves)
        {
            (row, x) = (row + 1, x - leaves + enters);
        }

        return (_climb.Fold(row, new Vector2(x, start.Y + step.Y * Math.Clamp((x - start.X) / step.X, 0, 1))), MapClimb.IsMirrored(row));
    }

    /// <summary>Puts the pieces of an order on the window.</summary>
    public void Add(Node on, string order)
    {
        var corner = new Node(on, order).Stands(new Place(-_window.X, -_window.Y, 0, 0), new Place(0, 0, 0, 0));
        HouseKit.Build(corner, _list.Layers.Where(layer => layer.Order == order), moves: true);
    }

    /// <summary>Lays the land itself on what moves in the window.</summary>
    public void AddGround(Node on)
    {
        var ground = new Node(on, "ground").Fill();
        ground.OnForm(upright =>
        {
            ground.DestroyChildren();
            if (upright)
            {
                AddTerraces(ground);
            }
            else
            {
                AddPart(ground, 0, float.PositiveInfinity);
            }
        });
    }

    /// <summary>Puts a point's picture about its place.</summary>
    public Image AddPoint(Node on, bool isReached)
    {
        var corner = _pointMiddle - _pointSize / 2;
        return new FittedImage(on.Box("picture", corner.X, corner.Y, _pointSize.X, _pointSize.Y), isReached ? Reached : Closed);
    }

    /// <summary>Tells on a point that is still ahead what it pays.</summary>
    public static Node AddBadge(Node on, Picture pays)
    {
        const float Size = 54;
        const float Inside = 34;
        var badge = on.Box("pays", 0, 0, 0, 0);
        var field = badge.Picture("road/pays", 46 - Size / 2, 34 - Size / 2, Size).Node;
        _ = new FittedImage(field.Box("thing", (Size - Inside) / 2, (Size - Inside) / 2 - .7f, Inside, Inside), pays);
        return badge;
    }

    /// <summary>The marks that lie on the road from a point to the next once the player has come so far.</summary>
    public Node AddTrail(Node on, int from)
    {
        var trail = new Node(on, "trail").Fill();
        return trail.OnForm(upright =>
        {
            trail.DestroyChildren();
            if (!upright)
            {
                AddMarks(trail, _way[from].X, _way[from + 1].X, static mark => mark);
                return;
            }

            int row = _climb.RowOf(from);
            int next = _climb.RowOf(from + 1);
            AddMarks(trail, _way[from].X, row == next ? _way[from + 1].X : _climb.PartOf(row).To, mark => _climb.Fold(row, mark));
            if (row != next)
            {
                AddMarks(trail, _climb.PartOf(next).From, _way[from + 1].X, mark => _climb.Fold(next, mark));
            }
        });
    }

    /// <summary>Brings the map's pictures into memory, where they are only while it is seen.</summary>
    public void Wake() => Array.ForEach(_groups, group => _art.Wake(group, isUpright: false));

    public void Rest() => Array.ForEach(_groups, _art.Rest);

    private void AddMarks(Node trail, float from, float to, Func<Vector2, Vector2> place)
    {
        for (float x = from + _markStep / 2; x < to; x += _markStep)
        {
            var mark = place(new Vector2(x, RoadAt(x))) - new Vector2(_markSize / 2);
            trail.Picture(_mark.Name, mark.X, mark.Y, _markSize);
        }
    }

    private void AddTerraces(Node ground)
    {
        for (int row = _climb.Rows - 1; row >= 0; row--)
        {
            var terrace = ground.Box("terrace", 0, _climb.TopOf(row), MapClimb.Width, _window.H);
            terrace.Scale = new Vector2(MapClimb.IsMirrored(row) ? -1 : 1, 1);
            var (from, to) = _climb.PartOf(row);
            AddPart(terrace, from, to);
            if (row > 0)
            {
                terrace.Picture("road/slope", 0, _window.H - SlopeOverLand, MapClimb.Width, SlopeHeight).Color = _climb.Foot;
            }
        }
    }

    /// <summary>The pieces of the land that reach into a part of it, which begins at the node's left edge.</summary>
    private void AddPart(Node on, float from, float to)
    {
        foreach (var layer in Ground)
        {
            var box = layer.Wide!.Value;
            float x = box.X - _window.X;
            if (x < to && x + box.W > from)
            {
                on.Picture(layer.Picture, x - from, box.Y - _window.Y, box.W, box.H);
            }
        }
    }

    /// <summary>Where the walker stands at a point; upright he keeps off the sides of his terrace.</summary>
    private Vector2 StandAt(int point)
    {
        var place = _stands[point];
        if (IsUpright)
        {
            var (from, to) = _climb.PartOf(_climb.RowOf(point));
            place.X = Math.Clamp(place.X, from + WalkerSize.X / 2, to - WalkerSize.X / 2);
        }

        return place;
    }

    /// <summary>The height of the road, which swings through its points; it is as steep at each as the line between its neighbours.</summary>
    private float RoadAt(float x)
    {
        int from = Math.Clamp(Array.FindLastIndex(_way, point => point.X <= x), 0, _way.Length - 2);
        var (start, end) = (_way[from], _way[from + 1]);
        float length = end.X - start.X;
        float part = (x - start.X) / length;
        float left = 1 - part;
        return Foot + left * left * ((1 + 2 * part) * start.Y + part * Slope(from) * length)
            + part * part * ((1 + 2 * left) * end.Y - left * Slope(from + 1) * length);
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
