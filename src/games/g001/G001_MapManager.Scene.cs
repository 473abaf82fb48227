/*
 * Lays out the points of the map as scene nodes. AddPoint asks the plan what stands at a point and
 * builds either a treasury, with a closed and an open picture, or a building, with a board above
 * it and a row of booster slots below. The point objects come back with their scene fields filled,
 * ready for SetInit. Buildings also go into vecMapPointInfo_Building, which SetBooster and
 * SetMapEachWin read by stretch number, so points must be added in map order.
 */
using System.Numerics;

namespace Kavora.Games.G001;

public sealed partial class G001_MapManager
{
    protected override IMapPointBase AddPoint(int point, Vector2 place) =>
        Plan.IsBuilding(point) ? AddBuilding(place, point, Theme) : AddTreasury(place);

    /// <summary>
    /// The node has no size, so both pictures are placed round the point itself; ShowOpen shows one
    /// of them at a time.
    /// </summary>
    private G001_MapPointInfo_Treasury AddTreasury(Vector2 place)
    {
        var node = Content.Box("treasury", place.X, place.Y, 0, 0);
        return new G001_MapPointInfo_Treasury(node, hub.soundSys)
        {
            imgClose = Land.AddPoint(node, isReached: false),
            animTreasury = new Animator(Land.AddPoint(node, isReached: true).Node, Opening),
            esAnimTimer = new EasingTimer(node),
        };
    }

    private G001_MapPointInfo_Building AddBuilding(Vector2 place, int point, SlotTheme theme)
    {
        const float Size = 178;
        const float Slot = 44;
        // Stretches count from 0 but the pictures from 1, so stretch 0 takes building-1.
        int stretch = Plan.BuildingAt(point);
        int treasuries = Plan.TreasuresOf(stretch);
        // Centred on the point across and raised by 24: the top edge is at place.Y - 89 - 24.
        var node = Content.Box("building", place.X - Size / 2, place.Y - Size / 2 - 24, Size, Size);
        var image = new FittedImage(node.Box("house", 0, 0, Size, Size), theme.World.Art[theme.Own(FormattableString.Invariant($"building-{stretch + 1}"))]);
        Node[] signs = [node.Box("sign", -20, -74, 0, 0), node.Box("sign", 0, Size, 0, 0)];
        var above = BarKit.Field(signs[0], 0, 0, Size + 40, 70);
        above.Picture(theme.Own("pig"), 6, 8, 54);
        above.Text("", 138, 20, new TextLook(21, Edge: 3), fit: 144).Says("g001_each_pig");
        var eachWin = above.Text("", 138, 47, new TextLook(30, Face.Gold, 4), fit: 140);
        // Three treasuries need 3 * 44 + 20 = 152, so the field keeps the building's 178; four
        // need 196 and widen it.
        float width = Math.Max(Size, treasuries * Slot + 20);

        // Upright it leaves the terrace below in sight.
        const float Upright = .85f;
        // Both places keep the field centred under the building. At width 196 it starts at -9, or
        // at 5.7 when it is drawn at .85 of its size.
        var below = BarKit.Field(signs[1], 0, 0, width, Slot + 46).Stands(
            new Place((Size - width) / 2, 24, width, Slot + 46),
            new Place((Size - Upright * width) / 2, -22, width, Slot + 40, Upright));
        var slots = below.Box("slots", (width - treasuries * Slot) / 2, 36, treasuries * Slot, Slot);
        var building = new G001_MapPointInfo_Building(node, hub.spriteStore)
        {
            imgBuilding = image,
            txtEachWin = eachWin,
            canvasGroupTop = above,
            canvasGroupBot = below,
            Signs = signs,
        };
        building.imgBoostersGet = below.Text("", width / 2, 21, new TextLook(21, Edge: 4), fit: width - 20);
        // Entry i of both lists belongs to treasury i of the stretch; SetBuildingInfo relies on
        // that order and on there being one of each per treasury.
        for (int i = 0; i < treasuries; i++)
        {
            slots.Picture("slot-kit/lamp-socket", i * Slot + 2, 2, Slot - 4);
            building.vecImgBooster.Add(new FittedImage(slots.Box("booster", i * Slot, 0, Slot, Slot), G001_SpriteStore.Booster(theme, i)));
            building.vecImgAchieve.Add(new FittedImage(slots.Box("mark", i * Slot + 22, 20, 24, 24), theme.World.Art["kit/check"]));
        }

        vecMapPointInfo_Building.Add(building);
        return building;
    }

    /// <summary>
    /// OPEN lasts the 2 seconds that G001_MapPointInfo_Treasury.OpenTime waits before it plays
    /// LOOP, so change the two together.
    /// </summary>
    private static readonly ClipSet Opening = new(
        "treasury",
        new Clip("OPEN", 2, false,
            new Track("", Moves.Scale, (0, 1), (.3f, 1.25f), (.6f, .95f), (.9f, 1.12f), (1.2f, 1), (2, 1)),
            new Track("", Moves.Angle, (0, 0), (.12f, 5), (.24f, -5), (.36f, 5), (.48f, 0))),
        new Clip("LOOP", 2, true, new Track("", Moves.Scale, (0, 1), (1, 1.02f), (2, 1))));
}
