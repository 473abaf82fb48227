/*
 * Places the node's active children in a column or a row and, while Grows is set, fits the node's
 * own length to them. Rebuild does the placing; OnLate hashes the children and calls it only when
 * that hash differs from the last one.
 */
namespace Kavora.Host;

/// <summary>Puts its active children one after another, downward or to the right, and grows with them.</summary>
public sealed class Stack(Node node, bool vertical, float spacing = 0, float padding = 0) : Component(node)
{
    private int _seen = -1;

    public float Spacing { get; set; } = spacing;

    public float Padding { get; set; } = padding;

    /// <summary>Whether its own length follows its content.</summary>
    public bool Grows { get; set; } = true;

    public void Rebuild()
    {
        float at = Padding;
        foreach (var child in Node.ChildList)
        {
            if (!child.Active || child.Destroyed)
            {
                continue;
            }

            var size = child.SizeDelta * child.Scale;
            child.AnchorMin = child.AnchorMax = vertical ? new(.5f, 1) : new(0, .5f);
            child.Position = vertical
                ? new(0, -at - size.Y * (1 - child.Pivot.Y))
                : new(at + size.X * child.Pivot.X, 0);
            at += (vertical ? size.Y : size.X) + Spacing;
        }

        // Takes back the gap after the last child. With padding 10, spacing 5 and two children 40
        // high, the place runs 10, 55, 100 and the length is 105.
        float length = Math.Max(0, at - Spacing + Padding);
        if (Grows)
        {
            Node.SizeDelta = vertical ? new(Node.SizeDelta.X, length) : new(length, Node.SizeDelta.Y);
        }
    }

    protected internal override void OnCreated() => Rebuild();

    protected internal override void OnLate()
    {
        int sign = 17;
        foreach (var child in Node.ChildList)
        {
            // Multiplying by 31 makes the order of the children count as well.
            sign = sign * 31 + (child.Active ? HashCode.Combine(child.Id, child.SizeDelta) : 0);
        }

        if (sign != _seen)
        {
            _seen = sign;
            Rebuild();
        }
    }
}
