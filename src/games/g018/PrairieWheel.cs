using static Kavora.Client.SoundSystemCommon_Slot;

namespace Kavora.Games.G018;

/// <summary>A wheel of twelve segments. It comes in with its house, starts at a press and rests where it is told to.</summary>
public abstract class PrairieWheel : IWheelBase
{
    protected const int Segments = 12;
    protected const float Size = 480;

    /// <summary>From the end of the map's show until the wheel is offered.</summary>
    protected const float AfterMap = .5f;

    private readonly SceneCover _passage;
    private readonly Node _stage;
    private readonly Node _rtWheelGroup;
    private readonly Button _btnWheelSpin;
    private readonly Node _hitWheel;
    private readonly EasingTimer _etWaitTimer;

    protected PrairieWheel(SlotStage stage, string name, G018_GameManager hub)
        : base(new Node(stage.Screen, name).Fill())
    {
        (Hub, _passage) = (hub, stage.PassageTo(SlotStage.Wheel));
        _etWaitTimer = new EasingTimer(new Node(Node, "timer"));
        var house = stage.HouseOf(SlotStage.Wheel);
        _stage = new Node(house.Middle, name) { Active = false }.Fill();
        _rtWheelGroup = house.WheelStand!.Box(name, 0, 0, Size, Size);
        _rtWheelGroup.Active = false;
        Dress = house.WheelDress!;
        View = Dress.Build(_rtWheelGroup, Size, Colours);
        wheelTransform = View.Turns;
        _hitWheel = WheelKit.Light(View);
        _btnWheelSpin = Dress.AddButton(_rtWheelGroup, Btn_WheelSpin);

        // Degrees for each step of 1/60 s: short, because it spins up to five times in a row.
        vecWheelStart = [-.4f, -.6f, -.4f, .2f, .8f];
        vecWheelEnd = [.4f, .2f, 0, -.2f, -.25f, -.15f];
        (fSpeedUp, fWheelLoop, fWaitSpeedDown, fSpeedDown, iWheelCanStopRound) = (.3f, 9, 720, .0552f, 1);
    }

    protected G018_GameManager Hub { get; }

    protected G018_SoundSystem Sounds => Hub.soundSystem;

    protected WheelView View { get; }

    /// <summary>The colours of each segment, at the rim and in the middle.</summary>
    protected (Color Rim, Color Middle)[] Colours { get; } = new (Color, Color)[Segments];

    protected WheelDress Dress { get; }

    /// <summary>The wheel stands at a point of the map, and pays by the map's bets.</summary>
    protected virtual bool IsOnMap => true;

    /// <summary>The layer for signs beside the wheel.</summary>
    protected Node Stage => _stage;

    /// <summary>Takes the machine over. A wheel of the map begins with the walk to its point.</summary>
    public void Begin(Phase from = Phase.Intro)
    {
        Hub.m_bInJPGame = true;
        Hub.slotMainGame.HandOver(new SpecialSteps(this) { IsAtAverage = IsOnMap, Intro = Intro, Play = Play, Collect = Collect, HandBack = Leave }, from);
    }

    public void Hide() => _stage.Active = _rtWheelGroup.Active = false;

    /// <summary>A segment that only starts the free games may come without a prize, or not at all.</summary>
    protected static Gs.Prize PrizeOn(Gs.Wheel wheel, int segment) => wheel.GridList.ElementAtOrDefault(segment)?.PrizeList.FirstOrDefault() ?? new();

    protected abstract IEnumerator<Wait> Intro();

    protected abstract IEnumerator<Wait> Play();

    protected virtual IEnumerator<Wait> Collect() => GameWait.Nothing();

    protected abstract void HandBack();

    private void Leave()
    {
        Hub.m_bInJPGame = false;
        HandBack();
    }

    protected void AskServer() => Hub.gameNetworkBase.SendStep();

    protected Wait Reply() => Hub.gameNetworkBase.Reply();

    /// <param name="change">What else happens behind the gate.</param>
    protected IEnumerator<Wait> ComeIn(int segment = 0, Action? change = null) => _passage.Play(() =>
    {
        change?.Invoke();
        Hub.Stage.GoTo(SlotStage.Wheel);
        wheelTransform.Angle = segment * 360f / Segments;
        _stage.Active = _rtWheelGroup.Active = true;
        _hitWheel.Active = _btnWheelSpin.Node.Active = false;
    });

    protected IEnumerator<Wait> GoOut() => _passage.Play(() =>
    {
        Hide();
        Hub.Stage.GoBack();
    });

    /// <summary>Waits for the press, at most so long where a time is given.</summary>
    protected IEnumerator<Wait> OfferSpin(float? patience = null)
    {
        _btnWheelSpin.Node.Active = _btnWheelSpin.Interactable = true;
        _btnWheelSpin.Node.PopIn();
        if (patience is { } seconds)
        {
            _etWaitTimer.After(seconds, Btn_WheelSpin);
        }

        yield return Wait.While(() => _btnWheelSpin.Interactable);
        yield return .5f;
        _btnWheelSpin.Node.Active = false;
    }

    protected void ShowHit(bool isShown) => _hitWheel.Active = isShown;

    protected IEnumerator<Wait> TurnTo(int segment)
    {
        WheelSpin();
        yield return Wait.For(ComeToRest(segment * 360f / Segments));
        ShowHit(true);
    }

    protected override void OnFixed() => WheelBonusUpdate();

    private void Btn_WheelSpin()
    {
        _etWaitTimer.Cancel();
        _btnWheelSpin.Interactable = false;
        Hub.soundSystemCommon_Slot.Play(SlotCommonAudioSource.SE_Slot_PressButton);
    }
}
