using System.Numerics;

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

    public G001_GameManager g001gm = null!;

    [Scene] public Image imgWinDarkBG = null!;
    [Scene] public EasingColorAlpha ecaWinDarkBG = null!;
    [Scene] public Node rtFreeGameGroup = null!;
    [Scene] public EasingScale esFreeGameGroup = null!;
    [Scene] public Node goFreeGameStart = null!;
    [Scene] public Label txtFreeStartTimes = null!;
    [Scene] public Label txtFreeGameEachWin = null!;
    [Scene] public Button btnFreeStart = null!;
    [Scene] public Node goExtraFree = null!;
    [Scene] public Label txtExtraTimes = null!;
    [Scene] public Node goFreeGameCollect = null!;
    [Scene] public NumberAnimation_UGUI numAniFreeWin = null!;
    [Scene] public Button btnFreeCollect = null!;
    [Scene] public AnimatorCtrl aniCtrl_FreePanel = null!;

    public List<Clip> listAniClip_FreePanel = [];

    [Scene] public Node tfYouWinGroup = null!;
    [Scene] public NumberAnimation_UGUI numAniYouWin = null!;

    public Vector3 v3YouWinPosOri;
    public Vector3 v3YouWinPosLow = new(0, -100, 0);

    public readonly EasingFloat efWaitTime = new() { bFinish = true };
    public Action? actWaitTimeCB;

    protected override G001_GameManager Hub => g001gm;

    private Gs.PelloranExtraInfo Extra => g001gm.gameData.extraInfo;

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

    public void HideFreeGroup(Action done)
    {
        aniCtrl_FreePanel.Enabled = false;
        esFreeGameGroup.PopOut(done: done);
        DarkOut();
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

    private void ShowFreeGroup(Node panel, int clip)
    {
        panel.Active = true;
        DarkIn();
        esFreeGameGroup.PopIn();
        Play(aniCtrl_FreePanel, listAniClip_FreePanel[clip]);
    }

    private static void Play(AnimatorCtrl animator, Clip clip)
    {
        animator.Enabled = true;
        animator.Play(clip.Name, 0, 0);
    }
}
