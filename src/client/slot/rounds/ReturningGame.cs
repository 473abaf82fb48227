using Kavora.Host;
using static Kavora.Client.SlotStateBase;

namespace Kavora.Client;

/// <summary>The main game of a machine with features: their total at the end, free spins that go on by themselves, and the way back in.</summary>
public abstract class ReturningGame(Node node) : SlotMainGame(node)
{
    private const float SpinsItselfAfter = 1;

    public bool bPassWaitFreeStart;

    protected override IReelRow Reels => Hub.MainReels;

    protected virtual GameHub Hub => (GameHub)slotGameManager;

    protected Gs.CommonFreeGameInfo Rounds => Hub.Rounds;

    /// <summary>What the jackpots of an interrupted round stand for.</summary>
    protected virtual decimal RecoveredJackpotBet => Hub.RoundBet;

    public override void ShowWinCB()
    {
        if (!Hub.bShowTotalWin)
        {
            base.ShowWinCB();
            return;
        }

        if (Data.decTotalWinNum > 0)
        {
            ShowWin(Data.decTotalWinNum, false);
        }

        bPassCheckState = true;
    }

    /// <summary>A feature is over: its round shows all that it has won.</summary>
    public void ShowTotalWin()
    {
        Hub.bShowTotalWin = true;
        slotStateBase.m_slotState = SlotGameState.ShowWin;
        bPassShowWin = true;
    }

    /// <summary>Takes the interrupted round's bet up again.</summary>
    public virtual void SetRecover()
    {
        Hub.bIsRecover = true;
        SetHome(false);
        Bar.SetTotalBetForRecover(Hub.RoundBet);
        if (Hub.gameJpManager.Exists())
        {
            Hub.gameJpManager.SetJpBase(RecoveredJackpotBet);
        }
    }

    public override bool PassWaitFreeStartCB() => bPassWaitFreeStart;

    /// <summary>The next free spin starts by itself, unless the player is faster.</summary>
    public override void WaitFreeStartCB()
    {
        SetButton(SpinBtnState.OnlySpin);
        After(SpinsItselfAfter, () =>
        {
            if (slotStateBase.m_slotState == SlotGameState.WaitFreePlaying && Bar.m_SpinBtnType is not (SpinBtnState.Stop or SpinBtnState.Disable))
            {
                BtnCB_Spin();
            }
        });
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        if (GamePauseSystem.CheckActTypeCanRun(GamePauseSystem.ActType.LowLevel))
        {
            Hub.Sounds.SoundSystemUpdate();
        }
    }

    /// <summary>No round was interrupted: the machine waits for a spin.</summary>
    protected virtual void StartFresh()
    {
        Hub.bIsRecover = false;
        Bar.SetBtnState(SpinBtnState.WaitSpin);
        slotStateBase.m_slotState = SlotGameState.WaitSpin;
    }

    protected void GoOnToFreeSpin()
    {
        slotStateBase.m_slotState = SlotGameState.WaitFreeStart;
        bPassWaitFreeStart = true;
    }

    /// <summary>Free games that were won on the way count from now on.</summary>
    protected void FoldExtraRounds()
    {
        Rounds.MaxRound += Rounds.ExtraRound;
        Rounds.ExtraRound = 0;
    }

    /// <summary>The reels run on other tapes from now on.</summary>
    protected virtual void TakeNextTapes()
    {
        if (Data.nextReelTapeTable is { Tapes.Count: > 0 } tapes)
        {
            Reels.SetTapes(tapes);
        }
    }

    /// <summary>What the interrupted round has won so far.</summary>
    protected void ShowTotal()
    {
        if (Data.decTotalWinNum > 0)
        {
            Bar.SetWinImmediately(Data.decTotalWinNum);
        }
    }
}
