namespace Kavora.Client;

/// <summary>One part of the sum that the result panel shows.</summary>
public abstract class CoinCalculateBase(Node node) : Component(node)
{
    public Node rtCalculateGroup => Node;
}
