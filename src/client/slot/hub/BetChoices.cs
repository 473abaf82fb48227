namespace Kavora.Client;

/// <summary>The bets that open a meter or a jackpot, and the way there.</summary>
public static class BetChoices
{
    /// <summary>The least bet for a meter that the lowest third of the player's bets does not fill.</summary>
    public static decimal BetAboveLowestThird(this ISlotGameManager hub)
    {
        var bets = hub.barBottomGame.m_vecBetRange;
        return bets[(int)Math.Round(bets.Count / 3m)];
    }

    /// <summary>Selects a place in the list of bets as the plus button would, and only while that can. Never lowers the bet.</summary>
    public static void RaiseBetTo(this ISlotGameManager hub, int place)
    {
        var bar = hub.barBottomGame;
        if (bar.m_btnPositive.Interactable && place > bar.m_iBetRangeUse && place < bar.m_vecBetRange.Count)
        {
            bar.Btn_SetBet(place);
            bar.m_actBtn_Positive?.Invoke();
        }
    }
}
