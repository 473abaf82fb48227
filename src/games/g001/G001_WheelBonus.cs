using System.Numerics;
using static Kavora.Client.SlotStateBase;
using static Kavora.Client.SoundSystemCommon_Slot;
using Music = Kavora.Games.G001.G001_SoundSystem.Music;
using Sound = Kavora.Games.G001.G001_SoundSystem.Sound;

namespace Kavora.Games.G001;

/// <summary>The wheel by which the pig reaches a treasury.</summary>
public sealed partial class G001_WheelBonus : IMapWheelBonus, ISpecialGameInterface
{
    private const float SlideTime = .3f;
    private const float StarTime = .2f;
    private const float SpinsItselfAfter = 2;
    private const float BeforeSpin = .5f;
    private const float ResultStays = 2;

    public G001_GameManager g001_GM = null!;

    /// <summary>Where the wheel rests, by slot.</summary>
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
    public OneShot spaniResultEft = null!;

    [Scene]
    public OneShot spaniSpinEft = null!;

    [Scene]
    public EasingColorAlpha ecaBtnSpin = null!;

    [Scene]
    public EasingCanvasGroupAlpha ecgaStar_1 = null!;

    [Scene]
    public EasingCanvasGroupAlpha ecgaStar_2 = null!;

    public bool bPassWaitSpecialPlayingCB;

    public static G001_WheelBonus Instance => Only<G001_WheelBonus>.Instance;

    private Gs.PelloranExtraInfo Extra => g001_GM.gameData.extraInfo;

    private static SlotStateBase State => G001_SlotMainGame.Instance.slotStateBase;

    public void SetSpecialCB() => State.SetSpecialCB(this);

    public bool PassWaitShowSpecialStartCB() => true;

    public void WaitShowSpecialStartCB()
    {
        bWheelStartClicked = bWheelCollectClicked = false;
        g001_GM.panelManager.ShowWheelBonusStart();
        g001_GM.soundSys.Play(Sound.LSE_Pelloran_MapFeature);
    }

    public bool PassWaitSpecialStartCB() => bWheelStartClicked && g001_GM.gameNetworkBase.bReceiveSpinResponse;

    public void WaitSpecialStartCB()
    {
        bPassWaitSpecialPlayingCB = false;
        btnWheelSpin.Interactable = false;
        SetWheelInfomation();
        g001_GM.panelManager.HidePanelGroup(ComeIn);
    }

    public bool PassWaitSpecialPlayingCB() => bPassWaitSpecialPlayingCB;

    public void WaitSpecialPlayingCB()
    {
        WheelSpin();
        g001_GM.soundSys.Play(Sound.SE_Pelloran_WheelTurn);
        actWheelFinishCB = () =>
        {
            g001_GM.soundSys.Stop(Sound.SE_Pelloran_WheelTurn);
            g001_GM.soundSys.Play(Sound.SE_Pelloran_WheelStop);
        };
    }

    public bool PassWaitSpecialFinishCB() => iWheelNowRound >= iWheelCanStopRound && wheelBonusStep == WheelBonusStep.Loop;

    public void WaitSpecialFinishCB()
    {
        fEndAngle = vecWinAngle[Extra.MapWheelInfo.WinLocate];
        wheelBonusStep = WheelBonusStep.WaitToEnd;
        Run(ShowResult());
    }

    public bool PassWaitSpecialCollectClickedCB() => bWheelCollectClicked;

    public void WaitSpecialCollectClickedCB() => Run(End());

    public void Btn_WheelBonusStart()
    {
        PressSound();
        g001_GM.panelManager.WheelBonusStartClicked();
        bWheelStartClicked = true;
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
        spaniSpinEft.Play();
        ecaBtnSpin.bLoop = ecgaStar_2.bLoop = false;
        ecgaStar_1.bLoop = false;
        ecgaStar_1.actFinishCB = () => Blink(ecgaStar_1, 1, 0, 0, false);
    }

    public void Btn_WheelBonusCollect()
    {
        PressSound();
        g001_GM.panelManager.WheelBonusCollectClicked();
        g001_GM.gameData.decWinNum = g001_GM.gameData.decCollectGameWin;
        bWheelCollectClicked = true;
        g001_GM.gameNetworkBase.SendCollectRequest();
    }

    /// <summary>Writes the prizes on the wheel and shows what the treasury ahead holds.</summary>
    public void SetWheelInfomation()
    {
        WheelInit();
        for (int i = 0; i < vecWheelCoins.Count; i++)
        {
            vecWheelCoins[i].Text = GameTool.CheckNumberShow(ServerNumber.Decimal(Extra.MapWheelInfo.BonusCoins[i]), 1, "N1", 1, true);
        }

        if (MapWay.BoosterAhead(Extra.MapInfo.MapStep) is { } booster)
        {
            imgFeature.Picture = g001_GM.spriteStore.vecSpWheelBooster[booster];
        }
    }

