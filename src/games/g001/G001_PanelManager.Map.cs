/*
 * Shows the start and result boards of the wheel and of the super free games. They share one panel
 * group, one curtain, one row of boosters and one win number, so each Show method must set the
 * shared pieces it uses before ShowMapGroup pops the group in. The presses differ: collecting the
 * wheel's win and starting the super free games close the board themselves. Starting the wheel and
 * collecting the super free total only send a request and stop the motion, and the board stays
 * until HidePanelGroup or SuperFreeCollectPanelHide is called.
 */
using System.Globalization;
using System.Numerics;
using Sound = Kavora.Games.G001.G001_SoundSystem.Sound;

namespace Kavora.Games.G001;

/// <summary>What the points of the map win: the wheel and the super free games.</summary>
public sealed partial class G001_PanelManager
{
    /// <summary>
    /// These are positions in listAniClip_MapFeature, so the list needs a clip for each of 0 to 4.
    /// </summary>
    private const int WheelStart = 0;
    private const int WheelCollectBooster = 1;
    private const int WheelCollectCoins = 2;
    private const int SuperFreeStart = 3;
    private const int SuperFreeCollect = 4;

    private static readonly Color Missed = new(.5f, .5f, .5f);

    [Scene] public Node rtPanelGroup = null!;
    [Scene] public EasingScale esPanelGroup = null!;
    [Scene] public AnimatorCtrl aniCtrl_MapFeature = null!;

    public List<Clip> listAniClip_MapFeature = [];

    [Scene] public Node tfBoostersGroup = null!;

    /// <summary>
    /// AddBoosterRow sets both places anew when the boards are built, so values changed here do not
    /// move the row.
    /// </summary>
    public Vector3 v3SuperFreeBoosterPos_Start = new(0, -7, 0);
    public Vector3 v3SuperFreeBoosterPos_Collect = new(0, -72, 0);
    public List<Image> vecImgBooster = [];

    [Scene] public Node tfWheelBonusStart = null!;
    [Scene] public Button btnWheelBonusStart = null!;
    [Scene] public Node tfWheelBonusCollect = null!;
    [Scene] public Node tfWheelBonusBoosterGroup = null!;
    [Scene] public Image imgWheelBonusBooster = null!;
    [Scene] public Button btnWheelBonusCollect = null!;
    [Scene] public Node tfSuperFreeStart = null!;
    [Scene] public Label txtSuperFreeTimes = null!;
    [Scene] public Label txtSuperFreeEachWinCoins = null!;
    [Scene] public Button btnSuperFreeStart = null!;
    [Scene] public Node tfSuperFreeCollect = null!;
    [Scene] public Button btnSuperFreeCollect = null!;

    public void ShowWheelBonusStart()
    {
        btnWheelBonusStart.Interactable = true;
        DarkIn();
        ShowMapGroup(tfWheelBonusStart, WheelStart);
    }

    public void WheelBonusStartClicked()
    {
        // Turned off before the request, so that one press asks for one spin.
        btnWheelBonusStart.Interactable = false;
        g001gm.gameNetworkBase.SendSpinRequest(g001gm.barBottomGame.m_iBetRangeUse);
        // Only the motion stops here; the board stays in view.
        aniCtrl_MapFeature.Enabled = false;
    }

    /// <summary>Slot 0 of the wheel brings the booster of the treasury ahead; all others only coins.</summary>
    public void ShowWheelBonusCollect(decimal decWin, int iWinLocation)
    {
        bool hasBooster = iWinLocation == 0;
        // The number moves to the low place when no booster picture is shown.
        Put(tfYouWinGroup, hasBooster ? v3YouWinPosOri : v3YouWinPosLow);
        tfWheelBonusBoosterGroup.Active = hasBooster;
        // When no booster is ahead, the picture keeps what it showed before.
        if (hasBooster && g001gm.gameData.BoosterAhead is { } booster)
        {
            imgWheelBonusBooster.Picture = g001gm.spriteStore.vecSpWheelBooster_Collect[booster];
        }

        tfYouWinGroup.Active = true;
        numAniYouWin.SetNumber(0, decWin, fWinRollingTime, true, null, false);
        btnWheelBonusCollect.Interactable = true;
        // The curtain must be enabled before its fade, and WheelBonusCollectClicked disables it
        // only when it has faded back to 0.
        imgWinDarkBG.Enabled = true;
        ecaWinDarkBG.SetInformationWithCallback(0, DarkTime, 0, WinDark, true, false, null);
        ShowMapGroup(tfWheelBonusCollect, hasBooster ? WheelCollectBooster : WheelCollectCoins);
    }

    public void WheelBonusCollectClicked()
    {
        btnWheelBonusCollect.Interactable = false;
        // A press may come while the amount still rolls, so the full win is shown before the board
        // goes.
        JumpToEnd(numAniYouWin);
        // The panels are switched off in the callback, when the group has popped out; done at
        // once, they would vanish without the movement.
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
        // The point just reached names the stretch, and the number of treasuries in that stretch
        // is the number of boosters shown.
        IRoad road = g001gm.gameData;
        SetSuperFreeBoosters(road.Plan.TreasuresOf(road.Plan.StretchOf(road.NewPoint)), g001gm.gameData.Boosters);
    }

    /// <summary>
    /// bOpen is read for each picture, even those beyond iCount, so it must be as long as
    /// vecImgBooster. With an iCount of 3, pictures 0 to 2 show, bright where won and grey where
    /// missed, and the rest are hidden.
    /// </summary>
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
        // The wheel's result may have left the shared number in its low place, so it is put back.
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
        // The start panel, boosters and curtain go when the group has popped out, while DarkOut is
        // called at once.
        HidePanelGroup(() => tfSuperFreeStart.Active = tfBoostersGroup.Active = imgWinDarkBG.Enabled = false);
        DarkOut();
    }

    public void Btn_SuperFreeCollect()
    {
        PressSound();
        btnSuperFreeCollect.Interactable = false;
        JumpToEnd(numAniYouWin);
        // The board waits for the reply: this sends the request and raises the flag, and
        // SuperFreeCollectPanelHide takes the board away later.
        g001gm.gameNetworkBase.SendCollectRequest();
        bSuperFreeJpCollectClicked = true;
        aniCtrl_MapFeature.Enabled = false;
    }

    /// <summary>
    /// The second half of collecting, apart from the press so that the caller chooses when the
    /// total leaves the screen.
    /// </summary>
    public void SuperFreeCollectPanelHide()
    {
        HidePanelGroup(() => tfSuperFreeCollect.Active = tfBoostersGroup.Active = tfYouWinGroup.Active = imgWinDarkBG.Enabled = false);
        DarkOut();
    }

    public void HidePanelGroup(Action? done = null)
    {
        aniCtrl_MapFeature.Enabled = false;
        esPanelGroup.PopOut(done: done);
    }

    private void ShowBoosters(Vector3 place)
    {
        tfBoostersGroup.Active = true;
        Put(tfBoostersGroup, place);
    }

    /// <summary>
    /// The panel is made active first, so that it is there when the group grows. Other panels are
    /// not switched off here; their own closing must have done that.
    /// </summary>
    private void ShowMapGroup(Node panel, int clip)
    {
        panel.Active = true;
        esPanelGroup.PopIn();
        Play(aniCtrl_MapFeature, listAniClip_MapFeature[clip]);
    }
}
