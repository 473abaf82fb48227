namespace Kavora.Client;

/// <summary>Coins that a request is to bring. A balance that the server tells before the answer comes may hold them already.</summary>
internal sealed class PendingCredit
{
    private readonly Ts.Player? _lastTold = GameData.Instance.pb_player;

    public bool IsOvertaken => !ReferenceEquals(_lastTold, GameData.Instance.pb_player);

    /// <summary>For a screen that is gone before the answer: nothing flies.</summary>
    public void Land(decimal coins, float seconds)
    {
        if (IsOvertaken)
        {
            LobbyNews.Ask(isUnnamed: true);
        }
        else
        {
            Balance.Add(coins, seconds);
        }
    }
}
