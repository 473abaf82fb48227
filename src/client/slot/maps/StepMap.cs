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

    /// <summary>The points, in the order of the way.</summary>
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

    /// <summary>The map is open, or about to be.</summary>
    public bool bMapShowing;

    private readonly SlotMainGame _game;
    private readonly List<Node> _badges = [];

    /// <summary>Where the points lie in this form of the screen.</summary>
    private readonly List<Vector2> _places = [];

    private MapWindow _window = null!;
    private MapShade _shade = null!;
    private MapWalker _walker = null!;
    private PointPrize _prize = null!;
    private bool _hasShownPoint;

    /// <summary>Puts the map's button up; <see cref="AddMap"/> follows where the map itself stands in the drawing order.</summary>
    protected StepMap(Node on, SlotStage stage, SlotMainGame game, RoadMeter meter, MapStyle style)
        : base(new Node(stage.Screen, "map-logic"))
    {
        (Theme, _game, Meter, Style) = (stage.Theme, game, meter, style);
        (btnMapIntro, txtMapStep) = StageKit.Map(on, Theme, stage.Rows);
        btnMapIntro.AddClick(Btn_MapIntro);
    }

    /// <summary>What of the map lies over the screen, for a gate that is to close over it.</summary>
    public IEnumerable<Node> Sheets => [_shade.Node, rtMapScrollView];

    /// <summary>The map's button with its count.</summary>
    public Node Button => btnMapIntro.Node.Parent!;

    protected RoadMeter Meter { get; }

    protected MapStyle Style { get; }

    protected SlotTheme Theme { get; }

    /// <summary>The part of the panel in which the way is seen.</summary>
    protected Node Window => _window.Node;

    protected Button Close { get; private set; } = null!;

    protected Node Content => _window.Content;

    protected MapLand Land { get; private set; } = null!;

    protected IRoad Road => Meter.Road;

    protected MapPlan Plan => Road.Plan;

    protected int Points => Plan.Points;

    private bool IsBetweenRounds => _game.slotStateBase.m_slotState == SlotGameState.WaitSpin && !_game.bSpinClicked;

    public void Open(bool hasReturned)
    {
        btnMapIntro.Interactable = !hasReturned;
        SetNowMapInfomation();
    }

    /// <summary>Sends the map away, also while it is still on its way in.</summary>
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

    /// <summary>Puts points, road and marker where the record has the player. Once the last building has been shown, the road begins anew.</summary>
    public virtual void SetNowMapInfomation() => StandOn(Road.MapStep == Points && _hasShownPoint && !Style.StaysFull ? 0 : Road.MapStep);

    public virtual void ShowMap(Action? act)
    {
        Land.Wake();
        ComeToLight();
        rtMapScrollView.Active = bMapShowing = true;
        ShowRoad(1);
        ShowWhereItStands();
        Style.Opens?.Play();
        Slide(v2ShowMapPos, Style.ComeTime, act);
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
        if (!IsBetweenRounds || !btnMapIntro.Interactable)
        {
            return;
        }

        var press = _game.slotGameManager.barBottomGame.m_bIsAutoSpin ? Style.PressInAutoSpins : MapPress.Opens;
        if (press is MapPress.Opens or MapPress.Clicks)
        {
            SoundPress();
        }

        btnMapIntro.Interactable = press is MapPress.Nothing or MapPress.Clicks;
        if (press != MapPress.Opens)
        {
            return;
        }

        if (bMapShowing)
        {
            HideMap(OfferButton);
        }
        else
        {
            // It may still be leaving a feature.
            SetTouchable(true);
            Close.Enabled = false;
            Close.Node.Stretch = Vector2.Zero;
            ShowMap(() =>
            {
                World.Tweens.Stretch(Close.Node, Vector2.One, .2f).Eased(Ease.Linear).OnComplete(() => Close.Enabled = true);
                OfferButton();
            });
        }
    }

    /// <summary>Puts the map up for a feature, or away, without a slide.</summary>
    public void SetShown(bool isShown)
    {
        Action pictures = isShown ? Land.Wake : Land.Rest;
        pictures();
        ComeToLight();
        rtMapScrollView.Active = bMapShowing = isShown;
        rtMapScrollView.LocalPosition = isShown ? v2ShowMapPos : v2HideMapPos;
        SetTouchable(!isShown);
        _shade.Fade(isShown, 0);
        ShowRoad(1);
        ShowWhereItStands();
    }

    /// <summary>Sends the map of a feature away, and starts the meter anew.</summary>
    public IEnumerator<Wait> LeavePoint()
    {
        Depart();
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

    /// <summary>Sends the map away after it has shown a point.</summary>
    protected virtual void Depart() => HideMap(null);

    /// <summary>What a press on the map's button sounds like.</summary>
    protected virtual void SoundPress() => _game.slotGameManager.soundSystemCommon_Slot.Play(SlotCommonAudioSource.SE_Slot_PressButton);

    protected void SlideAway(Action? act) => Slide(v2HideMapPos, Style.GoTime, () =>
    {
        rtMapScrollView.Active = false;
        Land.Rest();
        SetTouchable(true);
        act?.Invoke();
    });

    /// <summary>Shows the map again where a feature's house, which stands already, has hidden it with the base game.</summary>
    protected void ComeToLight() => rtMapScrollView.Visible = _shade.Node.Visible = true;

    private void SetTouchable(bool isOn) => Close.Node.Active = graphicRaycaster.Touchable = isOn;

    private void Slide(Vector2 to, float seconds, Action? done)
    {
        ComeToLight();
        _shade.Fade(bMapShowing, seconds);
        emMapScrollView.From(rtMapScrollView.LocalPosition).To(to, seconds).OnComplete(done);
    }

    private void OfferButton() => btnMapIntro.Interactable = IsBetweenRounds;
}
