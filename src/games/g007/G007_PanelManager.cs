using System.Globalization;
using System.Numerics;

namespace Kavora.Games.G007;

/// <summary>All panels of the machine's features. They show numbers, take presses and tell the features.</summary>
public sealed partial class G007_PanelManager : FeaturePanels
{
    private const float ExtraTime = 3;

    /// <summary>Keeps touches from what lies behind a panel.</summary>
    [Scene] public Image imgDarkBGCover = null!;
    [Scene] public Image imgWinDarkBG = null!;
    [Scene] public Node rtFreeGameGroup = null!;
    [Scene] public Node goFreeGameStart = null!;
    [Scene] public Button btnFreeStart = null!;
    [Scene] public Node goExtraFree = null!;
    [Scene] public Label txtExtraTimes = null!;
    [Scene] public Node goFreeGameCollect = null!;
    [Scene] public NumberAnimation_UGUI numAniFreeWin = null!;
    [Scene] public Button btnFreeCollect = null!;
    [Scene] public AnimatorCtrl aniCtrl_FreePanel = null!;
    [Scene] public AnimatorCtrl aniCtrl_MapFeature = null!;
    [Scene] public Image spWheelBonusBG = null!;
    [Scene] public Button btnWheelBonusStart = null!;
    [Scene] public Button btnWheelBonusCollect = null!;
    [Scene] public NumberAnimation_UGUI numAniWheelBonusWin = null!;
    [Scene] public Node tfSuperFreeStart = null!;
    [Scene] public Label txtSuperFreeTimes = null!;
    [Scene] public Button btnSuperFreeStart = null!;
    [Scene] public Node tfSuperFreeCollect = null!;
    [Scene] public Button btnSuperFreeCollect = null!;
    [Scene] public NumberAnimation_UGUI numAniSuperFreeWin = null!;
    [Scene] public Node voltarisStart = null!;
    [Scene] public Button btnVoltarisStart = null!;
    [Scene] public Node voltarisCollect = null!;
    [Scene] public Button btnVoltarisCollect = null!;
    [Scene] public NumberAnimation_UGUI numAniVoltarisWin = null!;
    [Scene] public AnimatorCtrl aniCtrl_VoltarisPanel = null!;
    [Scene] public EasingTimer etWait = null!;

    /// <summary>How long the whole win stands after it was collected.</summary>
    public float fShowCollectWinEndNumTime = .6f;

    public Vector3 v3WheelBonusCollectPos_NoBooster = new(0, -125, 0);

    protected override G007_GameManager Hub => G007_GameManager.Instance;

    public override void DarkIn()
    {
        base.DarkIn();
        imgDarkBGCover.Enabled = true;
    }

    /// <summary>With <paramref name="isLast"/> nothing needs the dark any more.</summary>
    public void DarkOut(bool isLast) => DarkOut(isLast ? ClearDark : null);

    public void ShowFreeStart()
    {
        _freeTimes.Text = Hub.Rounds.MaxRound.ToString(CultureInfo.InvariantCulture);
        goFreeGameStart.Active = true;
        btnFreeStart.Interactable = true;
        Open(_free, FreeStart);
    }

    public void FreeStartClicked()
    {
        btnFreeStart.Interactable = false;
        goFreeGameStart.Active = false;
        _free.Set(FreeStart, false);
        Run(HideFreeGroup(DarkTime));
    }

    /// <summary>Needs no press; it goes by itself.</summary>
    public IEnumerator<Wait> ShowExtraFree(string sExtraTimes)
    {
        goExtraFree.Active = true;
        txtExtraTimes.Text = sExtraTimes;
        Open(_free, ExtraFree);
        yield return ExtraTime;
        _free.Set(ExtraFree, false);
        Run(HideFreeGroup(DarkTime));
        G007_SlotFreeGame.Instance.bShowExtraGamesFinish = true;
    }

    public void ShowFreeCollect(decimal decWin)
    {
        goFreeGameCollect.Active = true;
        OfferCollect(_free, FreeCollect, btnFreeCollect, numAniFreeWin, decWin);
    }

    /// <summary>The free game has asked the server.</summary>
    public IEnumerator<Wait> FreeCollectClicked() => CollectThen(btnFreeCollect, numAniFreeWin, () =>
    {
        _free.Set(FreeCollect, false);
        FreeCollectResponseReceive();
    });

    public void FreeCollectResponseReceive()
    {
        goFreeGameCollect.Active = false;
        Run(HideFreeGroup(DarkTime));
    }

    public IEnumerator<Wait> HideFreeGroup(float fWaitTime) => Hide(_free, fWaitTime);

    public void ShowWheelBonusStart()
    {
        btnWheelBonusStart.Interactable = true;
        spWheelBonusBG.Enabled = true;
        Open(_map, WheelStart);
    }

    /// <summary>The server draws the wheel's result before the wheel is shown.</summary>
    public IEnumerator<Wait> WheelBonusStartClicked()
    {
        btnWheelBonusStart.Interactable = false;
        Hub.gameNetworkBase.SendSpinRequest(Hub.barBottomGame.m_iBetRangeUse);
        yield return Wait.Until(() => Hub.gameNetwork.bReceiveSpinResponse);
        DarkOut(false);
        _map.Set(WheelStart, false);
        Hub.wheelBonus.bWheelStartClicked = true;
    }

