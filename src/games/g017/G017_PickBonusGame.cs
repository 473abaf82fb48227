using Music = Kavora.Games.G017.G017_SoundSystem.Music;

namespace Kavora.Games.G017;

/// <summary>Leads over the map into a building, through its floors and out again.</summary>
public sealed class G017_PickBonusGame : Component
{
    private readonly G017_PickBonusGameManager _board;
    private readonly G017_GameManager _hub;
    private readonly G017_SlotMainGame _game;

    public G017_PickBonusGame(Node node, G017_PickBonusGameManager board, G017_GameManager hub, G017_SlotMainGame game)
        : base(node)
    {
        (_board, _hub, _game) = (board, hub, game);
        Steps = new FeatureSteps(this, game, WaitPickBonusGameStart, board.Play, WaitPickBonusCollectFinish);
    }

    public FeatureSteps Steps { get; }

    /// <summary>Goes on with the next floor, or with the collect, without map and start board.</summary>
    public void PickBonusGameRecover()
    {
        Enter();
        Steps.Resume();
    }

    private IEnumerator<Wait> WaitPickBonusGameStart()
    {
        yield return Wait.For(_hub.mapManager.WaitPointMove());
        yield return Wait.For(_hub.panelManager.ShowPickBonusGameStart(G017_PickBonusGameManager.Floors));
        yield return Wait.For(_hub.panelManager.ShowPickTrans(() =>
        {
            Run(_hub.mapManager.LeavePoint());
            Enter();
        }));
    }

    private void Enter()
    {
        _hub.ReelMusic.Stop();
        _hub.soundSystem.Keep(Music.G017_BGM_PickBonus);
        _board.ShowPickBonusGameBG();
    }

    private IEnumerator<Wait> WaitPickBonusCollectFinish()
    {
        _hub.soundSystem.Stop(Music.G017_BGM_PickBonus);
        yield return Wait.For(_hub.panelManager.ShowPickBonusGameCoinCollect(_hub.gameData.decCollectGameWin));
        yield return Wait.For(_hub.panelManager.ShowPickTrans(() =>
        {
            _board.HidePickBonusGameBG();
            _hub.mapManager.ShowState();
        }));
        _game.ShowTotalWin();
    }
}
