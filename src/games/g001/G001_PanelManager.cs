using System.Globalization;
using System.Numerics;
using Sound = Kavora.Games.G001.G001_SoundSystem.Sound;

namespace Kavora.Games.G001;

/// <summary>All panels of the machine's features. The features own the way; the panels show numbers and take presses.</summary>
public sealed partial class G001_PanelManager : FeaturePanels
{
    private const float WinDark = .5f;
    private const float ExtraTime = 3;

    /// <summary>Clips of the two groups, in the order of the panels.</summary>
    private const int FreeStart = 0;
    private const int FreeExtra = 1;
    private const int FreeCollect = 2;
    private const int WheelStart = 0;
    private const int WheelCollectBooster = 1;
    private const int WheelCollectCoins = 2;
    private const int SuperFreeStart = 3;
    private const int SuperFreeCollect = 4;

    private static readonly Color Missed = new(.5f, .5f, .5f);

    public G001_GameManager g001gm = null!;

    [Scene]
    public Image imgWinDarkBG = null!;

    [Scene]
    public EasingColorAlpha ecaWinDarkBG = null!;

    [Scene]
    public OneShot spaniFlashTrans = null!;

    [Scene]
    public EasingColorAlpha ecaFlashJpSym = null!;

    [Scene]
    public Node objFlashJpFire = null!;

    [Scene]
    public Node rtFlashJpWinSymGroup = null!;

    [Scene]
    public EasingScale esFlashJpWinSymGroup = null!;

    [Scene]
    public Image imgFlashJpWinSym = null!;

    [Scene]
    public Label txtFlashJpWinSym = null!;

    [Scene]
    public NumberAnimation_UGUI numAniFlashJpWin = null!;

    [Scene]
    public Node rtFlashJpCollectBtn = null!;

    [Scene]
    public EasingScale esFlashJpCollectBtn = null!;

    [Scene]
    public Button btnFlashJpCollect = null!;

    [Scene]
    public Node rtFreeGameGroup = null!;

    [Scene]
    public EasingScale esFreeGameGroup = null!;

    [Scene]
    public Node goFreeGameStart = null!;

    [Scene]
    public Label txtFreeStartTimes = null!;

    [Scene]
    public Label txtFreeGameEachWin = null!;

    [Scene]
    public Button btnFreeStart = null!;

    [Scene]
    public Node goExtraFree = null!;

    [Scene]
    public Label txtExtraTimes = null!;

    [Scene]
    public Node goFreeGameCollect = null!;

    [Scene]
    public NumberAnimation_UGUI numAniFreeWin = null!;

    [Scene]
    public Button btnFreeCollect = null!;

    [Scene]
    public AnimatorCtrl aniCtrl_FreePanel = null!;

    public List<Clip> listAniClip_FreePanel = [];

    [Scene]
    public Node rtPanelGroup = null!;

    [Scene]
    public EasingScale esPanelGroup = null!;

    [Scene]
    public AnimatorCtrl aniCtrl_MapFeature = null!;

    public List<Clip> listAniClip_MapFeature = [];

    [Scene]
    public Node tfBoostersGroup = null!;

    public Vector3 v3SuperFreeBoosterPos_Start = new(0, -7, 0);
    public Vector3 v3SuperFreeBoosterPos_Collect = new(0, -72, 0);
    public List<Image> vecImgBooster = [];

    [Scene]
    public Node tfWheelBonusStart = null!;

    [Scene]
    public Button btnWheelBonusStart = null!;

    [Scene]
    public Node tfWheelBonusCollect = null!;

    [Scene]
    public Node tfWheelBonusBoosterGroup = null!;

    [Scene]
    public Image imgWheelBonusBooster = null!;

    [Scene]
    public Button btnWheelBonusCollect = null!;

    [Scene]
    public Node tfSuperFreeStart = null!;

    [Scene]
    public Label txtSuperFreeTimes = null!;

    [Scene]
    public Label txtSuperFreeEachWinCoins = null!;

    [Scene]
    public Button btnSuperFreeStart = null!;

    [Scene]
    public Node tfSuperFreeCollect = null!;

    [Scene]
    public Button btnSuperFreeCollect = null!;

    [Scene]
    public Node tfYouWinGroup = null!;

    [Scene]
    public NumberAnimation_UGUI numAniYouWin = null!;

    public Vector3 v3YouWinPosOri;
    public Vector3 v3YouWinPosLow = new(0, -100, 0);

    public readonly EasingFloat efWaitTime = new() { bFinish = true };
    public Action? actWaitTimeCB;

    public bool bFastJpCollectClicked { get; private set; }

    public bool bSuperFreeJpCollectClicked { get; private set; }

    protected override RoundHub Hub => g001gm;

    private Gs.PelloranExtraInfo Extra => g001gm.gameData.extraInfo;

