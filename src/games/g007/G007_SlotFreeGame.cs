namespace Kavora.Games.G007;

/// <summary>The free games, in which bubbles burst. A sign counts them where the meter is otherwise.</summary>
public sealed class G007_SlotFreeGame(Node node, G007_GameManager hub, SpinsLeftSign sign)
    : FreeGame(node, hub.panelManager.FreeStart, hub.panelManager.FreeExtra, hub.panelManager.FreeCollect)
{
    public override AudioSourceCtrl Music => hub.soundSystem.Entry(G007_SoundSystem.BG.G007_BGM_FreeGames);

    /// <summary>The music of the free games outlasts the last game by a second, and ends when the board opens.</summary>
    protected override bool MusicPlaysUnderTotal => true;

    public override void Count(uint played) => sign.Show((long)FreeCount.MaxRound - played);

    /// <summary>The next game does not wait until the board has gone.</summary>
    public override IEnumerator<Wait> ShowFreeExtra() => hub.panelManager.FreeExtra.Ask(FreeCount.ExtraRound, untilGone: false);

    /// <summary>The board goes while the games come.</summary>
    protected override IEnumerator<Wait> ShowFreeStart() => StartBoard.Ask(FreeCount.MaxRound, untilGone: false);

    protected override IEnumerator<Wait> BeforeFirstSpin() => GameWait.Nothing();

    protected override IEnumerator<Wait> ShowFreeWin(decimal win)
    {
        sign.ShowCompleted();

        // A player who comes back to the total has heard its tune.
        if (hub.gameNetworkBase is { bReceiveSpinResponse: true } or { bReceiveCollectResponse: true })
        {
            hub.soundSystem.Play(G007_SoundSystem.SE.G007_LSE_FreeGamesResult);
        }

        yield return 1;
        Music.Stop();
        yield return Wait.For(TotalBoard.Collect(win, untilGone: false));
    }

    protected override void EnterStage()
    {
        hub.ShowSpinsLeft(true);
        Count(FreeCount.CurrRound);
    }

    protected override void TakeBar() => Bar.SetFreePanelClose();

    protected override void LeaveStage()
    {
        base.LeaveStage();
        hub.ShowSpinsLeft(false);
    }
}
