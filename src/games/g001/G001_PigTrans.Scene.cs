/*
 * Builds the pig that runs across the screen, the curtain behind it and the two clips that move
 * it. ShowPigTrans plays the gallop twice, from -15 to -7.5 and on to 0, and then the jump. While
 * the jump's curtain is opaque, its second event sets bCanChang, which ends the caller's wait.
 */
using System.Numerics;

namespace Kavora.Games.G001;

public sealed partial class G001_PigTrans
{
    private const float Size = 420;

    public G001_PigTrans(Node node, SlotTheme theme, G001_SoundSystem sounds)
        : base(node)
    {
        _sounds = sounds;

        // The run counts in units of the world.
        var world = new Node(node, "world") { Scale = new Vector2(World.PixelsPerUnit) };
        // The runner moves in units of the world, while "pixels" undoes that scale so that the
        // figure and curtain inside it are sized in pixels.
        tfPigTrans = new Node(world, "runner") { Position = new Vector2(fOriPosX, -.4f) };
        var pixels = new Node(tfPigTrans, "pixels") { Scale = new Vector2(1 / World.PixelsPerUnit) };
        AddCurtain(pixels, theme);
        var pig = pixels.Figure(theme.Own("pig"), -Size / 2, -Size / 2, Size);
        pig.AnchorMin = pig.AnchorMax = new Vector2(.5f);
        pig.Position = Vector2.Zero;
        // The tracks of both clips address the figure by this name.
        pig.Name = "pig";
        aniClipPig01 = Gallop();
        aniClipPig02 = Jump();
        var animator = new Animator(pixels, new ClipSet("pig-run", aniClipPig01, aniClipPig02));
        aniCtrlPigTrans = new AnimatorCtrl(pixels) { animator = animator };
        _ = new G001_PigTransEvent(pixels, animator, this, sounds);
        emPigTrans = new EasingMove(tfPigTrans);
        etWait = new EasingTimer(new Node(node, "timer"));
        tfPigTrans.Active = false;
    }

    /// <summary>Night and light that hide the screen behind the pig.</summary>
    private static void AddCurtain(Node on, SlotTheme theme)
    {
        var curtain = new Node(on, "curtain") { SizeDelta = new Vector2(2600) };
        _ = new Image(curtain, theme.World.Art.White) { Color = theme.Colour("enamelDark", 0x2A1063), Hit = true };
        EffectKit.Rays(curtain, 1300, 1300, 1900);
        EffectKit.Confetti(curtain, 700, 700, 1200, 1200, 30);
    }

    /// <summary>
    /// Three bounds in .7 seconds. Height and angles start and end at 0, so the second run joins
    /// the first without a jerk.
    /// </summary>
    private static Clip Gallop() => new(
        "run",
        .7f,
        false,
        new Track("curtain", Moves.Alpha, (0, 0)),
        new Track("pig", Moves.Y, (0, 0), (.12f, 46, Ease.Out), (.24f, 0, Ease.In), (.36f, 46, Ease.Out), (.48f, 0, Ease.In), (.6f, 40, Ease.Out), (.7f, 0, Ease.In)),
        new Track("pig", Moves.Angle, (0, 0), (.12f, 9), (.24f, -7), (.36f, 9), (.48f, -7), (.6f, 8), (.7f, 0)),
        new Track("tail", Moves.Angle, (0, 0), (.1f, 20), (.2f, -20), (.3f, 20), (.4f, -20), (.5f, 20), (.7f, 0)),
        new Track("head", Moves.Angle, (0, 0), (.12f, -6), (.24f, 6), (.36f, -6), (.48f, 6), (.7f, 0)));

    /// <summary>The pig leaps at the player, the screen changes behind it, and everything opens again.</summary>
    private static Clip Jump() => new(
        "jump",
        Stays,
        false,
        new Track("curtain", Moves.Alpha, (0, 0), (.45f, 1), (1.25f, 1), (1.7f, 0)),
        new Track("pig", Moves.ScaleX, (0, 1), (.14f, 1.15f), (.5f, 1.6f, Ease.OutBack), (1.2f, 1.7f), (1.6f, 3.4f, Ease.In)),
        new Track("pig", Moves.ScaleY, (0, 1), (.14f, .82f), (.5f, 1.6f, Ease.OutBack), (1.2f, 1.7f), (1.6f, 3.4f, Ease.In)),
        new Track("pig", Moves.Alpha, (0, 1), (1.25f, 1), (1.55f, 0)),
        new Track("head", Moves.Angle, (0, 0), (.6f, 8), (.8f, -8), (1, 8), (1.2f, 0)))
    {
        // The curtain is opaque from .45 to 1.25, so event_02 at .6 leaves .65 seconds to change
        // the scene unseen. Moving it before .45 would show the change.
        Events = [new ClipEvent(.25f, nameof(G001_PigTransEvent.event_01)), new ClipEvent(.6f, nameof(G001_PigTransEvent.event_02))],
    };
}
