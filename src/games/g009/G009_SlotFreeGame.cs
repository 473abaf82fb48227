namespace Kavora.Games.G009;

/// <summary>The free games; their first board tells how many wilds were added to the reels.</summary>
public sealed class G009_SlotFreeGame(Node node, G009_PanelManager panels)
    : FreeGame(node, panels.m_FreeGameStartUI, panels.m_FreeExtraUI, panels.m_FreeGameCollectUI)
{
    /// <summary>Seconds between the board with the total and the passage.</summary>
    private const float AfterTotal = .3f;

    public override AudioSourceCtrl Music => Hub.soundSystem.Entry(G009_SoundSystem.Music.G009_BGM_FreeGames);

    protected override G009_GameManager Hub => (G009_GameManager)base.Hub;

    protected override bool IsSpinPressHeard => false;

    /// <summary>Each game begins by itself; only who has come back can hurry them.</summary>
    protected override bool TakesPress => HasReturned;

    protected override IEnumerator<Wait> ShowFreeStart()
    {
        panels.SetWildNumber(Hub.gameData.extraInfo.FgExtraInfo?.ExtraWild ?? 0);
        return base.ShowFreeStart();
    }

    /// <summary>Tells of more free games. The tune begins anew with the next one, which does not wait until the board has gone.</summary>
    public override IEnumerator<Wait> ShowFreeExtra()
    {
        Music.Stop();
        return MoreBoard!.Ask(FreeCount.ExtraRound, untilGone: false);
    }

    protected override IEnumerator<Wait> ShowFreeWin(decimal win)
    {
        yield return Wait.For(base.ShowFreeWin(win));
        yield return AfterTotal;
    }

    protected override void EnterStage()
    {
        base.EnterStage();
        Hub.mainUICtrl.SwitchBG(G009_UICtrl.GameType.FREE_GAME);
    }

    protected override void LeaveStage()
    {
        base.LeaveStage();
        Hub.mainUICtrl.SwitchBG(G009_UICtrl.GameType.BASE_GAME);
    }
}
