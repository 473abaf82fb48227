using System.Numerics;

namespace Kavora.Client;

/// <summary>A map of treasures and buildings, whole: the player looks at it, and a feature lets the marker hop to its next point.</summary>
public sealed class Trail : StepMap
{
    private const float HopTime = .8f;
    private const float PointShines = 2;

    private readonly TrailHub _hub;
    private MapShade _dark = null!;

    /// <summary>Puts the map's button up; <see cref="AddMap(Node)"/> follows where the map itself stands in the drawing order.</summary>
    public Trail(Node screen, SlotTheme theme, int rows, TrailHub hub)
        : base(screen, theme, rows)
    {
        _hub = hub;
    }

    public required AudioSourceCtrl OpenSound { get; init; }

    public required AudioSourceCtrl MoveSound { get; init; }

    public required AudioSourceCtrl PointSound { get; init; }

    /// <summary>What stands below a point, by its number.</summary>
    public required Func<int, string> WordAt { get; init; }

    /// <summary>The button with its count.</summary>
    public Node Button => btnMapIntro.Node.Parent!;

    protected override int Points => _hub.Plan.Points;

    protected override RoundHub Hub => _hub;

    protected override SlotMainGame Game => _hub.slotMainGame;

    public void AddMap(Node screen)
    {
        _dark = new MapShade(new Node(screen, "map-dark"));
        PanelKit.Dim(_dark.Node, .5f).Hit = false;
        AddMap(screen, _hub.Plan.Title, _hub.Plan.Marker);
        AddRoad();
    }

    /// <summary>The button and the meter tell where the player stands.</summary>
    public void SetNowMapInfomation()
    {
        ShowCount(Hub.MapStep);
        _hub.collectBar.SetCoinBarMapBuilding();
    }

    public override void ShowMap(Action? act)
    {
        base.ShowMap(act);
        Draw(Hub.MapStep);
        Darken(true);
    }

    public override void HideMap(Action? act)
    {
        base.HideMap(act);
        Darken(false);
    }

    /// <summary>The map comes as it was before the last step, and the marker takes that step.</summary>
    public IEnumerator<Wait> ShowMapPoint()
    {
        int step = Hub.MapStep;
        ShowMap(null);
        Draw(step - 1);
        graphicRaycaster.Touchable = Close.Node.Active = false;
        yield return Pause(fMoveTime + .5f);
        MoveSound.Play();
        MoveMarkerTo(step, HopTime, hops: 1, height: 50);
        yield return Pause(HopTime);
        Draw(step);
        vecMapPointBase[step - 1].ShowAnimation();
        PointSound.Play();
        ShowCount(step);
        yield return Pause(PointShines);
    }

    /// <summary>The map goes after a step, and the meter starts anew.</summary>
    public IEnumerator<Wait> Leave()
    {
        _hub.collectBar.Restart();
        HideMap(() => graphicRaycaster.Touchable = Close.Node.Active = true);
        yield return Pause(fMoveTime + .5f);
    }

    protected override float HeightOf(int point) => point == 0 ? 20 : _hub.Plan.BuildingAt(point) >= 0 ? 150 : 86;

    protected override IMapPointBase AddPoint(int point, Vector2 place) =>
        new TrailPoint(Content, World.Art[Theme.Own(_hub.Plan.PictureOf(point))], place, _hub.Plan.BuildingAt(point) >= 0);

    private void Darken(bool isDark)
    {
        OpenSound.Play();
        _dark.Fade(isDark, fMoveTime);
    }

    private void Draw(int step)
    {
        SetPoints(step);
        PutMarkerOn(step);
        ShowRoad(step, 1);
        for (int i = 0; i < Points; i++)
        {
            var point = (TrailPoint)vecMapPointBase[i];
            point.Word.Text = i < step || _hub.Plan.BuildingAt(i + 1) >= 0 ? WordAt(i + 1) : "";
            if (i == step - 1)
            {
                point.SetCurrent();
            }
        }
    }
}
