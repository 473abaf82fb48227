/*
 * Builds the wheel's decoration: the signs naming its booster, the lights and the racing bees. The
 * constructor calls AddSigns and later AddEffects, which counts vecWheelCoins and so must follow
 * the building of the wheel. The pieces are kept in fields, and the other half of the class fills
 * them and switches them on and off as the wheel waits, turns and wins.
 */
using System.Numerics;

namespace Kavora.Games.G042;

/// <summary>What the wheel can win besides coins, and its lights.</summary>
public sealed partial class G042_WheelGame
{
    private const float Middle = Size / 2;
    private const float RollingTime = 3.4f;

    /// <summary>
    /// The scale ends at the .8 it starts from, so the pulse can repeat without a jump.
    /// </summary>
    private static readonly ClipSet Inviting = new("wait", new Clip("call", .7f, true, new Track("", Moves.Scale, (0, .8f), (.35f, 1.3f), (.7f, .8f))));

    private Image _booster = null!;
    private Label _boosterName = null!;
    private Node _winLight = null!;
    private Node _waitLight = null!;
    private Node _rimLights = null!;
    private OneShot _pressSplash = null!;
    private OneShot _rollingBees = null!;

    /// <summary>
    /// Picture and name stay empty here; SetWheelInformation fills them once the booster is known.
    /// </summary>
    private void AddSigns(House house)
    {
        house.Sign().TextInside("", new TextLook(40, Face.Gold, 7), 24, .44f).Says("g042_wheel");
        var field = house.Sign("prop-field");
        RowKit.Dark(field, 24, 72, 288, 244);
        _booster = new FittedImage(field.Box("booster", 98, 84, 140, 140), World.Art.White);
        field.Text("", 168, 248, new TextLook(22, Edge: 4), fit: 260).Says("g042_wheel_booster");
        _boosterName = field.Text("", 168, 288, new TextLook(30, Face.Gold, 5), fit: 260);
    }

    private void AddEffects(WheelView wheel)
    {
        _winLight = WheelKit.Light(wheel);
        EffectKit.WinBeams(new Node(_winLight, "rays") { Position = new Vector2(0, 170) }, 0, 0, 420, .25f);
        _rimLights = rtWheelGroup.Box("light", Middle, Middle, 0, 0);
        // Two bulbs for each sector, evenly round a circle of radius 272. With 8 sectors that is
        // 16 bulbs, 22.5 degrees apart, and bulb 4 sits at (272, 0).
        for (int bulb = 0; bulb < 2 * vecWheelCoins.Count; bulb++)
        {
            var (sin, cos) = MathF.SinCos(MathF.PI * bulb / vecWheelCoins.Count);
            EffectKit.Sparkle(_rimLights, 272 * sin, 272 * cos, 76);
        }

        _waitLight = rtWheelGroup.Box("wait", Middle, Middle, 0, 0);
        EffectKit.WinBeams(_waitLight, 0, 0, 340);
        EffectKit.Sparks(new Node(_waitLight, "stars"), 24, new Vector2(18, 36), new Vector2(160, 240));
        _ = new Animator(_waitLight, Inviting, "call");
        // Dark until Turn offers the button.
        _waitLight.Active = _rimLights.Active = false;
        _pressSplash = HoneyKit.Splash(rtWheelGroup, _theme, 260);
        _rollingBees = Swarm();
    }

    /// <summary>Bees race round the rim.</summary>
    private OneShot Swarm()
    {
        var swarm = new Node(rtWheelGroup, "rolling");
        for (int bee = 0; bee < vecWheelCoins.Count; bee++)
        {
            // Each bee hangs on an arm of its own, turned about the centre, so that it stands 300
            // out, at the rim. With 8 sectors the arms are 45 degrees apart.
            var flier = new Node(new Node(swarm, "arm") { Angle = 360f * bee / vecWheelCoins.Count }, "bee") { Position = new Vector2(0, 300) };
            EffectKit.Sparks(new Node(flier, "pollen"), 14, new Vector2(16, 36), new Vector2(30, 110));
            flier.Picture(_theme.Own("bee"), -40, -36, 80);
        }

        // The whole swarm turns 620 degrees at an even speed. It fades and grows from second 3 on,
        // so it is gone when the clip ends at RollingTime.
        return new OneShot(swarm, new Clip(
            "rolling",
            RollingTime,
            false,
            new Track("", Moves.Angle, (0, 0), (RollingTime, 620, Ease.Linear)),
            new Track("", Moves.Scale, (0, 1.5f), (.4f, 1, Ease.Out), (3, 1), (RollingTime, 1.6f, Ease.In)),
            new Track("", Moves.Alpha, (0, 0), (.3f, 1), (3, 1), (RollingTime, 0))));
    }
}
