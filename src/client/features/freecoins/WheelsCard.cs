namespace Kavora.Client;

/// <summary>The three wheels at the lobby's left edge: how many ball games are still missing, then the way in.</summary>
public sealed class WheelsCard : Component
{
    private static readonly ClipSet Motion = new(
        "wheels-card",
        new Clip("ready", 6, true, new Track("wheel", Moves.Angle, (0, 0, Ease.Linear), (6, -360, Ease.Linear))),
        new Clip("wait", 1, true));

    private readonly Node _wait;
    private readonly Label _count;
    private readonly Node _button;
    private readonly Animator _motion;
    private int _shown = -1;

    public WheelsCard(Node on, int place)
        : base(RowKit.Plate(on, 12, 12 + place * 164, 114, 148))
    {
        Node.Name = nameof(WheelsCard);
        Node.Picture("kit/wheel", 12, 8, 90);
        new Button(Node, Node.Get<Image>()).AddClick(Open);
        _wait = Node.Bar("kit/progress-track", 6, 106, 102, 34).Node;
        _wait.Picture("kit/lock", 2, -3, 36);
        _count = _wait.Text("", 66, 16, new TextLook(21, Edge: 3), fit: 60);
        _button = ButtonKit.Long(Node, Tone.Green, "", -2, 102, 118, 46, Open, 21).Says("free_coins_play").Node;
        _motion = new Animator(Node, Motion, "wait");
        _button.Active = false;
    }

    protected override void OnFrame()
    {
        int games = WheelsLock.Games;
        if (games != _shown)
        {
            _shown = games;
            _count.Text = FormattableString.Invariant($"{games} / {WheelsLock.Needed}");
            _wait.Active = !WheelsLock.IsOpen;
            _button.Active = WheelsLock.IsOpen;
            _motion.Play(WheelsLock.IsOpen ? "ready" : "wait", 0);
        }
    }

    /// <summary>As long as the wheels are locked the list of free coins tells how they open.</summary>
    private static void Open()
    {
        SoundSystemCommon.Sound(SoundSystemCommon.CommonAudioSource.SE_Common_PressButton);
        UIControlSystem.Current?.CallUI(WheelsLock.IsOpen ? UIControl.TRINOMEN : UIControl.FREE_COIN_COLLECTION);
    }
}
