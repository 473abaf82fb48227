using System.Numerics;
using static Kavora.Client.SlotStateBase;
using static Kavora.Client.SoundSystemCommon_Slot;
using static Kavora.Games.G007.G007_SoundSystem;

namespace Kavora.Games.G007;

/// <summary>The wheel of a treasury on the map.</summary>
public sealed partial class G007_WheelBonus : IMapWheelBonus, ISpecialGameInterface
{
    private const float SlideTime = .3f;
    private const float FadeTime = .8f;
    private const float SpinsItselfAfter = 2;
    private const float BeforeSpin = .5f;
    private const float ResultStays = 2;
    private const float Dark = .5f;

    public G007_GameManager g007_gameManager;

    /// <summary>Where the wheel rests, by segment.</summary>
    public List<float> vecWinAngle = [];

    public Vector2 v2ShowPos;
    public Vector2 v2HidePos;

    [Scene]
    public EasingMove emWheelGroup = null!;

    [Scene]
    public EasingTimer etWaitTimer = null!;

    [Scene]
    public EasingTimer etWaitWheelStart = null!;

    /// <summary>The next win is the wheel's.</summary>
    public bool bShowWheelBonusWin;

    public bool bWheelStartClicked;
    public bool bWheelCollectClicked;
    public decimal decTempCollectWin;

    [Scene]
    public Node goWaitSpinFx = null!;

    [Scene]
    public Node goSpinFx = null!;

    [Scene]
    public Node goSpinWheelFx = null!;

    [Scene]
    public Node goResultFrameFx = null!;

    public bool bPassWaitSpecialPlayingCB;

    public static G007_WheelBonus Instance => Only<G007_WheelBonus>.Instance;

    private static SlotStateBase State => G007_SlotMainGame.Instance.slotStateBase;

    private Gs.G007MapWheelInfo Result => g007_gameManager.gameData.extraInfo.MapWheelInfo;

    public void SetSpecialCB() => State.SetSpecialCB(this);

    public bool PassWaitShowSpecialStartCB() => true;

    public void WaitShowSpecialStartCB()
    {
        bWheelStartClicked = bWheelCollectClicked = false;
        Run(ComeFromMap());
    }

    public bool PassWaitSpecialStartCB() => bWheelStartClicked;

    public void WaitSpecialStartCB()
    {
        bPassWaitSpecialPlayingCB = false;
        btnWheelSpin.Interactable = false;
        goWaitSpinFx.Active = true;
        SetWheelInfomation();
        rtWheelGroup.Active = true;
        Slide(v2HidePos, v2ShowPos, OfferSpin);
        Run(g007_gameManager.panelManager.HidePanelGroup());
    }

    public bool PassWaitSpecialPlayingCB() => bPassWaitSpecialPlayingCB;

    public void WaitSpecialPlayingCB()
    {
        WheelSpin();
        g007_gameManager.soundSystem.Play(SE.G007_LSE_WheelBonusSpin);
        actWheelFinishCB = () =>
        {
            g007_gameManager.soundSystem.Stop(SE.G007_LSE_WheelBonusSpin);
            g007_gameManager.soundSystem.Play(SE.G007_SE_WheelBonusStop);
        };
    }

    public bool PassWaitSpecialFinishCB() => iWheelNowRound >= iWheelCanStopRound && wheelBonusStep == WheelBonusStep.Loop;

    public void WaitSpecialFinishCB()
    {
        fEndAngle = vecWinAngle[Result.WinLocate];
        wheelBonusStep = WheelBonusStep.WaitToEnd;
        Run(ShowResult());
    }

    public bool PassWaitSpecialCollectClickedCB() => bWheelCollectClicked;

    public void WaitSpecialCollectClickedCB() => Run(End());

    public void Btn_WheelBonusStart()
    {
        PressSound();
        Run(g007_gameManager.panelManager.WheelBonusStartClicked());
    }

    /// <summary>Pressed by the player, or by itself after a while.</summary>
    public void Btn_WheelSpin()
    {
        PressSound();
        btnWheelSpin.Interactable = false;
        etWaitTimer.Cancel();
        etWaitWheelStart.SetInformationWithCallback(BeforeSpin, true, false, () =>
        {
            bPassWaitSpecialPlayingCB = true;
            Enabled = true;
        });
        goSpinFx.Active = goSpinWheelFx.Active = true;
        goWaitSpinFx.Active = false;
    }

    public void Btn_WheelBonusCollect()
    {
        PressSound();
        g007_gameManager.gameData.decWinNum = g007_gameManager.gameData.decCollectGameWin;
        g007_gameManager.gameNetworkBase.SendCollectRequest();
        Run(g007_gameManager.panelManager.WheelBonusCollectClicked());
    }

