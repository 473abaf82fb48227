using static Kavora.Client.SoundSystemCommon_Slot;
using Music = Kavora.Games.G001.G001_SoundSystem.Music;

namespace Kavora.Games.G001;

/// <summary>Look and panels of the free game; its spins run through the main game's states.</summary>
public sealed partial class G001_SlotFreeGame(Node node) : FreeStatesGame(node)
{
    [Scene] public Node goFreeShowEachPigWin = null!;
    [Scene] public Label txtFreeShowEachPigWinNum = null!;

    public static G001_SlotFreeGame Instance => Only<G001_SlotFreeGame>.Instance;

    /// <summary>The announcement of further free spins is over.</summary>
    public bool bShowExtraGamesFinish { get; set; }

    protected override G001_GameManager Hub => G001_GameManager.Instance;

    protected override G001_SlotMainGame Game => G001_SlotMainGame.Instance;

    private string EachPigWin => GameTool.CheckNumberShow(ServerNumber.Decimal(Hub.gameData.extraInfo.FgExtraInfo.EachPigCoins), 1000, "N0", 0, true);

    public void ShowFreeStart() => Hub.panelManager.ShowFreeStart();

    public void Btn_FreeStart() => Run(StartFree());

    public void ShowFreeExtra()
    {
        Hub.soundSystemCommon_Slot.Play(SlotCommonAudioSource.SE_Slot_Alarm);
        Hub.soundSys.Silence(Music.BGM_Pelloran_FreeGames);
        bShowExtraGamesFinish = false;
        Run(WaitForExtra());
    }

    public void ShowFreeWin(decimal win)
    {
        Hub.soundSys.Stop(Music.BGM_Pelloran_FreeGames);
        Hub.panelManager.FreeCollect.ShowWin(win);
    }

    public void Btn_FreeCollect() => Run(EndFree());

    /// <summary>Puts the look of the free game up at once.</summary>
    public override void FreeRecoverUiSet()
    {
        Hub.bInFreeGame = true;
        Hub.bFreeCollectedCanShowWin = false;
        Game.bPassWaitFreeStart = true;
        PutLookUp();
    }

    protected override void OnCreated()
    {
        Only<G001_SlotFreeGame>.Enter(this);
        goFreeShowEachPigWin.Active = false;
    }

    protected override void ShowTotal() => ShowFreeWin(Hub.gameData.decTotalWinNum);

    private void PutLookUp()
    {
        Hub.spRenderBG.Picture = Hub.spriteStore.vecSpBG[G001_SpriteStore.VEC_SP_BG_FREE_ID];
        txtFreeShowEachPigWinNum.Text = EachPigWin;
        goFreeShowEachPigWin.Active = true;
        Hub.coinCollectBar.Node.Active = false;
        Hub.barBottomGame.SetFreePanelOpen(Rounds.CurrRound, Rounds.MaxRound, Hub.RoundBet);
    }

    /// <summary>A pig runs across; behind it the screen changes.</summary>
    private IEnumerator<Wait> StartFree()
    {
        yield return Hub.panelManager.FreeStart.Close();
        Hub.pigTrans.ShowPigTrans();
        yield return Wait.Until(() => Hub.pigTrans.bCanChang);
        PutLookUp();
        Hub.winSymbolAniSystem.WinSymbolInit();
        Hub.etWaitTimer.SetInformation(.5f, true, false);
        yield return Wait.While(() => Hub.etWaitTimer.Enabled);
        Game.bPassWaitFreeStart = true;
        Hub.bInFreeGame = true;
        Hub.bFreeCollectedCanShowWin = false;
    }

    private IEnumerator<Wait> WaitForExtra()
    {
        yield return Wait.For(Hub.panelManager.FreeExtra.Ask(Rounds.ExtraRound));
        bShowExtraGamesFinish = true;
    }

    private IEnumerator<Wait> EndFree()
    {
        yield return Wait.For(Hub.panelManager.FreeCollect.Collect());
        Hub.pigTrans.ShowPigTrans();
        yield return Wait.Until(() => Hub.pigTrans.bCanChang);
        Hub.barBottomGame.SetFreePanelClose();
        Hub.spRenderBG.Picture = Hub.spriteStore.vecSpBG[G001_SpriteStore.VEC_SP_BG_BASE_ID];
        goFreeShowEachPigWin.Active = false;
        Hub.coinCollectBar.Node.Active = true;
        Hub.bInFreeGame = false;
        Hub.ShowPigsAs(Hub.spriteStore.spPiggyCoin);
        Hub.reelMgr.SetFaces(Hub.gameData.bgScreenTable);
        Hub.winSymbolAniSystem.WinSymbolInit();
        yield return Seconds(1);
        Hub.bFreeCollectedCanShowWin = true;
    }
}
