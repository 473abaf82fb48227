using System.Numerics;

namespace Kavora.Games.G001;

public sealed partial class G001_MapManager
{
    private const float ContentHeight = 430;
    private const float FirstPoint = 150;
    private const float Step = 170;
    private const float Ground = 262;

    /// <summary>The pig stays so far from the window's left end while the map scrolls.</summary>
    private const float PigFromLeft = 300;

    private static readonly float ContentWidth = FirstPoint + Step * (MapWay.Points + 1);

    public G001_MapManager(Node node)
        : base(node)
    {
    }

    /// <summary>The button beside the reels; the map itself comes over the bars.</summary>
    public static G001_MapManager Build(Node screen, SlotTheme theme)
    {
        var (button, count) = StageKit.Map(screen, theme, G001_SlotMainGame.Rows);
        var manager = new G001_MapManager(new Node(screen, "map-logic")) { btnMapIntro = button, txtMapStep = count };
        button.AddClick(manager.Btn_MapIntro);
        manager.etWaitTimer = new EasingTimer(manager.Node);
        return manager;
    }

    internal void AddMap(Node screen, SlotTheme theme)
    {
        var group = new Node(screen, "map") { SizeDelta = new Vector2(1180, 540) };
        rtMapScrollView = group;
        graphicRaycaster = group;
        emMapScrollView = new EasingMove(group);
        group.Bar("kit/panel-nineslice", 0, 0, 1, 1).Node.Fill();
        var window = new Node(group, "window").Fill();
        window.SizeDelta = new Vector2(-64, -92);
        window.Position = new Vector2(0, -12);
        _ = new RectMask(window);
        _ = new Image(window, theme.World.Art.White) { Color = theme.Colour("reelEnds", 0x140B3A), Hit = true };
        rtMapContent = new Node(window, "content") { SizeDelta = new Vector2(ContentWidth, ContentHeight), Pivot = new Vector2(PigFromLeft / ContentWidth, .5f) };
        emMapContent = new EasingMove(rtMapContent);
        AddGround(theme);
        AddWay(theme);
        rtMoveObj = rtMapContent.Picture(theme.Own("pig"), 0, 0, 104).Node;
        rtMoveObj.AnchorMin = rtMoveObj.AnchorMax = new Vector2(.5f);
        emMoveObj = new EasingMove(rtMoveObj);
        PanelKit.Ribbon(group, "", 270, -54, 640, new Place(84, -54, 528, 120)).Says("g001_map");
        PanelKit.Close(group, () => btnMapIntro.Invoke());
        group.OnForm(upright =>
        {
            group.SizeDelta = new Vector2(upright ? 696 : 1180, 540);
            float room = group.SizeDelta.X - 64;
            fMapLeftX = PigFromLeft - room / 2;
            fMapRightX = room / 2 + PigFromLeft - ContentWidth;
            v2ShowMapPos = Vector2.Zero;
            v2HideMapPos = new Vector2(0, upright ? 1100 : 720);
        });
    }

    /// <summary>Points go up and down a little on their way.</summary>
    private static Vector2 PointAt(int point) => new(FirstPoint + point * Step - Step / 2, Ground + (point % 2 == 0 ? 14 : -14));

    private void AddGround(SlotTheme theme)
    {
        const float Tile = ContentHeight * 1280 / 720;
        rtMapContent.Picture(theme.Own("sky-free"), 0, 0, ContentWidth, ContentHeight);
        for (float x = 0; x < ContentWidth; x += Tile)
        {
            rtMapContent.Picture(theme.Own("far"), x, 0, Tile).Color = Color.White.Fade(.45f);
        }
    }

    private void AddWay(SlotTheme theme)
    {
        for (int point = 1; point <= MapWay.Points; point++)
        {
            AddDots(PointAt(point - 1), PointAt(point));
        }

        for (int point = 0; point <= MapWay.Points; point++)
        {
            var place = PointAt(point);
            vecMoveObjStandbyPoint.Add(FromPivot(place - new Vector2(0, MapWay.IsBuilding(point) ? 96 : 74)));
            if (point > 0)
            {
                vecMapPointBase.Add(MapWay.IsBuilding(point) ? AddBuilding(place, point, theme) : AddTreasury(place, theme));
            }
        }
    }

    private static Vector2 FromPivot(Vector2 place) => new(place.X - PigFromLeft, ContentHeight / 2 - place.Y);

    private void AddDots(Vector2 from, Vector2 to)
    {
        const int Dots = 5;
        for (int i = 1; i < Dots; i++)
        {
            var at = Vector2.Lerp(from, to, (float)i / Dots);
            rtMapContent.Picture("slot-kit/reel-light", at.X - 13, at.Y + 14, 26).Color = Color.Hex(0xFFD75E);
        }
    }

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
