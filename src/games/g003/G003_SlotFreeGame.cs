using static Kavora.Games.G003.G003_PanelManager;
using static Kavora.Games.G003.G003_SoundSystem;

namespace Kavora.Games.G003;

/// <summary>The steps round free games and super free games; their spins run through the main game's states.</summary>
public sealed class G003_SlotFreeGame(G003_GameManager hub, G003_SlotMainGame game)
{
    private G003_PanelManager Panels => hub.panelManager;

    public IEnumerator<Wait> ShowFreeStart()
    {
        hub.soundSys.Keep(Music.G003_BGM_FreeGames);
        var panel = hub.bHaveSuperFreeGame ? TYPE.SUPER_BONUS_START : TYPE.FREE_GAME_START;
        if (hub.gameData.extraInfo.Sfg is { } sfg)
        {
            Panels.GetPanelCtrl(panel).Caption("g003_super_won", sfg.SfgMul);
        }

        yield return Wait.For(Panels.ShowPanel(panel, hub.Rounds.MaxRound));
        yield return Wait.For(hub.backgroundMgr.EffectTransFree(() =>
        {
            hub.winSymbolAniSystem.WinSymbolInit();
            FreeRecoverUiSet();
        }));
        yield return GameWait.Seconds(.5f);
        game.bPassWaitFreeStart = true;
    }

    public IEnumerator<Wait> ShowFreeExtra()
    {
        hub.soundSys.Stop(Music.G003_BGM_FreeGames);
        return Panels.ShowPanel(TYPE.FREE_GAME_ADDITION, hub.Rounds.ExtraRound);
    }

    public IEnumerator<Wait> ShowFreeCollect()
    {
        hub.soundSys.Stop(Music.G003_BGM_FreeGames);
        yield return Wait.For(Panels.ShowPanel(hub.bHaveSuperFreeGame ? TYPE.SUPER_BONUS_COLLECT : TYPE.FREE_GAME_COLLECT, hub.gameData.decTotalWinNum));
        hub.bInFreeGame = false;
        hub.barBottomGame.SetFreePanelClose();
        hub.backgroundMgr.ChangeBG(G003_BackgroundManager.TYPE.NORMAL);
        hub.superBonusCtrl.Node.Active = true;
        hub.superBonusCtrl.ShowIcon(hub.gameData.extraInfo.Progress?.Current ?? 0);
        hub.winSymbolAniSystem.WinSymbolInit();
        hub.reelMgr.SetFaces(hub.gameData.bgScreenTable);
        hub.SetJpBet(hub.RoundBet);
        yield return GameWait.Seconds(1);
        hub.bFreeCollectedCanShowWin = true;
    }

    /// <summary>Puts the look of the free games up. Super free games show their own bet and leave the selected one alone.</summary>
    public void FreeRecoverUiSet()
    {
        hub.bInFreeGame = true;
        hub.bFreeCollectedCanShowWin = false;
        hub.superBonusCtrl.Node.Active = false;
        hub.backgroundMgr.ChangeBG(hub.bHaveSuperFreeGame ? G003_BackgroundManager.TYPE.SUPER_FREE_GAME : G003_BackgroundManager.TYPE.FREE_GAME);
        hub.barBottomGame.SetFreePanelOpen(hub.Rounds.CurrRound, hub.Rounds.MaxRound, hub.FeatureBet);
        hub.SetJpBet(hub.FeatureBet * (hub.gameData.extraInfo.Sfg?.SfgMul ?? 1));
    }
}
