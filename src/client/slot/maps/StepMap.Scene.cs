using System.Globalization;
using System.Numerics;

namespace Kavora.Client;

/// <summary>The panel of a map: sky, land, the road with a plinth for each point, and the marker.</summary>
public abstract partial class StepMap
{
    private const float SkyWidth = 1120;
    private const float Horizon = 132;
    private const float LandWidth = 640;
    private const float RoadWidth = 46;
    private const float RoadTime = .8f;
    private const float MarkerSize = 104;

    private static readonly ClipSet Bobbing = new("marker", new Clip("bob", 1, true, new Track("", Moves.Y, (0, 0), (.5f, 9), (1, 0))));

    /// <summary>Builds the map itself, which comes over the bars.</summary>
    public virtual void AddMap(Node screen)
    {
        var layout = new MapLayout(Plan);
        _shade = MapShade.Black(screen, "map-dark", Style.Dark);
        var group = rtMapScrollView = graphicRaycaster = new Node(screen, "map") { SizeDelta = new Vector2(1180, 540) };
        emMapScrollView = new EasingMove(group);
        group.Bar("kit/panel-nineslice", 0, 0, 1, 1).Node.Fill();
        AddWindow(group);
        _area = new ScrollArea(Window, Window.Box("content", 0, 0, layout.Width, MapLayout.Height), true, false);
        AddLand(layout.Width);
        AddRoad(layout);
        AddPoints(layout);
        AddMarker();

        PanelKit.Ribbon(group, "", 270, -54, 640, new Place(84, -54, 528, 120)).Says(Plan.Title);
        Close = PanelKit.Close(group, Btn_MapIntro);
        group.OnForm(upright =>
        {
            group.SizeDelta = new Vector2(upright ? 696 : 1180, 540);
            v2HideMapPos = new Vector2(0, upright ? 1100 : 720);
        });
    }

    /// <summary>A point that is not reached yet, about its place on the way.</summary>
    protected virtual IMapPointBase AddPoint(int point, Vector2 place) => new RoadPoint(Content, place, Theme, Plan, point);

    /// <summary>How far above the place of a point the marker's middle stands.</summary>
    protected virtual float HeightOf(int point) => Plan.IsBuilding(point) ? 150 : 84;

    private static string StretchName(int stretch) => "way" + stretch.ToString(CultureInfo.InvariantCulture);

    private static Node AddStretch(Node on, string picture, Vector2 from, Vector2 to)
    {
        var way = to - from;
        var start = on.Box("stretch", from.X, from.Y + MapLayout.Foot, 0, 0);
        start.Angle = -float.RadiansToDegrees(MathF.Atan2(way.Y, way.X));
        start.Picture(picture, 0, -RoadWidth / 2, way.Length(), RoadWidth);
        return start;
    }

    private void AddWindow(Node group)
    {
        Window = new Node(group, "window").Fill();
        Window.SizeDelta = new Vector2(-64, -92);
        Window.Position = new Vector2(0, -12);
        _ = new RectMask(Window);
        _ = new Image(Window, World.Art.White) { Color = Theme.Colour("reelEnds", 0x140B3A), Hit = true };
        var sky = Window.Picture(Theme.Own("sky-free"), 0, 0, SkyWidth).Node;
        sky.AnchorMin = sky.AnchorMax = new Vector2(.5f);
        sky.Position = new Vector2(0, 180);
    }

    private void AddLand(float width)
    {
        for (int hills = 0; hills * LandWidth < width; hills++)
        {
            var view = Content.Picture(Theme.Own("far"), hills * LandWidth, Horizon - 250, LandWidth).Node;
            view.Scale = new Vector2(hills % 2 == 0 ? 1 : -1, 1);
        }

        var ground = Style.Ground ?? Theme.Colour("enamelMiddle", 0x7A38D0);
        for (float x = 0; x < width; x += LandWidth - 2)
        {
            Content.Picture("slot-kit/map-land", x - 1, Horizon, LandWidth, MapLayout.Height - Horizon + 2).Color = ground;
        }
    }

    /// <summary>Each state of the golden road, named by its number, lights one stretch more than the last.</summary>
    private void AddRoad(MapLayout layout)
    {
        var plain = new Node(Content, "plain-road").Fill();
        var golden = new Node(Content, "road").Fill();
        for (int stretch = 0; stretch < Points; stretch++)
        {
            AddStretch(plain, "slot-kit/map-road", layout[stretch], layout[stretch + 1]);
            AddStretch(golden, "slot-kit/map-road-lit", layout[stretch], layout[stretch + 1]).Name = StretchName(stretch);
        }

        anicRoadMove = new AnimatorCtrl(golden) { animator = new Animator(golden, new ClipSet("road", [.. Enumerable.Range(0, Points).Select(RoadTo)])) };
    }

    private Clip RoadTo(int newest) => new(
        newest.ToString(CultureInfo.InvariantCulture),
        RoadTime,
        false,
        [
            .. from stretch in Enumerable.Range(0, Points)
               select new Track(StretchName(stretch), Moves.ScaleX, (0, stretch < newest ? 1 : 0), (RoadTime, stretch <= newest ? 1 : 0)),
        ]);

    private void AddPoints(MapLayout layout)
    {
        var plinths = new Node(Content, "plinths").Fill();
        for (int point = 0; point <= Points; point++)
        {
            var place = layout[point];
            float width = Plan.IsBuilding(point) ? 200 : 122;
            _plinths.Add(plinths.Picture("slot-kit/map-plinth", place.X - width / 2, place.Y + MapLayout.Foot - 30, width, 64));
            vecMoveObjStandbyPoint.Add(new Vector2(place.X, (point == 0 ? 0 : HeightOf(point)) - place.Y));
            if (point > 0)
            {
                vecMapPointBase.Add(AddPoint(point, place));
            }
        }
    }

    private void AddMarker()
    {
        rtMoveObj = Content.Box("marker", 0, 0, MarkerSize, MarkerSize);
        EffectKit.Rays(rtMoveObj, MarkerSize / 2, MarkerSize / 2, 260);
        var figure = new FittedImage(new Node(rtMoveObj, "figure").Fill(), World.Art[Theme.Own(Plan.Marker)].Bare).Node;
        _ = new Animator(figure, Bobbing, "bob");
    }
}
