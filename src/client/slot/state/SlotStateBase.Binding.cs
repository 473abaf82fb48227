/*
 * Fills the delegates through which SlotStateBase asks and acts, in two independent groups: one
 * for the game itself, one for the feature that has the special states. Both methods only replace
 * delegates and leave m_slotState as it is, so a new binding takes effect at the next update, even
 * in the middle of a state. A delegate that was never bound stays null, and its state is then left
 * without a question.
 */
namespace Kavora.Client;

/// <summary>Whose steps the states run.</summary>
public partial class SlotStateBase
{
    /// <summary>Hands the five special states to a feature; the last one that was bound has them.</summary>
    internal void SetSpecialCB(ISpecialGameInterface feature)
    {
        // Actions and questions are replaced together, so a state never asks one feature and then
        // runs the step of another.
        m_actWaitShowSpecialStart = feature.WaitShowSpecialStartCB;
        m_actWaitSpecialStart = feature.WaitSpecialStartCB;
        m_actWaitSpecialPlaying = feature.WaitSpecialPlayingCB;
        m_actWaitSpecialFinish = feature.WaitSpecialFinishCB;
        m_actWaitSpecialCollectClicked = feature.WaitSpecialCollectClickedCB;
        m_funcWaitShowSpecialStart = feature.PassWaitShowSpecialStartCB;
        m_funcWaitSpecialStart = feature.PassWaitSpecialStartCB;
        m_funcWaitSpecialPlaying = feature.PassWaitSpecialPlayingCB;
        m_funcWaitSpecialFinish = feature.PassWaitSpecialFinishCB;
        m_funcWaitSpecialCollectClicked = feature.PassWaitSpecialCollectClickedCB;
    }

    /// <summary>Hands the states 1 to 11 to a game.</summary>
    internal void SetSlotStateCB(ISlotMainGameBase game)
    {
        m_actWaitSpin = game.WaitSpinCB;
        // This action and the one for CollectedMoney are not run by their states directly, but
        // from InvokeOnWaitStop and InvokeOnCollectMoney, which also tell the listeners.
        m_actWaitStop = game.WaitStopCB;
        m_actShowResult = game.ShowResultCB;
        m_actShowWin = game.ShowWinCB;
        m_actCheckState = game.CheckStateCB;
        m_actCollectedMoney = game.CollectedMoneyCB;
        m_actWaitShowFreeStart = game.WaitShowFreeStartCB;
        m_actWaitFreeStart = game.WaitFreeStartCB;
        m_actWaitFreePlaying = game.WaitFreePlayingCB;
        m_actWaitFreeFinish = game.WaitFreeFinishCB;
        m_actWaitFreeCollectClicked = game.WaitFreeCollectClickedCB;
        m_funcWaitSpin = game.PassWaitSpinCB;
        m_funcWaitStop = game.PassWaitStopCB;
        m_funcShowResult = game.PassShowResultCB;
        m_funcShowWin = game.PassShowWinCB;
        m_funcCheckState = game.PassCheckStateCB;
        m_funcCollectedMoney = game.PassCollectedMoneyCB;
        m_funcWaitShowFreeStart = game.PassWaitShowFreeStartCB;
        m_funcWaitFreeStart = game.PassWaitFreeStartCB;
        m_funcWaitFreePlaying = game.PassWaitFreePlayingCB;
        m_funcWaitFreeFinish = game.PassWaitFreeFinishCB;
        m_funcWaitFreeCollectClicked = game.PassWaitFreeCollectClickedCB;
    }
}
