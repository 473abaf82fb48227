using static Kavora.Client.SlotStateBase;

namespace Kavora.Games.G023;

/// <summary>The free games of a house, on reels of their own with a wild middle reel that multiplies.</summary>
public sealed class G023_SuperFreeGame : SpinCycle
{
    private const float GatesDance = 3;

    public bool bSuperFreeFinish;

    private readonly G023_GameManager _hub;
    private readonly G023_SlotMainGame _game;

    public G023_SuperFreeGame(Node screen, SlotTheme theme, G023_GameManager hub, G023_SlotMainGame game)
        : base(new Node(screen, "super-free"))
    {
        (_hub, _game) = (hub, game);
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

    protected override Gs.EnumGameType Kind => Gs.EnumGameType.GameSuperfree;

    private Gs.CommonFreeGameInfo Rounds => _hub.Rounds;

    public override void SetSpecialCB()
    {
        bSuperFreeFinish = false;
        _game.slotStateBase.SetSpecialCB(new SpecialSteps(this)
        {
            Opening = WaitSpecialStart,
            IsOver = () => bSuperFreeFinish,
            Collecting = ShowCollect,
            Leaving = () => Run(WaitSpecialCollect()),
        });
    }

    /// <summary>Goes on with the next spin, or after the last one with the collect panel.</summary>
    public void SuperFreeRecover()
    {
        SetSpecialCB();
        PutUp();
        Now = GoesOn ? Step.WaitStart : Step.WaitFinish;
        _game.slotStateBase.m_slotState = SlotGameState.WaitSpecialFinish;
    }

    protected override IStopTiming MakeLanding() => new ReelStopTiming(Wins.Reels)
    {
        HasResult = () => _hub.gameNetwork.bReceiveSpinResponse && !_hub.reelAction.bReelAction,
        CanStop = OfferStop,
        MoreWraps = Wins.MoreWraps,
    };

    protected override void SpinOffered() => _hub.soundSystem.BringIn(_hub.Music);

    protected override void SpinBegins()
    {
        Wins.WinSymbolInit();
        Wins.ShowWildWordDisappear();
        Bar.SetFreeGameTimes(Rounds.CurrRound + 1, Rounds.MaxRound);
    }

    protected override IEnumerator<Wait> ShowResult()
    {
        Wins.ShowWildWordAppear(_hub.gameData.extraInfo.SfgWildOdds);
        _hub.soundSystem.Play(G023_SoundSystem.Sound.G023_G020_SE_SFGRevealWILD);
        yield return Seconds(G023_WinSymbolSystemSFG.WordTime);
        yield return Wait.For(_hub.reelAction.ReelActionAtStop());
        if (Data.decWinNum > 0 && Data.vecWinFacePos.Count > 0)
        {
            Wins.ShowWinSymbol();
        }
    }

    protected override IEnumerator<Wait> ShowWin()
    {
        if (Data.bigWinType != Gs.EnumBigWinType.BigwinNone)
        {
            yield return Seconds(1);
        }

        if (Data.decWinNum > 0)
        {
            _game.ShowWin(Data.decWinNum, true);
        }

        yield return WinIsShown();
        SetButton(SpinBtnState.Disable);
        yield return Rounds.ExtraRound > 0 ? Wait.For(ShowSuperFreeExtra()) : GoesOn ? Wait.Frame : Seconds(1);
    }

    protected override void Finish() => bSuperFreeFinish = true;

    private IEnumerator<Wait> WaitSpecialStart()
    {
        yield return Wait.For(_hub.mapManager.ShowMapPoint());
        _hub.Music.Stop();
        yield return Wait.For(_hub.panelManager.ShowSuperFreeGameStart(_hub.gameData.MapStep, Rounds.MaxRound));
        yield return Wait.For(_hub.uiManager.ShowFreeGameTransition(PutUp));
        Now = Step.WaitStart;
    }

    private void PutUp()
    {
        _hub.uiManager.SetGameUI(Kind);
        Wins.ShowWildWordDisappear();
        Wins.Reels.SetTapes(Data.nextReelTapeTable);
        Wins.Reels.SetFaces(Rounds.ReelScreenTable ?? Data.bgScreenTable);
        SetBottomBarBtnCB();
    }

    private IEnumerator<Wait> ShowSuperFreeExtra()
    {
        _hub.soundSystem.FadeOut(_hub.Music);
        yield return Wait.Until(() => _hub.soundSystem.efMusicFade.bFinish);
        Wins.WinSymbolInit();
        Wins.ShowFreeGameSymbolAni();
        yield return Seconds(GatesDance);
        yield return Wait.For(_hub.panelManager.ShowSuperFreeGameExtra(Rounds.ExtraRound));
        (Rounds.MaxRound, Rounds.ExtraRound) = (Rounds.MaxRound + Rounds.ExtraRound, 0);
        Bar.SetFreeGameTimes(Rounds.CurrRound, Rounds.MaxRound);
    }

    private IEnumerator<Wait> ShowCollect()
    {
        _hub.Music.Stop();
        return _hub.panelManager.ShowSuperFreeGameCollect(Data.decTotalWinNum);
    }

    private IEnumerator<Wait> WaitSpecialCollect()
    {
        yield return Wait.For(_hub.uiManager.ShowFreeGameTransition(() =>
        {
            _hub.uiManager.SetGameUI(Gs.EnumGameType.GameBase);
        }));
        _game.SetBarBtnCB();
        _game.ShowTotalWin();
    }
}
