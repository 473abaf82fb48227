using static Kavora.Games.G010.G010_GameManager;
using static Kavora.Games.G010.G010_SoundSystem;

namespace Kavora.Games.G010;

/// <summary>Start and end of the free games and of the super free games. Their spins are the main game's.</summary>
public sealed class G010_SlotFreeGame : FreeStatesGame
{
    private readonly G010_GameManager _hub;
    private readonly G010_SlotMainGame _game;

    public G010_SlotFreeGame(Node node, G010_GameManager hub, G010_SlotMainGame game)
        : base(node) => (_hub, _game, etWait) = (hub, game, new EasingTimer(new Node(node, "wait")));

    protected override FreeHub Hub => _hub;

    protected override FreeMainGame Game => _game;

    private G010_PanelManager Panels => _hub.panelManager;

    /// <summary>The board of the super free games tells how many wolves their building brings.</summary>
    public IEnumerator<Wait> ShowFreeStart()
    {
        var board = _hub.bInSuperFreeGame ? Panels.SuperFreeStart : Panels.FreeStart;
        if (_hub.bInSuperFreeGame)
        {
            yield return Wait.For(_hub.mapManager.ShowMapPoint());
        }

        board.Show(_hub.bInSuperFreeGame ? _hub.gameData.Plan.BuildingAt(_hub.gameData.MapStep) + 1 : Rounds.MaxRound);
        yield return Wait.Until(board.TakePress);
        yield return board.Close();
        yield return Wait.For(Panels.goFreeTransitions.Play(FreeRecoverUiSet));
        _game.bPassWaitFreeStart = true;
    }

    public IEnumerator<Wait> ShowFreeExtra()
    {
        Panels.FreeExtra.Show(Rounds.ExtraRound);
        yield return Seconds(3);
        yield return Panels.FreeExtra.Close();
    }

    public void ShowFreeWin() => Run(WaitFreeCollect());

    public override void FreeRecoverUiSet()
    {
        (_hub.bInFreeGame, _hub.bFreeCollectedCanShowWin) = (true, false);
        _hub.winSymbolAniSystem.WinSymbolInit();
        _hub.ChangeBGUI(Look.Free);
        _hub.barBottomGame.SetFreePanelOpen(Rounds.CurrRound, Rounds.MaxRound, _hub.RoundBet);
        if (_hub.bInSuperFreeGame)
        {
            _hub.barBottomGame.m_goFreeGameTotalBetPanel.Active = false;
            _hub.gameJpManager!.SetCurrentBet(ServerNumber.Decimal(_hub.gameData.extraInfo.MapInfo.MapAvgBetCoins));
        }
    }

    protected override void ShowTotal() => ShowFreeWin();

    private IEnumerator<Wait> WaitFreeCollect()
    {
        var board = _hub.bInSuperFreeGame ? Panels.SuperFreeCollect : Panels.FreeCollect;
        _hub.soundSystem.Stop(BG.G010_BGM_FreeGames);
        yield return Wait.For(board.Collect(_hub.Data.decTotalWinNum));
        yield return Wait.For(Panels.goFreeTransitions.Play(PutAway));
        yield return Seconds(1);
        _hub.bFreeCollectedCanShowWin = true;
    }

    private void PutAway()
    {
        _hub.bInFreeGame = _hub.bInSuperFreeGame = false;
        _hub.winSymbolAniSystem.WinSymbolInit();
        _hub.ChangeBGUI(Look.Base);
        _hub.barBottomGame.SetFreePanelClose();
        _hub.gameJpManager!.SetCurrentBet(_hub.RoundBet);
        _game.SetReelFace(false);
    }
}
