using System.Numerics;

namespace Kavora.Client;

/// <summary>The middle of the lobby's bottom bar: it shows which free coins wait and leads to them.</summary>
public sealed class FreeCoinIcon : Component
{
    private static readonly string[] Pictures = ["kit/gift", "kit/chest", "kit/wheel", "kit/chest"];
    private static readonly UIControl[] Screens = [UIControl.JACKPOT_BALL_LOADING, UIControl.FREE_COIN_COLLECTION, UIControl.TRINOMEN, UIControl.FREE_COIN_COLLECTION];

    private const int NothingReady = 1;

    private static FreeCoinIcon? _instance;

    private readonly Image _picture;

    public FreeCoinIcon(Node node, BarBottomLobby bar)
        : base(node)
    {
        EffectKit.Rays(node, 140, 60, 230, .45f);
        _picture = new FittedImage(node.Box("icon", 90, 0, 100, 96), World.Art[Pictures[1]]);
        var button = ButtonKit.Long(node, Tone.Gold, "", 24, 84, 232, 52, () => bar.Btn_FreeCoin(Shown), 28).Says("lobby_free_coins");
        _ = new Image(new Node(node, "touch").Fill(), World.Art.White) { Color = Color.Clear, Hit = true };
        new Button(node).AddClick(button.Invoke);
        button.Node.SiblingIndex = node.Children.Count;
        Call = new ReadyCall(_picture.Node, button, new Vector2(184, 16), static () => Shown != NothingReady);
    }

    /// <summary>Calls the player while some free coins wait.</summary>
    public ReadyCall Call { get; }

    /// <summary>0 the ball game is ready, 1 nothing, 2 the wheels, 3 the bonus of three hours.</summary>
    public static int Shown { get; private set; } = NothingReady;

    public static void Show(int icon)
    {
        Shown = Math.Clamp(icon, 0, Pictures.Length - 1);
        if (_instance.Exists())
        {
            _instance._picture.Picture = _instance.World.Art[Pictures[Shown]];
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

    protected override void OnCreated() => _instance = this;

    protected override void OnFirstFrame() => Node.Active = GameData.Instance.HasFreeCoins;

    protected override void OnDestroyed() => _instance = _instance.Is(this) ? null : _instance;
}