    public void ShowFastJackpotCollect(decimal decWin, string sWinSym)
    {
        bFastJpCollectClicked = false;
        btnFlashJpCollect.Interactable = false;
        g001gm.SetFastJpResult(sWinSym);
        if (g001gm.iFastJpResult > 0)
        {
            imgFlashJpWinSym.Picture = g001gm.spriteStore.vecSpFlashJpWinSymName[g001gm.iFastJpResult - 1];
            txtFlashJpWinSym.Text = sWinSym;
        }

        objFlashJpFire.Active = true;
        ecaFlashJpSym.SetInformationWithCallback(0, 1, 1, 1, true, false, () =>
        {
            esFlashJpWinSymGroup.PopIn();
            numAniFlashJpWin.SetNumber(0, decWin, fWinRollingTime, true, OfferJackpotCollect, false);
        });
    }

    public void Btn_FastJackpotCollect()
    {
        PressSound();
        btnFlashJpCollect.Interactable = false;
        g001gm.gameNetworkBase.SendCollectRequest();
        bFastJpCollectClicked = true;
    }

    public void ShowFreeStart(string sStartTimes, string winNum)
    {
        txtFreeGameEachWin.Text = winNum;
        txtFreeStartTimes.Text = sStartTimes;
        btnFreeStart.Interactable = true;
        ShowFreeGroup(goFreeGameStart, FreeStart);
    }

    public void FreeStartClicked()
    {
        btnFreeStart.Interactable = false;
        HideFreeGroup(() => goFreeGameStart.Active = false);
    }

    /// <summary>Needs no press; it goes by itself.</summary>
    public void ShowExtraFree(string sExtraTimes)
    {
        txtExtraTimes.Text = sExtraTimes;
        actWaitTimeCB = () => HideFreeGroup(() => goExtraFree.Active = false);
        efWaitTime.SetInformation(listAniClip_FreePanel[FreeExtra].Seconds + ExtraTime, 0, 1, EaseType.Linear);
        Enabled = true;
        ShowFreeGroup(goExtraFree, FreeExtra);
    }

    public void ShowFreeCollect(decimal decWin)
    {
        btnFreeCollect.Interactable = true;
        numAniFreeWin.SetNumber(0, decWin, fWinRollingTime, true, null, false);
        ShowFreeGroup(goFreeGameCollect, FreeCollect);
    }

    public void FreeCollectClicked()
    {
        aniCtrl_FreePanel.Enabled = false;
        JumpToEnd(numAniFreeWin);
        btnFreeCollect.Interactable = false;
    }

    public void FreeCollectResponseReceive() => HideFreeGroup(() => goFreeGameCollect.Active = false);

    public void ShowWheelBonusStart()
    {
        btnWheelBonusStart.Interactable = true;
        DarkIn();
        ShowMapGroup(tfWheelBonusStart, WheelStart);
    }

    public void WheelBonusStartClicked()
    {
        btnWheelBonusStart.Interactable = false;
        g001gm.gameNetworkBase.SendSpinRequest(g001gm.barBottomGame.m_iBetRangeUse);
        aniCtrl_MapFeature.Enabled = false;
    }

    /// <summary>Slot 0 of the wheel brings the booster of the treasury ahead; all others only coins.</summary>
    public void ShowWheelBonusCollect(decimal decWin, int iWinLocation)
    {
        bool hasBooster = iWinLocation == 0;
        Put(tfYouWinGroup, hasBooster ? v3YouWinPosOri : v3YouWinPosLow);
        tfWheelBonusBoosterGroup.Active = hasBooster;
        if (hasBooster && MapWay.BoosterAhead(Extra.MapInfo.MapStep) is { } booster)
        {
            imgWheelBonusBooster.Picture = g001gm.spriteStore.vecSpWheelBooster_Collect[booster];
        }

        tfYouWinGroup.Active = true;
        numAniYouWin.SetNumber(0, decWin, fWinRollingTime, true, null, false);
        btnWheelBonusCollect.Interactable = true;
        imgWinDarkBG.Enabled = true;
        ecaWinDarkBG.SetInformationWithCallback(0, DarkTime, 0, WinDark, true, false, null);
        ShowMapGroup(tfWheelBonusCollect, hasBooster ? WheelCollectBooster : WheelCollectCoins);
    }

    public void WheelBonusCollectClicked()
    {
        btnWheelBonusCollect.Interactable = false;
        JumpToEnd(numAniYouWin);
        HidePanelGroup(() => tfWheelBonusCollect.Active = tfYouWinGroup.Active = false);
        ecaWinDarkBG.SetInformationWithCallback(0, DarkTime, WinDark, 0, true, false, () => imgWinDarkBG.Enabled = false);
    }

    public void ShowSuperFreeStart()
    {
        g001gm.soundSys.Play(Sound.LSE_Pelloran_MapFeature);
        vecImgBooster.Skip(2).ToList().ForEach(booster => booster.Node.Active = false);
        txtSuperFreeTimes.Text = Extra.FgCommonInfo.MaxRound.ToString(CultureInfo.InvariantCulture);
        SetSuperFreeBoosterGroup();
        txtSuperFreeEachWinCoins.Text = GameTool.CheckNumberShow(ServerNumber.Decimal(Extra.FgExtraInfo.EachPigCoins), 1000, "N0", 0, true);
        ShowBoosters(v3SuperFreeBoosterPos_Start);
        btnSuperFreeStart.Interactable = true;
        DarkIn();
        ShowMapGroup(tfSuperFreeStart, SuperFreeStart);
    }

