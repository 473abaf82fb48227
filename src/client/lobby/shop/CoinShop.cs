namespace Kavora.Client;

/// <summary>Packages of coins with their prices.</summary>
public partial class CoinShop(Node node) : BaseUI(node)
{
    public static void Open()
    {
    }
}
