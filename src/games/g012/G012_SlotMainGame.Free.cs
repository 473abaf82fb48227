using static Kavora.Client.SoundSystemCommon_Slot;
using Sound = Kavora.Games.G012.G012_SoundSystem.Sound;

namespace Kavora.Games.G012;

/// <summary>The free games run through the states of the main game.</summary>
public sealed partial class G012_SlotMainGame
{
    public override void WaitShowFreeStartCB()
    {
        bPassWaitFreeStart = false;
        g012gm.IsInFreeGame = true;
        Run(WaitShowFreeStart());
    }

    public override void WaitFreeStartCB()
    {
        Sounds.BringIn(G012_SoundSystem.Music.FreeGame);
        base.WaitFreeStartCB();
    }

    public override void WaitFreePlayingCB() => base.WaitSpinCB();

    public override void WaitFreeFinishCB()
    {
        Screen.ShowFGCollectionBoard(true, Data.decTotalWinNum);
        Sounds.Play(Sound.FGResultBoard);
        Sounds.Stop(G012_SoundSystem.Music.FreeGame);
    }

    public override bool PassWaitFreeCollectClickedCB() => !g012gm.IsInFreeGame && Link.bReceiveCollectResponse;

    public override void WaitFreeCollectClickedCB()
    {
        bPassShowWin = false;
        Run(WaitFreeCollectClicked());
    }

    private IEnumerator<Wait> WaitShowFreeStart()
    {
        Screen.freeGameTransition.Play();
        Sounds.Play(Sound.FGTransition);
        yield return Seconds(1.5f);
        Screen.ShowSelectionView(false, 0);
        PutUpFree();
        yield return Wait.While(() => Screen.freeGameTransition.Node.Active);
        SetButton(SpinBtnState.Disable);
        bPassWaitFreeStart = true;
    }

    private void PutUpFree()
    {
        g012gm.IsInFreeGame = true;
        Screen.SwiftBG(G012_MainUICtrl.GameType.freeGame);
        Bar.SetFreePanelOpen(Rounds.CurrRound, Rounds.MaxRound, g012gm.RoundBet);
    }

    /// <summary>Further games are announced and count from then on.</summary>
    private new IEnumerator<Wait> AddFreeSpins()
    {
        ClearWins();
        Wins.showWinFace = Data.TriggerOf(Gs.EnumGameType.GameFree)?.HitWinTable;
        Wins.ScatterEnterShow();
        Play(SlotCommonAudioSource.SE_Slot_Alarm);
        Sounds.Silence(G012_SoundSystem.Music.FreeGame);
        yield return Seconds(1.5f);
        Wins.WinSymbolInit();
        Screen.ShowFGExtraBoard(true, Rounds.ExtraRound);
        Sounds.Play(Sound.FGAddTimes);
        yield return Seconds(3);
        FoldExtraRounds();
        Bar.SetFreeGameTimes(Rounds.CurrRound, Rounds.MaxRound);
        Screen.ShowFGExtraBoard(false, 0);
        yield return Seconds(BoardCloses);
    }

    private IEnumerator<Wait> WaitFreeCollectClicked()
    {
        Screen.ShowFGCollectionBoard(false, 0);
        yield return Seconds(BoardCloses);
        Screen.freeGameTransition.Play();
        Sounds.Play(Sound.FGTransition);
        yield return Seconds(1.5f);
        Screen.SwiftBG(G012_MainUICtrl.GameType.baseGame);
        Bar.SetFreePanelClose();
        yield return Wait.While(() => Screen.freeGameTransition.Node.Active);
        Wins.WinSymbolInit();
        g012gm.bShowTotalWin = true;
        bPassShowWin = true;
    }
}
