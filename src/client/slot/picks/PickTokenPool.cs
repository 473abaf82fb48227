/*
 * Keeps idle tokens switched off under the pool's own node and hands them out switched on under
 * the place that asks. OnCreated stocks the list, GetPooledInstance takes from its end or makes
 * one more, and BackToPool puts a token back. The list holds only idle tokens, so the borrower
 * must keep track of those it has.
 */
using System.Globalization;
using System.Numerics;

namespace Kavora.Client;

/// <summary>Lends tokens, the last returned first, and makes new ones when none is idle.</summary>
public abstract class PickTokenPool<TToken>(Node node) : Component(node)
    where TToken : PickToken<TToken>
{
    /// <summary>Builds one token.</summary>
    [Scene] public Template<TToken> template = null!;

    public int initailSize = 5;
    public readonly List<TToken> availableObjects = [];
    /// <summary>
    /// Number in the next token's name; after a stock of 5 (0 to 4), the first extra token is
    /// pickGameObj_5.
    /// </summary>
    public int id;

    public TToken GetPooledInstance(Node parent)
    {
        if (availableObjects.Count == 0)
        {
            return Make(parent);
        }

        var token = availableObjects[^1];
        availableObjects.RemoveAt(availableObjects.Count - 1);
        if (!token.Node.Parent.Is(parent))
        {
            token.Node.MoveTo(parent);
        }

        token.Node.Active = true;
        return token;
    }

    public void BackToPool(TToken token)
    {
        // A second return is ignored; otherwise the token would be listed twice and could be lent
        // to two places at once.
        if (availableObjects.Contains(token))
        {
            return;
        }

        availableObjects.Add(token);
        token.Node.Active = false;
        token.Node.MoveTo(Node, KeepsWorldPlace);
        token.Node.LocalPosition = Vector2.Zero;
    }

    /// <summary>Whether a returned token keeps its size on the screen.</summary>
    protected abstract bool KeepsWorldPlace { get; }

    protected override void OnCreated()
    {
        for (int i = 0; i < initailSize; i++)
        {
            var token = Make(Node);
            availableObjects.Add(token);
            token.Node.Active = false;
        }
    }

    private TToken Make(Node parent)
    {
        var token = template.Copy(parent);
        token.Node.Name = "pickGameObj_" + id.ToString(CultureInfo.InvariantCulture);
        id++;
        return token;
    }
}
