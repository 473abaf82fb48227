using static Kavora.Games.G016.G016_SoundSystem;

namespace Kavora.Games.G016;

/// <summary>Leads to a building of the map and through its falling coins, and tells the server which of them were broken.</summary>
public sealed class G016_PickGameManager : Component
{
    private const float WAIT_SEND_NEXT_TIME = 2.5f;
    private const float ShowerTime = 2.2f;

    /// <summary>The number of the last pick.</summary>
    public int gClickedCoinCountNum;

    private readonly List<int> lClickAmountList = [];
    private readonly G016_GameManager _hub;
    private readonly G016_SlotMainGame _game;
    private readonly SceneCover pickGameTrans;

    /// <summary>A report is on its way, or the pause after it is not over.</summary>
    private bool bWait;

    public G016_PickGameManager(Node screen, SlotTheme theme, G016_GameManager hub, G016_SlotMainGame game)
        : base(new Node(screen, "pick-logic"))
    {
        (_hub, _game) = (hub, game);
        pickGameTrans = new SceneCover(
            PassageKit.Passage(screen, theme, "sky-free", "oban", ShowerTime),
            hub.soundSys.Entry(G016_SoundSystem.Sound.G016_SE_PickObanBonusCutSence),
            ShowerTime / 2);
    }

    private Gs.G016Pick Picks => _hub.gameData.extraInfo.PickInfo;

    public void SetSpecialCB() => _game.slotStateBase.SetSpecialCB(new SpecialSteps(this)
    {
        Opening = WaitPickGameStart,
        IsOver = () => Picks.NowPickgameTimes == Picks.TotalPickgameTimes,
        Collecting = ShowCollect,
        Leaving = () => Run(WaitCoinCollectFinish()),
    });

    /// <summary>Goes on with the coins that are left, without map and start panel.</summary>
    public void PickGameRecover()
    {
        SetSpecialCB();
        _hub.coinCollectBar.Restart();
        StartField(_hub.gameData.decTotalWinNum + Picks.AllCoins.Take(Picks.NowPickgameTimes).Sum(ServerNumber.Decimal));
    }

    /// <summary>Coins that are broken while a report is under way go out together with the next one.</summary>
    public void CountClickCoin()
    {
        lClickAmountList.Add(++gClickedCoinCountNum);
        if (!bWait)
        {
            Run(Report());
        }
    }

    private IEnumerator<Wait> WaitPickGameStart()
    {
        yield return Wait.For(_hub.mapManager.FeatureOver());
        _hub.soundSys.Stop(Music.G016_BGM_Main);
        yield return Wait.For(_hub.panelManager.ShowPickGameStart(Picks.TotalPickgameTimes));
        yield return Wait.For(ShowPickGameTrans(() => StartField(_hub.gameData.decTotalWinNum)));
    }

    private void StartField(decimal wonSoFar)
    {
        gClickedCoinCountNum = Picks.NowPickgameTimes;
        _hub.soundSys.Keep(Music.G016_BGM_PickObanBonus);
        _hub.pickGame.Begin([.. Picks.AllCoins.Skip(Picks.NowPickgameTimes)], wonSoFar);
    }

    private IEnumerator<Wait> Report()
    {
        bWait = true;
        while (lClickAmountList.Count > 0)
        {
            _hub.gameNetwork.SendSpinRequestForPickGame([.. lClickAmountList]);
            lClickAmountList.Clear();
            yield return Wait.Until(() => _hub.gameNetwork.bReceiveSpinResponse);
            yield return GameWait.Seconds(WAIT_SEND_NEXT_TIME);
        }

        bWait = false;
    }

    private IEnumerator<Wait> ShowCollect()
    {
        yield return Wait.Until(() => _hub.pickGame.outputDropObjects.Count == 0);
        _hub.soundSys.Stop(Music.G016_BGM_PickObanBonus);
        yield return Wait.For(_hub.panelManager.ShowPickGameCollect(_hub.gameData.decCollectGameWin));
    }

    private IEnumerator<Wait> WaitCoinCollectFinish()
    {
        yield return Wait.For(ShowPickGameTrans(_hub.pickGame.ResetGameBackGround));
        _hub.soundSys.Keep(Music.G016_BGM_Main);
        _game.ShowTotalWin();
    }

    private IEnumerator<Wait> ShowPickGameTrans(Action change) => pickGameTrans.Play(change);
}
