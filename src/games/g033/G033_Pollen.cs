using System.Numerics;

namespace Kavora.Games.G033;

/// <summary>Pollen on its way from a flower to a bud. It glows on for a moment where it arrives, and can be sent again when it is idle.</summary>
public sealed class G033_Pollen
{
    public const float FlyTime = .45f;

    private const float FxStayTime = .35f;
    private const float Size = 56;

    private readonly Node _node;
    private readonly Node _heart;

    internal G033_Pollen(Node layer, SlotTheme theme)
    {
        _node = new Node(layer, "pollen") { Active = false };
        EffectKit.Sparks(new Node(_node, "trail"), 46, new Vector2(14, 36), new Vector2(30, 130));
        EffectKit.Rays(_node, 0, 0, 130, .8f);
        _heart = _node.Picture(theme.Own("pollen-flower"), -Size / 2, -Size / 2, Size).Node;
    }

    public bool bCollectFinish => !_node.Active;

    public void CollectPollen(Vector2 vecStartPosition, Vector2 vecEndPosition, Action? callback = null)
    {
        var tweens = _node.World.Tweens;
        (_node.Active, _heart.Active, _node.WorldPosition, _heart.Angle) = (true, true, vecStartPosition, 0);
        tweens.Rotate(_heart, -360, FlyTime).Eased(Ease.Linear);
        tweens.MoveWorld(_node, vecEndPosition, FlyTime).Eased(Ease.InOut).OnComplete(() =>
        {
            _heart.Active = false;
            callback?.Invoke();
            tweens.To(static () => 0f, static _ => { }, 0, FxStayTime, _node).OnComplete(() => _node.Active = false);
        });
    }
}
