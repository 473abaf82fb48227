/*
 * Flies one reusable picture between two nodes by tweens that are all queued at the start, with
 * delays that make them follow one another.
 */
using System.Numerics;

namespace Kavora.Games.G003;

/// <summary>A diamond that swells in its cell, flies to the board of its reel and fades there.</summary>
internal sealed class G003_DiamondFly
{
    /// <summary>
    /// .33 + .5 gives .83 seconds from the call of PlayFly until the gem is at its goal.
    /// </summary>
    public const float Arrives = Swells + Flies;

    private const float Swells = .33f;
    private const float Flies = .5f;

    private readonly Image _gem;

    public G003_DiamondFly(Node screen)
    {
        _gem = new Image(new Node(screen, "flying-diamond") { SizeDelta = new Vector2(130), Order = JackpotPlate.TextOrder + 1, Active = false }, screen.World.Art.White);
        EffectKit.Sparks(new Node(_gem.Node, "trail"), 40, new Vector2(20, 46), new Vector2(60, 200));
    }

    public void PlayFly(Picture gem, Node from, Node to)
    {
        var (node, tweens) = (_gem.Node, _gem.World.Tweens);
        _gem.Picture = gem;
        node.WorldPosition = from.WorldPosition;
        // The last flight left the node at half size, transparent and inactive, so its state is
        // set anew.
        node.Scale = Vector2.One;
        node.Alpha = 1;
        node.Active = true;
        tweens.Scale(node, 1.35f, Swells).Eased(Ease.OutBack);
        tweens.MoveWorld(node, to.WorldPosition, Flies).After(Swells).Eased(Ease.In);
        tweens.Scale(node, .5f, Flies).After(Swells);
        // The fade starts on arrival and hides the node at about 1.16 seconds.
        tweens.Fade(node, 0, Swells).After(Arrives).OnComplete(() => node.Active = false);
    }
}
