/*
 * Shows one of four free-coin states at the bottom of the lobby and opens the screen that belongs
 * to it. Show stores the state and changes picture and motion; a press hands the stored state to
 * the bar, and Open turns such a number into a screen.
 */
namespace Kavora.Client;

/// <summary>The middle of the lobby's bottom bar: it shows which free coins wait and leads to them.</summary>
public sealed class FreeCoinIcon : Component
{
    /// <summary>
    /// Index by index this goes with Screens. States 1 and 3 share the chest and the collection
    /// screen, so a press leads somewhere even when nothing is ready.
    /// </summary>
    private static readonly string[] Pictures = ["kit/gift", "kit/chest", "kit/wheel", "kit/chest"];
    private static readonly UIControl[] Screens = [UIControl.JACKPOT_BALL_LOADING, UIControl.FREE_COIN_COLLECTION, UIControl.TRINOMEN, UIControl.FREE_COIN_COLLECTION];

    private static readonly ClipSet Motion = new(
        "free-coins",
        new Clip("ready", 2.4f, true, new Track("icon", Moves.Scale, (0, 1), (.15f, 1.12f), (.3f, 1), (.45f, 1.08f), (.6f, 1), (2.4f, 1))),
        new Clip("wait", 1, true));

    private static FreeCoinIcon? instance;

    private readonly Image _picture;
    private readonly Animator _motion;

    public FreeCoinIcon(Node node, BarBottomLobby bar)
        : base(node)
    {
        EffectKit.Rays(node, 140, 60, 230, .45f);
        _picture = new FittedImage(node.Box("icon", 90, 0, 100, 96), World.Art[Pictures[1]]);
        _motion = new Animator(node, Motion, "wait");
        // Shown is read at the press, not when the button is made, so the press follows the latest
        // state.
        var button = ButtonKit.Long(node, Tone.Gold, "", 24, 84, 232, 52, () => bar.Btn_FreeCoin(Shown), 28).Says("lobby_free_coins");
        _ = new Image(new Node(node, "touch").Fill(), World.Art.White) { Color = Color.Clear, Hit = true };
        new Button(node).AddClick(button.Invoke);
        // Moved to the end of the children, so that the clear touch area added after it does not
        // lie over the button.
        button.Node.SiblingIndex = node.Children.Count;
    }

    /// <summary>0 the ball game is ready, 1 nothing, 2 the wheels, 3 the bonus of three hours.</summary>
    public static int Shown { get; private set; } = 1;

    public static void Show(int icon)
    {
        // Out-of-range numbers go to the nearest end: -2 becomes 0 and 7 becomes 3. The state is
        // kept even while no icon exists.
        Shown = Math.Clamp(icon, 0, Pictures.Length - 1);
        if (instance.Exists())
        {
            instance._picture.Picture = instance.World.Art[Pictures[Shown]];
            instance._motion.Play(Shown == 1 ? "wait" : "ready", 0);
        }
    }

    /// <summary>A second press while the screen opens counts for nothing.</summary>
    public static void Open(int icon)
    {
        var screen = Screens[Math.Clamp(icon, 0, Screens.Length - 1)];
        if (UIControlSystem.Current is { } screens && !screens.IsCallUI(screen))
        {
            screens.CallUI(screen);
        }
    }

    protected override void OnCreated() => instance = this;

    protected override void OnDestroyed() => instance = instance.Is(this) ? null : instance;
}
