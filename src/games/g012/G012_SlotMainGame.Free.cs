/*
 * Carries the free games through the states of the main game, from the transition in, through
 * added games, to the collected total and the way back. Longer steps run as coroutines: the
 * callback drops a bPass flag, and the coroutine raises it when its work is done. IsInFreeGame is
 * set on the way in and cleared once the total is collected, and the respin reads it to know where
 * to return.
 */
using static Kavora.Client.SoundSystemCommon_Slot;
using Sound = Kavora.Games.G012.G012_SoundSystem.Sound;

namespace Kavora.Games.G012;

/// <summary>The free games run through the states of the main game.</summary>
public sealed partial class G012_SlotMainGame
{
    public override void WaitShowFreeStartCB()
    {
        // Dropped before the coroutine starts, so a value left from an earlier entry does not
        // count.
        bPassWaitFreeStart = false;
        g012gm.IsInFreeGame = true;
        Run(WaitShowFreeStart());
    }

    public override void WaitFreeStartCB()
    {
        Sounds.BringIn(G012_SoundSystem.Music.FreeGame);
        base.WaitFreeStartCB();
    }

    /// <summary>
    /// A free spin waits in the same way as a paid one.
    /// </summary>
    public override void WaitFreePlayingCB() => base.WaitSpinCB();

    public override void WaitFreeFinishCB()
    {
        Screen.freeCollectionBoard.ShowWin(Data.decTotalWinNum);
        Sounds.Stop(G012_SoundSystem.Music.FreeGame);
    }

    public override bool PassWaitFreeCollectClickedCB() => Screen.freeCollectionBoard.TakePress();

    public override void WaitFreeCollectClickedCB()
    {
        bPassShowWin = false;
        Run(WaitFreeCollectClicked());
    }

    private IEnumerator<Wait> WaitShowFreeStart()
    {
        Screen.freeGameTransition.Play();
        Sounds.Play(Sound.FGTransition);
        // Gives the transition time to come up, so that the choice closes and the background
        // changes while it plays.
        yield return Seconds(1.5f);
        Screen.ShowSelectionView(false, 0);
        PutUpFree();
        // The start passes only after the transition has switched its own node off.
        yield return Wait.While(() => Screen.freeGameTransition.Node.Active);
        SetButton(SpinBtnState.Disable);
        bPassWaitFreeStart = true;
    }

    private void PutUpFree()
    {
        // Set here too, because Open calls this directly when a player returns in the middle of
        // free games.
        g012gm.IsInFreeGame = true;
        Screen.SwiftBG(G012_MainUICtrl.GameType.freeGame);
        Bar.SetFreePanelOpen(Rounds.CurrRound, Rounds.MaxRound, g012gm.RoundBet);
    }

    /// <summary>Further games are announced and count from then on.</summary>
    private new IEnumerator<Wait> AddFreeSpins()
    {
        ClearWins();
        // Without a trigger this becomes null.
        Wins.showWinFace = Data.TriggerOf(Gs.EnumGameType.GameFree)?.HitWinTable;
        Wins.ScatterEnterShow();
        Play(SlotCommonAudioSource.SE_Slot_Alarm);
        Sounds.Silence(G012_SoundSystem.Music.FreeGame);
        yield return Seconds(1.5f);
        Wins.WinSymbolInit();
        // Asks with the extra rounds before they are folded in; the bar is written afterwards,
        // with the new counts.
        yield return Wait.For(Screen.freeExtraBoard.Ask(Rounds.ExtraRound));
        FoldExtraRounds();
        Bar.SetFreeGameTimes(Rounds.CurrRound, Rounds.MaxRound);
    }

    private IEnumerator<Wait> WaitFreeCollectClicked()
    {
        // Cleared before the board closes, so the way home already counts as the base game.
        g012gm.IsInFreeGame = false;
        yield return Wait.For(Screen.freeCollectionBoard.Collect());
        Screen.freeGameTransition.Play();
        Sounds.Play(Sound.FGTransition);
        yield return Seconds(1.5f);
        Screen.SwiftBG(G012_MainUICtrl.GameType.baseGame);
        Bar.SetFreePanelClose();
        yield return Wait.While(() => Screen.freeGameTransition.Node.Active);
        Wins.WinSymbolInit();
        // Set before the pass flag, so the next state finds it.
        g012gm.bShowTotalWin = true;
        bPassShowWin = true;
    }
}
