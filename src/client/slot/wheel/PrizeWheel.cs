using System.Numerics;
using static Kavora.Client.SoundSystemCommon_Slot;

namespace Kavora.Client;

/// <summary>
/// A wheel of a machine's map: it slides in, turns after a press or by itself, rests on what the server has drawn and offers its win. How it
/// begins, ends and shines is the machine's own.
/// </summary>
public abstract class PrizeWheel : IMapWheelBonus, ISpecialGameInterface
{
    protected const float SlideTime = .3f;
    private const float Size = 600;
    private const float BeforeSpin = .5f;

    /// <summary>Where the wheel rests, by segment.</summary>
    public List<float> vecWinAngle = [];

    public Vector2 v2ShowPos;
    public Vector2 v2HidePos;

    [Scene] public EasingMove emWheelGroup = null!;
    [Scene] public EasingTimer etWaitTimer = null!;
    [Scene] public EasingTimer etWaitWheelStart = null!;

    /// <summary>The next win is the wheel's.</summary>
    public bool bShowWheelBonusWin;

    public bool bWheelStartClicked;
    public bool bWheelCollectClicked;
    public decimal decTempCollectWin;
    public bool bPassWaitSpecialPlayingCB;

    /// <param name="node">Fills the screen.</param>
    /// <param name="words">What stands on the segments, clockwise from the pointer.</param>
    protected PrizeWheel(Node node, params string[] words)
        : base(node)
    {
        goWheelGroup = rtWheelGroup = new Node(node, "group") { SizeDelta = new Vector2(Size) };
        View = WheelKit.Wheel(rtWheelGroup, 0, 0, Size, words);
        wheelTransform = View.Turns;
        vecWheelCoins = [.. View.Words];
        vecWinAngle = [.. Enumerable.Range(0, words.Length).Select(segment => segment * 360f / words.Length)];
        emWheelGroup = new EasingMove(rtWheelGroup);
        etWaitTimer = new EasingTimer(new Node(node, "timer"));
        etWaitWheelStart = new EasingTimer(new Node(node, "start-timer"));
        rtWheelGroup.OnForm(upright =>
        {
            v2ShowPos = new Vector2(0, -8);
            v2HidePos = new Vector2(0, upright ? -1000 : -700);
        });
        SetPace();
    }

    protected WheelView View { get; }

    protected float SpinsItselfAfter { get; init; } = 2;

    protected float ResultStays { get; init; } = 2;

    protected abstract FeatureHub Hub { get; }

    protected FeatureMainGame Game => field ??= FeatureMainGame.Of(Node);

    /// <summary>What the prizes go by, as the server writes it.</summary>
    protected abstract string AverageBet { get; }

    /// <summary>The segment that the server has drawn.</summary>
    protected abstract int WinLocate { get; }

    protected abstract AudioSourceCtrl TurnSound { get; }

    protected abstract AudioSourceCtrl RestSound { get; }

    /// <summary>The wheel has been won and takes the machine over.</summary>
    public void Begin()
    {
        bWheelStartClicked = bWheelCollectClicked = bPassWaitSpecialPlayingCB = false;
        Game.HandOver(this);
    }

    /// <summary>The wheel has turned before the player was cut off; its win waits to be collected.</summary>
    public virtual void ShowCollectRecover()
    {
        bWheelCollectClicked = false;
        StandAtResult();
        OfferCollect();
        var steps = new SpecialSteps(this) { Opening = GameWait.Nothing, IsOver = () => bWheelCollectClicked, Leaving = WaitSpecialCollectClickedCB };
        Game.HandOver(steps, Phase.Collect);
    }

    public void SetSpecialCB() => Game.slotStateBase.SetSpecialCB(this);

    public bool PassWaitShowSpecialStartCB() => true;

    public abstract void WaitShowSpecialStartCB();

    public virtual bool PassWaitSpecialStartCB() => bWheelStartClicked;

    public abstract void WaitSpecialStartCB();

    public bool PassWaitSpecialPlayingCB() => bPassWaitSpecialPlayingCB;

    public void WaitSpecialPlayingCB()
    {
        WheelSpin();
        TurnSound.Play();
        actWheelFinishCB = () =>
        {
            TurnSound.Stop();
            RestSound.Play();
        };
    }

    public bool PassWaitSpecialFinishCB() => iWheelNowRound >= iWheelCanStopRound && wheelBonusStep == WheelBonusStep.Loop;

    public void WaitSpecialFinishCB()
    {
        fEndAngle = vecWinAngle[WinLocate];
        wheelBonusStep = WheelBonusStep.WaitToEnd;
        Run(Rest());
    }

