/*
 * Plays spins on a few reels as a state machine that OnFrame advances, with the host's callbacks
 * at the points where a server is needed. WaitStart offers a spin, WaitSpin waits for a press or
 * the timer, and WaitStop lasts until the last reel stands while OnFixed steps the stop timing.
 * ShowResult then asks the host what the result means, and CheckState lets the host pick the next
 * state: another round, the collect panel or WaitFinish. The host has to set the bar and its
 * callbacks before the states run, and Init clears the traces of the round before.
 */
using Google.Protobuf.Collections;
using Sound = Kavora.Client.ClassicSlots_SoundSystem.Sound;

namespace Kavora.Client;

/// <summary>
/// A small machine of three reels that a game plays as a feature. It knows no server: the host game sends its spins, hands the reels their
/// results and chooses what follows each one.
/// </summary>
public partial class ClassicSlots(Node node) : BaseUI(node)
{
    private const float NextSpinAfter = 1;
    private const float BlinkTime = .25f;
    private const float WinTime = 3;
    private const float NoWinTime = 1;
    /// <summary>
    /// Multiple of the average bet from which a win gets the high sound: with an average of 2, a
    /// win of 10 is high and 9.99 is low.
    /// </summary>
    private const int HighWin = 5;

    /// <summary>
    /// Written from outside as well: the host moves it on in actCheckState.
    /// </summary>
    public ClassicSlotsState classicSlotsState;

    [Scene] public ReelMgr reelMgr = null!;
    [Scene] public ReelData reelData = null!;

    /// <summary>The game's own bar; its buttons drive this machine as long as the feature runs.</summary>
    public BarBottomGame? barBottomGame;

    /// <summary>The average bet, by which a win is measured.</summary>
    public decimal decAverageBet;

    public decimal decCollectWin;

    /// <summary>Fills <see cref="decCollectWin"/>, and tells whether the result just shown ends the feature.</summary>
    public Func<bool>? funcShowResult;

    /// <summary>Chooses the state that follows a result.</summary>
    public Action? actCheckState;

    public Action? actSendSpinRequest;
    public Action? actSendCollectRequest;
    public Func<bool>? funcReceiveSpinResponse;

    public List<Label> listSymbolWinText = [];
    public List<decimal> listSymbolWinDecimal = [];
    public ClassicPayTable? payTable;

    /// <summary>For each reel what darkens all but its winning cell, and a win picture.</summary>
    public List<Node> listWinDark = [];
    public List<Sprite> listWinFace = [];

    /// <summary>Win pictures by symbol id.</summary>
    public List<Picture> listWinSymbol = [];

    /// <summary>The place of the face that shows the result.</summary>
    public int iFaceNum = 2;

    [Scene] public EasingTimer etWait = null!;
    [Scene] public EasingTimer etWinLoop = null!;
    [Scene] public ClassicSlots_SoundSystem soundSystem = null!;

    public GamePauseSystem.ActType actType;
    /// <summary>
    /// Set by Btn_Spin and cleared by OnFrame when it moves to WaitStop; in between it keeps a
    /// second press from sending a second request.
    /// </summary>
    public bool bSpinClicked;
    public bool bShow = true;

    private ReelStopTiming? _stopTiming;

    public bool bClassicSlotsFinished { get; private set; }

    private BarBottomGame Bar => barBottomGame!;

    /// <summary>
    /// Made on first use, because the scene's reels and the host's bar are not there yet at
    /// construction. The object is then kept, so the bar has to be set before the first spin.
    /// </summary>
    private ReelStopTiming StopTiming => _stopTiming ??= new ReelStopTiming(reelMgr) { MayLand = MayLand, CanStop = Bar.OfferStop };

    public override void Init()
    {
        decCollectWin = 0;
        bClassicSlotsFinished = false;
        // Both timers are cancelled before the pictures are hidden; a blink still running would
        // switch them on again.
        etWait.Cancel();
        etWinLoop.Cancel();
        listWinDark.ForEach(dark => dark.Active = false);
        listWinFace.ForEach(face => face.Enabled = false);
        payTable?.Dim();
    }

