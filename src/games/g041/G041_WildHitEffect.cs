/*
 * Replays one .7 second splash that is built a single time, in the constructor. Show puts the node
 * on the struck cell and starts the clip, and isShowFinish reads the end of the show from the
 * node's Active flag.
 */
namespace Kavora.Games.G041;

/// <summary>The splash of light that a thrown wild leaves in its cell.</summary>
public sealed class G041_WildHitEffect
{
    private const float Size = 250;

    private readonly OneShot _partSysCtrlBack;

    public G041_WildHitEffect(Node layer, G041_GameManager hub, int colour)
    {
        var node = new Node(layer, "splash");
        // Starting at minus half the size, the picture reaches from -125 to 125, so it grows and
        // turns about the point that Show places.
        var splash = node.Picture(hub.Stage.Theme.Own("hit-splash"), -Size / 2, -Size / 2, Size);
        (splash.Color, splash.Blend) = (G041_GameManager.LightOf(colour), Blend.Add);
        EffectKit.Sparks(new Node(node, "sparks"), 60, new(16, 44), new(120, 420));
        _partSysCtrlBack = new OneShot(node, new Clip("splash", .7f, false,
            new Track("", Moves.Scale, (0, .2f), (.14f, 1.1f, Ease.Out), (.7f, 1.3f)),
            new Track("", Moves.Angle, (0, 0), (.7f, 40)),
            new Track("", Moves.Alpha, (0, 1), (.25f, 1), (.7f, 0))));
    }

    public bool isShowFinish => !_partSysCtrlBack.Node.Active;

    public void Show(System.Numerics.Vector2 position)
    {
        _partSysCtrlBack.Node.WorldPosition = position;
        _partSysCtrlBack.Play();
    }
}
