using System.Numerics;
using Sound = Kavora.Games.G001.G001_SoundSystem.Sound;

namespace Kavora.Games.G001;

/// <summary>The map: shows how far the player came, and the pig's hop to each new point.</summary>
public sealed partial class G001_MapManager : StepMap
{
    public List<G001_MapPointInfo_Building> vecMapPointInfo_Building = [];

    [Scene] public EasingMove emMoveObj = null!;

    public float fAddMoveHeight = 45;

    [Scene] public EasingMove emMapContent = null!;

    public float fMapLeftX = -385;
    public float fMapRightX = -2695;

    public Node rtMapContent => Content;

    /// <summary>How many points are behind the player, on the map button.</summary>
    public Label txtMapStep => Count;

    protected override int Points => MapWay.Points;

    protected override G001_GameManager Hub => G001_GameManager.Instance;

    protected override SlotMainGame Game => G001_SlotMainGame.Instance;

    private Gs.PelloranExtraInfo Extra => Hub.gameData.extraInfo;

    public static string CheckShowEachWin(decimal coins) => GameTool.CheckNumberShow(coins, 1, "N2", 2, true);

    public void SetNowMapInfomation(bool bInit)
    {
        SetPoints(Extra.MapInfo.MapStep - (bInit ? 0 : 1));
        SetBooster();
        SetMapEachWin(Extra.MapInfo.MapAvgBetCoins);
        ShowCount(Extra.MapInfo.MapStep);
        if (bInit)
        {
            PutMarkerOn(Extra.MapInfo.MapStep);
        }
    }

    /// <summary>Shows on the building ahead what its treasuries gave.</summary>
    public void SetBooster()
    {
        if (MapWay.Progress(Extra.MapInfo.MapStep) is { } progress)
        {
            vecMapPointInfo_Building[progress.Stretch].SetBuildingInfo(MapWay.Boosters(Extra.MapInfo.MapItem), progress.Reached);
        }
    }

    public void SetMapEachWin(string sEachWin)
    {
        decimal average = ServerNumber.Decimal(sEachWin);
        for (int i = 0; i < vecMapPointInfo_Building.Count; i++)
        {
            var building = vecMapPointInfo_Building[i];
            building.txtEachWin.Text = CheckShowEachWin(average * (i + 2 + (building.bHaveIncreaseCoins ? 1 : 0)));
        }
    }

    public void FeatureOverMoveMap()
    {
        bFeatureOverMapFinished = false;
        Run(FeatureOver());
    }

    /// <summary>One hop from a point to the next.</summary>
    public void MoveObj(int iStartPoint, int iTargetPoint)
    {
        Hub.soundSys.Play(Sound.SE_Pelloran_PlayerStep);
        var from = new Vector3(vecMoveObjStandbyPoint[iStartPoint], 0);
        var to = new Vector3(vecMoveObjStandbyPoint[iTargetPoint], 0);
        var top = new Vector3((from.X + to.X) / 2, Math.Max(from.Y, to.Y) + fAddMoveHeight, 0);
        emMoveObj.vecObjEasing = [new EasingVector3(), new EasingVector3()];
        emMoveObj.SetInformation(0, fMoveTime / 2, from, top, false, false, EaseType.EaseInSine, EaseType.EaseOutSine);
        emMoveObj.SetInformation(1, fMoveTime / 2, top, to, true, false, EaseType.EaseOutSine, EaseType.EaseInSine);
    }

    public void MoveMapForPigInCenter()
    {
        float goal = PigInSight();
        if (goal != rtMapContent.LocalPosition.X)
        {
            var place = new Vector3(rtMapContent.LocalPosition, 0);
            emMapContent.SetInformationWithCallback(0, fMoveTime, place, place with { X = goal }, true, false, null);
        }
    }

    public override void Btn_MapIntro()
    {
        SetMapEachWin(Extra.MapInfo.MapAvgBetCoins);
        base.Btn_MapIntro();
    }

    protected override void BringMarkerInSight() => rtMapContent.LocalPosition = rtMapContent.LocalPosition with { X = PigInSight() };

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        emMapContent.bIsFinish = true;
    }

    private static bool IsRunning(EasingRun easing) => easing.Enabled;

    private float PigInSight() => Math.Clamp(fMapLeftX - rtMoveObj.LocalPosition.X, fMapRightX, fMapLeftX);

    /// <summary>The map comes, the new point opens, the pig hops onto it, and the map goes again.</summary>
    private IEnumerator<Wait> FeatureOver()
    {
        int step = Extra.MapInfo.MapStep == 0 ? MapWay.Points : Extra.MapInfo.MapStep;
        SetBooster();
        PutMarkerOn(step - 1);
        yield return Pause(.5f);
        ShowMap(null);
        graphicRaycaster.Touchable = false;
        yield return Wait.While(() => IsRunning(emMapScrollView));
        yield return Pause(.5f);
        var point = vecMapPointBase[step - 1];
        point.ShowAnimation();
        yield return Wait.Until(() => point.bShowAnimationFinish);
        MoveObj(step - 1, step);
        yield return Wait.While(() => IsRunning(emMoveObj));
        MoveMapForPigInCenter();
        yield return Wait.While(() => IsRunning(emMapContent));
        graphicRaycaster.Touchable = true;
        yield return Pause(1);
        HideMap(null);
        yield return Wait.While(() => IsRunning(emMapScrollView));
        SetNowMapInfomation(true);
        RestartMeter();
        Hub.coinCollectBar.SetCoinBarMapBuilding();
        bFeatureOverMapFinished = true;
    }
}
