namespace Kavora.Games.G041;

/// <summary>For scripts: the map for another bet, and a press on its lock.</summary>
public partial class G041_MapManager
{
    /// <summary>Shows the lights and the lock as they are at a place of the bar's bets.</summary>
    public void UpdateState(int rBetRangeIndex)
    {
        SetLightMap(Lit());
        FollowBet(Hub.barBottomGame.m_vecBetRange[rBetRangeIndex], isFirst: false);
    }

    /// <summary>A press on the lock's sign.</summary>
    public void Btn_SetCurrBet() => Lock.Raise();
}
