using static Kavora.Client.SoundSystemCommon_Slot;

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

    /// <summary>Selects a place in the list of bets, with its note, and only while the plus button can. Never lowers the bet.</summary>
    public static void RaiseBetTo(this ISlotGameManager hub, int place, bool isHeard = true)
    {
        var bar = hub.barBottomGame;
        if (!bar.m_btnPositive.Interactable || place <= bar.m_iBetRangeUse || place >= bar.m_vecBetRange.Count)
        {
            return;
        }

        if (isHeard)
        {
            hub.soundSystemCommon_Slot.Play(NoteOf(place));
        }

        bar.Btn_SetBet(place);
        bar.BetRaised?.Invoke();
    }

    /// <summary>The note of a bet. Each has its own, as far as there are any.</summary>
    internal static SlotCommonAudioSource NoteOf(int place) =>
        (SlotCommonAudioSource)Math.Min((int)SlotCommonAudioSource.SE_Slot_BetButton_01 + place, (int)SlotCommonAudioSource.SE_Slot_BetButton_25);
}
