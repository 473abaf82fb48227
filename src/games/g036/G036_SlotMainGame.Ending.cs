using static Kavora.Client.SlotStateBase;

namespace Kavora.Games.G036;

/// <summary>The end of a tournament: the way to its prize, or back to the choice of a bet.</summary>
public sealed partial class G036_SlotMainGame
{
    private StepTask? _ending;

    /// <summary>The server has just said that the tournament is not over yet.</summary>
    private bool _isRetryingEntry;

    /// <summary>The time was up before the player had qualified.</summary>
    public bool bIsFinalEnd { get; set; }

    /// <summary>The time was up in the final; the server has yet to say who has won.</summary>
    public bool bReadyToWCX { get; set; }

    /// <summary>The machine has just been entered, and what the player finds makes no sound.</summary>
    public bool bIsFristInGame { get; set; }

    public bool bIsShowMissPanel { get; set; }

    /// <summary>The player has begun the Wyrmcrown games.</summary>
    public bool bIsClieckWCXStart { get; set; }

    /// <summary>The prize has just been collected.</summary>
    public bool bIsWCXOver { get; set; }

    private bool IsEnding => _ending is { Done: false };

    private bool IsAtRest => slotStateBase.m_slotState == SlotGameState.WaitSpin && !bSpinClicked && Data.nextGameType == Gs.EnumGameType.GameBase;

    /// <param name="timeEnd">The clock calls; a round under way calls again at its end.</param>
    public void CheckInWCX(bool timeEnd)
    {
        if (!timeEnd || IsAtRest)
        {
            LockSpin();
            Hub.panelManager.CloseQuestion();
            _ending = Run(Wait_CheckInWCX());
        }
    }

    /// <param name="timeEnd">The clock calls; a round under way calls again at its end.</param>
    public void BackToBet(bool timeEnd)
    {
        if (bIsShowMissPanel || (timeEnd && !IsAtRest))
        {
            return;
        }

        (bIsShowMissPanel, bIsFinalEnd) = (true, false);
        LockSpin();
        Hub.panelManager.CloseQuestion();
        Hub.battleEventManager.StopTimerCountDown();
        _ending = Run(WaitBackToBet());
    }

    /// <summary>The reply that has just come belongs to games that have not begun: this spin ends on what the reels showed before.</summary>
    public void FianlEndStopReelRun()
    {
        Hub.cells.SetResults(Data.bgScreenTable!);
        Hub.reelMgr.StopReelImmediately();
        Hub.cells.SetReelFace(Data.bgScreenTable);
        bSpinClicked = false;
        slotStateBase.m_slotState = SlotGameState.WaitSpin;
        _ending = Run(WCX_Start());
    }

    /// <summary>The prize is collected.</summary>
    public void EndTournament()
    {
        Hub.betManager.SetFeatureBet();
        bIsClieckWCXStart = bIsFinalEnd = bReadyToWCX = false;
        bIsWCXOver = true;
    }

    private void LeadOn()
    {
        if (bIsWCXOver || Data.currentGameType == Gs.EnumGameType.GameSuperfree)
        {
            bIsWCXOver = false;
            LockSpin();
            Hub.betManager.GameEnterSetBet();
        }
        else if (bReadyToWCX)
        {
            CheckInWCX(false);
        }
        else if (bIsFinalEnd)
        {
            BackToBet(false);
        }
    }

    private IEnumerator<Wait> WaitBackToBet()
    {
        yield return Hub.panelManager.ShowMissPanel();
        Hub.betManager.SetFeatureBet();
        Hub.betManager.GameEnterSetBet();
    }

    /// <summary>The server's clock decides; where it has a moment left, the player plays on.</summary>
    private IEnumerator<Wait> Wait_CheckInWCX()
    {
        yield return _isRetryingEntry ? 1 : 0;
        yield return Hub.gameNetwork.SendEntryCheckSfgRequest();
        _isRetryingEntry = !Hub.gameNetwork.bRealInWCX;
        if (_isRetryingEntry)
        {
            bReadyToWCX = false;
            Bar.SetBtnState(SpinBtnState.WaitSpin);
        }
        else
        {
            yield return Wait.For(WCX_Start());
        }
    }

    private IEnumerator<Wait> WCX_Start()
    {
        bReadyToWCX = false;
        SetHome(false);
        LockSpin();
        Hub.battleEventManager.StopTimerCountDown();
        yield return 1;
        Hub.winSymbolAniSystem.WinSymbolInit();
        Sounds.StopMainMusicFade();
        Sounds.FadeOut(Music);
        Hub.superFreeGame.Begin();
    }
}
