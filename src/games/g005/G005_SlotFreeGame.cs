using Music = Kavora.Games.G005.G005_SoundSystem.Music;
using Sound = Kavora.Games.G005.G005_SoundSystem.Sound;

namespace Kavora.Games.G005;

/// <summary>Clouds cover the screen while it changes between the base game and the free game.</summary>
public sealed class G005_SlotFreeGame(Node node) : FreeStatesGame(node)
{
    private const float Covers = 1.5f;

    public static G005_SlotFreeGame Instance => Only<G005_SlotFreeGame>.Instance;

    protected override G005_GameManager Hub => G005_GameManager.Instance;

    protected override RoundMainGame Game => G005_SlotMainGame.Instance;

    public void ShowFreeStart() => Run(WaitFreeStart());

    public IEnumerator<Wait> ShowFreeExtra() => Hub.panelManager.FreeExtra.Ask(Rounds.ExtraRound);

    public void ShowFreeWin() => Run(WaitFreeCollect());

    public override void FreeRecoverUiSet()
    {
        Hub.bInFreeGame = true;
        Game.bPassWaitFreeStart = true;
        PutLookUp();
    }

    protected override void ShowTotal() => ShowFreeWin();

    protected override void OnCreated() => Only<G005_SlotFreeGame>.Enter(this);

    private void PutLookUp()
    {
        Hub.spRenderBG.Picture = Hub.spriteStore.listBG[1];
        Hub.barBottomGame.SetFreePanelOpen(Rounds.CurrRound, Rounds.MaxRound, Hub.RoundBet);
    }

    private IEnumerator<Wait> WaitFreeStart()
    {
        yield return Wait.For(Hub.panelManager.FreeStart.Ask(Rounds.MaxRound));
        yield return Cover();
        PutLookUp();
        Hub.winSymbolAniSystem.WinSymbolInit();
        yield return Seconds(1);
        Game.bPassWaitFreeStart = true;
        Hub.bInFreeGame = true;
        Hub.goFreeGameTrans.Active = false;
    }

    private IEnumerator<Wait> WaitFreeCollect()
    {
        Hub.panelManager.ShowFreeCollect();
        yield return Hub.panelManager.FreeCollect.Answer();
        yield return Wait.For(Hub.panelManager.FreeCollect.Collect());
        yield return Cover();
        Hub.barBottomGame.SetFreePanelClose();
        Hub.spRenderBG.Picture = Hub.spriteStore.listBG[0];
        Hub.reelMgr.SetFaces(Hub.gameData.bgScreenTable);
        Hub.winSymbolAniSystem.WinSymbolInit();
        yield return Seconds(1);
        Hub.bInFreeGame = false;
        Hub.soundSystem.Stop(Music.G005_BGM_FreeGames);
        Hub.goFreeGameTrans.Active = false;
    }

    private Wait Cover()
    {
        Hub.goFreeGameTrans.Active = true;
        Hub.soundSystem.Play(Sound.G005_SE_FreeGamesCutscene);
        return Seconds(Covers);
    }
}
