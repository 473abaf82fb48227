namespace Kavora.Cluster;

/// <summary>What bets make of a player.</summary>
internal interface IPlayerGrowth
{
    /// <summary>Adds a bet's experience and credits the reward of every level reached.</summary>
    void Bet(Account account, decimal bet);

    /// <summary>The player's state after a result. The bets travel when they may have changed.</summary>
    Gs.PlayerUpdInfo Update(Account account, int levelBefore, decimal miniBet, bool withBets);
}
