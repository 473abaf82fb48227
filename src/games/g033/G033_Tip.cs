/*
 * Flies one letter to its place on the map and then becomes idle for reuse. CollectTip sets the
 * start state and runs WaitCollectTip, which grows the letter, moves it, calls back on arrival and
 * switches the node off. That node's Active flag is also the busy mark that bCollectFinish reads.
 */
using System.Numerics;

namespace Kavora.Games.G033;

/// <summary>A letter on its way from a symbol to the word map. It can be sent again when it is idle.</summary>
public sealed class G033_Tip : Component
{
    private const float ExpandTime = .2f;
    private const float ShrinkTime = .12f;
    private const float FlyTime = .5f;
    private const float FxStayTime = .3f;
    private const float Size = 52;

    private readonly Node _leaf;
    private readonly Label _text;

    internal G033_Tip(Node layer, SlotTheme theme)
        : base(new Node(layer, "tip") { Active = false })
    {
        EffectKit.Sparks(new Node(Node, "trail"), 30, new Vector2(14, 30), new Vector2(40, 120));
        _leaf = Node.Picture(theme.Own("letter-leaf"), -Size / 2, -Size / 2, Size).Node;
        _text = Node.Text("", 0, 0, new TextLook(30, Face.Gold, 5));
    }

    public bool bCollectFinish => !Node.Active;

    /// <summary>
    /// Call it on an idle tip: a second run would move the same node while the first still does.
    /// </summary>
    public void CollectTip(string strAlphabet, Vector2 start, Node goal, Action? arrived)
    {
        (Node.Active, Node.WorldPosition, Node.Scale) = (true, start, Vector2.One);
        (_leaf.Active, _text.Text) = (true, strAlphabet);
        Run(WaitCollectTip(goal, arrived));
    }

    private IEnumerator<Wait> WaitCollectTip(Node goal, Action? arrived)
    {
        World.Tweens.Scale(Node, 1.75f, ExpandTime);
        yield return ExpandTime;
        World.Tweens.Scale(Node, 1.5f, ShrinkTime);
        yield return ShrinkTime;
        World.Tweens.MoveWorld(Node, goal.WorldPosition, FlyTime).Eased(Ease.Linear);
        // Arrival comes after .2 + .12 + .5 = .82. Leaf and text vanish then, but the node stays
        // active for another .3, so the trail can end before reuse.
        yield return FlyTime;
        (_leaf.Active, _text.Text) = (false, "");
        goal.Bump(1.5f);
        arrived?.Invoke();
        yield return FxStayTime;
        Node.Active = false;
    }
}
