using System.Globalization;
using System.Numerics;
using static Kavora.Client.SlotStateBase;
using static Kavora.Client.SoundSystemCommon_Slot;

namespace Kavora.Client;

/// <summary>
/// A map that slides over the screen: a road of points that the player can scroll along, golden as far as he has come, and a marker on the
/// last point reached. How a feature walks to a new point is left to <see cref="RoadMap"/>, or to a machine that has a way of its own.
/// </summary>
public abstract partial class StepMap : Component, IMachinePart
{
    /// <summary>Off while a feature shows the way, so that nobody touches the map.</summary>
    [Scene] public Node graphicRaycaster = null!;

    /// <summary>In the order of the way.</summary>
    public List<IMapPointBase> vecMapPointBase = [];

    [Scene] public Node rtMoveObj = null!;

    /// <summary>Where the marker stands: before the first point, then on each.</summary>
    public List<Vector2> vecMoveObjStandbyPoint = [];

    [Scene] public Button btnMapIntro;
    [Scene] public Node rtMapScrollView = null!;
    [Scene] public EasingMove emMapScrollView = null!;
    [Scene] public AnimatorCtrl anicRoadMove = null!;

    /// <summary>How many points the player has behind him, on the map button.</summary>
    [Scene] public Label txtMapStep;

    public Vector2 v2ShowMapPos;
    public Vector2 v2HideMapPos;
    public float fMoveTime = .3f;

    /// <summary>Open, or about to be.</summary>
    public bool bMapShowing;

    private readonly SlotMainGame _game;
    private readonly List<Node> _badges = [];

    /// <summary>Where the points lie now.</summary>
    private readonly List<Vector2> _places = [];

    private ScrollArea _area = null!;
    private MapShade _shade = null!;
    private Node _walker = null!;
    private PointPrize _prize = null!;
    private MapArrival _arrival = null!;

    /// <summary>How many points the walker has behind him, and the part of the way to the next.</summary>
    private float _way;

    /// <summary>Puts the map's button up; <see cref="AddMap"/> follows where the map itself stands in the drawing order.</summary>
    protected StepMap(Node on, SlotStage stage, SlotMainGame game, RoadMeter meter, MapStyle style)
        : base(new Node(stage.Screen, "map-logic"))
    {
        (Theme, _game, Meter, Style) = (stage.Theme, game, meter, style);
        (btnMapIntro, txtMapStep) = StageKit.Map(on, Theme, stage.Rows);
        btnMapIntro.AddClick(Btn_MapIntro);
    }

    /// <summary>The button with its count.</summary>
    public Node Button => btnMapIntro.Node.Parent!;

    /// <summary>The point that the marker stands on, or is on its way to.</summary>
    protected int MarkerPoint { get; private set; }

    protected RoadMeter Meter { get; }

    protected MapStyle Style { get; }

    protected SlotTheme Theme { get; }

    /// <summary>The part of the panel in which the way is seen.</summary>
    protected Node Window { get; private set; } = null!;

    protected Button Close { get; private set; } = null!;

    protected Node Content => _area.Content;

    protected MapLand Land { get; private set; } = null!;

    protected IRoad Road => Meter.Road;

    protected MapPlan Plan => Road.Plan;

    protected int Points => Plan.Points;

    /// <summary>The new point has a building.</summary>
    protected bool LeadsToBuilding => Plan.IsBuilding(Road.NewPoint);

    /// <summary>How far the land has been moved: 0 at its left end or, upright, at its top, 1 at the other.</summary>
    private float Scrolled => _area.Vertical ? 1 - _area.NormalizedPosition.Y : _area.NormalizedPosition.X;

    private bool IsBetweenRounds => _game.slotStateBase.m_slotState == SlotGameState.WaitSpin && !_game.bSpinClicked;

    public void Open(bool isResumed)
    {
        btnMapIntro.Interactable = !isResumed;
        SetNowMapInfomation();
    }

    /// <summary>The map goes, also while it is still on its way in.</summary>
    public void SpinBegins()
    {
        btnMapIntro.Interactable = false;
        if (bMapShowing)
        {
            HideMap(null);
        }
    }

    public void RoundEnds()
    {
        btnMapIntro.Interactable = true;
        SetNowMapInfomation();
    }

    /// <summary>Puts points, road and marker where the record has the player; behind the last building the road begins anew.</summary>
    public virtual void SetNowMapInfomation() => StandOn(Road.MapStep % Points);

    public virtual void ShowMap(Action? act)
    {
        Land.Wake();
        ComeToLight();
        rtMapScrollView.Active = bMapShowing = true;
        ShowRoad(1);
        BringInSight(MarkerPoint);
        Style.Opens?.Play();
        Slide(v2ShowMapPos, act);
    }

