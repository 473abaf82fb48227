/*
 * Steers the main game through free games, mega games and super games by setting the slot state
 * and a few pass flags. The callbacks start coroutines that show a board, play a passage and then
 * raise the flag that lets the state go on. PutUpFree and PutUpBase change the screen while a
 * passage covers it. CheckStateFreeGame handles both a first win and more games won on the way,
 * and RecoverFree picks up an interrupted round.
 */
using static Kavora.Client.SoundSystemCommon_Slot;
using static Kavora.Client.SlotStateBase;

namespace Kavora.Games.G039;

/// <summary>Free games, mega games and super games run through the states of the main game.</summary>
public sealed partial class G039_SlotMainGame
{
    private const float PARAM_SHOW_WHOLE_SYMBOL = 3.5f;

    /// <summary>
    /// Lowered when collecting starts and raised after the passage back, so
    /// PassWaitFreeCollectClickedCB answers false until the base screen is up again.
    /// </summary>
    private bool bPassWaitFreeCollectClicked;

    private G039_PanelManager Panels => Hub.panelManager;

    public override void WaitShowFreeStartCB() => Run(WaitFreeStart());

    public override void WaitFreeStartCB()
    {
        Sounds.Keep(Music);
        base.WaitFreeStartCB();
    }

    public override void WaitFreeFinishCB() => Run(WaitFreeCollect());

    public override bool PassWaitFreeCollectClickedCB() => bPassWaitFreeCollectClicked;

    public override void WaitFreeCollectClickedCB() => Hub.bShowTotalWin = bPassShowWin = true;

    private IEnumerator<Wait> CheckStateFreeGame()
    {
        if (!Hub.bInFreeGame)
        {
            // A first win only shows its scatters here and hands over to WaitShowFreeStart, which
            // brings the start board.
            yield return Wait.For(ShowScatters(Gs.EnumGameType.GameBase));
            slotStateBase.m_slotState = SlotGameState.WaitShowFreeStart;
            yield break;
        }

        if (Rounds.ExtraRound != 0)
        {
            yield return Wait.For(ShowScatters(Rounds.CurrGame));
            // The board reads ExtraRound, so it has to come before the rounds are folded; the bar
            // then takes the counts as they are after folding.
            yield return Wait.For(Panels.ShowFreeGameExtra());
            FoldExtraRounds();
            Bar.SetFreeGameTimes(Rounds.CurrRound, Rounds.MaxRound);
        }

        GoOnToFreeSpin();
    }

    private IEnumerator<Wait> ShowScatters(Gs.EnumGameType wonIn)
    {
        yield return Wait.For(EndWins());
        yield return MusicFades();
        Music.Stop();
        Play(SlotCommonAudioSource.SE_Slot_Alarm);
        Hub.mapManager.AdvanceMapState();
        var hits = Data.lastHitGameRec?.GetValueOrDefault((int)wonIn)?.ScreenHit.List ?? [];
        // No record gives an empty list, and no matching hit passes null on.
        Wins.ShowFreeGameWholeSymbol(hits.FirstOrDefault(hit => hit.HitSlot.Base.GameType == Rounds.CurrGame)?.HitSlot.WinTable);
        yield return Seconds(PARAM_SHOW_WHOLE_SYMBOL);
    }

    private IEnumerator<Wait> WaitFreeStart()
    {
        yield return Wait.For(Panels.ShowFreeGameStart());
        yield return Wait.For(Panels.ShowTransitions(Rounds.CurrGame, PutUpFree));
        bPassWaitFreeStart = true;
    }

    private IEnumerator<Wait> WaitFreeCollect()
    {
        // Kept from before the waits, so the passage back has the look of the games just played
        // even if CurrGame changes meanwhile.
        var game = Rounds.CurrGame;
        bPassWaitFreeCollectClicked = false;
        SetButton(SpinBtnState.Disable);
        Music.Stop();
        yield return Wait.For(Panels.ShowFreeGameCollect(Data.decTotalWinNum));
        yield return Wait.For(Panels.ShowTransitions(game, PutUpBase));
        bPassWaitFreeCollectClicked = true;
    }

    private void RecoverFree()
    {
        if (Data.nextGameType == Gs.EnumGameType.GameBase)
        {
            // With the base game next there is no free spin to go on to, so recovery leads
            // straight to the finish.
            slotStateBase.m_slotState = SlotGameState.WaitFreeFinish;
            return;
        }

        FoldExtraRounds();
        Bar.SetFreeGameTimes(Rounds.CurrRound, Rounds.MaxRound);
        GoOnToFreeSpin();
    }

    /// <summary>Mega games and super games have a card and a bet of their own.</summary>
    private void PutUpFree()
    {
        Hub.bInFreeGame = true;
        Panels.SetGameUI(Rounds.CurrGame);
        Wins.WinSymbolInit();
        Bar.SetFreePanelOpen(Rounds.CurrRound, Rounds.MaxRound, Hub.RoundBet);
        if (Rounds.CurrGame != Gs.EnumGameType.GameFree)
        {
            Bar.m_goFreeGameTotalBetPanel.Active = false;
            Bingo.UpdateBingoState(G039_BingoManager.SharedCard);
        }
    }

    private void PutUpBase()
    {
        Hub.bInFreeGame = false;
        Panels.SetGameUI(Gs.EnumGameType.GameBase);
        Wins.WinSymbolInit();
        Bar.SetFreePanelClose();
        Hub.reels.SetReelFace(Data.bgScreenTable);
        FollowBet();
    }
}
