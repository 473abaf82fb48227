/*
 * Fills the callback slots of a slot machine's state object with methods of a feature or a game.
 * Each state gets a pair: an action from the method ending in CB, and a condition from its Pass
 * counterpart. The two methods write separate slots, five pairs and eleven, so binding a new
 * feature leaves the game's own states as they were.
 */
namespace Kavora.Client;

public static class SlotStateBinding
{
    /// <summary>Hands the five special states to a feature; the last one that was bound has them.</summary>
    public static void SetSpecialCB(this SlotStateBase state, ISpecialGameInterface feature)
    {
        // Plain assignment replaces the earlier feature's callback instead of adding to it, so two
        // features never answer for the same state.
        state.m_actWaitShowSpecialStart = feature.WaitShowSpecialStartCB;
        state.m_actWaitSpecialStart = feature.WaitSpecialStartCB;
        state.m_actWaitSpecialPlaying = feature.WaitSpecialPlayingCB;
        state.m_actWaitSpecialFinish = feature.WaitSpecialFinishCB;
        state.m_actWaitSpecialCollectClicked = feature.WaitSpecialCollectClickedCB;
        // The method itself is bound, not its present answer: SpecialSteps, for instance, looks at
        // its busy flag anew on each call.
        state.m_funcWaitShowSpecialStart = feature.PassWaitShowSpecialStartCB;
        state.m_funcWaitSpecialStart = feature.PassWaitSpecialStartCB;
        state.m_funcWaitSpecialPlaying = feature.PassWaitSpecialPlayingCB;
        state.m_funcWaitSpecialFinish = feature.PassWaitSpecialFinishCB;
        state.m_funcWaitSpecialCollectClicked = feature.PassWaitSpecialCollectClickedCB;
    }

    /// <summary>Hands the states 1 to 11 to a game.</summary>
    public static void SetSlotStateCB(this SlotStateBase state, ISlotGameInterface game)
    {
        // The delegates hold this game instance, so another game needs its own call here.
        state.m_actWaitSpin = game.WaitSpinCB;
        state.m_actWaitStop = game.WaitStopCB;
        state.m_actShowResult = game.ShowResultCB;
        state.m_actShowWin = game.ShowWinCB;
        state.m_actCheckState = game.CheckStateCB;
        state.m_actCollectedMoney = game.CollectedMoneyCB;
        state.m_actWaitShowFreeStart = game.WaitShowFreeStartCB;
        state.m_actWaitFreeStart = game.WaitFreeStartCB;
        state.m_actWaitFreePlaying = game.WaitFreePlayingCB;
        state.m_actWaitFreeFinish = game.WaitFreeFinishCB;
        state.m_actWaitFreeCollectClicked = game.WaitFreeCollectClickedCB;
        // Keep each condition with the action of the same state; the compiler would accept a
        // swapped pair.
        state.m_funcWaitSpin = game.PassWaitSpinCB;
        state.m_funcWaitStop = game.PassWaitStopCB;
        state.m_funcShowResult = game.PassShowResultCB;
        state.m_funcShowWin = game.PassShowWinCB;
        state.m_funcCheckState = game.PassCheckStateCB;
        state.m_funcCollectedMoney = game.PassCollectedMoneyCB;
        state.m_funcWaitShowFreeStart = game.PassWaitShowFreeStartCB;
        state.m_funcWaitFreeStart = game.PassWaitFreeStartCB;
        state.m_funcWaitFreePlaying = game.PassWaitFreePlayingCB;
        state.m_funcWaitFreeFinish = game.PassWaitFreeFinishCB;
        state.m_funcWaitFreeCollectClicked = game.PassWaitFreeCollectClickedCB;
    }
}
