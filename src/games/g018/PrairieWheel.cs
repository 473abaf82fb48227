using System.Numerics;
using static Kavora.Client.SoundSystemCommon_Slot;

namespace Kavora.Games.G018;

/// <summary>A wheel of twelve segments over the darkened reels. It slides in, starts at a press and rests where it is told to.</summary>
public abstract class PrairieWheel : IWheelBase
{
    protected const int Segments = 12;
    protected const float Size = 480;
    protected const float SlideTime = .4f;

    /// <summary>From the end of the map's show until the wheel is offered.</summary>
    protected const float AfterMap = .5f;

    protected static readonly (Color, Color) Gold = (Color.Hex(0xFFD766), Color.Hex(0xB85200));
    protected static readonly (Color, Color) Teal = (Color.Hex(0x5FD0C8), Color.Hex(0x0A3F58));
    protected static readonly (Color, Color) Violet = (Color.Hex(0xB98BFF), Color.Hex(0x4A149C));
    protected static readonly (Color, Color) Red = (Color.Hex(0xFF6A5A), Color.Hex(0x8E0A14));

    private readonly Node _stage;
    private readonly Node rtWheelGroup;
    private readonly Button btnWheelSpin;
    private readonly Node hitWheel;
    private readonly EasingTimer etWaitTimer;

    protected PrairieWheel(Node screen, string name, G018_GameManager hub)
        : base(new Node(screen, name).Fill())
    {
        Hub = hub;
        etWaitTimer = new EasingTimer(new Node(Node, "timer"));
        _stage = new Node(Node, "stage") { Active = false };
        PanelKit.Dim(_stage, .78f);
        rtWheelGroup = new Node(_stage, "group").Stands(new Place(404, 140, Size, Size, .98f), new Place(54, 376, Size, Size, 1.27f));
        EffectKit.Rays(rtWheelGroup, Size / 2, Size / 2, 1000, .5f);
        View = WheelKit.Painted(rtWheelGroup, 0, 0, Size, Colours, [.. Enumerable.Repeat("", Segments)]);
        wheelTransform = View.Turns;
        hitWheel = WheelKit.Light(View);
        btnWheelSpin = ButtonKit.Round(rtWheelGroup, "slot-kit/spin", Size / 2 - 58, Size / 2 - 58, 116, Btn_WheelSpin, carriesOn: true);
        btnWheelSpin.Node.Text("", 58, 81, new TextLook(22, Edge: 4.4f), fit: 68).Says("slot_spin");

        // Degrees for each step of 1/60 s: short, because it spins up to five times in a row.
        vecWheelStart = [-.4f, -.6f, -.4f, .2f, .8f];
        vecWheelEnd = [.4f, .2f, 0, -.2f, -.25f, -.15f];
        (fSpeedUp, fWheelLoop, fWaitSpeedDown, fSpeedDown, iWheelCanStopRound) = (.3f, 9, 720, .0552f, 1);
    }

    protected G018_GameManager Hub { get; }

    protected G018_SoundSystem Sounds => Hub.soundSystem;

    protected WheelView View { get; }

    /// <summary>Of each segment, at the rim and in the middle.</summary>
    protected (Color Rim, Color Middle)[] Colours { get; } = new (Color, Color)[Segments];

    protected Node Stage => _stage;

    /// <summary>Takes the machine over. A wheel of the map begins with the walk to its point.</summary>
    public void Begin(Phase from = Phase.Intro) =>
        Hub.slotMainGame.HandOver(new SpecialSteps(this) { Opening = Intro, Playing = Play, Collecting = Collect, Leaving = HandBack }, from);

    public void Hide() => _stage.Active = false;

    /// <summary>A segment that only starts the free games may come without a prize.</summary>
    protected static Gs.Prize PrizeOn(Gs.Wheel wheel, int segment) => wheel.GridList[segment].PrizeList.FirstOrDefault() ?? new();

    protected abstract IEnumerator<Wait> Intro();

    protected abstract IEnumerator<Wait> Play();

    protected virtual IEnumerator<Wait> Collect() => GameWait.Nothing();

    protected abstract void HandBack();

    protected void AskServer() => Hub.gameNetworkBase.SendSpinRequest(Hub.barBottomGame.m_iBetRangeUse);

    protected Wait Reply() => Wait.Until(() => Hub.gameNetworkBase.bReceiveSpinResponse);

    protected Wait ComeIn(int segment = 0)
    {
        wheelTransform.Angle = segment * 360f / Segments;
        _stage.Active = true;
        hitWheel.Active = btnWheelSpin.Node.Active = false;
        _stage.Alpha = 0;
        rtWheelGroup.Shift = new Vector2(0, -700);
        World.Tweens.Fade(_stage, 1, SlideTime);
        World.Tweens.Shift(rtWheelGroup, Vector2.Zero, SlideTime).Eased(Ease.OutBack);
        return SlideTime;
    }

    protected Wait GoOut()
    {
        World.Tweens.Fade(_stage, 0, SlideTime).OnComplete(Hide);
        World.Tweens.Shift(rtWheelGroup, new Vector2(0, -700), SlideTime).Eased(Ease.In);
        return SlideTime;
    }

    /// <summary>Waits for the press, at most so long where a time is given.</summary>
    protected IEnumerator<Wait> OfferSpin(float? patience = null)
    {
        btnWheelSpin.Node.Active = btnWheelSpin.Interactable = true;
        btnWheelSpin.Node.PopIn();
        if (patience is { } seconds)
        {
            etWaitTimer.SetInformationWithCallback(seconds, true, false, Btn_WheelSpin);
        }

        yield return Wait.While(() => btnWheelSpin.Interactable);
        yield return .5f;
        btnWheelSpin.Node.Active = false;
    }

    protected void ShowHit(bool isShown) => hitWheel.Active = isShown;

    protected IEnumerator<Wait> TurnTo(int segment)
    {
        WheelSpin();
        yield return Wait.Until(() => iWheelNowRound >= iWheelCanStopRound && wheelBonusStep == WheelBonusStep.Loop);
        fEndAngle = segment * 360f / Segments;
        wheelBonusStep = WheelBonusStep.WaitToEnd;
        yield return Wait.Until(() => wheelBonusStep == WheelBonusStep.None);
        ShowHit(true);
    }

    protected override void OnFixed() => WheelBonusUpdate();

    private void Btn_WheelSpin()
    {
        btnWheelSpin.Interactable = false;
        Hub.soundSystemCommon_Slot.Play(SlotCommonAudioSource.SE_Slot_PressButton);
    }
}
