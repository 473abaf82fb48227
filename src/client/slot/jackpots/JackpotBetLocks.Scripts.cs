namespace Kavora.Client;

/// <summary>For scripts: the names by which those of some machines show the bars for another bet.</summary>
public partial class JackpotBetLocks
{
    /// <summary>Shows the bars for a place in the list of bets.</summary>
    public void UpdateState(int rBetRangeIndex, bool rIsFirst) => CheckJackpotBarState(rBetRangeIndex, rIsFirst);

    /// <inheritdoc cref="UpdateState"/>
    public void CheckJpBarState(int iRangeUse, bool bFirst) => CheckJackpotBarState(iRangeUse, bFirst);

    /// <summary>Shows the bars for a bet. One that the bar does not offer counts as the selected one.</summary>
    public void CheckJpBarState(decimal decRange, bool bFirst) => CheckJackpotBarState(Bar.IndexOfBet(decRange), bFirst);
}