    public void SetSymbolWin(RepeatedField<string> symbolWin)
    {
        // A text that gives no number counts as 0 rather than being left out, so each win keeps
        // its place in the list.
        listSymbolWinDecimal = [.. symbolWin.Select(static win => ServerNumber.DecimalIn(win) ?? 0)];
        // Pairs by position and ends with the shorter list, so surplus labels keep their old text.
        foreach (var (text, win) in listSymbolWinText.Zip(listSymbolWinDecimal))
        {
            text.Text = CheckNumberShow(win);
        }

        payTable?.Sort(listSymbolWinDecimal);
    }

    /// <summary>Shows the three reels as a win, also when a finished feature is restored.</summary>
    public void ShowWin()
    {
        for (int i = 0; i < reelMgr.Count; i++)
        {
            listWinDark[i].Active = true;
            // The symbol id on the result face is the index into listWinSymbol, so that list has
            // to be ordered by id and reach the highest id that can land.
            listWinFace[i].Picture = listWinSymbol[reelMgr.m_vecReel[i].m_vecReelFace[iFaceNum].m_iReelFaceSymbol];
            listWinFace[i].Enabled = true;
        }

        payTable?.Light(reelMgr.m_vecReel.Select(reel => reel.m_vecReelFace[iFaceNum].m_iReelFaceSymbol));
        bShow = true;
        // Turns the pictures off and on every quarter of a second until Init cancels the timer.
        etWinLoop.Every(BlinkTime, () =>
        {
            bShow = !bShow;
            listWinFace.ForEach(face => face.Enabled = bShow);
        });
    }

    /// <summary>
    /// Serves the player's press and SpinByItself alike, and ignores calls outside WaitSpin or
    /// while a press is still waiting to be taken up.
    /// </summary>
    public void Btn_Spin()
    {
        if (classicSlotsState != ClassicSlotsState.WaitSpin || bSpinClicked)
        {
            return;
        }

        bSpinClicked = true;
        // The automatic spin is still pending when the player presses first.
        etWait.Cancel();
        // The spin starts before the request goes out, so the player does not wait for the reply;
        // MayLand holds the landing back until the reply is there.
        StopTiming.Spin();
        Bar.SetUnlessAutomatic(SpinBtnState.Disable);
        if (actSendSpinRequest is { } send)
        {
            send();
        }
        else
        {
            World.Log.Info(" actSendSpinRequest 尚未設定", this);
        }
    }

    public void Btn_Stop()
    {
        if (Bar.m_bIsAutoSpin)
        {
            // The pattern covers both states, so the argument is true when no spin has been
            // pressed and the machine is in WaitStart or WaitSpin. Under automatic spins a stop
            // goes to the bar and leaves the reels alone.
            Bar.ShowStopped(!bSpinClicked && classicSlotsState is ClassicSlotsState.WaitStart or ClassicSlotsState.WaitSpin);
            return;
        }

        StopTiming.StopNow();
        Bar.SetBtnState(SpinBtnState.Disable);
    }

    /// <summary>A short text of a pay; its unit letter stays.</summary>
    public static string CheckNumberShow(decimal decNum)
    {
        const int Longest = 5;
        string text = GameTool.CheckNumberShow(decNum, 1, "N2", 2, true);
        int point = text.IndexOf('.', StringComparison.Ordinal);
        if (text.Length <= Longest || point < 0)
        {
            return text;
        }

        string unit = char.IsLetter(text[^1]) ? text[^1..] : "";
        // Cuts a text of more than five characters. With three or more characters before the
        // point, the decimals go: 123.45K becomes 123K. With fewer, one decimal stays unless it is
        // 0: 12.50K becomes 12.5K, and 12.05K becomes 12K. The digits are cut, not rounded.
        int end = point >= 3 || text[point + 1] == '0' ? point : point + 2;
        return text[..end] + unit;
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        foreach (var reel in reelMgr.m_vecReel)
        {
            reel.m_actWaitStopOver = _ => soundSystem.Play(Sound.SlotCommon_SE_ReelStop);
        }

        aniCtrlPanel.Node.Active = false;
    }

