using System.Numerics;

namespace Kavora.Games.G001;

public sealed partial class G001_MapManager
{
    /// <summary>The pig stays so far from the window's left end while the map scrolls.</summary>
    private const float PigFromLeft = 300;

    public G001_MapManager(Node screen, SlotTheme theme)
        : base(screen, theme, G001_SlotMainGame.Rows)
    {
    }

    internal void AddMap(Node screen)
    {
        AddMap(screen, "g001_map", "pig");
        rtMapContent.TurnAbout(PigFromLeft, rtMapContent.SizeDelta.Y / 2);
        emMapContent = new EasingMove(rtMapContent);
        emMoveObj = new EasingMove(rtMoveObj) { bUseAnchoredPosition3D = true };
        rtMapScrollView.OnForm(_ =>
        {
            float room = rtMapScrollView.SizeDelta.X - 64;
            fMapLeftX = PigFromLeft - room / 2;
            fMapRightX = room / 2 + PigFromLeft - rtMapContent.SizeDelta.X;
        });
    }

    protected override float HeightOf(int point) => MapWay.IsBuilding(point) ? 96 : 74;

    protected override IMapPointBase AddPoint(int point, Vector2 place) =>
        MapWay.IsBuilding(point) ? AddBuilding(place, point, Theme) : AddTreasury(place, Theme);

    private G001_MapPointInfo_Treasury AddTreasury(Vector2 place, SlotTheme theme)
    {
        const float Size = 118;
        var node = rtMapContent.Box("treasury", place.X - Size / 2, place.Y - Size / 2, Size, Size);
        var closed = node.Picture(theme.Own("treasury-closed"), 0, 0, Size);
        var open = node.Figure(theme.Own("treasury-open"), 0, 0, Size);
        return new G001_MapPointInfo_Treasury(node)
        {
            imgClose = closed,
            animTreasury = new Animator(open, Opening),
            esAnimTimer = new EasingTimer(node),
        };
    }

    private G001_MapPointInfo_Building AddBuilding(Vector2 place, int point, SlotTheme theme)
    {
        const float Size = 178;
        const float Slot = 44;
        int stretch = MapWay.StretchOf(point - 1)!.Value;
        int treasuries = MapWay.Treasuries(stretch);
        var node = rtMapContent.Box("building", place.X - Size / 2, place.Y - Size / 2 - 24, Size, Size);
        var image = new FittedImage(node.Box("house", 0, 0, Size, Size), theme.World.Art[theme.Own(FormattableString.Invariant($"building-{stretch + 1}"))]);
        var above = node.Box("above", -20, -58, Size + 40, 50);
        BarKit.Field(above, 0, 0, Size + 40, 48);
        above.Picture(theme.Own("pig"), 6, 2, 44);
        var eachWin = above.Text("", 58, 24, new TextLook(26, Face.Gold, 4), Align.Left, Size - 30);
        var below = node.Box("below", Size / 2 - treasuries * Slot / 2, Size + 2, treasuries * Slot, Slot + 26);
        var building = new G001_MapPointInfo_Building(node) { imgBuilding = image, txtEachWin = eachWin, canvasGroupTop = above, canvasGroupBot = below };
        building.imgBoostersGet = below.Text("", treasuries * Slot / 2, Slot + 12, new TextLook(19, Edge: 4), fit: 90);
        for (int i = 0; i < treasuries; i++)
        {
            building.vecImgBooster.Add(new FittedImage(below.Box("booster", i * Slot, 0, Slot, Slot), G001_SpriteStore.Booster(theme, i)));
            building.vecImgAchieve.Add(new FittedImage(below.Box("mark", i * Slot + 22, 20, 24, 24), theme.World.Art["kit/check"]));
        }

        vecMapPointInfo_Building.Add(building);
        return building;
    }

    private static readonly ClipSet Opening = new(
        "treasury",
        new Clip("OPEN", 2, false, new Track("", Moves.Scale, (0, 1), (.3f, 1.25f), (.6f, .95f), (.9f, 1.12f), (1.2f, 1), (2, 1)), new Track("load", Moves.Scale, (0, .2f), (.5f, .2f), (.9f, 1.2f), (1.2f, 1)), new Track("", Moves.Angle, (0, 0), (.12f, 5), (.24f, -5), (.36f, 5), (.48f, 0))),
        new Clip("LOOP", 2, true, new Track("load", Moves.Scale, (0, 1), (1, 1.05f), (2, 1))));
}
