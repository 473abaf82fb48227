using static Kavora.Client.SoundSystemCommon_Slot;
using static Kavora.Games.G003.G003_SoundSystem;
using Sound = Kavora.Games.G003.G003_SoundSystem.Sound;

namespace Kavora.Games.G003;

/// <summary>The steps round free games and super free games; their spins run through the main game's states.</summary>
public sealed class G003_SlotFreeGame(G003_GameManager hub, G003_SlotMainGame game)
{
    private const float ExtraStays = 3;

    private G003_PanelManager Panels => hub.panelManager;

    public IEnumerator<Wait> ShowFreeStart()
    {
        hub.soundSys.Keep(Music.G003_BGM_FreeGames);
        hub.soundSys.Play(Sound.G003_SE_FreeGamesBoard);
        var panel = hub.bHaveSuperFreeGame ? Panels.SuperBonusStart : Panels.FreeGameStart;
        if (hub.gameData.extraInfo.Sfg is { } sfg)
        {
            panel.Board.Caption.Text = Wording.Of("g003_super_won", FormattableString.Invariant($"{sfg.SfgMul}"));
        }

        yield return Wait.For(panel.ShowCount(hub.Rounds.MaxRound));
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
        hub.soundSystemCommon_Slot.Play(SlotCommonAudioSource.SE_Slot_Alarm);
        hub.soundSys.Stop(Music.G003_BGM_FreeGames);
        return Panels.FreeGameAddition.ShowCount(hub.Rounds.ExtraRound, ExtraStays);
    }

    public IEnumerator<Wait> ShowFreeCollect()
    {
        hub.soundSys.Stop(Music.G003_BGM_FreeGames);
        hub.soundSys.Play(Sound.G003_LSE_FreeGamesResult);
        yield return Wait.For((hub.bHaveSuperFreeGame ? Panels.SuperBonusCollect : Panels.FreeGameCollect).Collect(hub.gameData.decTotalWinNum, 1));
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