    public void SetSuperFreeBoosterGroup()
    {
        if (MapWay.StretchOf(Extra.MapInfo.MapStep) is { } stretch)
        {
            SetSuperFreeBoosters(MapWay.Treasuries(stretch), MapWay.Boosters(Extra.MapInfo.MapItem));
        }
    }

    public void SetSuperFreeBoosters(int iCount, IReadOnlyList<bool> bOpen)
    {
        for (int i = 0; i < vecImgBooster.Count; i++)
        {
            vecImgBooster[i].Node.Active = i < iCount;
            vecImgBooster[i].Color = bOpen[i] ? Color.White : Missed;
        }

        SpreadBoosters(iCount);
    }

    public void ShowSuperFreeCollect(decimal decWin)
    {
        g001gm.soundSys.Play(Sound.LSE_Pelloran_FeatureFinish);
        bSuperFreeJpCollectClicked = false;
        SetSuperFreeBoosterGroup();
        ShowBoosters(v3SuperFreeBoosterPos_Collect);
        Put(tfYouWinGroup, v3YouWinPosOri);
        tfYouWinGroup.Active = true;
        numAniYouWin.SetNumber(0, decWin, fWinRollingTime, true, null, false);
        btnSuperFreeCollect.Interactable = true;
        DarkIn();
        ShowMapGroup(tfSuperFreeCollect, SuperFreeCollect);
    }

    public void Btn_SuperFreeStart()
    {
        PressSound();
        btnSuperFreeStart.Interactable = false;
        HidePanelGroup(() => tfSuperFreeStart.Active = tfBoostersGroup.Active = imgWinDarkBG.Enabled = false);
        DarkOut();
    }

    public void Btn_SuperFreeCollect()
    {
        PressSound();
        btnSuperFreeCollect.Interactable = false;
        JumpToEnd(numAniYouWin);
        g001gm.gameNetworkBase.SendCollectRequest();
        bSuperFreeJpCollectClicked = true;
        aniCtrl_MapFeature.Enabled = false;
    }

    public void SuperFreeCollectPanelHide()
    {
        HidePanelGroup(() => tfSuperFreeCollect.Active = tfBoostersGroup.Active = tfYouWinGroup.Active = imgWinDarkBG.Enabled = false);
        DarkOut();
    }

    public void HideFreeGroup(Action done)
    {
        aniCtrl_FreePanel.Enabled = false;
        esFreeGameGroup.PopOut(done: done);
        DarkOut();
    }

    public void HidePanelGroup(Action? done = null)
    {
        aniCtrl_MapFeature.Enabled = false;
        esPanelGroup.PopOut(done: done);
    }

    protected override void OnCreated()
    {
        spDarkBG.Enabled = imgWinDarkBG.Enabled = false;
        rtFlashJpWinSymGroup.Scale = rtFlashJpCollectBtn.Scale = rtFreeGameGroup.Scale = rtPanelGroup.Scale = Vector2.Zero;
        Node[] hidden =
        [
            objFlashJpFire, goFreeGameStart, goExtraFree, goFreeGameCollect, tfBoostersGroup, tfWheelBonusStart, tfWheelBonusCollect,
            tfSuperFreeStart, tfSuperFreeCollect, tfYouWinGroup,
        ];
        Array.ForEach(hidden, node => node.Active = false);
        aniCtrl_FreePanel.Enabled = aniCtrl_MapFeature.Enabled = false;
        btnFlashJpCollect.Interactable = false;
    }

    protected override void OnFirstFrame()
    {
        g001gm = G001_GameManager.Instance;
        Enabled = !efWaitTime.bFinish;
    }

    protected override void OnFrame()
    {
        if (!GamePauseSystem.CheckActTypeCanRun(GamePauseSystem.ActType.LowLevel))
        {
            return;
        }

        efWaitTime.FloatUpdate();
        if (efWaitTime.bFinish)
        {
            Enabled = false;
            actWaitTimeCB?.Invoke();
        }
    }

    private static void Put(Node node, Vector3 place) => node.LocalPosition = new Vector2(place.X, place.Y);

    private void OfferJackpotCollect() => esFlashJpCollectBtn.PopIn(done: () => btnFlashJpCollect.Interactable = true);

    private void ShowBoosters(Vector3 place)
    {
        tfBoostersGroup.Active = true;
        Put(tfBoostersGroup, place);
    }

    private void ShowFreeGroup(Node panel, int clip)
    {
        panel.Active = true;
        DarkIn();
        esFreeGameGroup.PopIn();
        Play(aniCtrl_FreePanel, listAniClip_FreePanel[clip]);
    }

    private void ShowMapGroup(Node panel, int clip)
    {
        panel.Active = true;
        esPanelGroup.PopIn();
        Play(aniCtrl_MapFeature, listAniClip_MapFeature[clip]);
    }

    private static void Play(AnimatorCtrl animator, Clip clip)
    {
        animator.Enabled = true;
        animator.Play(clip.Name, 0, 0);
    }
}
