namespace Kavora.Client;

/// <summary>How a press on something that the bet has locked changes the bet. Both tell whether they have.</summary>
public static class BetChoices
{
    /// <summary>Selects the lowest bet that is high enough.</summary>
    public static bool ChooseBet(this ISlotGameManager hub, Predicate<decimal> isEnough)
    {
        var bar = hub.barBottomGame;
        int place = bar.m_vecBetRange.FindIndex(isEnough);
        if (place < 0)
        {
            return false;
        }

        hub.soundSystemCommon_Slot.PlayBetNote(place);
        bar.SetTotalBet(bar.m_vecBetRange[place]);
        return true;
    }

    /// <summary>Acts as the bet buttons do, and only while they can. Never lowers the bet.</summary>
    public static bool RaiseBetTo(this ISlotGameManager hub, int place)
    {
        var bar = hub.barBottomGame;
        if (!bar.m_btnPositive.Interactable || place <= bar.m_iBetRangeUse || place >= bar.m_vecBetRange.Count)
        {
            return false;
        }

        hub.soundSystemCommon_Slot.PlayBetNote(place);
        bar.Btn_SetBet(place);
        hub.gameJpManager!.SetCurrentBet(bar.GetCurrentBet());
        return true;
    }
}
