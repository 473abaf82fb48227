using System.Numerics;
using static Kavora.Client.SoundSystemCommon_Slot;

namespace Kavora.Client;

/// <summary>
/// A wheel of a machine's map: it comes in with its house, turns after a press or by itself, rests on what the server has drawn and offers its win. How it
/// begins, ends and shines is the machine's own.
/// </summary>
public abstract class PrizeWheel : IMapWheelBonus, ISpecialGameInterface
{
    protected const float SlideTime = .3f;
    private const float Size = 600;
    private const float BeforeSpin = .5f;

    private readonly SlotStage _stage;
    private readonly SceneCover _passage;
    private readonly Node _light;
    private readonly WheelDress _dress;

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

    /// <param name="stage">Has a house with the wheel.</param>
    protected PrizeWheel(Node node, SlotStage stage)
        : base(node)
    {
        var house = stage.HouseOf(SlotStage.Wheel);
        (_stage, _passage, _dress) = (stage, stage.PassageTo(SlotStage.Wheel), house.WheelDress!);
        goWheelGroup = rtWheelGroup = new Node(house.WheelStand!, "group") { SizeDelta = new Vector2(Size), Scale = house.WheelStand!.SizeDelta / Size };
        View = _dress.Build(rtWheelGroup, Size);
        _light = WheelKit.Light(View);
        wheelTransform = View.Turns;
        vecWheelCoins = [.. View.Words];
        vecWinAngle = [.. Enumerable.Range(0, _dress.Sectors).Select(segment => segment * 360f / _dress.Sectors)];
        emWheelGroup = new EasingMove(rtWheelGroup);
        etWaitTimer = new EasingTimer(new Node(node, "timer"));
        etWaitWheelStart = new EasingTimer(new Node(node, "start-timer"));
        v2HidePos = new Vector2(0, 1000);
        SetPace();
    }

    protected WheelView View { get; }

    protected float SpinsItselfAfter { get; init; } = 2;

    protected float ResultStays { get; init; } = 2;

    public bool IsAtAverage => true;

    protected abstract FeatureHub Hub { get; }

    protected FeatureMainGame Game => field ??= FeatureMainGame.Of(Node);

    /// <summary>The segment that the server has drawn.</summary>
    protected abstract int WinLocate { get; }

    protected abstract AudioSourceCtrl TurnSound { get; }

    protected abstract AudioSourceCtrl RestSound { get; }

    /// <summary>The angle at which the wheel rests. A segment that is not painted rests like any other: only its win counts.</summary>
    private float WinAngle => vecWinAngle[Math.Abs(WinLocate) % vecWinAngle.Count];

    /// <summary>The wheel has been won and takes the machine over.</summary>
    public void Begin()
    {
        bWheelStartClicked = bWheelCollectClicked = bPassWaitSpecialPlayingCB = false;
        Game.HandOver(this);
    }

    /// <summary>Offers the win of a wheel that had turned before the player was cut off.</summary>
    public virtual void ShowCollectRecover()
    {
        bWheelCollectClicked = false;
        StandAtResult();
        OfferCollect();
        var steps = new SpecialSteps(this) { IsAtAverage = true, Intro = GameWait.Nothing, IsOver = () => bWheelCollectClicked, HandBack = WaitSpecialCollectClickedCB };
        Game.HandOver(steps, Phase.Collect);
    }

    public void SetSpecialCB() => Game.slotStateBase.SetSpecialCB(this);

    public bool PassWaitShowSpecialStartCB() => true;

    /// <summary>Leads to the wheel, until <see cref="bWheelStartClicked"/> is set.</summary>
    public abstract void WaitShowSpecialStartCB();

    public virtual bool PassWaitSpecialStartCB() => bWheelStartClicked;

    /// <summary>Brings the wheel in, with <see cref="ComeIn"/>.</summary>
    public abstract void WaitSpecialStartCB();

    public bool PassWaitSpecialPlayingCB() => bPassWaitSpecialPlayingCB;

    public void WaitSpecialPlayingCB() => Run(Turn());

    public bool PassWaitSpecialFinishCB() => true;

    public void WaitSpecialFinishCB()
    {
    }

