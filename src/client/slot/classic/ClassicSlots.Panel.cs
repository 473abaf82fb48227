/*
 * Runs the two boards that frame the feature, one before the first spin and one that collects the
 * win. Both share a panel, a dark layer and the OpenPanel and ClosePanel pair, and the group that
 * is not wanted is scaled to zero. Pressing start closes the panel and, after a delay, puts the
 * state machine on WaitStart. Pressing collect sends the request but leaves the panel open;
 * HideCollect closes it when it is called.
 */
using System.Numerics;
using Sound = Kavora.Client.ClassicSlots_SoundSystem.Sound;

namespace Kavora.Client;

/// <summary>The panel before the first spin and the one that collects the win.</summary>
public partial class ClassicSlots
{
    private const float StartAfter = 1;
    private const float CountTime = 3;

    [Scene] public Node rtStartGroup = null!;
    [Scene] public Button btnStart = null!;
    [Scene] public Node rtCollectGroup = null!;
    [Scene] public Button btnCollect = null!;
    [Scene] public NumberAnimation_UGUI naniCollectWin = null!;

    /// <summary>Darkens the game behind the panel.</summary>
    [Scene] public EasingColorAlpha ecaDark = null!;
    [Scene] public AnimatorCtrl aniCtrlPanel = null!;

    /// <summary>The two boards, what the first one shows, and the screen on which they open.</summary>
    internal BoardFeast StartFeast = null!;
    internal BoardFeast CollectFeast = null!;
    internal Picture Symbol = null!;
    internal Node Screen = null!;

    /// <summary>How the start panel comes and how it goes.</summary>
    public List<Clip> listPanelAniClip = [];

    public bool bCollectBtnClicked { get; private set; }

    public void ShowStart()
    {
        // Both groups sit on the same panel, so the other one is scaled away before the panel
        // opens.
        rtCollectGroup.Scale = Vector2.Zero;
        rtStartGroup.Scale = Vector2.One;
        StartFeast.Begin(Symbol, null, "", hasNumber: false);
        OpenPanel(btnStart);
        soundSystem.Play(Sound.SE_Intro);
    }

    public void Btn_ClassicSlots_Start()
    {
        btnStart.Interactable = false;
        soundSystem.Play(Sound.SlotCommon_SE_PressButton);
        ClosePanel();
        // The state changes when the delay is over, not on the press, so the reels are offered
        // after the panel has begun to leave.
        etWait.After(StartAfter, () =>
        {
            classicSlotsState = ClassicSlotsState.WaitStart;
            Enabled = true;
        });
    }

    public void ShowCollect(decimal decWin)
    {
        // ShowResult started one of these two according to the size of the win; both are stopped
        // because the choice is not kept.
        soundSystem.Stop(Sound.LSE_WinningsHigh);
        soundSystem.Stop(Sound.LSE_WinningsLow);
        bCollectBtnClicked = false;
        soundSystem.Play(Sound.LSE_Result);
        naniCollectWin.m_txtNum.Text = "";
        naniCollectWin.SetNumber(0, decWin, CountTime, bEnabled: true, callback: null, loop: false);
        CollectFeast.Await();
        CollectFeast.Count(naniCollectWin, decAverageBet);
        rtStartGroup.Scale = Vector2.Zero;
        rtCollectGroup.Scale = Vector2.One;
        OpenPanel(btnCollect);
    }

    public void Btn_ClassicSlots_Collect()
    {
        // Checked before anything changes: without a receiver the button stays usable and
        // bCollectBtnClicked stays false.
        if (actSendCollectRequest is not { } send)
        {
            World.Log.Info(" actSendCollectRequest 尚未設定", this);
            return;
        }

        btnCollect.Interactable = false;
        bCollectBtnClicked = true;
        soundSystem.Play(Sound.SlotCommon_SE_PressButton);
        // A press within the three seconds of counting jumps to the end number, so the full win is
        // on the board while the request is under way.
        naniCollectWin.SetNumberImmediately(naniCollectWin.m_decEndNum, false);
        send();
    }

    public void HideCollect() => ClosePanel();

    /// <summary>Shows a panel, whose button waits until the game behind is dark.</summary>
    private void OpenPanel(Button button)
    {
        // Locked first and released when the darkening completes, so a press cannot start
        // ClosePanel while the layer is still fading in.
        button.Interactable = false;
        Mascot.MakeRoom(Screen, isBoardOpen: true);
        ecaDark.From(0).To(GameTool.fZoomInDark, GameTool.fPanelZoomInTime01).OnComplete(() => button.Interactable = true);
        aniCtrlPanel.Node.Active = true;
        // The list needs two clips in this order: the first brings the panel, the second takes it
        // away.
        aniCtrlPanel.Play(listPanelAniClip[0].Name);
    }

    private void ClosePanel()
    {
        var outro = listPanelAniClip[1];
        Mascot.MakeRoom(Screen, isBoardOpen: false);
        // The fade lasts as long as the closing clip, so the node is switched off when the clip
        // has played out and not in the middle of it.
        ecaDark.From(GameTool.fZoomInDark).To(0, outro.Seconds).OnComplete(() => aniCtrlPanel.Node.Active = false);
        aniCtrlPanel.Play(outro.Name);
    }
}
