using System.Numerics;
using static Kavora.Client.SoundSystemCommon_Slot;
using Sound = Kavora.Games.G005.G005_SoundSystem.Sound;

namespace Kavora.Games.G005;

/// <summary>The painted map: it slides in, unrolls, and leads over ingots with the classic machine to buildings with super free games.</summary>
public sealed partial class G005_MapManager : StepMap
{
    private const float Dark = .5f;
    private const float BeforeHiding = .33f;
    private const float PointTime = 2;
    private const int LastPoint = 20;

    internal static readonly int[] Buildings = [2, 7, 13, LastPoint];

    [Scene] public AnimatorCtrl anicRoadMove = null!;

    /// <summary>The way to each point from the second one on.</summary>
    public List<Clip> listRoadAniClip = [];

    /// <summary>Open, or about to be.</summary>
    public bool bMapShowing;

    public bool bMapMoveFinished = true;

    /// <summary>Keeps fingers off what is below the map.</summary>
    [Scene] public Node cvsMapCover = null!;

    public float fMapReelBotPosY_Open;
    public float fMapReelBotPosY_Close;

    [Scene] public EasingMove emMapReelBot = null!;

    public float fMapBgPosY_Open;
    public float fMapBgPosY_Close;

    [Scene] public EasingMove emMapBG = null!;
    [Scene] public EasingScale esBackGame = null!;

    public float fMapPosY_Show => v2ShowMapPos.Y;

    public float fMapPosY_Hide => v2HideMapPos.Y;

    public EasingMove emMapGroup => emMapScrollView;

    public Button btnBackGame => Close;

    public EasingTimer etWait => etWaitTimer;

    protected override int Points => LastPoint;

    protected override G005_GameManager Hub => G005_GameManager.Instance;

    protected override SlotMainGame Game => G005_SlotMainGame.Instance;

    private bool IsMoving => emMapGroup.Enabled || emMapBG.Enabled || etWait.Enabled || Hub.ecaDarkMap.Enabled;

    /// <summary>Puts points and way in the state of the step that was reached.</summary>
    public void SetNowMapInfomation()
    {
        int step = Hub.MapStep;
        SetPoints(step - 1);
        if (step > 0 && vecMapPointBase[step - 1] is G005_MapPoint_Ingot ingot)
        {
            ingot.SetCurrent();
        }

        anicRoadMove.Node.Active = step >= 2;
        if (step >= 2)
        {
            PlayRoad(step, 1);
        }

        ShowCount(step);
    }

    /// <summary>Without its button the map can only be left by the one who opened it.</summary>
    public void ShowMap(bool bShowBtn)
    {
        bMapShowing = true;
        btnBackGame.Interactable = false;
        cvsMapCover.Active = Hub.spDarkMap.Enabled = true;
        Hub.ecaDarkMap.SetInformationWithCallback(0, fMoveTime, 0, Dark, true, false, null);
        Hub.soundSystem.Play(Sound.G005_SE_MapOpen);
        ShowMap(() => Unroll(true, bShowBtn ? OfferBack : null));
    }

    /// <summary>The way leads on to the newest point, and the point opens.</summary>
    public void ShowMapPoint()
    {
        bMapMoveFinished = false;
        Run(MoveOn(Hub.MapStep));
    }

    /// <summary>A feature that has shown the map lets the meter start anew.</summary>
    public void HideMapWithoutBtn(bool bCheckCollect)
    {
        Hub.soundSystem.Play(Sound.G005_SE_MapOpen);
        bMapShowing = false;
        etWait.SetInformationWithCallback(BeforeHiding, true, false, () => Unroll(false, () => HideMap(() =>
            Hub.ecaDarkMap.SetInformationWithCallback(0, fMoveTime, Dark, 0, true, false, () => EndHiding(bCheckCollect)))));
    }

    public override void Btn_MapIntro()
    {
        if (!Hub.barBottomGame.m_bIsAutoSpin && !bMapShowing && !IsMoving)
        {
            ShowMap(true);
            Press();
        }
    }

    public void Btn_BackGame()
    {
        Press();
        btnBackGame.Interactable = false;
        emMapReelBot.actFinishCB = null;
        HideMapWithoutBtn(false);
        esBackGame.Pop(fMoveTime / 2, Vector2.One, new Vector2(1.1f), Vector2.Zero);
    }

    public override void PutAway()
    {
        btnMapIntro.Interactable = false;
        if (bMapShowing)
        {
            Btn_BackGame();
        }
    }

    /// <summary>The map comes, leads to its newest point, lets the feature prepare itself behind it and goes.</summary>
    internal IEnumerator<Wait> LeadTo(Action prepare)
    {
        yield return Wait.While(() => Hub.collectBar.GetQueueCount() > 1 || Hub.collectBar.easingMove.Enabled);
        ShowMap(false);
        yield return Wait.While(() => emMapGroup.Enabled || emMapBG.Enabled);
        yield return Pause(.5f);
        ShowMapPoint();
        yield return Wait.Until(() => bMapMoveFinished);
        prepare();
        HideMapWithoutBtn(true);
        yield return Wait.While(() => IsMoving);
        yield return Pause(.5f);
    }

    protected override void PressClose() => Btn_BackGame();

    private IEnumerator<Wait> MoveOn(int step)
    {
        if (step >= 2)
        {
            vecMapPointBase[step - 2].SetFinish();
            anicRoadMove.Node.Active = true;
            PlayRoad(step, 0);
            Hub.soundSystem.Play(Sound.G005_SE_MapMove);
            yield return Pause(listRoadAniClip[step - 2].Seconds);
        }

        if (step >= 1)
        {
            vecMapPointBase[step - 1].ShowAnimation();
            Hub.soundSystem.Play(Sound.G005_SE_MapFeaturePoint);
            ShowCount(step);
            yield return Pause(PointTime);
        }

        bMapMoveFinished = true;
    }

    private void PlayRoad(int step, float from) => anicRoadMove.Play(listRoadAniClip[step - 2].Name, 0, from);

    private void Unroll(bool opens, Action? then)
    {
        Move(emMapBG, opens ? fMapBgPosY_Close : fMapBgPosY_Open, opens ? fMapBgPosY_Open : fMapBgPosY_Close, null);
        Move(emMapReelBot, opens ? fMapReelBotPosY_Close : fMapReelBotPosY_Open, opens ? fMapReelBotPosY_Open : fMapReelBotPosY_Close, then);
    }

    private void Move(EasingMove piece, float from, float to, Action? then) =>
        piece.SetInformationWithCallback(0, fMoveTime, new Vector3(0, from, 0), new Vector3(0, to, 0), true, false, then);

    private void OfferBack() => esBackGame.Pop(fMoveTime / 2, Vector2.Zero, new Vector2(1.1f), Vector2.One, () => btnBackGame.Interactable = true);

    private void EndHiding(bool startsMeterAnew)
    {
        Hub.spDarkMap.Enabled = cvsMapCover.Active = false;
        if (startsMeterAnew)
        {
            RestartMeter();
            Hub.collectBar.SetCoinBarMapBuilding();
        }
    }

    private void Press() => Hub.soundSystemCommon_Slot.Play(SlotCommonAudioSource.SE_Slot_PressButton);
}