    public bool PassWaitSpecialCollectClickedCB() => bWheelCollectClicked;

    public void WaitSpecialCollectClickedCB() => Run(End());

    /// <summary>Turns the wheel; pressed by the player, or by itself after a while.</summary>
    public void Btn_WheelSpin()
    {
        SoundSpin();
        btnWheelSpin.Interactable = false;
        etWaitTimer.Cancel();
        etWaitWheelStart.After(BeforeSpin, () =>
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
    protected virtual void ResultCame()
    {
    }

    /// <summary>Tells the win, and sets <see cref="bWheelCollectClicked"/> when the player has answered.</summary>
    protected abstract void OfferCollect();

    /// <summary>Leads back to the main game after the player has collected.</summary>
    protected abstract IEnumerator<Wait> End();

    /// <summary>Puts a picture above the word of a segment that wins something beside its coins.</summary>
    protected void AddFeature(int segment, Picture picture)
    {
        var word = View.Words[segment].Node;
        imgFeature = new FittedImage(new Node(word.Parent!, "feature") { Position = new Vector2(0, 162), SizeDelta = new Vector2(46) }, picture);
        word.Position = new Vector2(0, 111);
        word.SizeDelta = new Vector2(56, 40);
    }

    protected void AddSpinButton() => btnWheelSpin = _dress.AddButton(rtWheelGroup, Btn_WheelSpin);

    /// <summary>Drops the wheel into its place while the passage opens.</summary>
    /// <param name="appears">Runs when it begins to.</param>
    protected void ComeIn(Action? appears = null)
    {
        bPassWaitSpecialPlayingCB = btnWheelSpin.Interactable = false;
        Run(_passage.Play(() =>
        {
            Enter();
            Slide(v2HidePos, v2ShowPos, OfferSpin);
            appears?.Invoke();
        }));
    }

    protected IEnumerator<Wait> GoOut() => _passage.Play(() =>
    {
        Game.ReleaseBar();
        _stage.GoBack();
    });

    /// <summary>Shows the wheel as it came to rest before the player was cut off.</summary>
    protected void StandAtResult()
    {
        Hub.barBottomGame.SetBtnState(SpinBtnState.Disable);
        btnWheelSpin.Interactable = false;
        Enter();
        wheelTransform.Angle = WinAngle;
        rtWheelGroup.LocalPosition = v2ShowPos;
        _light.Active = true;
    }

    /// <summary>The wheel stands, and the player may turn it.</summary>
    protected virtual void OfferSpin()
    {
        btnWheelSpin.Interactable = true;
        etWaitTimer.After(SpinsItselfAfter, Btn_WheelSpin);
    }

    /// <summary>Gives the machine back to the main game, which shows the wheel's win.</summary>
    protected void HandBack()
    {
        Game.TakeBack(Exit.ShowWin);
        Hub.slotGameData.decWinNum = decTempCollectWin;
        bShowWheelBonusWin = true;
        Enabled = false;
    }

    /// <summary>What a press on the wheel's button sounds like.</summary>
    protected virtual void SoundSpin() => PressSound();

    protected void PressSound() => Hub.soundSystemCommon_Slot.Play(SlotCommonAudioSource.SE_Slot_PressButton);

    protected override void OnCreated()
    {
        base.OnCreated();
        rtWheelGroup.LocalPosition = v2HidePos;
    }

    protected override void OnFirstFrame() => Enabled = false;

    protected override void OnFixed() => WheelBonusUpdate();

    private void Enter()
    {
        _stage.GoTo(SlotStage.Wheel);
        _light.Active = false;
        SetWheelInfomation();
    }

    private void Slide(Vector2 from, Vector2 to, Action done) =>
        emWheelGroup.From(from).To(to, SlideTime).OnComplete(done);

    private IEnumerator<Wait> Turn()
    {
        WheelSpin();
        TurnSound.Play();
        yield return Wait.For(ComeToRest(WinAngle));
        TurnSound.Stop();
        RestSound.Play();
        _light.Active = true;
        ResultCame();
        etWaitTimer.After(ResultStays, OfferCollect);
    }

    /// <summary>Sets how fast the wheel turns, in degrees for each step of 1/60 s.</summary>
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
