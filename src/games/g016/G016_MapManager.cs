using System.Numerics;
using Sound = Kavora.Games.G016.G016_SoundSystem.Sound;

namespace Kavora.Games.G016;

/// <summary>The way of the cat through the town: treasuries that pay at once, and buildings with falling coins.</summary>
public sealed class G016_MapManager(Node screen, SlotTheme theme, G016_GameManager hub) : StepMap(screen, theme, G016_SlotMainGame.VisibleRows)
{
    private const int LastPoint = 20;

    private static readonly Dictionary<int, string> Buildings = new()
    {
        [2] = "building-1-tea",
        [7] = "building-2-gate",
        [13] = "building-3-pagoda",
        [LastPoint] = "building-4-castle",
    };

    /// <summary>How far a hop leads above the straight way.</summary>
    public float fAddMoveHeight = 45;

    /// <summary>The point that a feature is leading to.</summary>
    public int? ShownStep { get; private set; }

    protected override int Points => LastPoint;

    protected override RoundHub Hub => hub;

    protected override SlotMainGame Game => G016_SlotMainGame.Instance;

    private Gs.G016Map Record => hub.gameData.extraInfo.MapInfo;

    public static string PictureOf(int point) => Buildings.GetValueOrDefault(point, "treasury");

    public override void ShowMap(Action? act)
    {
        base.ShowMap(act);
        hub.soundSys.Play(Sound.G016_SE_MapOpen);
    }

    public override void HideMap(Action? act)
    {
        base.HideMap(act);
        hub.soundSys.Play(Sound.G016_SE_MapOpen);
    }

    public void SetNowMapInfomation() => StandOn(Record.MapStep);

    /// <summary>The map comes, the new point opens, the cat hops onto it, and the map goes again.</summary>
    public IEnumerator<Wait> FeatureOver()
    {
        int step = Record.MapStep == 0 ? LastPoint : Record.MapStep;
        ShownStep = step;
        StandOn(step - 1);
        yield return Pause(1);
        ShowMap(null);
        graphicRaycaster.Touchable = false;
        yield return Pause(fMoveTime + .5f);

        var point = vecMapPointBase[step - 1];
        point.ShowAnimation();
        yield return Wait.Until(() => point.bShowAnimationFinish);
        MoveObj(step);
        ShowCount(step);
        yield return Pause(fMoveTime + 1);

        HideMap(null);
        yield return Wait.While(() => emMapScrollView.Enabled);
        graphicRaycaster.Touchable = true;
        ShownStep = null;
        SetNowMapInfomation();
        hub.coinCollectBar.Restart();
    }

    internal void AddMap(Node screen) => AddMap(screen, "g016_map", "clay-cat");

    protected override float HeightOf(int point) => Buildings.ContainsKey(point) ? 150 : 104;

    protected override IMapPointBase AddPoint(int point, Vector2 place) => Buildings.ContainsKey(point)
        ? new G016_MapPointInfo_Building(Content, place, Theme.Own(PictureOf(point)))
        : new G016_MapPointInfo_Treasury(Content, place, Theme);

    private void StandOn(int step)
    {
        for (int point = 1; point < Math.Min(Record.MapStepHistoryCoins.Count, LastPoint); point++)
        {
            (vecMapPointBase[point - 1] as G016_MapPointInfo_Treasury)?.SetText(GameTool.ShortCoins(ServerNumber.Decimal(Record.MapStepHistoryCoins[point])));
        }

        SetPoints(step);
        PutMarkerOn(step);
        ShowCount(step);
    }

    private void MoveObj(int iTargetPoint)
    {
        hub.soundSys.Play(Sound.G016_SE_MapMove);
        World.Tweens.Move(rtMoveObj, vecMoveObjStandbyPoint[iTargetPoint], fMoveTime).Eased(Ease.Linear);
        World.Tweens.Shift(rtMoveObj, new Vector2(0, fAddMoveHeight), fMoveTime / 2).Eased(Ease.Out).Loops(2, true);
    }
}
