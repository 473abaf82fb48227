using static Kavora.Client.SlotStateBase;
using static Kavora.Client.SoundSystemCommon_Slot;
using Music = Kavora.Games.G013.G013_SoundSystem.Music;
using Sound = Kavora.Games.G013.G013_SoundSystem.Sound;

namespace Kavora.Games.G013;

/// <summary>The way through the pick bonus. Picks go to the server in batches, one request at a time.</summary>
public sealed class G013_PickBubbleGameManager : Component, ISpecialGameInterface
{
    private const float WAIT_SEND_NEXT_TIME = 2.5f;

    [Scene] public SceneCover pickBubbleGameTrans = null!;

    /// <summary>The last pick has been shown.</summary>
    public bool bPickGameEnd;

    private readonly AskingBoard _start;
    private readonly AskingBoard _total;
    private readonly G013_PickBubbleGame pickBubbleGame;
    private readonly EasingTimer esWaitTimer;
    private readonly EasingTimer _queueTimer;
    private readonly List<int> lClickAmountList = [];
    private bool bPickGameStart;
    private bool bWait;

    public G013_PickBubbleGameManager(Node node, FeatureBoards boards, G013_PickBubbleGame field, G013_SoundSystem sounds)
        : base(node)
    {
        pickBubbleGame = field;
        esWaitTimer = new EasingTimer(new Node(node, "wait"));
        _queueTimer = new EasingTimer(new Node(node, "queue"));
        var (intro, result) = (sounds.Entry(Sound.G013_LSE_PickBubbleFeatureIntro), sounds.Entry(Sound.G013_LSE_PickBubbleFeatureResult));
        _start = boards.Add("pick", BoardStyle.Start("mermaid-figure", "g013_pick", "g013_pick_start") with { Picture = "bubble-coin", Sound = intro, SoundFades = 0 });
        _total = boards.Add("pick-total", BoardStyle.Win("mermaid-figure", "g013_in_picks") with { Sound = result, SoundFades = 0 });
    }

    private static G013_GameManager Hub => G013_GameManager.Instance;

    private static Gs.G013WrapGame Picks => Hub.gameData.Picks;

    private static G013_SoundSystem Sounds => Hub.soundSystem;

    public bool PassWaitShowSpecialStartCB() => true;

    /// <summary>The prizes are fetched while the board stands.</summary>
    public void WaitShowSpecialStartCB()
    {
        bPickGameStart = bPickGameEnd = false;
        Sounds.Stop(Music.G013_BGM_Main);
        Run(_start.Ask());
        Hub.gameNetwork.SendSpinRequest(Hub.barBottomGame.m_iBetRangeUse);
    }

    public bool PassWaitSpecialStartCB() => !_start.IsOpen && Hub.gameNetwork.bReceiveSpinResponse;

    public void WaitSpecialStartCB() => Run(WaitPickGameStart());

    public bool PassWaitSpecialPlayingCB() => bPickGameStart;

    public void WaitSpecialPlayingCB()
    {
        Sounds.Keep(Music.G013_BGM_PickBubbleFeature);
        pickBubbleGame.InitailGame([.. Picks.Coins.Skip(Picks.CurrRound)]);
        pickBubbleGame.StartGame();
    }

    public bool PassWaitSpecialFinishCB() => bPickGameEnd && Picks.CurrRound == Picks.Coins.Count;

    public void WaitSpecialFinishCB() => Run(Finish());

    public bool PassWaitSpecialCollectClickedCB() => _total.TakePress();

    public void WaitSpecialCollectClickedCB() => Run(WaitCoinCollectFinish());

    /// <param name="pick">Its number in the bonus, from 1.</param>
    public void CountClickCoin(int pick)
    {
        lClickAmountList.Add(pick);
        if (!bWait)
        {
            Run(SendPicks());
        }
    }

    /// <summary>Takes the bonus up before its start, in the middle of its picks or at its end.</summary>
    public void PickBubbleGameRecover()
    {
        var states = Hub.slotMainGame.slotStateBase;
        states.SetSpecialCB(this);
        if (Picks.Coins.Count == 0)
        {
            states.m_slotState = SlotGameState.WaitShowSpecialStart;
            return;
        }

        ShowField();
        Hub.barBottomGame.SetWinImmediately(Hub.gameData.decTotalWinNum + Picks.Coins.Take(Picks.CurrRound).Sum(G013_PickBubbleGame.WorthOf));
        bPickGameStart = Picks.CurrRound < Picks.Coins.Count;
        states.m_slotState = bPickGameStart ? SlotGameState.WaitSpecialPlaying : SlotGameState.WaitSpecialCollectClicked;
        if (!bPickGameStart)
        {
            ShowCollect();
        }
    }

    private void ShowField()
    {
        Hub.gameJpManager!.StandAt(Picks.Jp);
        pickBubbleGame.ShowBackGround(true);
    }

    private void ShowCollect()
    {
        Sounds.Stop(Music.G013_BGM_PickBubbleFeature);
        _total.ShowWin(Hub.gameData.decCollectGameWin);
    }

    /// <summary>A jackpot among the picks is celebrated before their total.</summary>
    private IEnumerator<Wait> Finish()
    {
        yield return GameWait.Seconds(.5f);
        if (Picks.Coins.FirstOrDefault(prize => JackpotNames.IndexOf(prize) >= 0) is { } name)
        {
            yield return Wait.For(Hub.Boards.Tell(JackpotNames.Named(name)!.Value, G013_PickBubbleGame.WorthOf(name), "g013_in_picks"));
        }

        ShowCollect();
    }

    private IEnumerator<Wait> WaitPickGameStart()
    {
        yield return pickBubbleGameTrans.Show();
        ShowField();
        pickBubbleGame.ShowComment("g013_good_luck");
        yield return esWaitTimer.WaitFor(1.4f);
        bPickGameStart = true;
    }

    private IEnumerator<Wait> SendPicks()
    {
        bWait = true;
        while (lClickAmountList.Count > 0)
        {
            Hub.gameNetwork.SendSpinRequestForPickBubbleGame(lClickAmountList);
            lClickAmountList.Clear();
            yield return Wait.Until(() => Hub.gameNetwork.bReceiveSpinResponse);
            yield return _queueTimer.WaitFor(WAIT_SEND_NEXT_TIME);
        }

        bWait = false;
    }

    private IEnumerator<Wait> WaitCoinCollectFinish()
    {
        yield return Wait.For(_total.Collect());
        yield return pickBubbleGameTrans.Show();
        Hub.gameJpManager!.Enabled = true;
        pickBubbleGame.ShowBackGround(false);
        Hub.winSymbolAniSystem.WinSymbolInit();
        Hub.bubbleManager.Restore(Gs.EnumGameType.GameBase);
        yield return esWaitTimer.WaitFor(1.5f);
        Sounds.Keep(Music.G013_BGM_Main);
        Hub.slotMainGame.ShowTotalWin();
    }
}
