/*
 * Builds a jackpot show once, switched off, and plays it on request in two halves. Announce resets
 * the node, the herald and the crown, brings them in and ends with only the herald leaving; the
 * node stays on, and the rockets go on in a task of their own. End then fades the whole node and
 * switches it off. Because Announce sets every starting value itself, the show can be played
 * again.
 */
using System.Numerics;

namespace Kavora.Client;

/// <summary>
/// The greatest moment of a machine: the screen turns red and gold, the crown comes down and the word falls in, letter by letter. Coins and
/// fireworks go on behind the jackpot's board until that closes.
/// </summary>
public sealed class GrandShow : Component
{
    private const float Stands = 2.8f;
    private const float Leaves = .25f;
    private const float BetweenRockets = .3f;
    private const uint Red = 0xC81432;

    private static readonly uint[] Rockets = [0xFFF3B0, 0xFF7BD0, 0x5FF0E6, 0xFFC93C];

    private readonly Node _herald;
    private readonly Node _crown;
    private readonly Particles[] _rockets;

    public GrandShow(Node node)
        : base(node.Fill())
    {
        node.Active = false;
        _ = new Image(new Node(node, "glow").Fill(), World.Art.White) { Color = Color.Hex(0x560722).Fade(.72f), Hit = true };
        var middle = new Node(node, "middle");
        EffectKit.WinLight(middle, 0, 0, 1500, 900);
        EffectKit.WinBeams(middle, 0, 0, 1900, .7f);
        EffectKit.WinBeams(middle, 0, 0, 1300, .6f, back: true);
        _rockets = [.. Rockets.Select(colour => new Particles(new Node(middle, "rocket"), Firework(colour), false))];
        EffectKit.CoinRain(EffectKit.Sky(node, 60), 1280, 42, new Vector2(34, 92));
        _herald = new Node(new Node(node, "place").Stands(new Place(640, 360, 0, 0), new Place(360, 620, 0, 0, .76f)), "herald");
        _crown = _herald.Picture("slot-kit/jackpot-crest-grand", -440, -330, 880).Node;
        var word = _herald.Box("word", 0, 70, 0, 0);
        word.Scale = new Vector2(1.9f);
        var letters = WinKit.Letters(word, "GRAND", Red);
        _ = new LetterDrop(word, () => letters);
        _herald.Text("", 0, 250, new TextLook(104, Face.White, 22), fit: 760).Says("slot_jackpot");
        foreach (string sound in (string[])["kit/gong", "kit/coin-shower"])
        {
            _ = new SoundSource(new Node(node, "sound"), World.Sounds[sound], playsAtOnce: true);
        }
    }

    /// <summary>Ends when the middle is free for the board.</summary>
    public IEnumerator<Wait> Announce()
    {
        var tweens = World.Tweens;
        // A fade from End may still be running; left alive, it would work against the new fade and
        // switch the node off in the middle of the show.
        tweens.Kill(Node);
        (Node.Active, Node.Alpha, _herald.Active, _herald.Alpha, _herald.Scale, _crown.Scale) = (true, 0, true, 1, Vector2.One, Vector2.Zero);
        tweens.Fade(Node, 1, Leaves);
        tweens.Scale(_crown, 1, .6f).Eased(Ease.OutBack);
        tweens.Scale(_herald, 1.08f, Stands);
        // FireRockets has no end of its own, so the loop of an earlier showing is stopped before a
        // new one starts on the same emitters.
        StopTasks();
        Run(FireRockets());
        yield return Stands;
        tweens.Scale(_herald, 1.6f, Leaves).Eased(Ease.In);
        tweens.Fade(_herald, 0, Leaves).OnComplete(() => _herald.Active = false);
        // Half of the herald's exit is enough: the routine ends after 2.8 + .125 seconds, while
        // the herald fades for another .125 and then switches itself off.
        yield return Leaves / 2;
    }

    public void End() => World.Tweens.Fade(Node, 0, Leaves).OnComplete(() => Node.Active = false);

    private static ParticleLook Firework(uint colour) => new()
    {
        Picture = "kit/sparkle",
        Burst = 36,
        PerSecond = 0,
        Seconds = .1f,
        Life = 1,
        Size = new Vector2(26, 60),
        Speed = new Vector2(150, 260),
        Gravity = new Vector2(0, -160),
        Spin = 3,
        Blend = Blend.Add,
        Color = Color.Hex(colour),
    };

    /// <summary>Round the middle, each far from the one before.</summary>
    private IEnumerator<Wait> FireRockets()
    {
        const float GoldenAngle = 2.4f;
        for (int shot = 0; ; shot++)
        {
            // The four emitters take turns, so each is moved again only after 4 × .3 = 1.2
            // seconds, when its burst of .1 and the sparks' life of 1 are over.
            var rocket = _rockets[shot % _rockets.Length];
            var reach = World.Screen.Upright ? new Vector2(250, 480) : new Vector2(500, 250);
            // The angle is in radians, about 137.5 degrees a shot. On a wide screen shot 0 stands
            // at (500, 0) and shot 1 near (-369, 169).
            rocket.Node.Position = reach * new Vector2(MathF.Cos(shot * GoldenAngle), MathF.Sin(shot * GoldenAngle));
            rocket.Play();
            yield return BetweenRockets;
        }
    }
}
