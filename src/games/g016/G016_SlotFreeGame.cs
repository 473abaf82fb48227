using static Kavora.Games.G016.G016_SoundSystem;

namespace Kavora.Games.G016;

/// <summary>The steps round the free games; their spins run through the main game's states.</summary>
public sealed class G016_SlotFreeGame
{
    private const float TransTime = 3;
    private const float ChangesAfter = 2.2f;

    private readonly SlotStage _stage;
    private readonly G016_GameManager _hub;
    private readonly G016_SlotMainGame _game;

    /// <summary>What each cat pays stands where the meter is otherwise.</summary>
    private readonly Node goFreeShowEachNekoWin;
    private readonly Label txtFreeShowEachNekoWinNum;
    private SceneCover nekoTrans = null!;

    public G016_SlotFreeGame(SlotStage stage, G016_GameManager hub, G016_SlotMainGame game)
    {
        (_stage, _hub, _game) = (stage, hub, game);
        goFreeShowEachNekoWin = stage.Screen.Box("each-cat", 0, 0, 1, 1).Stands(new Place(440, 108, 400, 46), new Place(170, 510, 400, 46));
        txtFreeShowEachNekoWinNum = G016_PanelManager.EachCatSign(goFreeShowEachNekoWin, stage.Theme);
        goFreeShowEachNekoWin.Active = false;
    }

    public static string ValueText(decimal coins) => GameTool.CheckNumberShow(coins, 1000, "N0", 0, true);

    public IEnumerator<Wait> ShowFreeStart()
    {
        var data = _hub.gameData;
        yield return Wait.For(_hub.panelManager.ShowFreeStart(_hub.Rounds.MaxRound, data.EachCatCoins, data.GetFastJP_Multiple()));
        yield return Wait.For(ShowNekoTrans(FreeRecoverUiSet));
        _game.bPassWaitFreeStart = true;
    }

    public IEnumerator<Wait> ShowFreeWin(decimal decWinNum)
    {
        _hub.soundSys.Stop(Music.G016_BGM_FreeGames);
        yield return Wait.For(_hub.panelManager.ShowFreeCollect(decWinNum));
        yield return Wait.For(ShowNekoTrans(() =>
        {
            ShowStage(isFree: false);
            _hub.barBottomGame.SetFreePanelClose();
            _game.SetReelFace(false);
        }));
        _hub.bFreeCollectedCanShowWin = true;
    }

    public void FreeRecoverUiSet()
    {
        ShowStage(isFree: true);
        _hub.soundSys.Stop(Music.G016_BGM_Main);
        _hub.bFreeCollectedCanShowWin = false;
        txtFreeShowEachNekoWinNum.Text = ValueText(_hub.gameData.EachCatCoins);
        _hub.barBottomGame.SetFreePanelOpen(_hub.Rounds.CurrRound, _hub.Rounds.MaxRound, _hub.RoundBet);
    }

    /// <summary>The cat that hides a change of scene comes over everything.</summary>
    internal void AddTransition() => nekoTrans = new SceneCover(
        PassageKit.Passage(_stage.Screen, _stage.Theme, "sky-free", "clay-cat", TransTime, Plot.March),
        _hub.soundSys.Entry(G016_SoundSystem.Sound.G016_SE_FreeGamesCutSence),
        ChangesAfter);

    private void ShowStage(bool isFree)
    {
        _hub.bInFreeGame = goFreeShowEachNekoWin.Active = isFree;
        _hub.coinCollectBar.Node.Visible = !isFree;
        _stage.ShowSky(isFree ? "sky-free" : "sky");
        _hub.winSymbolAniSystem.WinSymbolInit();
    }

    private IEnumerator<Wait> ShowNekoTrans(Action change) => nekoTrans.Play(change);
}
