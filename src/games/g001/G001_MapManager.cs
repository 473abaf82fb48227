using System.Numerics;
using static Kavora.Client.SlotStateBase;
using Sound = Kavora.Games.G001.G001_SoundSystem.Sound;

namespace Kavora.Games.G001;

/// <summary>The map: shows how far the player came, and the pig's hop to each new point.</summary>
public sealed partial class G001_MapManager : Component
{
    /// <summary>Off while the pig moves, so that nobody touches the map.</summary>
    [Scene]
    public Node graphicRaycaster = null!;

    /// <summary>The points in the order of the way.</summary>
    public List<IMapPointBase> vecMapPointBase = [];
    public List<G001_MapPointInfo_Building> vecMapPointInfo_Building = [];

    [Scene]
    public Node rtMoveObj = null!;

    [Scene]
    public EasingMove emMoveObj = null!;

    /// <summary>Where the pig stands: before the first point, then on each.</summary>
    public List<Vector2> vecMoveObjStandbyPoint = [];

    public float fAddMoveHeight = 45;

    [Scene]
    public Button btnMapIntro = null!;

    [Scene]
    public Node rtMapScrollView = null!;

    public Vector2 v2HideMapPos;
    public Vector2 v2ShowMapPos;

    [Scene]
    public EasingMove emMapScrollView = null!;

    [Scene]
    public Node rtMapContent = null!;

    [Scene]
    public EasingMove emMapContent = null!;

    public float fMapLeftX = -385;
    public float fMapRightX = -2695;
    public float fMoveTime = .3f;

    [Scene]
    public EasingTimer etWaitTimer = null!;

    /// <summary>How many points are behind the player, on the map button.</summary>
    [Scene]
    public Label txtMapStep = null!;

    public bool bFeatureOverMapFinished;

    private static G001_GameManager Hub => G001_GameManager.Instance;

    private static Gs.PelloranExtraInfo Extra => Hub.gameData.extraInfo;

    private bool IsShown => rtMapScrollView.LocalPosition.Y == v2ShowMapPos.Y;

    public static string CheckShowEachWin(decimal coins) => GameTool.CheckNumberShow(coins, 1, "N2", 2, true);

    public void SetNowMapInfomation(bool bInit)
    {
        int reached = Extra.MapInfo.MapStep - (bInit ? 0 : 1);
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

        SetBooster();
        SetMapEachWin(Extra.MapInfo.MapAvgBetCoins);
        txtMapStep.Text = FormattableString.Invariant($"{Extra.MapInfo.MapStep} / {MapWay.Points}");
        if (bInit)
        {
            rtMoveObj.LocalPosition = vecMoveObjStandbyPoint[Extra.MapInfo.MapStep];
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
            Slide(emMapContent, rtMapContent.LocalPosition, rtMapContent.LocalPosition with { X = goal }, null);
        }
    }

    public void ShowMap(Action? act)
    {
        rtMapScrollView.Active = true;
        rtMapContent.LocalPosition = rtMapContent.LocalPosition with { X = PigInSight() };
        Slide(emMapScrollView, rtMapScrollView.LocalPosition, v2ShowMapPos, act);
    }

    public void HideMap(Action? act) => Slide(emMapScrollView, rtMapScrollView.LocalPosition, v2HideMapPos, () =>
    {
        rtMapScrollView.Active = false;
        act?.Invoke();
    });

    public void Btn_MapIntro()
    {
        btnMapIntro.Interactable = false;
        if (IsShown)
        {
            HideMap(OfferButton);
        }
        else
        {
            SetMapEachWin(Extra.MapInfo.MapAvgBetCoins);
            ShowMap(OfferButton);
        }
    }

    /// <summary>A spin begins: the map goes, also while it is still on its way in.</summary>
    internal void PutAway()
    {
        btnMapIntro.Interactable = false;
        if (rtMapScrollView.Active)
        {
            HideMap(null);
        }
    }

    protected override void OnFirstFrame()
    {
        emMapContent.bIsFinish = true;
        rtMapScrollView.LocalPosition = v2HideMapPos;
        rtMapScrollView.Active = false;
    }

    private static bool IsRunning(EasingRun easing) => easing.Enabled;

    private void Slide(EasingMove move, Vector2 from, Vector2 to, Action? done) =>
        move.SetInformationWithCallback(0, fMoveTime, new Vector3(from, 0), new Vector3(to, 0), true, false, done);

    private float PigInSight() => Math.Clamp(fMapLeftX - rtMoveObj.LocalPosition.X, fMapRightX, fMapLeftX);

    private void OfferButton() =>
        btnMapIntro.Interactable = G001_SlotMainGame.Instance.slotStateBase.m_slotState == SlotGameState.WaitSpin && !G001_SlotMainGame.Instance.bSpinClicked;

    private Wait Pause(float seconds)
    {
        etWaitTimer.SetInformation(seconds, true, false);
        return Wait.While(() => etWaitTimer.Enabled);
    }

    /// <summary>The map comes, the new point opens, the pig hops onto it, and the map goes again.</summary>
    private IEnumerator<Wait> FeatureOver()
    {
        int step = Extra.MapInfo.MapStep == 0 ? MapWay.Points : Extra.MapInfo.MapStep;
        SetBooster();
        rtMoveObj.LocalPosition = vecMoveObjStandbyPoint[step - 1];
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
        bFeatureOverMapFinished = true;
    }

    private static void RestartMeter()
    {
        var meter = Hub.coinCollectBar;
        if (meter.GetQueueCount() > 0)
        {
            int max = Extra.ProgressCoins.Max;
            meter.SetBarPosition(0, max, true, false);
            meter.SetBarByQueue(max, false, false);
        }

        meter.SetCoinBarMapBuilding();
    }
}