    public virtual void HideMap(Action? act)
    {
        bMapShowing = false;
        (Style.Closes ?? Style.Opens)?.Play();
        SlideAway(act);
    }

    /// <summary>Shows the map or puts it away again, between rounds only.</summary>
    public void Btn_MapIntro()
    {
        var hub = _game.slotGameManager;
        if (hub.barBottomGame.m_bIsAutoSpin || !IsBetweenRounds || !btnMapIntro.Interactable)
        {
            return;
        }

        btnMapIntro.Interactable = false;
        hub.soundSystemCommon_Slot.Play(SlotCommonAudioSource.SE_Slot_PressButton);
        if (bMapShowing)
        {
            HideMap(OfferButton);
        }
        else
        {
            ShowMap(OfferButton);
        }
    }

    /// <summary>Puts the map up for a feature, or away, without a slide.</summary>
    public void SetShown(bool isShown)
    {
        _arrival.Leave();
        Action pictures = isShown ? Land.Wake : Land.Rest;
        pictures();
        ComeToLight();
        rtMapScrollView.Active = bMapShowing = isShown;
        rtMapScrollView.LocalPosition = isShown ? v2ShowMapPos : v2HideMapPos;
        SetTouchable(!isShown);
        _shade.Fade(isShown, 0);
        ShowRoad(1);
        BringInSight(MarkerPoint);
    }

    /// <summary>The map of a feature goes, and the meter starts anew.</summary>
    public IEnumerator<Wait> LeavePoint()
    {
        HideMap(null);
        yield return Wait.While(() => rtMapScrollView.Active);
        Meter.Restart();
    }

    protected override void OnFirstFrame()
    {
        if (!bMapShowing)
        {
            SetShown(false);
        }
    }

    protected void SlideAway(Action? act) => Slide(v2HideMapPos, () =>
    {
        rtMapScrollView.Active = false;
        LeaveBuilding();
        SetTouchable(true);
        act?.Invoke();
    });

    /// <summary>Once the meter is full, the map comes for a feature, as it was before the last step. Over when it stands.</summary>
    protected IEnumerator<Wait> ComeIn(float after = 0)
    {
        Land.Wake();
        yield return Wait.For(Meter.FillUp());
        StandOn(Road.NewPoint - 1);
        yield return after;
        yield return Wait.For(Come());
    }

    /// <summary>The map comes for a feature, as it is. Over when it stands.</summary>
    protected IEnumerator<Wait> Come()
    {
        SetTouchable(false);
        ShowMap(null);
        yield return Wait.While(() => emMapScrollView.Enabled);
    }

    /// <summary>Points up to this one are open, all others closed, and the marker stands on it.</summary>
    protected virtual void StandOn(int step)
    {
        foreach (var (place, point) in vecMapPointBase.Index())
        {
            if (place < step)
            {
                point.SetFinish();
            }
            else
            {
                point.SetInit();
            }
        }

        MarkerPoint = step;
        PutWalker(step);
        ShowRoad(1);
        ShowArrival();
    }

    /// <summary>The marker hops on to the next point, the road lights up with it, and the map follows.</summary>
    protected virtual Wait Walk(float seconds, int hops = 1, float height = 45)
    {
        MarkerPoint++;
        ShowRoad(0);
        Style.Walks?.Play();
        BringInSight(MarkerPoint, seconds);
        World.Tweens.Shift(rtMoveObj, new Vector2(0, height), seconds / (2 * hops)).Eased(Ease.Out).Loops(2 * hops, true);
        var walk = World.Tweens.To(() => _way, PutWalker, MarkerPoint, seconds, rtMoveObj).Eased(Ease.InOut).OnComplete(ShowArrival);
        return Wait.While(() => walk.IsActive);
    }

    /// <summary>The marker goes on to the new point, which then opens. To a building it runs.</summary>
    /// <param name="stays">How long a treasure is looked at; without it, until it has opened.</param>
    protected IEnumerator<Wait> ReachPoint(float seconds, int hops = 1, float height = 45, float? stays = null)
    {
        if (LeadsToBuilding)
        {
            yield return Walk(1.5f, hops: 6, height: 26);
            yield return OpenBuilding(Wording.Of(Plan.Holds));
            yield break;
        }

        yield return Walk(seconds, hops, height);
        var opened = OpenPoint();
        yield return stays ?? opened;
    }

    /// <summary>The other way round: the new point opens first, and then the marker hops onto it.</summary>
    /// <param name="prize">What a building holds.</param>
    protected IEnumerator<Wait> OpenAndReach(string prize, float height = 45)
    {
        if (LeadsToBuilding)
        {
            yield return OpenBuilding(prize);
            yield return LeaveBuilding();
        }
        else
        {
            yield return OpenPoint();
        }

        yield return Walk(fMoveTime, height: height);
    }

