using System.Globalization;
using System.Numerics;

namespace Kavora.Client;

/// <summary>The panel of a map: a window on its painted land, the trail behind the player, the points and the walker.</summary>
public abstract partial class StepMap
{
    private const float Border = 24;
    private const float RoadTime = .8f;

    private static readonly Vector2 WideSize = new(1180, 540);

    /// <summary>Builds the map itself, which comes over the bars.</summary>
    public virtual void AddMap(Node screen)
    {
        Land = new MapLand(Theme, Plan);
        _shade = new MapShade(screen, Style.Dark);
        var group = rtMapScrollView = graphicRaycaster = new Node(screen, "map") { SizeDelta = WideSize, Window = WindowFit.Form };
        emMapScrollView = new EasingMove(group);
        _window = new MapWindow(group, Land, vecMapPointBase);
        AddTrail();
        AddPoints();
        _walker = new MapWalker(Content, Land) { Node = { Visible = Style.HasWalker } };
        rtMoveObj = _walker.Node;
        _prize = new PointPrize(Content, Land.Pays);
        Land.Add(Window, "front");
        var frame = new Image(new Node(group, "frame").Fill(), Land.Frame);

        PanelKit.Ribbon(group, "", 270, -54, 640, new Place(66, 16, 528, 120)).Says(Plan.Title);
        Close = PanelKit.Close(group, Btn_MapIntro, upright: new Vector2(-62, -70));
        group.OnForm(upright =>
        {
            // Upright the land is the whole screen, and larger in squarer windows: its terraces are only so wide.
            float size = upright ? World.Screen.Seen.W / MapClimb.Width : 1;
            group.Scale = new Vector2(size);
            group.SizeDelta = upright ? new Vector2(MapClimb.Width, World.Screen.Seen.H / size) : WideSize;
            Window.SizeDelta = new Vector2(upright ? 0 : -2 * Border);
            frame.Enabled = !upright;
            v2HideMapPos = new Vector2(0, World.Screen.Seen.H);
            if (!bMapShowing)
            {
                rtMapScrollView.LocalPosition = v2HideMapPos;
            }

            Arrange(upright);
        });
    }

    /// <summary>A point that is not reached yet, about its place on the way.</summary>
    protected virtual IMapPointBase AddPoint(int point, Vector2 place) => new RoadPoint(Content, Land, point);

    /// <summary>The stretches of the road, by the point from which they lead on.</summary>
    private IEnumerable<int> Stretches => Enumerable.Range(0, Points).Skip(Style.HasFirstWay ? 0 : 1);

    private static string StretchName(int stretch) => "way" + stretch.ToString(CultureInfo.InvariantCulture);

    /// <summary>Adds the trail. Each of its states, named by its number, reaches one stretch further than the last.</summary>
    private void AddTrail()
    {
        var trail = new Node(Content, "trail").Fill();
        foreach (int stretch in Stretches)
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
            .. from stretch in Stretches
               select new Track(StretchName(stretch), Moves.Alpha, (0, stretch < newest ? 1 : 0), (RoadTime, stretch <= newest ? 1 : 0)),
        ]);

    private void AddPoints()
    {
        for (int point = 0; point <= Points; point++)
        {
            vecMoveObjStandbyPoint.Add(default);
            if (point > 0)
            {
                vecMapPointBase.Add(AddPoint(point, Land[point]));
                _places.Add(Land[point]);
            }
        }

        for (int point = 1; point <= Points; point++)
        {
            _badges.Add(MapLand.AddBadge(Content, Land.Pays));
        }
    }

    /// <summary>Puts points and walker where the land has them in this form of the screen.</summary>
    private void Arrange(bool upright)
    {
        _window.Turn(upright);
        foreach (var (place, point) in vecMapPointBase.Index())
        {
            var at = Land.PlaceOf(place + 1);
            point.Node.Position += (at - _places[place]) * new Vector2(1, -1);
            _places[place] = at;
            _badges[place].Position = at * new Vector2(1, -1);
        }

        for (int point = 0; point <= Points; point++)
        {
            vecMoveObjStandbyPoint[point] = Land.WalkerAt(point).Place * new Vector2(1, -1);
        }

        _walker.Put(_walker.Way);
        ShowWhereItStands();
        PutPrize();
    }
}