    /// <summary>The button stands at the same place whatever the wheel has won.</summary>
    public void ShowWheelBonusCollect(decimal decWin, int iWinLocation)
    {
        btnWheelBonusCollect.Node.LocalPosition = new Vector2(v3WheelBonusCollectPos_NoBooster.X, v3WheelBonusCollectPos_NoBooster.Y);
        OfferCollect(_map, WheelCollect, btnWheelBonusCollect, numAniWheelBonusWin, decWin);
    }

    /// <summary>The wheel has asked the server, and clears the dark itself.</summary>
    public IEnumerator<Wait> WheelBonusCollectClicked()
    {
        imgWinDarkBG.Enabled = false;
        return CollectThen(btnWheelBonusCollect, numAniWheelBonusWin, () =>
        {
            _map.Set(WheelCollect, false);
            Run(HidePanelGroup());
            Hub.wheelBonus.bWheelCollectClicked = true;
            DarkOut(false);
        });
    }

    public IEnumerator<Wait> HidePanelGroup()
    {
        yield return etWait.WaitFor(DarkTime);
        aniCtrl_MapFeature.animator!.Enabled = false;
    }

    public void ShowSuperFreeStart()
    {
        txtSuperFreeTimes.Text = Hub.Rounds.MaxRound.ToString(CultureInfo.InvariantCulture);
        btnSuperFreeStart.Interactable = true;
        Open(_map, SuperStart);
    }

    public void Btn_SuperFreeStart()
    {
        PressSound();
        btnSuperFreeStart.Interactable = false;
        imgWinDarkBG.Enabled = false;
        DarkOut(true);
        _map.Set(SuperStart, false);
        Run(HidePanelGroup());
        G007_SuperFreeGame.Instance.bWaitSuperFreeStart = false;
    }

    public void ShowSuperFreeCollect(decimal decWin) =>
        OfferCollect(_map, SuperCollect, btnSuperFreeCollect, numAniSuperFreeWin, decWin);

    public void Btn_SuperFreeCollect()
    {
        Hub.gameNetworkBase.SendCollectRequest();
        PressSound();
        Run(CollectThen(btnSuperFreeCollect, numAniSuperFreeWin, () =>
        {
            _map.Set(SuperCollect, false);
            HideSuperFreeCollectPanel();
            G007_SuperFreeGame.Instance.bBtnSuperFreeCollectClick = true;
        }));
    }

    public void HideSuperFreeCollectPanel()
    {
        imgWinDarkBG.Enabled = false;
        Run(HidePanelGroup());
        DarkOut(true);
    }

    public void ShowVoltarisStart()
    {
        voltarisStart.Active = true;
        btnVoltarisStart.Interactable = true;
        Open(_respin, RespinStart);
    }

    public void btn_VoltarisStartClick()
    {
        btnVoltarisStart.Interactable = false;
        voltarisStart.Active = false;
        _respin.Set(RespinStart, false);
        Run(HideVoltarisGroup(DarkTime));
        G007_Voltaris.Instance.bBtnVoltarisStartClick = true;
    }

    public void ShowVoltarisCollect(decimal decWin)
    {
        voltarisCollect.Active = true;
        OfferCollect(_respin, RespinCollect, btnVoltarisCollect, numAniVoltarisWin, decWin);
    }

    public void Btn_VoltarisCollectClick()
    {
        Hub.gameNetworkBase.SendCollectRequest();
        Run(VoltarisCollectClick());
    }

    public IEnumerator<Wait> VoltarisCollectClick() => CollectThen(btnVoltarisCollect, numAniVoltarisWin, () =>
    {
        _respin.Set(RespinCollect, false);
        voltarisCollect.Active = false;
        Run(HideVoltarisGroup(DarkTime));
        G007_Voltaris.Instance.bBtnVoltarisCollectClick = true;
    });

    public IEnumerator<Wait> HideVoltarisGroup(float fWaitTime) => Hide(_respin, fWaitTime);

    internal void ClearDark() => spDarkBG.Enabled = imgDarkBGCover.Enabled = false;

    protected override void OnCreated()
    {
        spDarkBG.Color = imgWinDarkBG.Color = Color.Clear;
        spDarkBG.Enabled = imgDarkBGCover.Enabled = imgWinDarkBG.Enabled = spWheelBonusBG.Enabled = false;
        goFreeGameStart.Active = goExtraFree.Active = goFreeGameCollect.Active = voltarisStart.Active = voltarisCollect.Active = false;
    }

    private void Open(BoardGroup group, string panel)
    {
        group.Control.animator!.Enabled = true;
        DarkIn();
        group.Set(panel, true);
    }

    private IEnumerator<Wait> Hide(BoardGroup group, float after)
    {
        yield return after;
        group.Control.animator!.Enabled = false;
        DarkOut(true);
    }

    private void OfferCollect(BoardGroup group, string panel, Button collect, NumberAnimation_UGUI number, decimal win)
    {
        collect.Interactable = true;
        number.SetNumber(0, win, fWinRollingTime, true, null, false);
        Open(group, panel);
    }

    /// <summary>The whole win stands until the server has answered, and a moment longer.</summary>
    private IEnumerator<Wait> CollectThen(Button collect, NumberAnimation_UGUI number, Action close)
    {
        collect.Interactable = false;
        JumpToEnd(number);
        yield return Wait.Until(() => Hub.gameNetwork.bReceiveCollectResponse);
        etWait.SetInformationWithCallback(fShowCollectWinEndNumTime, true, false, close);
    }
}