    /// <summary>Writes the prizes on the wheel; the last segment wins them all.</summary>
    public void SetWheelInfomation()
    {
        WheelInit();
        for (int i = 0; i < vecWheelCoins.Count - 1; i++)
        {
            vecWheelCoins[i].Text = GameTool.CheckNumberShow(ServerNumber.Decimal(Result.BonusCoins[i]), 10, "", 0, true);
        }
    }

    /// <summary>The wheel has turned already; its win waits to be collected.</summary>
    public void ShowCollectRecover()
    {
        var panels = g007_gameManager.panelManager;
        g007_gameManager.barBottomGame.SetBtnState(SpinBtnState.Disable);
        panels.spWheelBonusBG.Enabled = true;
        SetWheelInfomation();
        fEndAngle = wheelTransform.Angle = vecWinAngle[Result.WinLocate];
        rtWheelGroup.Active = true;
        rtWheelGroup.LocalPosition = v2ShowPos;
        OfferCollect();
    }

    protected override void OnCreated()
    {
        Only<G007_WheelBonus>.Enter(this);
        base.OnCreated();
        rtWheelGroup.LocalPosition = v2HidePos;
        rtWheelGroup.Active = false;
    }

    protected override void OnFirstFrame() => Enabled = false;

    protected override void OnFixed()
    {
        if (GamePauseSystem.CheckActTypeCanRun(GamePauseSystem.ActType.LowLevel))
        {
            WheelBonusUpdate();
        }
    }

    private void PressSound() => g007_gameManager.soundSystemCommon_Slot.Play(SlotCommonAudioSource.SE_Slot_PressButton);

    private void Slide(Vector2 from, Vector2 to, Action? done) =>
        emWheelGroup.SetInformationWithCallback(0, SlideTime, new Vector3(from, 0), new Vector3(to, 0), true, false, done);

    private void OfferSpin()
    {
        btnWheelSpin.Interactable = true;
        etWaitTimer.SetInformationWithCallback(SpinsItselfAfter, true, false, Btn_WheelSpin);
        g007_gameManager.soundSystem.Keep(BG.G007_BGM_FeatureWheel);
    }

    private void OfferCollect()
    {
        decTempCollectWin = g007_gameManager.gameData.decCollectGameWin;
        g007_gameManager.panelManager.ShowWheelBonusCollect(decTempCollectWin, Result.WinLocate);
    }

    private IEnumerator<Wait> ComeFromMap()
    {
        etWaitTimer.SetInformationWithCallback(2, true, false, null);
        yield return Wait.While(() => etWaitTimer.Enabled);
        g007_gameManager.mapManager.FeatureOverMoveMap();
        yield return Wait.Until(() => g007_gameManager.mapManager.bFeatureOverMapFinished);
        g007_gameManager.panelManager.ShowWheelBonusStart();
        g007_gameManager.soundSystem.Play(SE.G007_LSE_WheelBonusIntro);
    }

    private IEnumerator<Wait> ShowResult()
    {
        yield return Wait.Until(() => wheelBonusStep == WheelBonusStep.None);
        goResultFrameFx.Active = true;
        g007_gameManager.soundSystem.FadeOut(BG.G007_BGM_FeatureWheel, FadeTime);
        etWaitTimer.SetInformationWithCallback(ResultStays, true, false, () =>
        {
            if (Result.IsWinAll)
            {
                World.Log.Info($"Is All Win:  {Result.WinLocate}", this);
            }

            g007_gameManager.soundSystem.Stop(BG.G007_BGM_FeatureWheel);
            g007_gameManager.soundSystem.Play(SE.G007_LSE_WheelBonusResult);
            goResultFrameFx.Active = false;
            OfferCollect();
        });
    }

    private IEnumerator<Wait> End()
    {
        yield return Wait.Until(() => g007_gameManager.gameNetworkBase.bReceiveCollectResponse);
        var panels = g007_gameManager.panelManager;
        Slide(v2ShowPos, v2HidePos, () => rtWheelGroup.Active = false);
        panels.ecaDarkBG.SetInformationWithCallback(0, SlideTime, Dark, 0, true, false, () =>
        {
            panels.ClearDark();
            panels.spWheelBonusBG.Enabled = false;
        });
        yield return Wait.While(() => emWheelGroup.Enabled || panels.ecaDarkBG.Enabled);
        goSpinFx.Active = goSpinWheelFx.Active = false;
        g007_gameManager.coinMeterBar.SetCoinBarMapBuilding();
        State.m_slotState = SlotGameState.ShowWin;
        G007_SlotMainGame.Instance.bPassShowWin = true;
        g007_gameManager.gameData.decWinNum = decTempCollectWin;
        bShowWheelBonusWin = true;
        Enabled = false;
    }
}
