/*
 * Pairs a question with an action for each of eleven states of a round and its free games. The
 * names match the delegates of SlotStateBase, which repeats the question on every update until the
 * answer is true, then runs the action.
 */
namespace Kavora.Client;

/// <summary>When a game may leave each of its states, and what it does then.</summary>
public interface ISlotGameInterface
{
    bool PassWaitSpinCB();

    void WaitSpinCB();

    bool PassWaitStopCB();

    void WaitStopCB();

    bool PassShowResultCB();

    void ShowResultCB();

    bool PassShowWinCB();

    void ShowWinCB();

    bool PassCheckStateCB();

    void CheckStateCB();

    bool PassCollectedMoneyCB();

    void CollectedMoneyCB();

    bool PassWaitShowFreeStartCB();

    void WaitShowFreeStartCB();

    bool PassWaitFreeStartCB();

    void WaitFreeStartCB();

    bool PassWaitFreePlayingCB();

    void WaitFreePlayingCB();

    bool PassWaitFreeFinishCB();

    void WaitFreeFinishCB();

    bool PassWaitFreeCollectClickedCB();

    void WaitFreeCollectClickedCB();
}
