/*
 * Fires rockets one after another, each bursting into stars of its own colour, until it is told to
 * stop. The constructor makes one rocket and one set of stars for each entry of Rockets, and Fire
 * goes round them without end. G009_SpecialGame starts it before the dance panel opens and must
 * stop it, since nothing here does so by itself.
 */
using System.Numerics;

namespace Kavora.Games.G009;

/// <summary>The fireworks that announce the lions' dance.</summary>
public sealed class G009_TransitionManager : Component
{
    private const float RocketsApart = .22f;
    private const float RiseTime = .55f;

    /// <summary>
    /// Places are shares of the sky's width and height, so the same list fits the wide and the
    /// upright screen.
    /// </summary>
    private static readonly (float X, float Y, uint Colour)[] Rockets =
    [
        (.25f, .7f, 0xFFD75E), (.72f, .78f, 0xFF6A8A), (.5f, .55f, 0x7DF5E6), (.15f, .45f, 0xFF8A2A), (.85f, .5f, 0xFFD75E), (.42f, .82f, 0xC9A0FF),
    ];

    private readonly (OneShot Rocket, Particles Stars)[] _firework;
    private StepTask? _firing;

    /// <param name="sky">Fills the screen, below the boards.</param>
    public G009_TransitionManager(Node sky, SlotTheme theme)
        : base(sky) =>
        _firework = [.. Rockets.Select(rocket => AddRocket(theme, new Vector2(rocket.X, rocket.Y), Color.Hex(rocket.Colour)))];

    public void PlayFirework()
    {
        // Ends a run that is still going, so that two never launch the same rockets at once.
        StopFirework();
        _firing = Run(Fire());
    }

    /// <summary>
    /// Ends the launching of further rockets; before the first run there is none to stop, and the
    /// call does nothing.
    /// </summary>
    public void StopFirework() => _firing?.Stop();

    private IEnumerator<Wait> Fire()
    {
        for (int next = 0; ; next = (next + 1) % _firework.Length)
        {
            // The stars' Play is handed to the rocket as what follows its rise.
            _firework[next].Rocket.Play(_firework[next].Stars.Play);
            // Six rockets at .22 seconds make a round of 1.32, longer than the rise of .55 or the
            // stars' life of 1.1, so each is done before its next turn. Fewer rockets or a shorter
            // gap could break that.
            yield return RocketsApart;
        }
    }

    private (OneShot Rocket, Particles Stars) AddRocket(SlotTheme theme, Vector2 place, Color colour)
    {
        // A node without size, pinned to its share of the sky: the rocket ends its rise here and
        // the stars start from the same point.
        var top = new Node(Node, "firework") { AnchorMin = place, AnchorMax = place, SizeDelta = Vector2.Zero };
        var rocket = top.Picture(theme.Own("rocket"), -24, 0, 48).Node;
        var rise = new Clip("rise", RiseTime, false, new Track("", Moves.Y, (0, -620), (RiseTime, 0, Ease.Out)), new Track("", Moves.Alpha, (0, 0), (.08f, 1)));
        var stars = new ParticleLook
        {
            Picture = "kit/sparkle",
            Burst = 70,
            PerSecond = 0,
            Life = 1.1f,
            Size = new Vector2(24, 60),
            Speed = new Vector2(140, 300),
            Gravity = new Vector2(0, -160),
            Color = colour,
        };
        return (new OneShot(rocket, rise), new Particles(new Node(top, "stars"), stars, playsAtOnce: false));
    }
}
