using System.Numerics;

namespace Kavora.Games.G035;

/// <summary>A purse in flight. It rests for a moment where it arrives, and can be sent again when it is idle.</summary>
public sealed class G035_Purse
{
    public const float fFlyTime = .5f;

    private const float fFxStayTime = .25f;
    private const float Size = 104;

    private readonly Node _node;
    private readonly Node _purse;

    internal G035_Purse(Node layer, Picture picture)
    {
        _node = new Node(layer, "purse") { Active = false };
        EffectKit.Sparks(new Node(_node, "trail"), 50, new Vector2(18, 46), new Vector2(40, 170));
        _purse = new Node(_node, "purse") { SizeDelta = new Vector2(Size) };
        _ = new FittedImage(_purse, picture);
    }

    public bool bCollectFinish => !_node.Active;

    /// <param name="callback">Runs when it arrives, before its rest.</param>
    public void CollectPurse(Vector2 start, Vector2 end, Action callback)
    {
        var tweens = _node.World.Tweens;
        (_node.Active, _purse.Active, _node.WorldPosition, _purse.Scale) = (true, true, start, Vector2.One);
        tweens.Scale(_purse, .6f, fFlyTime).Eased(Ease.In);
        tweens.MoveWorld(_node, end, fFlyTime).Eased(Ease.In).OnComplete(() =>
        {
            _purse.Active = false;
            callback();
            tweens.To(static () => 0f, static _ => { }, 0, fFxStayTime, _node).OnComplete(() => _node.Active = false);
        });
    }
}
