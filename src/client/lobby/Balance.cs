namespace Kavora.Client;

/// <summary>Coins that the server has credited already and that the player is still to see arriving.</summary>
internal static class Balance
{
    /// <summary>Takes coins back out of the balance, so that their flight can add them.</summary>
    public static void Arrives(decimal coins, Node? start)
    {
        if (coins <= 0 || GameManager.Instance?.GetCoinCollectSystem() is not { Destroyed: false } flight)
        {
            return;
        }

        PlayerData.Instance.MoneyNum -= coins;
        flight.ShowCoin(start.Exists() ? start.WorldPosition : default, coins);
    }

    /// <summary>Adds coins to the balance and rolls the present top bar up. One that is still to be built or filled shows the sum by itself.</summary>
    public static void Add(decimal coins, float seconds)
    {
        bool isGaming = RunningGame.IsGaming;
        if (isGaming && GameTool.IsTsSlot)
        {
            HotfixManager.Get<Action<decimal, float>>("BarTopGame", "BarTopGame.Instance.AddUserMoney")(coins, seconds / 2);
        }
        else if ((isGaming ? RunningGame.TopBar : (BarTopCommon?)BarTopLobby.Instance) is { Destroyed: false } bar)
        {
            bar.AddUserMoneyAnimation(coins, seconds);
        }
        else
        {
            PlayerData.Instance.MoneyNum += coins;
        }
    }
}
