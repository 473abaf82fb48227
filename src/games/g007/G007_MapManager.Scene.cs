/*
 * Builds the points of the map, each as a building or a treasury according to the plan. The base
 * class asks for them through AddPoint, and each gets its pictures and its effect nodes here,
 * which the point classes later switch on and off.
 */
using System.Globalization;
using System.Numerics;

namespace Kavora.Games.G007;

public sealed partial class G007_MapManager
{
    private const float BuildingSize = 190;

    private static readonly Vector2[] Rockets = [new(-115, -40), new(115, -60), new(10, -120)];

    private static readonly ClipSet Firework = new(
        "firework",
        new Clip("burst", 1, true, new Track("", Moves.Scale, (0, .1f), (.8f, 1.1f, Ease.Out)), new Track("", Moves.Alpha, (.5f, 1), (.9f, 0))));

    /// <summary>
    /// The pictures are numbered from 1, so one is added to the index of the building.
    /// </summary>
    protected override IMapPointBase AddPoint(int point, Vector2 place) =>
        Plan.IsBuilding(point) ? AddBuilding(Plan.BuildingAt(point) + 1, place) : AddTreasury(place);

    private G007_MapPointInfo_Treasury AddTreasury(Vector2 place)
    {
        var node = Content.Box("treasury", place.X, place.Y, 0, 0);
        var light = node.Box("opening", 0, 0, 0, 0);
        EffectKit.WinBeams(light, 0, 0, 300, .8f);
        // Both pictures lie on the same node, and the point enables one at a time.
        return new G007_MapPointInfo_Treasury(node)
        {
            sprClose = Land.AddPoint(node, isReached: false),
            sprOpen = Land.AddPoint(node, isReached: true),
            goFx_Open = light,
        };
    }

    private G007_MapPointInfo_Building AddBuilding(int building, Vector2 place)
    {
        // The place is a middle, so half the size is taken off, and 30 more vertically: (500, 400)
        // puts the box at (405, 275).
        var node = Content.Box("building", place.X - BuildingSize / 2, place.Y - BuildingSize / 2 - 30, BuildingSize, BuildingSize);
        var house = World.Art[Theme.Own("building-" + building.ToString(CultureInfo.InvariantCulture))];
        _ = new FittedImage(node.Box("house", 0, 0, BuildingSize, BuildingSize), house);
        var fireworks = node.Box("fireworks", BuildingSize / 2, BuildingSize / 2, 0, 0);
        foreach (var (turn, at) in Rockets.Index())
        {
            var star = fireworks.Picture(Theme.Own("firework"), at.X - 90, at.Y - 90, 180).Node;
            // Speeds of 1, 1.3 and 1.6 put the rockets out of step: the one-second clip takes 1,
            // about .77 and about .63 seconds.
            new Animator(star, Firework, "burst").Speed = 1 + turn * .3f;
        }

        return new G007_MapPointInfo_Building(node) { goFxFireworks = fireworks };
    }
}
