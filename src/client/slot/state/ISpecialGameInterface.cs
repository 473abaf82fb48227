namespace Kavora.Client;

/// <summary>When a feature may leave each of the special states, and what it does then.</summary>
public interface ISpecialGameInterface
{
    /// <summary>
    /// The feature is played for the average of the bets that have led to it, which <see cref="RoundData.AverageBet"/> tells. Super free games, classic
    /// machines and the wheels of maps are so by themselves.
    /// </summary>
    bool IsAtAverage => false;

    /// <summary>The jackpot bars go by the feature's average bet, too; otherwise they stay with the round's bet.</summary>
    bool JackpotsGoByAverage => false;

    bool PassWaitShowSpecialStartCB();

    void WaitShowSpecialStartCB();

    bool PassWaitSpecialStartCB();

    void WaitSpecialStartCB();

    bool PassWaitSpecialPlayingCB();

    void WaitSpecialPlayingCB();

    bool PassWaitSpecialFinishCB();

    void WaitSpecialFinishCB();

    bool PassWaitSpecialCollectClickedCB();

    void WaitSpecialCollectClickedCB();
}
