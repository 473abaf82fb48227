using static Kavora.Games.G027.G027_GameManager;
using Sound = Kavora.Games.G027.G027_SoundSystem.Sound;

namespace Kavora.Games.G027;

/// <summary>
/// The free games of the map's houses, on reels of their own: the middle one is wild and multiplies. They are played with the average bet and
/// can come before a lock-up game or in the middle of it.
/// </summary>
public sealed class G027_SuperFreeGame(Node node, G027_GameManager hub, G027_SuperFreeGameWildControl wild) : SuperFreeLoop(node)
{
    public const int MID_WILD_REEL_ID = WildReel;

    private const int FirstFiller = 6;
    private const int AfterFiller = 16;

    public static G027_SuperFreeGame Instance => SceneSingleton<G027_SuperFreeGame>.Instance;

    public G027_SuperFreeGameWildControl wildControl => wild;

    protected override G027_GameManager Hub => hub;

    protected override G027_GameData Data => hub.gameData;

    protected override IReelRow Reels => hub.reelMgrSFG;

    /// <summary>The total of a lock-up game that is over follows at once.</summary>
    protected override Exit Exit => hub.bInLockupGame && Data.nextGameType == Gs.EnumGameType.GameBase ? Exit.CheckState : Exit.ShowTotal;

    private AudioSourceCtrl Music => hub.soundSystem.Entry(G027_SoundSystem.Music.G027_BGM_SuperFreeGames);

    private uint Played => Data.extraInfo.FgCommonInfo?.CurrRound ?? 0;

    protected override void OnCreated() => SceneSingleton<G027_SuperFreeGame>.Enter(this);

    protected override IEnumerator<Wait> Intro()
    {
        yield return Wait.For(hub.mapManager.ShowMapPoint());
        yield return .5f;
        yield return Wait.For(hub.panelManager.ShowSuperFreeGameStart(((IRoad)Data).NewPoint));
        yield return Wait.For(hub.gameTransition.ShowGameTransition(isSFG: true, PutUp));
        hub.soundSystem.Keep(Music);
        yield return .5f;
    }

    protected override void Restore()
    {
        PutUp();
        Reels.SetFaces(GoesOn ? Data.currentScreenInitTable : Data.extraInfo.FgCommonInfo?.ReelScreenTable);
        hub.soundSystem.Keep(Music);
    }

    /// <summary>The wild reel lands with the one before it.</summary>
    protected override IStopTiming MakeLanding() => new ReelStopTiming(Reels)
    {
        HasResult = HasResult,
        CanStop = Bar.OfferStop,
        MoreWraps = reel => reel == MID_WILD_REEL_ID ? -Reels.m_iRestStopTimes : 0,
    };

    protected override void ReelWaitStopCB(int reel)
    {
        if (reel != MID_WILD_REEL_ID)
        {
            hub.Landing.Plain();
        }
    }

    protected override void SpinOffered() => hub.soundSystem.Keep(Music);

    protected override void SpinBegins()
    {
        hub.winSymbolAniSystemSFG.WinSymbolInit();
        Bar.SetFreeGameTimes(Played + 1, SFG_MAXROUND);
        hub.uiManager.Counter.UpdateFreeGameCount(Played + 1, SFG_MAXROUND);
    }

    protected override void SpinTaken() => wild.ShowWildWordDisappear();

    protected override IEnumerator<Wait> ShowResult()
    {
        hub.soundSystem.Play(Sound.G027_G017_SE_RevealWILD);
        wild.ShowWildWordAppear(Data.extraInfo.SfgWildOdds);
        yield return 1.2f;
        if (Data.decWinNum > 0 && Data.vecWinFacePos.Count > 0)
        {
            hub.winSymbolAniSystemSFG.ShowWinSymbol();
        }
    }

    protected override IEnumerator<Wait> PayOut()
    {
        yield return .3f;
        hub.uiManager.Counter.ShowCompleted();
        yield return 1;
    }

    protected override IEnumerator<Wait> Collect()
    {
        hub.soundSystem.StepBack(Music);
        yield return Wait.For(hub.panelManager.objSuperFreeGameCollect.Collect(Data.decTotalWinNum));
        yield return Wait.For(hub.gameTransition.ShowGameTransition(isSFG: true, PutAway));
        yield return 1;
    }

    protected override void HandBack()
    {
        hub.bInSuperFreeGameCollect = true;
        hub.slotMainGame.CheckSFG_BIGWin();
        base.HandBack();
    }

    /// <summary>Puts up the reels, with any symbols but eggs and wilds, and the bet that they are played with.</summary>
    private void PutUp()
    {
        TakeReels();
        hub.reelMgrSFG.m_vecReel.ForEach(reel => reel.SetReelFaceInit([.. reel.m_vecReelFace.Select(_ => Filler())]));
        Bar.SetFreePanelOpen(Played, SFG_MAXROUND, hub.RoundBet);
        Bar.NameCount("g027_super");
        Bar.SetAverageBet(hub.AverageBet);
        hub.uiManager.SetGameUI(Kind);
        hub.uiManager.Counter.UpdateFreeGameCount(Played, SFG_MAXROUND);
        hub.panelManager.ResetBgJP(hub.AverageBet);
        wild.InitWild();
        ClearWins();
    }

    private Gs.ReelSymbol Filler() => new() { Id = World.Random.Range(FirstFiller, AfterFiller) };

    private void PutAway()
    {
        ClearWins();
        if (Data.LockUpRounds.CurrRound > 0)
        {
            hub.lockupGame.FreeRecoverUiSet();
            return;
        }

        Bar.SetFreePanelClose();
        hub.uiManager.SetGameUI(Gs.EnumGameType.GameBase);
        hub.panelManager.ResetBgJP(hub.RoundBet);
    }

    private void ClearWins()
    {
        hub.winSymbolAniSystem.WinSymbolInit();
        hub.winSymbolAniSystemSFG.WinSymbolInit();
    }
}
