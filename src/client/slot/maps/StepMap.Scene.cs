using System.Globalization;
using System.Numerics;

namespace Kavora.Client;

/// <summary>The panel of a map: a window on its painted land, the trail behind the player, the points and the walker.</summary>
public abstract partial class StepMap
{
    private const float Border = 24;
    private const float RoadTime = .8f;

    private static readonly ClipSet Bobbing = new("marker", new Clip("bob", 1, true, new Track("", Moves.Y, (0, 0), (.5f, 9), (1, 0))));

    /// <summary>Builds the map itself, which comes over the bars.</summary>
    public virtual void AddMap(Node screen)
    {
        Land = new MapLand(Theme, Plan);
        _shade = MapShade.Black(screen, "map-dark", Style.Dark);
        var group = rtMapScrollView = graphicRaycaster = new Node(screen, "map") { SizeDelta = new Vector2(1180, 540) };
        emMapScrollView = new EasingMove(group);
        AddWindow(group);
        AddTrail();
        AddPoints();
        AddWalker();
        Land.Add(Window, "front");
        _ = new Image(new Node(group, "frame").Fill(), Land.Frame);

        PanelKit.Ribbon(group, "", 270, -54, 640, new Place(84, -54, 528, 120)).Says(Plan.Title);
        Close = PanelKit.Close(group, Btn_MapIntro);
        group.OnForm(upright =>
        {
            group.SizeDelta = new Vector2(upright ? 696 : 1180, 540);
            v2HideMapPos = new Vector2(0, upright ? 1100 : 720);
        });
    }

    /// <summary>A point that is not reached yet, about its place on the way.</summary>
    protected virtual IMapPointBase AddPoint(int point, Vector2 place) => new RoadPoint(Content, Land, point);

    private static string StretchName(int stretch) => "way" + stretch.ToString(CultureInfo.InvariantCulture);

    private void AddWindow(Node group)
    {
        Window = new Node(group, "window").Fill();
        Window.SizeDelta = new Vector2(-2 * Border);
        _ = new RectMask(Window);
        _ = new Image(Window, World.Art.White) { Color = Land.Dark, Hit = true };
        Land.Add(Window, "place");
        _area = new ScrollArea(Window, Window.Box("content", 0, 0, Land.Size.X, Land.Size.Y), true, false);
        Land.Add(Content, "back");
    }

    /// <summary>Each state of the trail, named by its number, reaches one stretch further than the last.</summary>
    private void AddTrail()
    {
        var trail = new Node(Content, "trail").Fill();
        for (int stretch = 0; stretch < Points; stretch++)
        {
            Land.AddTrail(trail, stretch).Name = StretchName(stretch);
        }

        anicRoadMove = new AnimatorCtrl(trail) { animator = new Animator(trail, new ClipSet("road", [.. Enumerable.Range(0, Points).Select(RoadTo)])) };
    }

    private Clip RoadTo(int newest) => new(
        newest.ToString(CultureInfo.InvariantCulture),
        RoadTime,
        false,
        [
            .. from stretch in Enumerable.Range(0, Points)
               select new Track(StretchName(stretch), Moves.Alpha, (0, stretch < newest ? 1 : 0), (RoadTime, stretch <= newest ? 1 : 0)),
        ]);

    private void AddPoints()
    {
        for (int point = 0; point <= Points; point++)
        {
            vecMoveObjStandbyPoint.Add(Land.WalkerAt(point) * new Vector2(1, -1));
            if (point > 0)
            {
                vecMapPointBase.Add(AddPoint(point, Land[point]));
            }
        }
    }

    private void AddWalker()
    {
        rtMoveObj = Content.Box("marker", 0, 0, Land.WalkerSize.X, Land.WalkerSize.Y);
        _ = new Animator(new FittedImage(new Node(rtMoveObj, "figure").Fill(), Land.Walker).Node, Bobbing, "bob");
    }
}
