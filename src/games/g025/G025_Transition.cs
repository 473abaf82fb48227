/*
 * Builds the passage between scenes and times its pictures, sounds and cover by the same
 * constants. The constructor adds the mule, the stick and the blast to a ready-made passage and
 * wraps it in Cover. Each time the passage is enabled it picks its direction from the wheels node
 * and has the miner return just after the cover.
 */
using System.Numerics;
using Sound = Kavora.Games.G025.G025_SoundSystem.Sound;

namespace Kavora.Games.G025;

/// <summary>The mule rides by in his cart and throws a stick, behind whose blast the scene changes. Away from a wheel he rides the other way.</summary>
public sealed class G025_Transition : Component
{
    private const float Lasts = 3;
    private const float Covers = 2.25f;
    private const float Throws = 1.2f;
    private const float Bang = 1.6f;

    /// <summary>
    /// The stick appears at 1.2 seconds, flies for .4 and is gone at 1.62, while the blast grows
    /// from 1.6 to beyond full size at 1.85, well before the cover at 2.25. The cues use Throws and
    /// Bang too, so sight and sound move together.
    /// </summary>
    private static readonly ClipSet Stick = new("stick", new Clip(
        "throw",
        Lasts,
        false,
        new Track("stick", Moves.Scale, (Throws - .02f, 0), (Throws, .5f), (Bang, 1.5f), (Bang + .02f, 0)),
        new Track("stick", Moves.X, (Throws, -150), (Bang, 0, Ease.Linear)),
        new Track("stick", Moves.Y, (Throws, 120), (Throws + .2f, 250, Ease.Out), (Bang, 0, Ease.In)),
        new Track("stick", Moves.Angle, (Throws, 0), (Bang, -400, Ease.Linear)),
        new Track("boom", Moves.Scale, (Bang, 0), (Bang + .25f, 1.1f, Ease.Out), (Lasts, 1.8f))));

    private G025_GameManager Hub { get; }
    private readonly Node _wheels;
    private readonly Node[] _mirrored;

    /// <param name="wheels">Is on while a wheel stands on the screen.</param>
    public G025_Transition(OneShot passage, G025_GameManager hub, Node wheels)
        : base(passage.Node)
    {
        (Hub, _wheels) = (hub, wheels);
        var (theme, sounds, stage) = (hub.Stage.Theme, hub.soundSystem, Node.Child("stage")!);
        stage.Child("guest")!.Picture(theme.Own("mule"), -20, -280, 220).Node.SiblingIndex = 0;
        var thrown = new Node(Node, "thrown");
        // The tracks of the clip address this node as "stick", so both names must stay the same.
        thrown.Picture(theme.Own("tnt-1"), -80, -80, 160).Node.Name = "stick";
        thrown.Picture(theme.Own("boom"), -400, -400, 800);
        _ = new Animator(thrown, Stick, "throw");

        // The letters that follow the cart are turned twice, so that they can be read.
        _mirrored = [Node, .. stage.Children.Where(child => child.Name.StartsWith("follower", StringComparison.Ordinal))];
        Cover = new SceneCover(passage, sounds.Entry(Sound.G025_SE_CutScence_CarMove), Covers)
        {
            Cues =
            [
                (0, sounds.Entry(Sound.G025_SE_CutScence_Fuse)),
                (Throws, sounds.Entry(Sound.G025_SE_CutScence_thorw)),
                (Bang, sounds.Entry(Sound.G025_SE_CutScence_Boom)),
            ],
        };
    }

    public SceneCover Cover { get; }

    public static G025_Transition Over(Node screen, G025_GameManager hub, Node wheels) =>
        new(PassageKit.Passage(screen, hub.Stage.Theme, "sky-free", "mine-cart", Lasts, Plot.March), hub, wheels);

    protected override void OnEnabled()
    {
        // The scale is set both ways, as the same passage serves again. On a follower, -1 times
        // the -1 of its parent gives 1, which keeps its letters readable.
        Array.ForEach(_mirrored, node => node.Scale = new Vector2(_wheels.Active ? -1 : 1, 1));
        Delay(Covers + .05f, () => Hub.MinerAni.Play(G025_Miner.Returns));
    }
}
