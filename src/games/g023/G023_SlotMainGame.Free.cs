/*
 * Leads into the free games, adds spins to them and leads back to the base game. StartFree shows
 * the gates and sets the state to WaitShowFreeStart; WaitFreeStart brings the board and the
 * transition, and raises bPassWaitFreeStart only when both are over. WaitFreeCollect shows the
 * total and changes the scene back.
 */
using static Kavora.Client.SlotStateBase;

namespace Kavora.Games.G023;

/// <summary>The steps round the free games; their spins run through the main game's states.</summary>
public sealed partial class G023_SlotMainGame
{
    protected override IEnumerator<Wait> StartFree()
    {
        yield return Wait.For(ShowGates(3.5f));
        slotStateBase.m_slotState = SlotGameState.WaitShowFreeStart;
    }

    protected override IEnumerator<Wait> AddFreeSpins()
    {
        yield return Wait.For(ShowGates(3));
        yield return Wait.For(Hub.panelManager.ShowFreeGameExtra(Rounds.ExtraRound));
        // The board above needs ExtraRound before it is folded; the bar reads MaxRound afterwards.
        FoldExtraRounds();
        Bar.SetFreeGameTimes(Rounds.CurrRound, Rounds.MaxRound);
        Sounds.FadeIn(Hub.Music);
    }

    private IEnumerator<Wait> ShowGates(float seconds)
    {
        ClearWins();
        yield return MusicFades();
        Wins.ShowFreeGameSymbolAni();
        yield return Seconds(seconds);
    }

    private IEnumerator<Wait> WaitFreeStart()
    {
        Hub.Music.Stop();
        // Stays false until WaitFreeCollect has finished its transition.
        Hub.bFreeCollectedCanShowWin = false;
        yield return Wait.For(Hub.panelManager.ShowFreeGameStart(Rounds.MaxRound));
        yield return Wait.For(Hub.uiManager.ShowFreeGameTransition(() => Hub.uiManager.SetGameUI(Gs.EnumGameType.GameFree)));
        bPassWaitFreeStart = true;
    }

    private IEnumerator<Wait> WaitFreeCollect()
    {
        Hub.Music.Stop();
        yield return Wait.For(Hub.panelManager.ShowFreeGameCollect(Data.decTotalWinNum));
        // The callback runs while the screen is covered, so the player doesn't see the reels
        // change.
        yield return Wait.For(Hub.uiManager.ShowFreeGameTransition(() =>
        {
            Hub.uiManager.SetGameUI(Gs.EnumGameType.GameBase);
            Hub.iFastJpResult = 0;
            SetReelFace(false);
        }));
        Hub.bFreeCollectedCanShowWin = true;
    }
}
