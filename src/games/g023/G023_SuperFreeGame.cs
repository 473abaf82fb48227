namespace Kavora.Games.G023;

/// <summary>The free games of a house, on reels of their own with a wild middle reel that multiplies.</summary>
public sealed class G023_SuperFreeGame : SpinCycle
{
    private const float GatesDance = 3;

    private readonly G023_GameManager _hub;

    public G023_SuperFreeGame(Node screen, SlotTheme theme, G023_GameManager hub)
        : base(new Node(screen, "super-free"))
    {
        _hub = hub;
        var view = ReelKit.Reels(screen, theme, G023_SlotMainGame.MainReels, G023_WinSymbolSystem.Rows, G023_WinSymbolSystem.Rows + 4);
        view.Node.Visible = false;
        Wins = new G023_WinSymbolSystemSFG(Node, view, theme, hub);
        for (int reel = 0; reel < Wins.Reels.Count; reel++)
        {
            Wins.Reels.At(reel).m_iReelNum = reel;
            Wins.Reels.At(reel).m_actWaitStopOver = landed => Wins.Land(landed, bStopClicked);
        }
    }

    public G023_WinSymbolSystemSFG Wins { get; }

    public G023_SuperFreeGameWildControl wildControl => Wins.WildControl;

    protected override Gs.EnumGameType Kind => Gs.EnumGameType.GameSuperfree;

    private Gs.CommonFreeGameInfo Rounds => _hub.Rounds;

    protected override IStopTiming MakeLanding() => new ReelStopTiming(Wins.Reels)
    {
        HasResult = () => _hub.gameNetwork.bReceiveSpinResponse && !_hub.reelAction.bReelAction,
        CanStop = Bar.OfferStop,
        MoreWraps = Wins.MoreWraps,
    };

    protected override void SpinOffered() => _hub.soundSystem.Keep(_hub.Music);

    protected override void SpinBegins()
    {
        Wins.WinSymbolInit();
        wildControl.ShowWildWordDisappear();
        Bar.SetFreeGameTimes(Rounds.CurrRound + 1, Rounds.MaxRound);
    }

    protected override IEnumerator<Wait> ShowResult()
    {
        wildControl.ShowWildWordAppear(_hub.gameData.extraInfo.SfgWildOdds);
        _hub.soundSystem.Play(G023_SoundSystem.Sound.G023_G020_SE_SFGRevealWILD);
        yield return G023_SuperFreeGameWildControl.AppearTime;
        yield return Wait.For(_hub.reelAction.ReelActionAtStop());
        if (Data.decWinNum > 0 && Data.vecWinFacePos.Count > 0)
        {
            Wins.ShowWinSymbol();
        }
    }

    protected override IEnumerator<Wait> ShowWin()
    {
        yield return Wait.For(base.ShowWin());
        yield return WinIsShown();
        SetButton(SpinBtnState.Disable);
        yield return !GoesOn ? Wait.Seconds(1) : Rounds.ExtraRound > 0 ? Wait.For(ShowSuperFreeExtra()) : Wait.Frame;
    }

    protected override IEnumerator<Wait> Intro()
    {
        IRoad road = _hub.gameData;
        yield return Wait.For(_hub.mapManager.ShowMapPoint());
        yield return .5f;
        yield return Wait.For(_hub.panelManager.ShowSuperFreeGameStart(road.NewPoint, Rounds.MaxRound));
        yield return Wait.For(_hub.freeGameTransition.ShowFreeGameTransition(PutUp));
    }

    protected override void Restore()
    {
        Game.FoldExtraRounds();
        PutUp();
    }

    protected override IEnumerator<Wait> Collect()
    {
        _hub.soundSystem.StepBack();
        yield return Wait.For(_hub.panelManager.ShowSuperFreeGameCollect(Data.decTotalWinNum));
        yield return Wait.For(_hub.freeGameTransition.ShowFreeGameTransition(() => _hub.uiManager.SetGameUI(Gs.EnumGameType.GameBase)));
    }

    private void PutUp()
    {
        _hub.uiManager.SetGameUI(Kind);
        wildControl.InitWild();
        Wins.Reels.SetTapes(Data.nextReelTapeTable);
        Wins.Reels.SetFaces(Rounds is { CurrRound: > 0, ReelScreenTable.Screens.Count: > 0 } ? Rounds.ReelScreenTable : Data.bgScreenTable);
    }

    private IEnumerator<Wait> ShowSuperFreeExtra()
    {
        _hub.soundSystem.FadeOut(_hub.Music);
        yield return Wait.Until(() => _hub.soundSystem.efMusicFade.bFinish);
        Wins.WinSymbolInit();
        Wins.ShowFreeGameSymbolAni();
        yield return GatesDance;
        yield return Wait.For(_hub.panelManager.ShowSuperFreeGameExtra(Rounds.ExtraRound));
        Game.FoldExtraRounds();
        Bar.SetFreeGameTimes(Rounds.CurrRound, Rounds.MaxRound);
    }
}
