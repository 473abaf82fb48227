using System.Numerics;
using static Kavora.Client.SoundSystemCommon_Slot;

namespace Kavora.Client;

/// <summary>A map of twenty points with four buildings among them. A feature that was won on it begins with the walk to its point.</summary>
public abstract class RoadMap(Node screen, SlotTheme theme, RoundHub hub, SlotMainGame game, int rows) : StepMap(screen, theme, rows)
{
    public const int LastPoint = 20;

    private const float PointSize = 104;
    private const float BuildingSize = 190;
    private const float Dark = .5f;
    private const float WalkTime = .8f;

    private static readonly int[] Buildings = [2, 7, 13, LastPoint];

    private string[] _pictures = [];
    private MapShade _dark = null!;

    protected override int Points => LastPoint;

    protected override RoundHub Hub => hub;

    protected override SlotMainGame Game => game;

    /// <summary>Seconds that the marker stays on a new point.</summary>
    protected float Stays { get; init; } = 2;

    protected abstract AudioSourceCtrl SlideSound { get; }

    protected abstract AudioSourceCtrl WalkSound { get; }

    protected abstract AudioSourceCtrl ArrivalSound { get; }

    /// <summary>Which building stands on a point, from 0; below zero for a plain point.</summary>
    public static int BuildingOn(int step) => Array.IndexOf(Buildings, step);

    /// <summary>Builds the map itself, which comes over the bars.</summary>
    /// <param name="on">The whole screen.</param>
    /// <param name="title">Key of its title.</param>
    /// <param name="marker">The picture that walks.</param>
    /// <param name="points">The picture of a plain point, then those of the buildings.</param>
    public void AddMap(Node on, string title, string? marker, string[] points)
    {
        _pictures = points;
        _dark = MapShade.Black(on, "map-dark", Dark);
        AddMap(on, title, marker);
        AddRoad();
    }

    /// <summary>Puts points, way and marker where the player stands, or one step before.</summary>
    public void SetNowMapInfomation(bool bBackToLastStep)
    {
        int step = Math.Max(0, Hub.MapStep - (bBackToLastStep ? 1 : 0));
        SetPoints(step);
        ShowCount(step);
        Reached(step);
        PutMarkerOn(step);
        ShowRoad(step, 1);
        if (step > 0)
        {
            (vecMapPointBase[step - 1] as RoadPoint)?.SetCurrent();
        }
    }

    public override void ShowMap(Action? act)
    {
        Darken(true);
        base.ShowMap(act);
    }

    public override void HideMap(Action? act)
    {
        Darken(false);
        base.HideMap(act);
    }

    public override void Btn_MapIntro()
    {
        base.Btn_MapIntro();
        if (!btnMapIntro.Interactable)
        {
            SetNowMapInfomation(false);
            Hub.soundSystemCommon_Slot.Play(SlotCommonAudioSource.SE_Slot_PressButton);
        }
    }

    /// <summary>The map comes, the marker walks to the new point, the map goes and the meter starts anew.</summary>
    public IEnumerator<Wait> ShowMapPoint() => ShowMapPoint(null);

    /// <summary>The same, with a change of the scene before the map goes.</summary>
    public IEnumerator<Wait> ShowMapPoint(Action? behind)
    {
        yield return Wait.For(WalkToPoint());
        yield return Pause(.6f + Stays);
        behind?.Invoke();
        yield return Wait.For(LeavePoint());
    }

    /// <summary>The first half of it, for a feature that is played while the map stays.</summary>
    public IEnumerator<Wait> WalkToPoint()
    {
        int step = Math.Max(1, Hub.MapStep);
        yield return Pause(.5f);
        Close.Node.Active = graphicRaycaster.Touchable = false;
        ShowMap(null);
        SetNowMapInfomation(true);
        yield return Wait.While(() => emMapScrollView.Enabled);
        yield return Pause(.5f);
        Walk(step);
        yield return Pause(WalkTime);
        vecMapPointBase[step - 1].ShowAnimation();
        ArrivalSound.Play();
        ShowCount(step);
        Reached(step);
    }

    public IEnumerator<Wait> LeavePoint()
    {
        HideMap(null);
        yield return Wait.While(() => emMapScrollView.Enabled);
        Close.Node.Active = graphicRaycaster.Touchable = true;
        ((RoadMeter)Hub.Meter).Restart();
    }

    /// <summary>A map of another length has its buildings elsewhere.</summary>
    protected virtual int BuildingAt(int point) => BuildingOn(point);

    protected override float HeightOf(int point) => BuildingAt(point) >= 0 ? 150 : 74;

    protected override IMapPointBase AddPoint(int point, Vector2 place)
    {
        int building = BuildingAt(point);
        float size = building >= 0 ? BuildingSize : PointSize;
        var node = Content.Box("point", place.X - size / 2, place.Y - size / 2 - (building >= 0 ? 30 : -10), size, size);
        return new RoadPoint(node, World.Art[Theme.Own(_pictures[building + 1])], size);
    }

    /// <summary>The points up to this one are behind the player.</summary>
    protected virtual void Reached(int step)
    {
    }

    private void Walk(int step)
    {
        SetPoints(step - 1);
        WalkSound.Play();
        MoveMarkerTo(step, WalkTime, hops: 2, height: 30);
    }

    private void Darken(bool isDark)
    {
        SlideSound.Play();
        _dark.Fade(isDark, fMoveTime);
    }
}
