using static Kavora.Client.SoundSystemCommon_Slot;
using Music = Kavora.Games.G005.G005_SoundSystem.Music;
using Sound = Kavora.Games.G005.G005_SoundSystem.Sound;

namespace Kavora.Games.G005;

/// <summary>Free spins of the map: a tiger covers the middle reel, is wild and multiplies. They can come in the middle of a free game.</summary>
public sealed class G005_SuperFreeGame : SuperFreeLoop
{
    private const int Faces = 7;

    [Scene] public G005_SuperFgWildCtrl superFgWildCtrl = null!;

    public G005_GameManager g005gm;

    public G005_SuperFreeGame(Node node, G005_GameManager hub)
        : base(node)
    {
        g005gm = hub;
    }

    public static G005_SuperFreeGame Instance => SceneSingleton<G005_SuperFreeGame>.Instance;

    protected override G005_GameManager Hub => g005gm;

    protected override void OnCreated() => SceneSingleton<G005_SuperFreeGame>.Enter(this);

    protected override void OnFirstFrame() => superFgWildCtrl.GroupHide();

    protected override IEnumerator<Wait> Intro()
    {
        yield return Wait.For(Hub.mapManager.ShowMapPoint(Prepare));
        yield return .5f;
        Hub.soundSystem.Keep(Music.G005_BGM_FreeGames);
        yield return Wait.For(Hub.panelManager.ShowSFG_Start());
    }

    protected override void Restore()
    {
        Prepare();
        if (Data.currentGameType == Kind)
        {
            Hub.reelMgr.SetFaces(Rounds.ReelScreenTable);
        }
    }

    protected override IEnumerator<Wait> PayOut()
    {
        yield return 1;
    }

    protected override IEnumerator<Wait> Collect()
    {
        yield return Wait.For(Hub.panelManager.ShowSFG_Collect(Data.decTotalWinNum));
        yield return Darken(0, 1);
        LeaveLook();
        yield return Darken(1, 0);
        Hub.spDark.Enabled = false;
    }

    protected override void SpinOffered() => g005gm.soundSystem.Keep(Music.G005_BGM_FreeGames);

    protected override void SpinBegins()
    {
        base.SpinBegins();
        Bar.SetFreeGameTimes(Rounds.CurrRound + 1, Rounds.MaxRound);
    }

    protected override void SpinTaken() => superFgWildCtrl.GroupEnd();

    protected override IEnumerator<Wait> ShowResult()
    {
        superFgWildCtrl.GroupStart();
        g005gm.soundSystem.Play(Sound.G005_SE_FreeGamesCutscene);
        yield return superFgWildCtrl.listSFGTigerAniClip[0].Seconds;
        ShowWinSymbols();
    }

    /// <summary>Puts up the look of the feature, its reels and the bet that it is played with.</summary>
    private void Prepare()
    {
        g005gm.spRenderBG.Picture = g005gm.spriteStore.listBG[1];
        g005gm.ShowTigerGroup(false);
        TakeReels();
        g005gm.reelMgr.m_vecReel.ForEach(reel => reel.SetReelFaceInit([.. Enumerable.Range(0, Faces).Select(_ => new Gs.ReelSymbol { Id = Filler() })]));

        SetBet(g005gm.gameData.MapBet);
        Bar.SetFreePanelOpen(Rounds.CurrRound, Rounds.MaxRound, g005gm.gameData.MapBet);
        Bar.NameCount("slot_super_free_games");
        Bar.SetAverageBet(g005gm.gameData.MapBet);
        superFgWildCtrl.GroupShow();
        ShowMiddleReel(false);
    }

    private int Filler() => World.Random.Range(G005_SlotMainGame.CoinKinds.FirstFiller, G005_SlotMainGame.CoinKinds.AfterFiller);

    private void SetBet(decimal bet)
    {
        if (g005gm.gameJpManager.Exists())
        {
            g005gm.gameJpManager.SetCurrentBet(bet);
        }
    }

    private void ShowMiddleReel(bool isSeen) => g005gm.reelMgr.m_vecReel[WildReel].m_vecReelFace.ForEach(face => face.Node.Active = isSeen);

    protected override void ReelWaitStopCB(int reel)
    {
        var reels = g005gm.reelMgr;
        if (reel == reels.Count - 1 || !bStopClicked && reel < reels.iStopFinishReel)
        {
            g005gm.soundSystemCommon_Slot.Play(SlotCommonAudioSource.SE_Slot_ReelStop);
        }
    }

    private void LeaveLook()
    {
        if (Data.nextGameType != Gs.EnumGameType.GameFree)
        {
            g005gm.soundSystem.StepBack(Music.G005_BGM_FreeGames);
        }

        g005gm.ShowTigerGroup(true);
        g005gm.winSymbolAniSystem.WinSymbolInit();
        bool isInFreeGame = Rounds.CurrRound != 0;
        Hub.reelMgr.SetFaces(isInFreeGame ? Rounds.ReelScreenTable : Data.bgScreenTable);
        if (isInFreeGame)
        {
            Hub.freeGame.FreeRecoverUiSet();
        }
        else
        {
            Bar.SetFreePanelClose();
            g005gm.spRenderBG.Picture = g005gm.spriteStore.listBG[0];
        }

        SetBet(g005gm.RoundBet);
        superFgWildCtrl.GroupHide();
        ShowMiddleReel(true);
    }

    private Wait Darken(float from, float to)
    {
        g005gm.spDark.Enabled = true;
        g005gm.ecaDark.SetInformationWithCallback(0, .3f, from, to, true, false, null);
        return Wait.While(() => g005gm.ecaDark.Enabled);
    }
}
