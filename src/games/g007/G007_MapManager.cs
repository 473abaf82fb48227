using System.Globalization;
using static Kavora.Games.G007.G007_SoundSystem;

namespace Kavora.Games.G007;

/// <summary>The map of the reef: treasuries with the wheel, and buildings with super free games.</summary>
public sealed partial class G007_MapManager : StepMap
{
    private const int LastPoint = 20;

    internal static readonly int[] Buildings = [2, 7, 13, LastPoint];

    /// <summary>Glows round the marker while it stands on a new point.</summary>
    [Scene] public Node goMoveObjStayFx = null!;

    /// <summary>The way that is behind the player; one state for each point.</summary>
    [Scene] public AnimatorCtrl goSpineMapRoad = null!;

    /// <summary>The point that a feature shows.</summary>
    public int iMapShowStep;

    protected override int Points => LastPoint;

    protected override RoundHub Hub => G007_GameManager.Instance;

    protected override SlotMainGame Game => G007_SlotMainGame.Instance;

    /// <summary>Puts points, marker and way in place. Without <paramref name="bInit"/> the newest point is still closed, and nothing else moves.</summary>
    public void SetNowMapInfomation(bool bInit)
    {
        int step = Hub.MapStep;
        SetPoints(bInit ? step : step - 1);
        ShowCount(step);
        if (bInit)
        {
            PutMarkerOn(step);
            ShowRoad(step);
        }
    }

    public void FeatureOverMoveMap()
    {
        bFeatureOverMapFinished = false;
        Run(FeatureOver());
    }

    public override void Btn_MapIntro()
    {
        base.Btn_MapIntro();
        if (!btnMapIntro.Interactable)
        {
            G007_GameManager.Instance.soundSystem.Play(SE.G007_SE_MapOpen);
        }
    }

    /// <summary>The map comes, the way leads on, the new point opens, and the map goes again.</summary>
    private IEnumerator<Wait> FeatureOver()
    {
        iMapShowStep = Hub.MapStep;
        World.Log.Info($"<color=yello>extraInfo.MapInfo.MapStep: {iMapShowStep}</color>", this);
        SetNowMapInfomation(false);
        ShowMap(null);
        graphicRaycaster.Touchable = false;
        yield return Wait.While(() => emMapScrollView.Enabled);
        goMoveObjStayFx.Active = true;
        ShowRoad(iMapShowStep);
        yield return Pause(1);
        PutMarkerOn(iMapShowStep);
        var sounds = G007_GameManager.Instance.soundSystem;
        sounds.Play(SE.G005_SE_MapMove);
        sounds.Play(SE.G007_SE_MapFeaturePoint);
        var point = vecMapPointBase[iMapShowStep - 1];
        point.ShowAnimation();
        yield return Wait.Until(() => point.bShowAnimationFinish);
        HideMap(null);
        yield return Wait.While(() => emMapScrollView.Enabled);
        graphicRaycaster.Touchable = true;
        goMoveObjStayFx.Active = false;
        if (iMapShowStep == LastPoint)
        {
            vecMapPointBase.ForEach(one => one.SetInit());
            PutMarkerOn(0);
            ShowRoad(0);
        }

        RestartMeter();
        bFeatureOverMapFinished = true;
    }

    private void ShowRoad(int step)
    {
        goSpineMapRoad.Node.Active = step > 0;
        if (step > 0)
        {
            goSpineMapRoad.Play((step - 1).ToString(CultureInfo.InvariantCulture), 0, 0);
        }
    }
}
