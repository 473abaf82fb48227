using System.Globalization;
using System.Numerics;
using Kavora.Host;
using static Kavora.Client.SlotStateBase;

namespace Kavora.Client;

/// <summary>
/// A map that slides over the screen: a way of points that the player can scroll along, and a marker on the last one reached. Where the
/// points lead to and how a new one is shown is the machine's own.
/// </summary>
public abstract class StepMap : Component
{
    private const float ContentHeight = 448;
    private const float FirstPoint = 150;
    private const float Distance = 170;
    private const float Ground = 262;
    private const float SkyWidth = 1120;
    private const int DotsBetween = 4;
    private const float RoadTime = .8f;

    /// <summary>Off while a feature shows the way, so that nobody touches the map.</summary>
    [Scene] public Node graphicRaycaster = null!;

    /// <summary>In the order of the way.</summary>
    public List<IMapPointBase> vecMapPointBase = [];

    [Scene] public Node rtMoveObj = null!;

    /// <summary>Where the marker stands: before the first point, then on each.</summary>
    public List<Vector2> vecMoveObjStandbyPoint = [];

    [Scene] public Button btnMapIntro = null!;
    [Scene] public Node rtMapScrollView = null!;
    [Scene] public EasingMove emMapScrollView = null!;

    public Vector2 v2ShowMapPos;
    public Vector2 v2HideMapPos;
    public float fMoveTime = .3f;

    [Scene] public EasingTimer etWaitTimer = null!;

    public bool bFeatureOverMapFinished;

    private ScrollArea _area = null!;
    private AnimatorCtrl _road = null!;

    protected StepMap(Node screen, SlotTheme theme, int rows)
        : base(new Node(screen, "map-logic"))
    {
        Theme = theme;
        (btnMapIntro, Count) = StageKit.Map(screen, theme, rows);
        btnMapIntro.AddClick(Btn_MapIntro);
        etWaitTimer = new EasingTimer(Node);
    }

    /// <summary>How many points the player has behind him, on the map button.</summary>
    protected Label Count { get; }

    protected SlotTheme Theme { get; }

    /// <summary>The part of the panel in which the way is seen.</summary>
    protected Node Window { get; private set; } = null!;

    protected Button Close { get; private set; } = null!;

    protected Node Content => _area.Content;

    protected abstract int Points { get; }

    protected abstract RoundHub Hub { get; }

    protected abstract SlotMainGame Game { get; }

    public virtual void ShowMap(Action? act)
    {
        rtMapScrollView.Active = true;
        BringMarkerInSight();
        Slide(v2ShowMapPos, act);
    }

    public virtual void HideMap(Action? act) => Slide(v2HideMapPos, () =>
    {
        rtMapScrollView.Active = false;
        act?.Invoke();
    });

    /// <summary>Shows the map or puts it away again, between rounds only.</summary>
    public virtual void Btn_MapIntro()
    {
        if (Hub.barBottomGame.m_bIsAutoSpin || Game.slotStateBase.m_slotState != SlotGameState.WaitSpin)
        {
            return;
        }

        btnMapIntro.Interactable = false;
        bool isShown = rtMapScrollView.Active && rtMapScrollView.LocalPosition == v2ShowMapPos;
        if (isShown)
        {
            HideMap(OfferButton);
        }
        else
        {
            ShowMap(OfferButton);
        }
    }

    /// <summary>A spin begins: the map goes, also while it is still on its way in.</summary>
    public virtual void PutAway()
    {
        btnMapIntro.Interactable = false;
        if (rtMapScrollView.Active)
        {
            HideMap(null);
        }
    }

    /// <summary>Builds the map itself, which comes over the bars.</summary>
    protected void AddMap(Node screen, string title, string? marker)
    {
        var group = rtMapScrollView = graphicRaycaster = new Node(screen, "map") { SizeDelta = new Vector2(1180, 540) };
        emMapScrollView = new EasingMove(group);
        group.Bar("kit/panel-nineslice", 0, 0, 1, 1).Node.Fill();
        var window = Window = new Node(group, "window").Fill();
        window.SizeDelta = new Vector2(-64, -92);
        window.Position = new Vector2(0, -12);
        _ = new RectMask(window);
        _ = new Image(window, screen.World.Art.White) { Color = Theme.Colour("reelEnds", 0x140B3A), Hit = true };
        AddSky();
        float width = FirstPoint + Distance * (Points + 1);
        _area = new ScrollArea(window, window.Box("content", 0, 0, width, ContentHeight), true, false);
        AddGround(width);
        AddWay();
        rtMoveObj = marker is null ? new Node(Content, "marker") : Content.Picture(Theme.Own(marker), 0, 0, 104).Node;
        PanelKit.Ribbon(group, "", 270, -54, 640, new Place(84, -54, 528, 120)).Says(title);
        Close = PanelKit.Close(group, PressClose);
        group.OnForm(upright =>
        {
            group.SizeDelta = new Vector2(upright ? 696 : 1180, 540);
            v2ShowMapPos = Vector2.Zero;
            v2HideMapPos = new Vector2(0, upright ? 1100 : 720);
        });
    }

    /// <summary>Scrolls to the point where the player stands.</summary>
    protected virtual void BringMarkerInSight() => _area.NormalizedPosition = new Vector2(PlaceInSight(), 1);

    protected override void OnFirstFrame()
    {
        rtMapScrollView.LocalPosition = v2HideMapPos;
        rtMapScrollView.Active = false;
    }

    protected virtual void PressClose() => Btn_MapIntro();

    /// <summary>A point that is not reached yet, about its place on the way.</summary>
    protected abstract IMapPointBase AddPoint(int point, Vector2 place);

