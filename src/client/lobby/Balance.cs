namespace Kavora.Client;

/// <summary>Coins that the server has credited already and that the player is still to see arriving.</summary>
internal static class Balance
{
    /// <summary>Takes them back out of the balance, so that the flight can add them.</summary>
    public static void Arrives(decimal coins, Node? start)
    {
        if (coins <= 0 || GameManager.Instance?.GetCoinCollectSystem() is not { Destroyed: false } flight)
        {
            return;
        }

        PlayerData.Instance.MoneyNum -= coins;
        flight.ShowCoin(start.Exists() ? start.WorldPosition : default, coins);
    }
}
