using System.Globalization;
using System.Numerics;

namespace Kavora.Games.G007;

public sealed partial class G007_MapManager
{
    private const float TreasurySize = 124;
    private const float BuildingSize = 190;

    protected override IMapPointBase AddPoint(int point, Vector2 place) =>
        Plan.IsBuilding(point) ? AddBuilding(Plan.BuildingAt(point) + 1, place) : AddTreasury(place);

    private G007_MapPointInfo_Treasury AddTreasury(Vector2 place)
    {
        var node = Content.Box("treasury", place.X - TreasurySize / 2, place.Y - TreasurySize / 2, TreasurySize, TreasurySize);
        var light = node.Box("opening", TreasurySize / 2, TreasurySize / 2, 0, 0);
        EffectKit.Rays(light, 0, 0, 300, .8f);
        return new G007_MapPointInfo_Treasury(node)
        {
            sprClose = node.Picture(Theme.Own("treasury-closed"), 0, 0, TreasurySize),
            sprOpen = node.Picture(Theme.Own("treasury-open"), 0, 0, TreasurySize),
            goFx_Open = light,
        };
    }

    private G007_MapPointInfo_Building AddBuilding(int building, Vector2 place)
    {
        var node = Content.Box("building", place.X - BuildingSize / 2, place.Y - BuildingSize / 2 - 30, BuildingSize, BuildingSize);
        var fireworks = node.Box("fireworks", BuildingSize / 2, BuildingSize / 2, 0, 0);
        EffectKit.Rays(fireworks, 0, 0, 420, .8f);
        EffectKit.Confetti(fireworks, -BuildingSize / 2, -BuildingSize / 2, BuildingSize, BuildingSize);
        var house = World.Art[Theme.Own("building-" + building.ToString(CultureInfo.InvariantCulture))];
        _ = new FittedImage(node.Box("house", 0, 0, BuildingSize, BuildingSize), house);
        return new G007_MapPointInfo_Building(node) { goFxFireworks = fireworks };
    }
}
