using System.Numerics;

namespace Kavora.Client;

/// <summary>What the lobby's balance does as coins arrive: the coin jumps at each landing before a flash of light, and after the last one the amount beats once.</summary>
public sealed class CoinWelcome : Component
{
    private const float FlashSize = 1.5f;

    private readonly Node _coin;
    private readonly Node _amount;
    private readonly Node _flash;

    public CoinWelcome(PlayerCoinNumText display, Node amount)
        : base(display.Node)
    {
        _coin = display.CoinIconTransform;
        _amount = amount;
        float size = _coin.SizeDelta.X * FlashSize;
        _flash = Node.Picture("lobby/coin-flash", 0, 0, size).Node;
        _flash.LocalPosition = _coin.LocalPosition;
        _flash.SiblingIndex = 0;
        _flash.Alpha = 0;
        display.CoinLanded += Land;
    }

    private void Land(bool isLast)
    {
        Jump(_coin, 1.24f, .16f);
        World.Tweens.Kill(_flash);
        _flash.Stretch = Vector2.One;
        _flash.Alpha = 1;
        World.Tweens.Stretch(_flash, new Vector2(isLast ? 2.1f : 1.5f), .3f);
        World.Tweens.Fade(_flash, 0, .3f).Eased(Ease.In);
        if (isLast)
        {
            Jump(_amount, 1.14f, .45f);
        }
    }

    private void Jump(Node node, float size, float seconds)
    {
        World.Tweens.Kill(node);
        node.Stretch = new Vector2(size);
        World.Tweens.Stretch(node, Vector2.One, seconds);
    }
}
