namespace Kavora.Client;

/// <summary>Fire in three depths rises over the whole screen, the jackpot's gem in it, and hides the screen while the board comes.</summary>
/// <remarks>The machine draws it: "fire-sheet" and "flame".</remarks>
public sealed class FireSweep
{
    private const float Seconds = .9f;
    private const float Below = -1100;
    private const float Above = 1400;
    private const string Depth = "sheet/fire-sheet/";

    private static readonly Clip Rising = new(
        "sweep",
        Seconds,
        false,
        new Track("sheet", Moves.Y, (0, Below), (.3f, 100, Ease.Out), (.5f, 190, Ease.Linear), (Seconds, Above, Ease.In)),
        new Track(Depth + "back", Moves.Y, (0, 120), (.3f, 0, Ease.Out), (Seconds, -40)),
        new Track(Depth + "front", Moves.Y, (0, -120), (.3f, 0, Ease.Out), (.5f, 0), (Seconds, 60)),

        // The gem leaves with the fire, which never bares it: the board has one of its own.
        new Track("middle/heart", Moves.Y, (0, -820), (.3f, 10, Ease.OutBack), (.5f, 40), (Seconds, 40 + Above - 190, Ease.In)),
        new Track("middle/heart", Moves.Scale, (0, .8f), (.3f, 1.1f), (.5f, 1.3f)));

    private readonly OneShot _fire;
    private readonly Image _gem;

    public FireSweep(Node screen, SlotTheme theme)
    {
        var node = new Node(screen, "fire-sweep") { Window = WindowFit.Covers }.Stands(new Place(640, 360, 0, 0), new Place(360, 640, 0, 0, 1.5f));
        new Node(node, "sheet").Figure(theme.Own("fire-sheet"), -800, -600, 1600);
        var heart = new Node(new Node(node, "middle").Stands(new Place(0, 0, 0, 0), new Place(0, 0, 0, 0, .62f)), "heart");
        JackpotFire.Light(heart, theme, (-96, 96, 170, -26), (96, 96, 170, 26), (0, 100, 250, 0));
        _gem = heart.Box("gem", 0, 0, 0, 0).Picture("slot-kit/gem-mini", -115, -115, 230);
        _fire = new OneShot(node, Rising);
    }

    /// <param name="jackpot">The one that was won; without its name the gem stays as it was.</param>
    public void Play(string jackpot)
    {
        if (JackpotNames.Named(jackpot) is { } level)
        {
            _gem.Picture = JackpotKit.GemOf(_gem.World, level);
        }

        _fire.Play();
    }
}