    protected virtual float HeightOf(int point) => 74;

    /// <summary>Points up to this one are open, all others closed.</summary>
    protected void SetPoints(int reached)
    {
        for (int i = 0; i < vecMapPointBase.Count; i++)
        {
            if (i < reached)
            {
                vecMapPointBase[i].SetFinish();
            }
            else
            {
                vecMapPointBase[i].SetInit();
            }
        }
    }

    protected void ShowCount(int step) => Count.Text = string.Create(CultureInfo.InvariantCulture, $"{step} / {Points}");

    protected void PutMarkerOn(int step) => rtMoveObj.Position = vecMoveObjStandbyPoint[step];

    protected Wait Pause(float seconds) => etWaitTimer.WaitFor(seconds);

    /// <summary>Points go up and down a little on their way.</summary>
    protected static Vector2 PointAt(int point) => new(FirstPoint + point * Distance - Distance / 2, Ground + (point % 2 == 0 ? 14 : -14));

    private void AddDots(Node on, int from, Color colour)
    {
        for (int i = 1; i <= DotsBetween; i++)
        {
            var at = Vector2.Lerp(PointAt(from), PointAt(from + 1), i / (DotsBetween + 1f));
            on.Picture("slot-kit/reel-light", at.X - 13, at.Y + 14, 26).Color = colour;
        }
    }

    /// <summary>Lights over the dots of the way. Each state, named by its number, lights one stretch more than the last.</summary>
    protected AnimatorCtrl AddRoad()
    {
        var road = Content.Box("road", 0, 0, 1, 1).Fill();
        for (int stretch = 0; stretch < Points; stretch++)
        {
            AddDots(road.Box(StretchName(stretch), 0, 0, 1, 1).Fill(), stretch, Color.White);
        }

        rtMoveObj.MoveTo(Content);
        return _road = new AnimatorCtrl(road) { animator = new Animator(road, new ClipSet("road", [.. Enumerable.Range(0, Points).Select(RoadTo)])) };
    }

    /// <summary>Lights the way up to a point, its last stretch from a part of it on.</summary>
    protected void ShowRoad(int step, float part)
    {
        _road.Node.Active = step > 0;
        if (step > 0 && rtMapScrollView.Active)
        {
            _road.Play((step - 1).ToString(CultureInfo.InvariantCulture), 0, part);
        }
    }

    /// <summary>The marker goes on to a point, in hops or without, and the way lights up with it.</summary>
    protected void MoveMarkerTo(int step, float seconds, int hops = 0, float height = 0)
    {
        ShowRoad(step, 0);
        World.Tweens.Move(rtMoveObj, vecMoveObjStandbyPoint[step], seconds).Eased(Ease.InOut);
        if (hops > 0)
        {
            World.Tweens.Shift(rtMoveObj, new Vector2(0, height), seconds / (2 * hops)).Loops(2 * hops, true);
        }
    }

    /// <summary>The meter starts anew once the map has shown where it led to.</summary>
    protected void RestartMeter()
    {
        var meter = Hub.Meter;
        if (meter.GetQueueCount() > 0)
        {
            meter.SetBarPosition(0, Hub.Progress.Max, true, false);
            meter.SetBarByQueue(Hub.Progress.Max, false, false);
        }
    }

    private Clip RoadTo(int newest) => new(
        newest.ToString(CultureInfo.InvariantCulture),
        RoadTime,
        false,
        [.. Enumerable.Range(0, Points).Select(stretch => new Track(
            StretchName(stretch),
            Moves.Alpha,
            (0, stretch < newest ? 1 : 0),
            (RoadTime, stretch <= newest ? 1 : 0)))]);

    private static string StretchName(int stretch) => "way" + stretch.ToString(CultureInfo.InvariantCulture);

    private void Slide(Vector2 to, Action? done) =>
        emMapScrollView.SetInformationWithCallback(0, fMoveTime, new Vector3(rtMapScrollView.LocalPosition, 0), new Vector3(to, 0), true, false, done);

    private void OfferButton() => btnMapIntro.Interactable = Game.slotStateBase.m_slotState == SlotGameState.WaitSpin && !Game.bSpinClicked;

    /// <summary>How far the way is scrolled when the marker stands in the middle.</summary>
    private float PlaceInSight()
    {
        float room = _area.Room.X;
        float marker = vecMoveObjStandbyPoint[Math.Clamp(Hub.MapStep, 0, Points)].X;
        return room <= 0 ? 0 : Math.Clamp((marker - _area.Node.Size.X / 2) / room, 0, 1);
    }

    /// <summary>Stands still behind the way.</summary>
    private void AddSky()
    {
        var sky = Window.Picture(Theme.Own("sky-free"), 0, 0, SkyWidth).Node;
        sky.AnchorMin = sky.AnchorMax = new Vector2(.5f);
        sky.Position = Vector2.Zero;
    }

    private void AddGround(float width)
    {
        const float Tile = ContentHeight * 1280 / 720;
        for (float x = 0; x < width; x += Tile)
        {
            Content.Picture(Theme.Own("far"), x, 0, Tile).Color = Color.White.Fade(.45f);
        }
    }

    private void AddWay()
    {
        for (int point = 0; point < Points; point++)
        {
            AddDots(Content, point, Color.Hex(0xFFD75E));
        }

        for (int point = 0; point <= Points; point++)
        {
            var place = PointAt(point);
            vecMoveObjStandbyPoint.Add(new Vector2(place.X, HeightOf(point) - place.Y));
            if (point > 0)
            {
                vecMapPointBase.Add(AddPoint(point, place));
            }
        }
    }
}
