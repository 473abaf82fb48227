using Sound = Kavora.Games.G027.G027_SoundSystem.Sound;

namespace Kavora.Games.G027;

/// <summary>
/// The free games of the map's houses, on reels of their own: the middle one is wild and multiplies. They are played with the average bet and
/// can come before a lock-up game or in the middle of it.
/// </summary>
public sealed partial class G027_SuperFreeGame(Node node, G027_GameManager hub, G027_SuperFreeGameWildControl wild) : MapFreeGame(node)
{
    public const int MID_WILD_REEL_ID = WildReel;

    private const int FirstFiller = 6;
    private const int AfterFiller = 16;

    public override AudioSourceCtrl Music => hub.soundSystem.Entry(G027_SoundSystem.Music.G027_BGM_SuperFreeGames);

    protected override G027_GameManager Hub => hub;

    protected override G027_GameData Data => hub.gameData;

    protected override SlotWinSymbols OwnWins => hub.winSymbolAniSystemSFG;

    private IReelRow Reels => hub.reelMgrSFG;

    /// <summary>The total of a lock-up game that is over follows at once.</summary>
    protected override Exit Exit => hub.bInLockupGame && Data.nextGameType == Gs.EnumGameType.GameBase ? Exit.CheckState : Exit.ShowTotal;

    /// <summary>The hub counts the lock-up games.</summary>
    protected override Gs.CommonFreeGameInfo FreeCount => Data.SuperCount;

    protected override string Title => "g027_super";

    protected override AskingBoard TotalBoard => hub.panelManager.objSuperFreeGameCollect;

    public override void Count(uint played)
    {
        base.Count(played);
        hub.uiManager.Counter.UpdateFreeGameCount(played, FreeCount.MaxRound);
    }

    protected override IEnumerator<Wait> ShowFreeStart()
    {
        yield return Wait.For(hub.mapManager.ShowMapPoint());
        yield return .5f;
        yield return Wait.For(hub.panelManager.ShowSuperFreeGameStart(((IRoad)Data).NewPoint));
    }

    /// <summary>The tune of the games begins as soon as the gate is open.</summary>
    protected override IEnumerator<Wait> BeforeFirstSpin()
    {
        Game.PlayMusic();
        return base.BeforeFirstSpin();
    }

    /// <summary>Before the first spin the reels show any symbols but eggs and wilds.</summary>
    protected override void EnterStage()
    {
        base.EnterStage();
        Loop.TakeReels(Reels, ReelWaitStopCB);
        if (FreeCount.CurrRound == 0)
        {
            hub.reelMgrSFG.m_vecReel.ForEach(reel => reel.SetReelFaceInit([.. reel.m_vecReelFace.Select(_ => Filler())]));
        }
        else
        {
            Reels.SetFaces(GoesOn ? Data.currentScreenInitTable : FreeCount.ReelScreenTable);
        }

        hub.uiManager.SetGameUI(GameType);
        Count(FreeCount.CurrRound);
        hub.panelManager.ResetBgJP();
        wild.InitWild();
        hub.winSymbolAniSystemSFG.WinSymbolInit();
    }

    /// <summary>The lock-up game in which these games were won goes on.</summary>
    protected override void LeaveStage()
    {
        base.LeaveStage();
        if (Data.FreeCount.CurrRound > 0)
        {
            hub.lockupGame.ReturnToStage();
            return;
        }

        hub.uiManager.SetGameUI(Gs.EnumGameType.GameBase);
        hub.panelManager.ResetBgJP();
    }

    /// <summary>The wild reel lands with the one before it.</summary>
    protected override IStopTiming MakeStopTiming() =>
        Loop.StopTimingOf(Reels, moreWraps: reel => reel == MID_WILD_REEL_ID ? -Reels.m_iRestStopTimes : 0);

    private void ReelWaitStopCB(int reel)
    {
        if (reel != MID_WILD_REEL_ID)
        {
            hub.LandingSound.Plain();
        }
    }

    protected override void ReelsTurn() => wild.ShowWildWordDisappear();

    protected override IEnumerator<Wait> ShowResult()
    {
        hub.soundSystem.Play(Sound.G027_G017_SE_RevealWILD);
        wild.ShowWildWordAppear(Data.extraInfo.SfgWildOdds);
        yield return 1.2f;
        ShowWinSymbols();
    }

    protected override IEnumerator<Wait> PayOut()
    {
        yield return .3f;
        hub.uiManager.Counter.ShowCompleted();
        yield return Wait.For(base.PayOut());
    }

    protected override void HandBack()
    {
        hub.bInSuperFreeGameCollect = true;
        base.HandBack();
    }

    private Gs.ReelSymbol Filler() => new() { Id = World.Random.Range(FirstFiller, AfterFiller) };
}
