namespace Kavora.Client;

/// <summary>What the player's VIP level adds.</summary>
public sealed class CoinCalculateVip(Node on) : CoinCalculateBase(on)
{
    public Image imgVip => Icon;
}
