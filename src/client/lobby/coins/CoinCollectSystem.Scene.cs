/*
 * Gives a CoinCollectSystem its nodes, sounds, timer and glow. The same constructor serves the
 * original and the copies made for flights, so a flight owns its parts.
 */
using System.Numerics;

namespace Kavora.Client;

public partial class CoinCollectSystem : Component
{
    /// <summary>Above the popups.</summary>
    private const int Order = 900;

    public CoinCollectSystem(Node node)
        : base(node)
    {
        tfParent = new Node(node, "path");
        // Its node is inactive, so it is not drawn; coins and display only read its layer and
        // order.
        coinSpriteRenderer = new Sprite(new Node(node, "sorting") { Active = false, Layer = SortingLayer.Default, Order = Order }, World.Art["kit/coin"]);
        goGoldEffect = Glow(node);
        soundSys = new SoundSys_CoinCollectSys(new Node(node, "sounds"));
        etDestroyCoinSound = new EasingTimer(new Node(node, "timer")) { actType = GamePauseSystem.ActType.HighestLevel };
    }

    private static Node Glow(Node on)
    {
        var glow = new Node(on, "glow") { Layer = SortingLayer.Default, Order = Order + 1 };
        EffectKit.Rays(glow, 0, 0, 190, .8f);
        _ = EffectKit.Sparks(new Node(glow, "sparks"), 26, new Vector2(14, 34), new Vector2(60, 190));
        return glow;
    }
}
