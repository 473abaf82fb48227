/*
 * Implements the steps of a special game, which the state machine calls once SetSpecialCB has
 * registered this object. The respin itself belongs to G012_Titanex: its bTransitionFinished lets
 * the start pass and its bTitanexFinished the end. Around it, this code covers the screen, changes
 * background and signs, shows the win and then returns to free games or the base game.
 */
using static Kavora.Client.SlotStateBase;
using Sound = Kavora.Games.G012.G012_SoundSystem.Sound;

namespace Kavora.Games.G012;

/// <summary>Hands over to the respin and takes the game back.</summary>
public sealed partial class G012_SlotMainGame : ISpecialGameInterface
{
    public void SetSpecialCB() => slotStateBase.SetSpecialCB(this);

    /// <summary>
    /// Passes at once; the wait for the entrance lies in PassWaitSpecialStartCB.
    /// </summary>
    public bool PassWaitShowSpecialStartCB() => true;

    public void WaitShowSpecialStartCB()
    {
        g012gm.IsInTitanex = true;
        // Both flags may still be true from the last respin and would let the next steps pass too
        // early.
        Respin.bTitanexFinished = Respin.bTransitionFinished = false;
        Run(ShowSpecialStart());
    }

    public bool PassWaitSpecialStartCB() => Respin.bTransitionFinished;

    public void WaitSpecialStartCB() => Respin.Begin();

    public bool PassWaitSpecialPlayingCB() => true;

    public void WaitSpecialPlayingCB()
    {
    }

    public bool PassWaitSpecialFinishCB() => Respin.bTitanexFinished;

    public void WaitSpecialFinishCB() => Run(WaitSpecialFinish());

    public bool PassWaitSpecialCollectClickedCB() => Screen.titanexCollectionBoard.TakePress();

    public void WaitSpecialCollectClickedCB() => Run(WaitSpecialCollectClicked());

    private IEnumerator<Wait> ShowSpecialStart()
    {
        // Must be read before the selection is closed below, after which it would be false.
        bool isChosen = Screen.IsSelectionActive();
        yield return Wait.For(CoverForRespin());
        Screen.ShowSelectionView(false, 0);
        Respin.SetTNXReelUI();
        Respin.ShowRounds(Data.extraInfo.TitanexRemainRound);
        Screen.ShowTNXMsg(true, true);
        Screen.SwiftBG(G012_MainUICtrl.GameType.titanex);
        yield return Wait.While(() => Screen.titanexTransition.Node.Active);
        // After a choice the entrance ends here. A respin that was not chosen goes through
        // ShowEnterReelChange first.
        if (isChosen)
        {
            Respin.bTransitionFinished = true;
        }
        else
        {
            yield return Wait.For(Respin.ShowEnterReelChange());
        }
    }

    private IEnumerator<Wait> WaitSpecialFinish()
    {
        // Leaves the final reels in view for two seconds before the board.
        yield return Seconds(2);
        Screen.titanexCollectionBoard.ShowWin(Data.decCollectGameWin);
    }

    private IEnumerator<Wait> WaitSpecialCollectClicked()
    {
        yield return Wait.For(Screen.titanexCollectionBoard.Collect());
        yield return Wait.For(CoverForRespin());
        // IsInFreeGame is still set when the respin was won within free games, so it picks the
        // background and, below, the way on.
        Screen.SwiftBG(g012gm.IsInFreeGame ? G012_MainUICtrl.GameType.freeGame : G012_MainUICtrl.GameType.baseGame);
        Screen.ShowTNXMsg(false, false);
        g012gm.IsInTitanex = false;
        Respin.Leave();
        RestartJackpots();
        yield return Wait.While(() => Screen.titanexTransition.Node.Active);
        SetBarBtnCB();
        if (g012gm.IsInFreeGame)
        {
            // Within free games the total waits for their end, so the state check goes on without
            // showing it.
            bPassCheckState = true;
            slotStateBase.m_slotState = SlotGameState.CheckState;
            yield break;
        }

        ShowTotalWin();
    }

    /// <summary>
    /// Returns after two seconds though the transition may still play. Callers swap the scene then,
    /// and wait afterwards for its node to go off.
    /// </summary>
    private IEnumerator<Wait> CoverForRespin()
    {
        Screen.titanexTransition.Play();
        Sounds.Play(Sound.TNXTransition);
        yield return Seconds(2);
    }

    private void RestartJackpots()
    {
        // Leaves when there is no manager and also when it has been destroyed.
        if (g012gm.gameJpManager is not { Destroyed: false } jackpots)
        {
            return;
        }

        for (int jackpot = 0; jackpot < jackpots.list_JpNumAni.Count; jackpot++)
        {
            jackpots.SetJpNumByType(jackpot);
        }

        // Enabled after the numbers have been set for each jackpot.
        jackpots.Enabled = true;
    }
}
