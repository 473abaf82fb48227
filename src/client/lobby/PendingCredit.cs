namespace Kavora.Client;

/// <summary>Coins that a request is to bring. A balance that is shown whole before the answer comes may hold them already.</summary>
internal sealed class PendingCredit
{
    private readonly object? _shownBefore = LastShown;

    /// <summary>Stands for the last balance of the server's that the player was shown whole.</summary>
    public static object? LastShown { get; set; }

    public bool IsOvertaken => !ReferenceEquals(_shownBefore, LastShown);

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
