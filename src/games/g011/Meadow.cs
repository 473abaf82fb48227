using System.Numerics;
using static Kavora.Games.G011.G011_MapPointWinItemCtrl;

namespace Kavora.Games.G011;

/// <summary>
/// The land of the dice map, longer than the screen and moving with the fox. The way runs along a brook and back on its other bank, so that both
/// bridges lead straight across.
/// </summary>
internal sealed class Meadow
{
    private const float StoneSize = 102;

    /// <summary>The grids from which bridges lead back, and where to.</summary>
    private static readonly (int From, int To)[] Crossings = [(20, 13), (28, 5)];

    /// <summary>What lies on a fresh way; coins lie on all other stones.</summary>
    private static readonly (G011_MapItem Item, int[] Grids)[] Items =
    [
        (G011_MapItem.Add_1_Round, [3, 17, 29]), (G011_MapItem.Add_2_Round, [9]), (G011_MapItem.Add_3_Round, [23]),
        (G011_MapItem.Add_Row, [6, 21]), (G011_MapItem.Add_Reels, [5, 14, 25]), (G011_MapItem.WildReel, [13, 19, 27]),
    ];

    private readonly Node[] _moving;
    private readonly HouseLayer _ground;

    public Meadow(Node on, SlotTheme theme)
    {
        var list = new HouseList(theme.World.Art.Facts(theme.Game + "-map").List!);
        var land = Build("land");
        _ground = list.Layers.First(layer => layer.Order == "land");
        var (wide, upright) = (_ground.Wide!.Value, _ground.Upright!.Value);
        float growth = upright.W / wide.W;
        var way = Way(land);

        Vector2[] places = [.. list["way"]!.Value.EnumerateArray().Select(place => new Vector2(place[0].GetSingle(), place[1].GetSingle()))];
        Bridges = Crossings.ToDictionary(
            crossing => crossing.From, crossing => new MapBridge(Spot("bridge", (places[crossing.From] + places[crossing.To]) / 2), theme));
        Points = [.. places.Select(place => new G011_MapPoint(Spot("grid", place), theme))];
        foreach (var point in Points[1..^1])
        {
            point.Node.Picture(theme.Own("stone"), -StoneSize / 2, -StoneSize * .47f, StoneSize).Node.SiblingIndex = 0;
        }

        Build("edge");
        Build("hedge");
        Signs = Build("sign");

        // He hops past the signs, not below them.
        var before = new Node(on, "before") { Window = WindowFit.Foot }.Fill();
        _moving = [land, before];
        Fox = new G011_MapFox(Way(before).Box("fox", 0, 0, 0, 0), list["walker"]!.Value.GetString()!, Points);
        Fox.Moves += Follow;
        land.OnForm(isUpright =>
        {
            Grow(isUpright);
            Follow(0);
        });

        Node Build(string order)
        {
            var group = new Node(on, order) { Window = list.FitOf(order) }.Fill();
            HouseKit.Build(group, list.Layers.Where(layer => layer.Order == order), moves: order == "sign");
            return group;
        }

        Node Way(Node group) => new Node(group, "way")
            .Stands(default(Place) with { Scale = 1 }, new Place(upright.X - wide.X * growth, upright.Y - wide.Y * growth, 0, 0, growth));

        Node Spot(string name, Vector2 place) => way.Box(name, place.X, place.Y, 0, 0);
    }

    /// <summary>The signs that hang from the upper bar.</summary>
    public Node Signs { get; }

    public List<G011_MapPoint> Points { get; }

    public Dictionary<int, MapBridge> Bridges { get; }

    public G011_MapFox Fox { get; }

    /// <summary>All items lie on the way, both bridges stand, and the fox is at the start.</summary>
    public void Reset()
    {
        foreach (var (grid, point) in Points[1..^1].Index())
        {
            point.PointSetInit(Items.Where(row => row.Grids.Contains(grid + 1)).Select(row => (G011_MapItem?)row.Item).FirstOrDefault());
        }

        Bridges.Values.ToList().ForEach(bridge => bridge.Set(true));
        Fox.SetFoxPos(0);
    }

    public void Show(IEnumerable<Gs.G011ChessMapReward> way)
    {
        foreach (var (point, reward) in Points.Zip(way))
        {
            point.PointSetInfo(reward);
        }
    }

    /// <summary>In a taller window the land grows about its foot.</summary>
    private void Grow(bool isUpright)
    {
        var screen = Signs.World.Screen;
        foreach (var moving in _moving)
        {
            moving.Pivot = new Vector2(.5f, 1 - Land(isUpright).Top / screen.Size.Y);
            moving.Scale = new Vector2(1 + 2 * screen.Beyond.Y / screen.Size.Y);
        }
    }

    /// <summary>The fox stays in the middle of the screen, as far as the land reaches.</summary>
    private void Follow(float seconds)
    {
        var world = Signs.World;
        var land = Land(world.Screen.Upright);
        float middle = world.Screen.Size.X / 2;
        float edge = middle + world.Screen.Beyond.X;
        float growth = _moving[0].Scale.X;
        float fox = Points[Fox.iFoxCurrPosNum].Node.Position.X * land.W / _ground.Wide!.Value.W;
        var shift = new Vector2(Math.Clamp((middle - fox) * growth, edge - (land.W - middle) * growth, middle * growth - edge), 0);
        foreach (var moving in _moving)
        {
            world.Tweens.Kill(moving);
            if (seconds > 0)
            {
                world.Tweens.Shift(moving, shift, seconds).Eased(Ease.Linear);
            }
            else
            {
                moving.Shift = shift;
            }
        }
    }

    private Rect Land(bool isUpright) => (isUpright ? _ground.Upright : _ground.Wide)!.Value;
}