    /// <summary>The building is on the map again, if that is still there. Over when nothing else is seen of it.</summary>
    protected Wait LeaveBuilding()
    {
        _arrival.Leave(() =>
        {
            if (!rtMapScrollView.Active)
            {
                Land.Rest();
            }
        });
        return Wait.While(() => _arrival.Node.Active);
    }

    /// <summary>The point of the feature opens. Over when it has.</summary>
    protected virtual Wait OpenPoint()
    {
        var point = vecMapPointBase[Road.NewPoint - 1];
        point.ShowAnimation();
        Style.Arrives?.Play();
        if (!LeadsToBuilding)
        {
            Delay(point.OpensAfter, SpringPrize);
        }

        return Wait.Until(() => point.bShowAnimationFinish);
    }

    /// <summary>Scrolls until a point stands in the middle.</summary>
    protected void BringInSight(int point, float seconds = 0)
    {
        if (seconds > 0)
        {
            World.Tweens.To(() => Scrolled, Scroll, PlaceInSight(point), seconds, this).Eased(Ease.InOut);
        }
        else
        {
            Scroll(PlaceInSight(point));
        }
    }

    /// <summary>The sum that a point without a building has paid, if it is known.</summary>
    protected virtual string SumAt(int point) => "";

    /// <summary>
    /// The building ahead comes close and opens its gate on what it holds. It stays until the map has gone, or until <see cref="LeaveBuilding"/>.
    /// </summary>
    private Wait OpenBuilding(string prize)
    {
        int point = Road.NewPoint;
        return _arrival.Show(point, vecMapPointBase[point - 1], rtMoveObj, prize, Style.BuildingStays ?? Style.Stays, () => OpenPoint());
    }

    private void SpringPrize()
    {
        int point = Road.NewPoint;
        _badges[point - 1].Active = false;
        PutPrize();
        _prize.Spring(SumAt(point));
    }

    private void PutPrize()
    {
        var place = Land.PlaceOf(Road.NewPoint);
        float left = -_area.Offset.X;
        _prize.Put(new Vector2(Math.Clamp(place.X, left + PointPrize.Room, left + _area.Node.Size.X - PointPrize.Room), -place.Y));
    }

    /// <summary>Upright the land goes up behind the map's title; no words stand beside that.</summary>
    private void ClearTitle()
    {
        foreach (var sign in vecMapPointBase.SelectMany(point => point.Signs))
        {
            float down = Window.Box.Top - Window.ToLocal(sign.ToWorld(new Vector2(0, sign.Box.Top))).Y;
            sign.Alpha = _area.Vertical ? Math.Clamp((down - TitleEnds) / SignFades, 0, 1) : 1;
        }
    }

    private void SetTouchable(bool isOn) => Close.Node.Active = graphicRaycaster.Touchable = isOn;

    private void ShowArrival()
    {
        txtMapStep.Text = string.Create(CultureInfo.InvariantCulture, $"{MarkerPoint} / {Points}");
        foreach (var (place, badge) in _badges.Index())
        {
            badge.Active = place >= MarkerPoint && !Plan.IsBuilding(place + 1);
        }
    }

    /// <summary>Lights the road up to the marker, its last stretch from a part of it on.</summary>
    private void ShowRoad(float part)
    {
        anicRoadMove.Node.Active = MarkerPoint > 0;
        if (MarkerPoint > 0 && rtMapScrollView.Active)
        {
            anicRoadMove.Play((MarkerPoint - 1).ToString(CultureInfo.InvariantCulture), 0, part);
        }
    }

    /// <summary>The place of a feature that stands already has hidden the map with the base game.</summary>
    protected void ComeToLight() => rtMapScrollView.Visible = _shade.Node.Visible = true;

    private void Slide(Vector2 to, Action? done)
    {
        ComeToLight();
        _shade.Fade(bMapShowing, fMoveTime);
        emMapScrollView.From(rtMapScrollView.LocalPosition).To(to, fMoveTime).OnComplete(done);
    }

    private void OfferButton() => btnMapIntro.Interactable = IsBetweenRounds;

    private void Scroll(float part) => _area.NormalizedPosition = new Vector2(part, 1 - part);

    private float PlaceInSight(int point)
    {
        var (window, room, walker) = (_area.Node.Size, _area.Room, vecMoveObjStandbyPoint[point]);
        float part = _area.Vertical ? (-walker.Y - WalkerDown * window.Y) / room.Y : (walker.X - window.X / 2) / room.X;
        return float.IsFinite(part) ? Math.Clamp(part, 0, 1) : 0;
    }
}
