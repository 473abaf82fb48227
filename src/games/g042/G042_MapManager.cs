using System.Globalization;
using System.Numerics;
using Sound = Kavora.Games.G042.G042_SoundSystem.Sound;

namespace Kavora.Games.G042;

/// <summary>The road of honey cells and four buildings. Each cell decides one booster of the building ahead. Points count from 1.</summary>
public sealed class G042_MapManager : StepMap
{
    private static readonly int[] Buildings = [3, 7, 12, 18];

    public readonly List<G042_MapPoint_Building> vecMapBuilding = [];

    private readonly G042_GameManager g042gm;
    private Node _dark = null!;

    internal G042_MapManager(Node on, SlotTheme theme, G042_GameManager hub) : base(on, theme, G042_SlotMainGame.VisibleRows) => g042gm = hub;

    /// <summary>The points that the map shows as reached.</summary>
    public int Reached { get; private set; }

    /// <summary>The building at or ahead of the server's point.</summary>
    public G042_MapPoint_Building Building => vecMapBuilding[Buildings.Count(building => building < Now)];

    protected override int Points => Buildings[^1];

    protected override RoundHub Hub => g042gm;

    protected override SlotMainGame Game => g042gm.mainGame;

    private G042_GameData Data => g042gm.gameData;

    private int Now => Data.Road.NowCellIdx;

    /// <summary>Cells that are reached on the way to that building.</summary>
    private int Cells => Now - Buildings.LastOrDefault(building => building < Now);

    public static string PictureOf(int point) =>
        Array.IndexOf(Buildings, point) is >= 0 and var building ? "building-" + (building + 1).ToString(CultureInfo.InvariantCulture) : "map-cell";

    /// <summary>Shows what the server says. A booster or building whose game is still open is not decided yet.</summary>
    public void SetNowMapInfomation()
    {
        bool isWheel = Data.nextGameType == Gs.EnumGameType.GameWheel || Data.collectGameType == Gs.EnumCollectGameType.CollectG042WheelGame;
        bool isSuper = Hub.Rounds.CurrGame == Gs.EnumGameType.GameSuperfree;
        SetPoints(isSuper ? Now - 1 : Now);
        StandOn(Now);
        if (!Building.bIsFinish)
        {
            Building.Boosters.Show(Data, isWheel ? Cells - 1 : Cells);
        }
    }

    public override void ShowMap(Action? act)
    {
        base.ShowMap(act);
        Appear(byPlayer: true);
        g042gm.soundSystem.Play(Sound.G042_G004_SE_MapUiOpen);
    }

    public override void HideMap(Action? act)
    {
        base.HideMap(act);
        World.Tweens.Kill(_dark);
        World.Tweens.Fade(_dark, 0, fMoveTime).OnComplete(() => _dark.Active = false);
        g042gm.soundSystem.Play(Sound.G042_G004_SE_MapUiClose);
    }

    /// <summary>Puts the map up or away without a slide, while something covers the screen.</summary>
    public void SetShown(bool isShown)
    {
        rtMapScrollView.Active = _dark.Active = isShown;
        rtMapScrollView.LocalPosition = isShown ? v2ShowMapPos : v2HideMapPos;
        if (isShown)
        {
            BringMarkerInSight();
            Appear(byPlayer: false);
        }
    }

    /// <summary>The map comes and the bee flies on to the point that was reached.</summary>
    public IEnumerator<Wait> ShowMapPoint()
    {
        ShowMap(null);
        Appear(byPlayer: false);
        yield return Pause(1.6f);
        MoveMarkerTo(Now, 1);
        if (Now > 1)
        {
            yield return Pause(1);
        }

        bool isBuilding = Buildings.Contains(Now);
        vecMapPointBase[Now - 1].ShowAnimation();
        g042gm.soundSystem.Play(isBuilding ? Sound.G042_G029_SE_Meter_Light_Big : Sound.G042_G029_SE_Meter_Light);
        yield return Pause(isBuilding ? 3 : 2);
        StandOn(Now);
    }

    /// <summary>After a wheel: its booster is ticked or crossed, and the map goes.</summary>
    public IEnumerator<Wait> ShowCurrPointBooster()
    {
        BringInSight(Building.Node);
        Building.Boosters.Show(Data, Cells, isNew: true);
        yield return Wait.For(Leave());
    }

    /// <summary>After super free games: their building is complete, and the map goes. Behind the last one the road begins anew.</summary>
    public IEnumerator<Wait> ShowCurrBuildingComplete()
    {
        Building.ShowCompleteEffect();
        g042gm.soundSystem.Play(Sound.G042_G027_SE_LockFrameA);
        Reached = Now % Points;
        yield return Wait.For(Leave());
        SetPoints(Reached);
        StandOn(Reached);
    }

    internal void AddMap(Node screen)
    {
        _dark = PanelKit.Dim(new Node(screen, "map-dark").Fill(), .75f).Node;
        _dark.Get<Image>()!.Hit = _dark.Active = false;
        AddMap(screen, "g042_map", "bee");
        AddRoad();
    }

    protected override float HeightOf(int point) => Buildings.Contains(point) ? 178 : 92;

    protected override IMapPointBase AddPoint(int point, Vector2 place)
    {
        int building = Array.IndexOf(Buildings, point);
        if (building < 0)
        {
            return new G042_MapPoint_Grid(Content.Box("cell", place.X, place.Y + 10, 0, 0), Theme);
        }

        vecMapBuilding.Add(new G042_MapPoint_Building(Content.Box("building", place.X, place.Y, 0, 0), Theme, PictureOf(point), building + 2));
        return vecMapBuilding[^1];
    }

    private IEnumerator<Wait> Leave()
    {
        yield return Pause(2);
        HideMap(null);
        RestartMeter();
        g042gm.collectBar.SetBarMapBuilding();
        yield return Pause(.6f);
    }

    private void Appear(bool byPlayer)
    {
        Close.Node.Active = graphicRaycaster.Touchable = byPlayer;
        World.Tweens.Kill(_dark);
        _dark.Active = true;
        World.Tweens.Fade(_dark, 1, fMoveTime);
        ShowRoad(Reached, 1);
    }

    /// <summary>The board of boosters may lie beyond the right edge.</summary>
    private void BringInSight(Node building)
    {
        float beyond = Window.ToLocal(building.WorldPosition).X + 170 - Window.Size.X / 2;
        if (beyond > 0)
        {
            World.Tweens.Move(Content, Content.Position - new Vector2(beyond, 0), .4f);
        }
    }

    private void StandOn(int point)
    {
        Reached = point;
        ShowCount(point);
        PutMarkerOn(point);
    }
}
