/*
 * Flies one wisp from its cell to a panel. Collect starts Fly, which charges for .2 seconds, moves
 * and grows for .6 and fades for .5, so a flight takes 1.3 seconds. isMoveFinish tells
 * G041_WildCollectManager that the panel may count, and isCollectFinish that this wisp can be used
 * for another flight.
 */
using System.Numerics;
using static Kavora.Games.G041.G041_GameManager;

namespace Kavora.Games.G041;

/// <summary>A wisp that leaves its cell: light gathers round it, it grows on its way to its panel, and stays there for a moment.</summary>
public sealed class G041_WildCollect : Component
{
    private const float CHARGE_TIME = .2f;
    private const float MOVE_TIME = .6f;
    private const float STAY_TIME = .5f;
    private const float PanelSize = 138;
    private const float GlowSize = 192;

    private static readonly string[] Wisps = ["drop-wisp", "flame-wisp", "star-wisp", "leaf-wisp"];

    /// <summary>
    /// The glow closes in to half size while it brightens, then bursts outwards and fades in the .2
    /// seconds after CHARGE_TIME, when the wisp is already on its way.
    /// </summary>
    private static readonly Clip Charging = new("charge", CHARGE_TIME + .2f, false,
        new Track("", Moves.Scale, (0, 1.8f), (CHARGE_TIME, .5f, Ease.In), (CHARGE_TIME + .2f, 1.5f)),
        new Track("", Moves.Alpha, (0, 0), (CHARGE_TIME, 1), (CHARGE_TIME + .2f, 0)));

    private static readonly ClipSet Flying = new("wisp", new Clip("flicker", .3f, true,
        new Track("", Moves.ScaleY, (0, 1), (.15f, 1.14f), (.3f, 1)),
        new Track("", Moves.Angle, (0, -9), (.15f, 9), (.3f, -9))));

    private readonly float _endScale;
    private readonly OneShot _charge;
    private readonly Node _gobjFlyFx;

    /// <param name="rEndScale">It arrives as large as its panel.</param>
    public G041_WildCollect(Node layer, G041_GameManager hub, int colour, float rEndScale)
        : base(new Node(layer, "collected"))
    {
        _endScale = rEndScale;
        var glow = new Node(Node, "charge");
        var splash = glow.Picture(hub.Stage.Theme.Own("hit-splash"), -GlowSize / 2, -GlowSize / 2, GlowSize);
        (splash.Color, splash.Blend) = (LightOf(colour), Blend.Add);
        _charge = new OneShot(glow, Charging);
        _gobjFlyFx = new Node(Node, "fly") { Active = false };
        EffectKit.Sparks(new Node(_gobjFlyFx, "trail"), 40, new Vector2(18, 40), new Vector2(40, 160));
        // Made smaller by the factor it will grow by: with an end scale of 2.8 it starts at about
        // 49 and arrives at 138.
        var wisp = new Node(_gobjFlyFx, "wisp") { SizeDelta = new Vector2(PanelSize / rEndScale) };
        // Colours count from 1 and Wisps has four names, so a colour outside 1 to 4 throws here.
        _ = new FittedImage(wisp, hub.World.Art[hub.Stage.Theme.Own(Wisps[colour - 1])]);
        _ = new Animator(wisp, Flying, "flicker");
    }

    public bool isMoveFinish { get; private set; } = true;

    /// <summary>
    /// True from the start, so a new wisp counts as free. It must be false before the pool is
    /// searched again, or the same wisp would be given two flights.
    /// </summary>
    public bool isCollectFinish { get; private set; } = true;

    public void Collect(Vector2 start, Vector2 end) => Run(Fly(start, end));

    private IEnumerator<Wait> Fly(Vector2 start, Vector2 end)
    {
        isMoveFinish = isCollectFinish = false;
        Node.WorldPosition = start;
        _charge.Play();
        (_gobjFlyFx.Position, _gobjFlyFx.Scale, _gobjFlyFx.Alpha, _gobjFlyFx.Active) = (Vector2.Zero, Vector2.One, 1, true);
        yield return CHARGE_TIME;
        World.Tweens.Scale(_gobjFlyFx, _endScale, MOVE_TIME).Eased(Ease.Linear);
        World.Tweens.MoveWorld(_gobjFlyFx, end, MOVE_TIME).Eased(Ease.Linear);
        yield return MOVE_TIME;
        // Arrival is reported before the fade, so the panel can begin to count while the wisp
        // still rests on it.
        isMoveFinish = true;
        World.Tweens.Fade(_gobjFlyFx, 0, STAY_TIME);
        yield return STAY_TIME;
        _gobjFlyFx.Active = false;
        isCollectFinish = true;
    }
}
