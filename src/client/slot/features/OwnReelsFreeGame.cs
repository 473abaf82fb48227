/*
 * Leads free games with their own reels from the start board to the collected total. Intro asks on
 * the start board and opens the scene behind a cover, while Restore opens it at once for a feature
 * that is taken up again. Each spin then clears the old wins, counts itself on the bar and shows
 * its win, and may announce further games. Collect shows the total and closes the scene behind the
 * cover. Derived classes supply the boards, the music, the cover and the reels.
 */
using static Kavora.Client.SoundSystemCommon_Slot;

namespace Kavora.Client;

/// <summary>Free games on reels of their own, which come and go behind a passage. Further games can be won on the way.</summary>
public abstract class OwnReelsFreeGame(Node node) : SpinCycle(node)
{
    protected abstract AudioSourceCtrl Music { get; }

    protected abstract AskingBoard StartDialog { get; }

    protected abstract AskingBoard ExtraDialog { get; }

    protected abstract AskingBoard CollectDialog { get; }

    protected Gs.CommonFreeGameInfo Rounds => Hub.Rounds;

    /// <summary>Further games are announced, and count from then on.</summary>
    public IEnumerator<Wait> ShowFreeExtra()
    {
        SetButton(SpinBtnState.Disable);
        Hub.Sounds.FadeOut(Music);
        // The alarm waits for the end of the fade, so the two do not overlap.
        yield return Wait.Until(() => Hub.Sounds.efMusicFade.bFinish);
        Play(SlotCommonAudioSource.SE_Slot_Alarm);
        ClearWins();
        CheerScatters();
        yield return 3;
        ExtraDialog.Show(Rounds.ExtraRound);
        yield return 3;
        yield return ExtraDialog.Close();
        // Folded after the board has read ExtraRound and before the bar reads MaxRound, so both
        // show the right figure.
        Game.FoldExtraRounds();
        Bar.SetFreeGameTimes(Rounds.CurrRound, Rounds.MaxRound);
    }

    /// <summary>Hides the screen, and changes the scene meanwhile.</summary>
    protected abstract IEnumerator<Wait> Cover(Action change);

    /// <summary>Shows the reels: with their last screen, or as they stand before the first spin.</summary>
    protected abstract void PutUp(bool hasSpun);

    /// <summary>
    /// Called by Close while the screen is covered.
    /// </summary>
    protected abstract void PutAway();

    protected abstract void ClearWins();

    protected abstract void CheerScatters();

    protected override IEnumerator<Wait> Intro()
    {
        yield return Wait.For(StartDialog.Ask(Rounds.MaxRound));
        yield return Wait.For(Cover(() => Open(hasSpun: false)));
        yield return .5f;
    }

    protected override void Restore()
    {
        // A feature can be interrupted before its further games were announced; they are folded in
        // first, so that Open hands the bar the full count.
        Game.FoldExtraRounds();
        Open(hasSpun: true);
    }

    protected override void SpinOffered() => Hub.Sounds.Keep(Music);

    protected override void SpinBegins()
    {
        ClearWins();
        // The record does not yet include the spin that begins: with 3 of 10 played, the bar shows
        // 4.
        Bar.SetFreeGameTimes(Rounds.CurrRound + 1, Rounds.MaxRound);
    }

    protected override IEnumerator<Wait> ShowWin()
    {
        // Waits before the base step and again after it, so a win started by either side is
        // finished before the feature goes on.
        yield return WinIsShown();
        yield return Wait.For(base.ShowWin());
        yield return WinIsShown();
        // Tested before ExtraRound, so after the last spin nothing more is announced; the button
        // is locked and a second passes.
        if (!GoesOn)
        {
            SetButton(SpinBtnState.Disable);
            yield return 1;
        }
        else if (Rounds.ExtraRound > 0)
        {
            yield return Wait.For(ShowFreeExtra());
        }
    }

    protected override IEnumerator<Wait> Collect()
    {
        Hub.Sounds.StepBack(Music);
        yield return Wait.For(CollectDialog.Collect(Data.decTotalWinNum));
        // Close runs as the change behind the cover, so the player does not see the reels vanish.
        yield return Wait.For(Cover(Close));
        yield return 1;
    }

    private void Open(bool hasSpun)
    {
        // Old win symbols are cleared before the reels are put up, so none carry over from the
        // scene before.
        Hub.winSymbolSystemBase.WinSymbolInit();
        Bar.SetFreePanelOpen(Rounds.CurrRound, Rounds.MaxRound, Hub.RoundBet);
        PutUp(hasSpun);
        Hub.Sounds.Keep(Music);
    }

    private void Close()
    {
        Bar.SetFreePanelClose();
        PutAway();
    }
}