    /// <summary>The wheel has turned already; its win waits to be collected.</summary>
    public void ShowCollectRecover()
    {
        g001_GM = G001_GameManager.Instance;
        g001_GM.soundSys.Play(Sound.LSE_Pelloran_FeatureFinish);
        g001_GM.barBottomGame.SetBtnState(SpinBtnState.Disable);
        g001_GM.panelManager.DarkIn();
        SetWheelInfomation();
        wheelTransform.Angle = vecWinAngle[Extra.MapWheelInfo.WinLocate];
        rtWheelGroup.Active = true;
        rtWheelGroup.LocalPosition = v2ShowPos;
        OfferCollect();
    }

    protected override void OnCreated()
    {
        Only<G001_WheelBonus>.Enter(this);
        base.OnCreated();
        rtWheelGroup.LocalPosition = v2HidePos;
        rtWheelGroup.Active = false;
    }

    protected override void OnFirstFrame()
    {
        g001_GM = G001_GameManager.Instance;
        ecaBtnSpin.Cancel();
        ecgaStar_1.canvasGroup.Alpha = ecgaStar_2.canvasGroup.Alpha = 0;
        Enabled = false;
    }

    protected override void OnFixed()
    {
        if (GamePauseSystem.CheckActTypeCanRun(GamePauseSystem.ActType.LowLevel))
        {
            WheelBonusUpdate();
        }
    }

    private static void Blink(EasingCanvasGroupAlpha star, float from, float to, float end, bool loops)
    {
        star.actFinishCB = null;
        star.vecCanvasGroupAlpha = [new EasingFloat(), new EasingFloat()];
        star.SetInformation(0, StarTime, from, to, true, loops, EaseType.EaseInSine);
        star.SetInformation(1, StarTime, to, end, true, loops, EaseType.EaseInSine);
    }

    private void PressSound() => g001_GM.soundSystemCommon_Slot.Play(SlotCommonAudioSource.SE_Slot_PressButton);

    private void Slide(Vector2 from, Vector2 to, Action? done) =>
        emWheelGroup.SetInformationWithCallback(0, SlideTime, new Vector3(from, 0), new Vector3(to, 0), true, false, done);

    private void ComeIn()
    {
        rtWheelGroup.Active = true;
        Slide(v2HidePos, v2ShowPos, OfferSpin);
        ecaBtnSpin.vecObjEasingColorAlpha = [new EasingFloat(), new EasingFloat()];
        ecaBtnSpin.SetInformation(0, SlideTime, 1, 0, true, true);
        ecaBtnSpin.SetInformation(1, SlideTime, 0, 1, true, true);
        Blink(ecgaStar_1, 1, 0, 1, true);
        Blink(ecgaStar_2, 0, 1, 0, true);
        g001_GM.soundSys.Play(Sound.SE_Pelloran_WheelAppear);
        g001_GM.panelManager.tfWheelBonusStart.Active = false;
    }

    private void OfferSpin()
    {
        btnWheelSpin.Interactable = true;
        etWaitTimer.SetInformationWithCallback(SpinsItselfAfter, true, false, Btn_WheelSpin);
        g001_GM.soundSys.Keep(Music.BGM_Pelloran_WheelBouns);
    }

    private void OfferCollect()
    {
        decTempCollectWin = g001_GM.gameData.decCollectGameWin;
        g001_GM.panelManager.ShowWheelBonusCollect(decTempCollectWin, Extra.MapWheelInfo.WinLocate);
    }

    private IEnumerator<Wait> ShowResult()
    {
        yield return Wait.Until(() => wheelBonusStep == WheelBonusStep.None);
        spaniResultEft.Play();
        g001_GM.soundSys.Stop(Music.BGM_Pelloran_WheelBouns);
        etWaitTimer.SetInformationWithCallback(ResultStays, true, false, () =>
        {
            g001_GM.soundSys.Play(Sound.LSE_Pelloran_FeatureFinish);
            OfferCollect();
        });
    }

    private IEnumerator<Wait> End()
    {
        yield return Wait.Until(() => g001_GM.gameNetworkBase.bReceiveCollectResponse);
        yield return Wait.While(() => g001_GM.panelManager.esPanelGroup.Enabled);
        Slide(v2ShowPos, v2HidePos, () => rtWheelGroup.Active = false);
        g001_GM.panelManager.DarkOut(spaniResultEft.Stop);
        yield return Wait.While(() => emWheelGroup.Enabled || g001_GM.panelManager.ecaDarkBG.Enabled);
        g001_GM.mapManager.FeatureOverMoveMap();
        yield return Wait.Until(() => g001_GM.mapManager.bFeatureOverMapFinished);
        State.m_slotState = SlotGameState.ShowWin;
        G001_SlotMainGame.Instance.bPassShowWin = true;
        g001_GM.gameData.decWinNum = decTempCollectWin;
        bShowWheelBonusWin = true;
        Enabled = false;
    }
}
