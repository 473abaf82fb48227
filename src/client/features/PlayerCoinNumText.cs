namespace Kavora.Client;

/// <summary>The coins of a top bar, as the place that flying coins go to.</summary>
public partial class PlayerCoinNumText(Node node) : Component(node)
{
    public Node coinIconTransform = node;

    public Node CoinIconTransform => coinIconTransform;
}