    protected override void OnFrame()
    {
        // While the game is paused for this type of action no state advances; OnFixed makes the
        // same check for the reels.
        if (!GamePauseSystem.CheckActTypeCanRun(actType))
        {
            return;
        }

        switch (classicSlotsState)
        {
            case ClassicSlotsState.WaitStart:
                Bar.SetUnlessAutomatic(SpinBtnState.OnlySpin);
                etWait.After(NextSpinAfter, SpinByItself);
                // Left in the same frame, so the timer is set once and not anew on each frame.
                classicSlotsState = ClassicSlotsState.WaitSpin;
                break;
            case ClassicSlotsState.WaitSpin when bSpinClicked:
                bSpinClicked = false;
                soundSystem.Stop(Sound.SE_Intro);
                soundSystem.Play(Sound.BGM_Main);
                classicSlotsState = ClassicSlotsState.WaitStop;
                break;
            // The last reel stands for all of them, which holds as long as the reels land in
            // order.
            case ClassicSlotsState.WaitStop when reelMgr.CheckReelStop(reelMgr.Count - 1):
                Bar.SetUnlessAutomatic(SpinBtnState.Disable);
                soundSystem.Stop(Sound.BGM_Main);
                classicSlotsState = ClassicSlotsState.ShowResult;
                break;
            case ClassicSlotsState.ShowResult:
                // Set before the task runs, so the next frame does not start a second one; the
                // task itself sets CheckState when its wait is over.
                classicSlotsState = ClassicSlotsState.None;
                Run(ShowResult());
                break;
            case ClassicSlotsState.CheckState:
                // Called again on each frame until the state changes, so the callback has to
                // choose a new state or bear being repeated.
                actCheckState?.Invoke();
                break;
            case ClassicSlotsState.WaitFinish:
                classicSlotsState = ClassicSlotsState.None;
                bClassicSlotsFinished = true;
                break;
        }
    }

    protected override void OnFixed()
    {
        if (classicSlotsState == ClassicSlotsState.WaitStop && GamePauseSystem.CheckActTypeCanRun(actType))
        {
            StopTiming.Step();
        }
    }

    protected override void OnDestroyed()
    {
        etWinLoop.actFinishCB = null;
        StopTasks();
        base.OnDestroyed();
    }

    /// <summary>
    /// Asked by the stop timing. Without a receiver the answer stays false, so the reels get no
    /// leave to land.
    /// </summary>
    private bool MayLand()
    {
        if (funcReceiveSpinResponse is { } has)
        {
            return has();
        }

        World.Log.Error("funcReceiveSpinResponse 尚未設定，請確認", this);
        return false;
    }

    private void SpinByItself()
    {
        // Checked when the timer fires, since the state or the button may have changed in the
        // second since it was set.
        if (classicSlotsState == ClassicSlotsState.WaitSpin && Bar.m_SpinBtnType is not (SpinBtnState.Stop or SpinBtnState.Disable))
        {
            Btn_Spin();
        }
    }

    private IEnumerator<Wait> ShowResult()
    {
        // Comes first because it also fills decCollectWin, which the choice of sound below reads.
        // Without a callback the result does not end the feature.
        bool isOver = funcShowResult?.Invoke() ?? false;
        if (isOver)
        {
            ShowWin();
            soundSystem.Play(decCollectWin >= decAverageBet * HighWin ? Sound.LSE_WinningsHigh : Sound.LSE_WinningsLow);
        }

        yield return Wait.For(new WaitSeconds(actType).WaitWithStaticSeconds(isOver ? WinTime : NoWinTime));
        classicSlotsState = ClassicSlotsState.CheckState;
    }
}
