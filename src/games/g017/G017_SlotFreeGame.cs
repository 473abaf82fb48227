namespace Kavora.Games.G017;

/// <summary>The steps round the free games; their spins run through the main game's states.</summary>
public sealed class G017_SlotFreeGame(SlotStage stage, G017_FreeGameLink link, G017_GameManager hub, G017_SlotMainGame game)
{
    private const int Anvil = 6;

    /// <summary>The cells of the coins that have won games, counted reel by reel from the top.</summary>
    public List<int> Links =>
    [
        .. from point in hub.gameData.TriggerOf(hub.Rounds.CurrRound == 0 ? Gs.EnumGameType.GameBase : Gs.EnumGameType.GameFree)?.HitWinTable.Points ?? []
           select point.X * G017_SlotMainGame.VisibleRows + point.Y,
    ];

    public IEnumerator<Wait> ShowFreeStart()
    {
        yield return Wait.For(ShowLinks());
        yield return Wait.For(hub.panelManager.ShowFreeStart(hub.Rounds.MaxRound, link.TotalMoney));
        yield return Wait.For(hub.panelManager.ShowFreeTrans(FreeRecoverUiSet));
        if (link.TotalMoney > 0)
        {
            yield return Wait.For(link.ShowWildsJoin());
        }

        game.bPassWaitFreeStart = true;
    }

    public IEnumerator<Wait> ExtraFreeStart()
    {
        yield return Wait.For(ShowLinks());
        yield return Wait.For(hub.panelManager.ShowExtraFreeStart(hub.Rounds.ExtraRound));
        link.CalculateClose();
    }

    public IEnumerator<Wait> ShowFreeWin()
    {
        hub.ReelMusic.Stop();
        yield return Wait.For(hub.panelManager.ShowFreeCollect(hub.gameData.decTotalWinNum));
        yield return Wait.For(hub.panelManager.ShowFreeTrans(() =>
        {
            ShowStage(isFree: false);
            hub.barBottomGame.SetFreePanelClose();
            game.SetReelFace(false);
        }));
        hub.bFreeCollectedCanShowWin = true;
    }

    public void FreeRecoverUiSet()
    {
        ShowStage(isFree: true);
        link.CalculateClose();
        FreeChange_C1Symbol();
        hub.bFreeCollectedCanShowWin = false;
        hub.barBottomGame.SetFreePanelOpen(hub.Rounds.CurrRound, hub.Rounds.MaxRound, hub.RoundBet);
    }

    private IEnumerator<Wait> ShowLinks()
    {
        var games = hub.gameData.extraInfo.FgExtraInfo?.SymbolExtra ?? [];
        yield return Wait.For(link.FreeGameReelStart(Links, [.. games.Where(count => count > 0)]));
        hub.ReelMusic.Stop();
    }

    /// <summary>The free games have no shields.</summary>
    private void FreeChange_C1Symbol()
    {
        foreach (var reel in hub.reelMgr.m_vecReel)
        {
            for (int face = 0; face < reel.Faces.Count; face++)
            {
                if (reel.Faces[face].m_iReelFaceSymbol == G017_SlotMainGame.Shield)
                {
                    reel.SetSingleFace(face, new Gs.ReelSymbol { Id = Anvil });
                }
            }
        }
    }

    private void ShowStage(bool isFree)
    {
        hub.bInFreeGame = isFree;
        stage.ShowSky(isFree ? "sky-free" : "sky");
        hub.winSymbolAniSystem.WinSymbolInit();
    }
}
