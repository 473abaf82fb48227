using Music = Kavora.Games.G035.G035_SoundSystem.Music;
using Sound = Kavora.Games.G035.G035_SoundSystem.Sound;

namespace Kavora.Games.G035;

/// <summary>The respin: purses stay on their cells while all others turn again, a full board turns the wheel, and every purse is paid.</summary>
public sealed class G035_SlotSpecialGame(Node node, G035_GameManager hub, CoinGrid board, G035_TantalizeReelManager tease, G035_PurseManager purses)
    : SpinCycle(node)
{
    private const int Rows = 3;
    private const float ClearsIn = .7f;

    private bool _isTeasing;

    public CoinGrid Board => board;

    internal string Progress => board.Node.Active ? FormattableString.Invariant($", respin {Titanex?.NowRound}, {Data.currentGameType}, won {purses.Won}") : "";

    private AskingBoard StartDialog => hub.panelManager.SpecialStart;

    private AskingBoard CollectDialog => hub.panelManager.SpecialCollect;

    protected override Gs.EnumGameType Kind => Gs.EnumGameType.GameTitanex;

    private Gs.G035Titanex Titanex => hub.gameData.extraInfo.Titanex;

    private G035_SoundSystem Sounds => hub.soundSystem;

    private AudioSourceCtrl RespinMusic => Sounds.Entry(Music.G035_BGM_Titanex);

    private bool IsPaid => Data.currentGameType == Kind && Data.collectGameType != Gs.EnumCollectGameType.CollectNone;

    /// <summary>Below zero unless exactly one cell is open.</summary>
    private int LastCell => board.Coins.Index().Where(cell => !cell.Item.IsLocked).ToList() is [var last] ? last.Index : -1;

    protected override void OnCreated()
    {
        board.Node.Active = false;
        board.Landed = _ => hub.Landing.Special(Sounds.Entry(Sound.G035_SE_C2Stop));
    }

    protected override IStopTiming MakeLanding() => LandingOf(board.Manager);

    protected override bool HasResult() => base.HasResult() && !_isTeasing;

    protected override IEnumerator<Wait> Intro()
    {
        // The first reply tells the board and its rounds.
        yield return Reply();
        yield return Wait.For(StartDialog.Ask(Titanex.MaxRound));
        Sounds.Stop(Sound.G035_LSE_TitanexIntro);
        yield return Wait.For(hub.uiManager.SpecialGameTransition.Play(PutUp));
    }

    protected override void Restore()
    {
        PutUp();
        if (IsPaid)
        {
            Bar.SetWinImmediately(Data.decTotalWinNum + Data.decCollectGameWin);
        }
    }

    protected override void SpinOffered()
    {
        Sounds.Keep(RespinMusic);
        if (LastCell >= 0)
        {
            tease.ShowFocusFrame(board.Coins[LastCell]);
        }
    }

    protected override void SpinBegins()
    {
        hub.uiManager.SetSpecialGameRound(Titanex.NowRound + 1, Titanex.MaxRound);
        _isTeasing = LastCell >= 0 && Titanex.NowRound + 1 == Titanex.MaxRound;
    }

    protected override void SpinTaken()
    {
        if (_isTeasing)
        {
            Run(WaitSpecialReelWaitStop(LastCell));
        }
    }

    protected override IEnumerator<Wait> ShowResult()
    {
        tease.HideFocusFrame();
        Sounds.FadeTo(RespinMusic, 1);
        yield return Seconds(1);
    }

    protected override IEnumerator<Wait> PayOut()
    {
        if (hub.gameData.Wheel is { } turned)
        {
            yield return Wait.For(hub.wheelManager.RecoverWheelCollect(turned));
        }
        else
        {
            yield return Wait.For(EndRounds());
        }

        var prize = hub.gameData.Wheel?.SumPrize[0];
        if (prize is not null)
        {
            yield return Wait.For(hub.wheelManager.WaitShowWin(prize, purses));
        }

        if (prize?.XOdds is { } times)
        {
            yield return Wait.For(purses.ShowWholeChangeBetSymbol(times.XOdds));
        }

        yield return Wait.For(purses.ShowWholeCollectSymbol(prize?.XOdds?.XOdds ?? 1));
        yield return Seconds(1);
        RespinMusic.Stop();
    }

    protected override IEnumerator<Wait> Collect()
    {
        yield return Wait.For(CollectDialog.Collect(Data.decTotalWinNum + Data.decCollectGameWin));
        Sounds.Stop(Sound.G035_LSE_TitanexResult);
        yield return hub.uiManager.SpecialGameTransition.Show();
        board.Node.Active = false;
        hub.RestartJackpots(purses.Jackpots);
        hub.uiManager.SetGameUI(Gs.EnumGameType.GameBase);
        if (hub.bInFreeGame)
        {
            hub.slotFreeGame.FreeRecoverUiSet();
        }

        yield return Seconds(ClearsIn);
    }

    private void PutUp()
    {
        purses.Init();
        hub.winSymbolSystem.WinSymbolInit();
        hub.jackpotLockManager.PauseJpUpdate(hub.gameData);
        hub.uiManager.SetGameUI(Kind);
        hub.uiManager.SetSpecialGameRound(Titanex.NowRound, Titanex.MaxRound);
        Bar.SetFreePanelClose();
        board.Node.Active = true;
        board.SetTape(Data.nextReelTapeTable);
        board.Show(CoinGrid.Of(Data.currentScreenScoreTable));
    }

    private IEnumerator<Wait> WaitSpecialReelWaitStop(int cell)
    {
        Sounds.Play(Sound.G035_SE_TitanexReadyHand);
        Sounds.FadeTo(RespinMusic, .3f);
        yield return Wait.Until(() => hub.gameNetworkBase.bReceiveSpinResponse);
        yield return GameWait.Seconds(1);
        yield return tease.ShowTantalizeReel(Data.currentScreenTable!.Screens[cell / Rows].Symbols[cell % Rows]);
        _isTeasing = false;
    }

    private IEnumerator<Wait> EndRounds()
    {
        Sounds.Play(Sound.G035_SE_TitanexEnd);
        foreach (var hit in Titanex.HitSymbol)
        {
            board.At(hit.Point.X, hit.Point.Y).Land();
        }

        yield return Seconds(1.5f);
        if (Data.nextGameType == Gs.EnumGameType.GameWheel)
        {
            Sounds.FadeOut(RespinMusic);
            yield return Wait.Until(() => Sounds.efMusicFade.bFinish);
            RespinMusic.Stop();
            yield return Wait.For(hub.wheelManager.ShowWheel());
        }
    }
}