    public bool PassWaitSpecialCollectClickedCB() => bWheelCollectClicked;

    public void WaitSpecialCollectClickedCB() => Run(End());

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
        SpinPressed();
    }

    /// <summary>Writes the prizes on the wheel.</summary>
    public abstract void SetWheelInfomation();

    protected abstract void SpinPressed();

    /// <summary>The wheel has come to rest; its win is offered a little later.</summary>
    protected abstract void ResultCame();

    protected abstract void OfferCollect();

    /// <summary>After the player has collected: leads back to the main game.</summary>
    protected abstract IEnumerator<Wait> End();

    /// <summary>A segment that wins something beside its coins shows a picture above its word.</summary>
    protected void AddFeature(int segment, Picture picture)
    {
        var word = View.Words[segment].Node;
        imgFeature = new FittedImage(new Node(word.Parent!, "feature") { Position = new Vector2(0, 209), SizeDelta = new Vector2(64) }, picture);
        word.Position = new Vector2(0, 127);
        word.SizeDelta = new Vector2(98, 50);
    }

    protected void AddSpinButton()
    {
        btnWheelSpin = ButtonKit.Round(rtWheelGroup, "slot-kit/spin", Size / 2 - 74, Size / 2 - 74, 148, Btn_WheelSpin, carriesOn: true);
        btnWheelSpin.Node.Text("", 74, 104, new TextLook(28, Edge: 5.4f), fit: 86).Says("slot_spin");
    }

    protected void ComeIn()
    {
        ShowPrizes();
        bPassWaitSpecialPlayingCB = btnWheelSpin.Interactable = false;
        rtWheelGroup.Active = true;
        Slide(v2HidePos, v2ShowPos, OfferSpin);
    }

    protected void GoOut()
    {
        Game.ReleaseBar();
        Slide(v2ShowPos, v2HidePos, () => rtWheelGroup.Active = false);
    }

    /// <summary>Stands there as it came to rest before the player was cut off.</summary>
    protected void StandAtResult()
    {
        Hub.barBottomGame.SetBtnState(SpinBtnState.Disable);
        ShowPrizes();
        fEndAngle = wheelTransform.Angle = vecWinAngle[WinLocate];
        rtWheelGroup.Active = true;
        rtWheelGroup.LocalPosition = v2ShowPos;
    }

    protected virtual void OfferSpin()
    {
        btnWheelSpin.Interactable = true;
        etWaitTimer.SetInformationWithCallback(SpinsItselfAfter, true, false, Btn_WheelSpin);
    }

    /// <summary>The main game shows the wheel's win.</summary>
    protected void HandBack()
    {
        Game.TakeBack(Exit.ShowWin);
        Hub.slotGameData.decWinNum = decTempCollectWin;
        bShowWheelBonusWin = true;
        Enabled = false;
    }

    protected void PressSound() => Hub.soundSystemCommon_Slot.Play(SlotCommonAudioSource.SE_Slot_PressButton);

    protected override void OnCreated()
    {
        base.OnCreated();
        rtWheelGroup.LocalPosition = v2HidePos;
        rtWheelGroup.Active = false;
    }

    protected override void OnFirstFrame() => Enabled = false;

    protected override void OnFixed() => WheelBonusUpdate();

    private void ShowPrizes()
    {
        SetWheelInfomation();
        if (ServerNumber.DecimalIn(AverageBet) is > 0 and var bet)
        {
            Hub.barBottomGame.SetAverageBet(bet);
        }
    }

    private void Slide(Vector2 from, Vector2 to, Action done) =>
        emWheelGroup.SetInformationWithCallback(0, SlideTime, new Vector3(from, 0), new Vector3(to, 0), true, false, done);

    private IEnumerator<Wait> Rest()
    {
        yield return Wait.Until(() => wheelBonusStep == WheelBonusStep.None);
        ResultCame();
        etWaitTimer.SetInformationWithCallback(ResultStays, true, false, OfferCollect);
    }

    /// <summary>Degrees for each step of 1/60 s.</summary>
    private void SetPace()
    {
        vecWheelStart = [-.3f, -.5f, -.6f, -.5f, -.3f, -.1f, .1f, .4f];
        fSpeedUp = .14f;
        fWheelLoop = 9;
        fWaitSpeedDown = 1080;
        fSpeedDown = .0368f;
        vecWheelEnd = [.5f, .35f, .2f, .05f, -.1f, -.2f, -.25f, -.25f, -.2f, -.1f];
    }
}
