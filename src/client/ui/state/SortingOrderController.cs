/*
 * Shifts the orders of a tree by one common step, which keeps the distances between its nodes.
 * FindAllReference has to run first, since the other two public methods work on the list it fills.
 */
namespace Kavora.Client;

/// <summary>Moves a whole tree in the draw order as one block.</summary>
public sealed class SortingOrderController(Node node) : Component(node)
{
    private readonly List<(Node Node, int Order)> _ordered = [];

    public int originalLowestSortingOrder { get; private set; } = -1;

    public int currentLowestSortingOrder { get; private set; } = -1;

    /// <summary>Remembers every order in the tree; what is added later does not move.</summary>
    public void FindAllReference()
    {
        _ordered.Clear();
        // The root is listed even if its order is only inherited, so Min below has at least one
        // entry.
        _ordered.Add((Node, OrderOf(Node)));
        Collect(Node);
        originalLowestSortingOrder = currentLowestSortingOrder = _ordered.Min(static entry => entry.Order);
    }

    public void ChangeLowestSortingOrder(int newLowestSortingOrder)
    {
        // With the lowest order at 3 and a new one of 10 the step is 7, so a node at 5 goes to 12.
        int step = newLowestSortingOrder - currentLowestSortingOrder;
        foreach (var (node, _) in _ordered)
        {
            node.Order = OrderOf(node) + step;
        }

        currentLowestSortingOrder = newLowestSortingOrder;
    }

    public void ResetSortingOrder()
    {
        foreach (var (node, order) in _ordered)
        {
            node.Order = order;
        }

        currentLowestSortingOrder = originalLowestSortingOrder;
    }

    private static int OrderOf(Node node)
    {
        // The nearest node upwards with an order of its own decides; without one the result is 0.
        for (var at = node; at is not null; at = at.Parent)
        {
            if (at.Order is { } order)
            {
                return order;
            }
        }

        return 0;
    }

    private void Collect(Node parent)
    {
        // A node with a SortGroup may itself be listed, but nothing below it is.
        if (parent.Get<SortGroup>() is not null)
        {
            return;
        }

        foreach (var child in parent.Children)
        {
            if (child.Order is { } order)
            {
                _ordered.Add((child, order));
            }

            Collect(child);
        }
    }
}
