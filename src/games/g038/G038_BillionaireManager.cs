namespace Kavora.Games.G038;

/// <summary>The tycoon beside the reels: he waits, trembles with a reel in suspense, laughs and throws money.</summary>
public sealed class G038_BillionaireManager : Component
{
    private const string Idle = "idle";
    private const string Ready = "ready";
    private const string Head = "figure";
    private const string Arm = "arm-right";
    private const float Width = 200;
    private const float Height = 270;
    private const float WavesEvery = 12;

    private static readonly ClipSet Motions = new(
        "tycoon",
        new Clip(Idle, 3, true, new Track("", Moves.ScaleY, (0, 1), (1.5f, 1.02f), (3, 1)), new Track(Head, Moves.Angle, (0, 0), (.8f, 2), (2.2f, -2), (3, 0))),
        new Clip("wave", 1.6f, false, new Track(Arm, Moves.Angle, (0, 0), (.3f, 16), (.6f, -8), (.9f, 16), (1.2f, -8), (1.6f, 0))),
        new Clip(Ready, .3f, true, new Track("", Moves.Angle, (0, -4), (.15f, -2), (.3f, -4)), new Track(Head, Moves.Scale, (0, 1.06f), (.15f, 1.09f), (.3f, 1.06f))),
        new Clip("laugh", 3, false,
            new Track("", Moves.ScaleY, (0, 1), (.3f, .93f), (.6f, 1.04f), (.9f, .93f), (1.2f, 1.04f), (1.5f, .93f), (1.8f, 1.04f), (2.1f, .93f), (3, 1)),
            new Track(Head, Moves.Angle, (0, 0), (.4f, 10), (2.4f, 8), (3, 0))),
        new Clip("throw", 2.2f, false,
            new Track(Arm, Moves.Angle, (0, 0), (1.1f, -35), (1.4f, 40, Ease.Out), (2.2f, 0)),
            new Track("", Moves.Y, (0, 0), (1.1f, 0), (1.4f, 36, Ease.Out), (1.7f, 0, Ease.In))));

    private readonly Animator _motion;
    private readonly Particles _money;

    public G038_BillionaireManager(Node screen, SlotTheme theme)
        : base(new Node(screen, "tycoon").Stands(new Place(18, 324, Width, Height), new Place(170, 262, Width, Height, .72f)))
    {
        _motion = new Animator(Node.Figure(theme.Own("tycoon-figure"), 0, 0, Width).TurnAbout(Width / 2, Height), Motions, Idle);
        _motion.Ended += _ => _motion.Play(Idle, 0);
        _money = EffectKit.Fountain(Node.Box("money", Width - 20, 120, 0, 0), theme.Own("banknote"), 24, playsAtOnce: false);
    }

    public void ShowBaseBillionaireReadyStart() => PlayFrom(Idle, Ready);

    public void ShowBaseBillionaireReadyEnd() => PlayFrom(Ready, Idle);

    public void ShowBaseBillionaireLaugh() => _motion.Play("laugh", 0);

    public void ShowBaseBillionaireThrowMoney() => _motion.Play("throw", 0);

    public void LetMoneyFly() => _money.Play();

    protected override void OnFirstFrame() => Repeat(WavesEvery, WavesEvery, () => PlayFrom(Idle, "wave"));

    private void PlayFrom(string state, string next)
    {
        if (_motion.IsState(state))
        {
            _motion.Play(next, 0);
        }
    }
}
