using System.Numerics;

namespace Kavora.Client;

/// <summary>Where the points of a map lie: treasures up and down the land, buildings half way with room for a board below them.</summary>
public sealed class MapLayout
{
    public const float Height = 448;

    /// <summary>The road runs so far below the places of its points.</summary>
    public const float Foot = 50;

    private const float Margin = 96;
    private const float BetweenTreasures = 122;
    private const float SideBySide = 156;
    private const float BesideBuilding = 164;
    private const float High = 166;
    private const float Middle = 244;
    private const float Low = 316;

    private readonly Vector2[] _places;

    public MapLayout(MapPlan plan)
    {
        _places = new Vector2[plan.Points + 1];
        _places[0] = new Vector2(Margin, Low);
        for (int point = 1; point <= plan.Points; point++)
        {
            var (last, height) = (_places[point - 1], HeightOf(plan, point));
            float way = plan.IsBuilding(point) || plan.IsBuilding(point - 1) ? BesideBuilding : height == last.Y ? SideBySide : BetweenTreasures;
            _places[point] = new Vector2(last.X + way, height);
        }
    }

    public float Width => _places[^1].X + 2 * Margin;

    /// <summary>From the top left of the land; point 0 is the start.</summary>
    public Vector2 this[int point] => _places[point];

    private static float HeightOf(MapPlan plan, int point)
    {
        int stretch = plan.StretchOf(point);
        int toBuilding = Math.Min(point - plan.StartOf(stretch), plan.Buildings[stretch].Step - point);
        return toBuilding == 0 ? Middle : toBuilding % 2 == 1 ? High : Low;
    }
}
