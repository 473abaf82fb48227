using System.Numerics;
using static Kavora.Games.G011.G011_MapPointWinItemCtrl;

namespace Kavora.Games.G011;

/// <summary>The ground of the dice map. The way runs along a brook and back on its other bank, so that both bridges lead straight across.</summary>
internal sealed class Meadow
{
    public const int Grids = 34;

    private const int Stations = Grids / 2;
    private const int StepsBetween = 2;

    /// <summary>The grids from which bridges lead back.</summary>
    private static readonly int[] BridgeHeads = [20, 28];

    /// <summary>What lies on a fresh way; coins lie on all other stones.</summary>
    private static readonly (G011_MapItem Item, int[] Grids)[] Items =
    [
        (G011_MapItem.Add_1_Round, [3, 17, 29]), (G011_MapItem.Add_2_Round, [9]), (G011_MapItem.Add_3_Round, [23]),
        (G011_MapItem.Add_Row, [6, 21]), (G011_MapItem.Add_Reels, [5, 14, 25]), (G011_MapItem.WildReel, [13, 19, 27]),
    ];

    private readonly Node _ground;
    private readonly SlotTheme _theme;

    public Meadow(Node on, SlotTheme theme)
    {
        _theme = theme;
        _ground = on.Picture(theme.Own("meadow"), 0, 0).Node.Stands(new Place(8, 196, 1264, 408), new Place(4, 332, 712, 638));
        AddBrook();
        AddFlowers();
        Bridges = BridgeHeads.ToDictionary(grid => grid, AddBridge);
        for (int grid = 1; grid < Grids; grid++)
        {
            AddSteps(grid);
        }

        Points = [.. Enumerable.Range(0, Grids).Select(grid => new G011_MapPoint(Spot("grid", upright => PlaceOf(grid, upright)), theme))];
        Points[0].Node.Picture(theme.Own("house-1-cottage"), -48, -76, 96);
        Points[^1].Node.Picture(theme.Own("house-4-manor"), -56, -80, 112);
        Fox = new G011_MapFox(_ground.Box("fox", 0, 0, 0, 0), theme, Points);
    }

    public List<G011_MapPoint> Points { get; }

    public Dictionary<int, MapBridge> Bridges { get; }

    public G011_MapFox Fox { get; }

    /// <summary>All items lie on the way, both bridges stand, and the fox is at the start.</summary>
    public void Reset()
    {
        for (int grid = 1; grid < Grids - 1; grid++)
        {
            Points[grid].PointSetInit(Items.Where(row => row.Grids.Contains(grid)).Select(row => (G011_MapItem?)row.Item).FirstOrDefault());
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

    /// <summary>Counted in stations along the brook and in parts of a bank across it.</summary>
    private static Vector2 At(float along, float across, bool upright) =>
        upright ? new Vector2(356 + across * 250, 66 + along * 33) : new Vector2(74 + along * 70, 210 + across * 140);

    private static int StationOf(int grid) => Math.Min(grid, Grids - 1 - grid);

    private static Vector2 PlaceOf(int grid, bool upright)
    {
        int station = StationOf(grid);
        float across = station == Stations - 1 ? upright ? .17f : .3f : station % 2 == 0 ? .95f : .53f;
        return At(station, grid < Stations ? -across : across, upright);
    }

    private Node Spot(string name, Func<bool, Vector2> place, bool turns = false)
    {
        var spot = new Node(_ground, name);
        return spot.OnForm(upright => spot.At(place(upright).X, place(upright).Y, 0, 0).Angle = turns && upright ? 90 : 0);
    }

    private void AddBrook()
    {
        var brook = Spot("brook", upright => At(6.9f, 0, upright), turns: true).Picture(_theme.Own("brook"), 0, 0).Node;
        brook.Stands(new Place(-535, -38, 1070, 76), new Place(-270, -70, 540, 140));
    }

    private void AddFlowers()
    {
        for (int i = 0; i < 14; i++)
        {
            float along = 1 + i / 2 * 2 + i / 12 * 2;
            float across = i % 2 == 0 ? -1.14f : 1.14f;
            Spot("flowers", upright => At(along, upright ? across * 1.09f : across, upright)).Picture(_theme.Own("flowers"), -24, -18, 48);
        }
    }

    private MapBridge AddBridge(int grid) => new(Spot("bridge", upright => At(StationOf(grid), 0, upright), turns: true), _theme);

    private void AddSteps(int grid)
    {
        for (int step = 1; step <= StepsBetween; step++)
        {
            float part = (step + 2) / (StepsBetween + 5f);
            Spot("step", upright => Vector2.Lerp(PlaceOf(grid - 1, upright), PlaceOf(grid, upright), part)).Picture(_theme.Own("stone"), -6, -6, 12);
        }
    }
}
