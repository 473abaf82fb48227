using System.Numerics;

namespace Kavora.Games.G042;

/// <summary>The stage that hides the map behind the wheel, and the wheel's lights.</summary>
public sealed partial class G042_WheelGame
{
    private const float Middle = Size / 2;
    private const float RollingTime = 3.4f;

    private static readonly ClipSet Inviting = new("wait", new Clip("call", .7f, true, new Track("", Moves.Scale, (0, .8f), (.35f, 1.3f), (.7f, .8f))));

    private Node _stage = null!;
    private Image _booster = null!;
    private Label _boosterName = null!;
    private Node gobj_FxWin = null!;
    private Node gobj_FxWait = null!;
    private Node gobj_FxLight = null!;
    private OneShot gobj_FxPressed = null!;
    private OneShot gobj_FxRolling = null!;

    private void AddStage()
    {
        _stage = new Node(Node, "stage") { Active = false }.Fill();
        var comb = _stage.Picture(_theme.Own("honey-sheet"), 0, 0);
        comb.Node.Stands(new Place(0, -300, 1280, 1536), new Place(-330, -80, 1380, 1656));
        comb.Color = Color.Hex(0xA06A78);
        var title = _stage.Box("title", 0, 0, 320, 330).Stands(new Place(14, 190, 320, 330), new Place(200, 14, 320, 330, .95f));
        title.Figure(_theme.Own("queen-bee"), 50, 0, 220);
        title.Paragraph("", 0, 210, 320, 120, new TextLook(52, Face.Gold), Align.Middle).Says("g042_wheel");
        var prize = _stage.Box("prize", 0, 0, 300, 280).Stands(new Place(964, 220, 300, 280), new Place(210, 976, 300, 280));
        RowKit.Dark(prize, 0, 0, 300, 280);
        _booster = new FittedImage(prize.Box("booster", 75, 18, 150, 150), World.Art.White);
        prize.Text("", 150, 194, new TextLook(24), fit: 270).Says("g042_wheel_booster");
        _boosterName = prize.Text("", 150, 236, Looks.Amount, fit: 270);
    }

    private void AddEffects(WheelView wheel)
    {
        gobj_FxWin = WheelKit.Light(wheel);
        EffectKit.Rays(new Node(gobj_FxWin, "rays") { Position = new Vector2(0, 170) }, 0, 0, 420, .25f);
        gobj_FxLight = rtWheelGroup.Box("light", Middle, Middle, 0, 0);
        for (int bulb = 0; bulb < 2 * Sectors; bulb++)
        {
            var (sin, cos) = MathF.SinCos(MathF.PI * bulb / Sectors);
            EffectKit.Sparkle(gobj_FxLight, 272 * sin, 272 * cos, 76);
        }

        gobj_FxWait = rtWheelGroup.Box("wait", Middle, Middle, 0, 0);
        EffectKit.Rays(gobj_FxWait, 0, 0, 340);
        EffectKit.Sparks(new Node(gobj_FxWait, "stars"), 24, new Vector2(18, 36), new Vector2(160, 240));
        _ = new Animator(gobj_FxWait, Inviting, "call");
        gobj_FxWait.Active = gobj_FxLight.Active = false;
        gobj_FxPressed = HoneyKit.Splash(rtWheelGroup, _theme, 260);
        gobj_FxRolling = Swarm();
    }

    /// <summary>Bees race round the rim.</summary>
    private OneShot Swarm()
    {
        var swarm = new Node(rtWheelGroup, "rolling");
        for (int bee = 0; bee < Sectors; bee++)
        {
            var flier = new Node(new Node(swarm, "arm") { Angle = 360f * bee / Sectors }, "bee") { Position = new Vector2(0, 300) };
            EffectKit.Sparks(new Node(flier, "pollen"), 14, new Vector2(16, 36), new Vector2(30, 110));
            flier.Picture(_theme.Own("bee"), -40, -36, 80);
        }

        return new OneShot(swarm, new Clip(
            "rolling",
            RollingTime,
            false,
            new Track("", Moves.Angle, (0, 0), (RollingTime, 620, Ease.Linear)),
            new Track("", Moves.Scale, (0, 1.5f), (.4f, 1, Ease.Out), (3, 1), (RollingTime, 1.6f, Ease.In)),
            new Track("", Moves.Alpha, (0, 0), (.3f, 1), (3, 1), (RollingTime, 0))));
    }

    private void ShowStage()
    {
        _booster.Picture = imgFeature.Picture;
        _boosterName.Says("g042_booster_" + iNowBuffBonus);
        (_stage.Active, _stage.Alpha) = (true, 0);
        World.Tweens.Fade(_stage, 1, .4f);
    }
}
