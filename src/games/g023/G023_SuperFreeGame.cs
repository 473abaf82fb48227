namespace Kavora.Games.G023;

/// <summary>The free games of a house, on reels of their own with a wild middle reel that multiplies.</summary>
public sealed class G023_SuperFreeGame : SeparateFreeGame
{
    private readonly G023_GameManager _hub;

    public G023_SuperFreeGame(SlotStage stage, G023_GameManager hub)
        : base(new Node(stage.Screen, "super-free"))
    {
        _hub = hub;
        var view = stage.AddReels(G023_SlotMainGame.MainReels, G023_WinSymbolSystem.Rows);
        view.Node.Visible = false;
        Wins = new G023_WinSymbolSystemSFG(Node, view, stage.Theme, hub);
        for (int reel = 0; reel < Wins.Reels.Count; reel++)
        {
            Wins.Reels.At(reel).m_iReelNum = reel;
            Wins.Reels.At(reel).m_actWaitStopOver = landed => Wins.Land(landed, Loop.IsStopped);
        }
    }

    public override bool IsSuper => true;

    public override AudioSourceCtrl Music => _hub.soundSystem.Entry(G023_SoundSystem.Music.G023_BGM_SuperFreeGames);

    public G023_WinSymbolSystemSFG Wins { get; }

    public G023_SuperFreeGameWildControl wildControl => Wins.WildControl;

    protected override SlotWinSymbols OwnWins => Wins;

    protected override AskingBoard MoreBoard => _hub.panelManager.objSuperFreeGameExtra;

    protected override AskingBoard TotalBoard => _hub.panelManager.objSuperFreeGameCollect;

    protected override IStopTiming MakeStopTiming() => Loop.StopTimingOf(Wins.Reels, Wins.MoreWraps, mayLand: () => !_hub.reelAction.bReelAction);

    protected override void SpinBegins()
    {
        base.SpinBegins();
        wildControl.ShowWildWordDisappear();
    }

    protected override IEnumerator<Wait> ShowResult()
    {
        wildControl.ShowWildWordAppear(_hub.gameData.extraInfo.SfgWildOdds);
        _hub.soundSystem.Play(G023_SoundSystem.Sound.G023_G020_SE_SFGRevealWILD);
        yield return G023_SuperFreeGameWildControl.AppearTime;
        yield return Wait.For(_hub.reelAction.ReelActionAtStop());
        ShowWinSymbols();
    }

    /// <summary>The board does not tell how many games are added.</summary>
    public override IEnumerator<Wait> ShowFreeExtra() => MoreBoard.Ask();

    protected override IEnumerator<Wait> ShowFreeStart()
    {
        IRoad road = _hub.gameData;
        yield return Wait.For(_hub.mapManager.ShowMapPoint());
        yield return .5f;
        yield return Wait.For(_hub.panelManager.ShowSuperFreeGameStart(road.NewPoint, FreeCount.MaxRound));
    }

    protected override void EnterStage()
    {
        base.EnterStage();
        _hub.uiManager.SetGameUI();
        wildControl.InitWild();
        Wins.Reels.SetTapes(Data.nextReelTapeTable);
        Wins.Reels.SetFaces(ScreensToBegin().FirstOrDefault(static screen => screen is { Screens.Count: > 0 }) ?? Data.bgScreenTable);
    }

    /// <summary>The tune of the games is there before the first spin is offered.</summary>
    protected override IEnumerator<Wait> BeforeFirstSpin()
    {
        _hub.soundSystem.KeepPlaying(Music);
        return base.BeforeFirstSpin();
    }

    protected override void LeaveStage()
    {
        base.LeaveStage();
        _hub.uiManager.SetGameUI();
    }

    /// <summary>What stands on the reels before they turn; a player who comes back finds the last spin as it had landed, or with the total its wilds, too.</summary>
    private IEnumerable<Gs.ReelScreenTable?> ScreensToBegin() =>
        FreeCount.CurrRound == 0 ? [Data.reConnectInfo?.BgReelScreenTable, Data.currentScreenTable]
        : GoesOn ? [Data.reConnectInfo?.CurrReelScreenInitTable]
        : [FreeCount.ReelScreenTable];
}
