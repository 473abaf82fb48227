using static Kavora.Client.SlotStateBase;
using static Kavora.Client.SoundSystemCommon_Slot;
using Music = Kavora.Games.G013.G013_SoundSystem.Music;
using Sound = Kavora.Games.G013.G013_SoundSystem.Sound;

namespace Kavora.Games.G013;

/// <summary>The way through the pick bonus. Picks go to the server in batches, one request at a time.</summary>
public sealed class G013_PickBubbleGameManager : Component, ISpecialGameInterface
{
    private const float WAIT_SEND_NEXT_TIME = 2.5f;
    private const float WIN_ROLLING_TIME = 3;

    [Scene] public SceneCover pickBubbleGameTrans = null!;

    /// <summary>The last pick has been shown.</summary>
    public bool bPickGameEnd;

    private readonly FeatureBoards _boards;
    private readonly FeatureBoard _start;
    private readonly FeatureBoard _total;
    private readonly NumberAnimation_UGUI numAniPickBubbleWin;
    private readonly G013_PickBubbleGame pickBubbleGame;
    private readonly EasingTimer esWaitTimer;
    private readonly EasingTimer _queueTimer;
    private readonly List<int> lClickAmountList = [];
    private bool bPickGameStart;
    private bool bPickGameClickedStart;
    private bool bPickGameClickedCollect;
    private bool bWait;

    public G013_PickBubbleGameManager(Node node, FeatureBoards boards, G013_PickBubbleGame field)
        : base(node)
    {
        _boards = boards;
        pickBubbleGame = field;
        esWaitTimer = new EasingTimer(new Node(node, "wait"));
        _queueTimer = new EasingTimer(new Node(node, "queue"));
        _start = boards.Add("pick", "mermaid-figure", "g013_pick", "g013_pick_start", "slot_start");
        _start.Node.Picture("g013/bubble-coin", 325, 140, 190);
        _total = boards.Add("pick-total", "mermaid-figure", "slot_total", "g013_in_picks", "collect", 104);
        numAniPickBubbleWin = new NumberAnimation_UGUI(_total.Number.Node);
        _start.Go!.AddClick(Btn_PickBubbleGameStart);
        _total.Go!.AddClick(Btn_PickBubbleGameCollect);
    }

    private static G013_GameManager Hub => G013_GameManager.Instance;

    private static Gs.G013WrapGame Picks => Hub.gameData.Picks;

    private static G013_SoundSystem Sounds => Hub.soundSystem;

    public bool PassWaitShowSpecialStartCB() => true;

    /// <summary>The prizes are fetched while the board stands.</summary>
    public void WaitShowSpecialStartCB()
    {
        bPickGameStart = bPickGameClickedStart = bPickGameClickedCollect = bPickGameEnd = false;
        Sounds.Stop(Music.G013_BGM_Main);
        Sounds.Play(Sound.G013_LSE_PickBubbleFeatureIntro);
        _boards.Open(_start);
        Hub.gameNetwork.SendSpinRequest(Hub.barBottomGame.m_iBetRangeUse);
    }

    public bool PassWaitSpecialStartCB() => bPickGameClickedStart && Hub.gameNetwork.bReceiveSpinResponse;

    public void WaitSpecialStartCB() => Run(WaitPickGameStart());

    public bool PassWaitSpecialPlayingCB() => bPickGameStart;

    public void WaitSpecialPlayingCB()
    {
        Sounds.Keep(Music.G013_BGM_PickBubbleFeature);
        pickBubbleGame.InitailGame([.. Picks.Coins.Skip(Picks.CurrRound)]);
        pickBubbleGame.StartGame();
    }

    public bool PassWaitSpecialFinishCB() => bPickGameEnd && Picks.CurrRound == Picks.Coins.Count;

    public void WaitSpecialFinishCB() => esWaitTimer.SetInformationWithCallback(.5f, true, false, ShowCollect);

    public bool PassWaitSpecialCollectClickedCB() => bPickGameClickedCollect;

    public void WaitSpecialCollectClickedCB() => Run(WaitCoinCollectFinish());

    public void Btn_PickBubbleGameStart()
    {
        Press();
        Sounds.Stop(Sound.G013_LSE_PickBubbleFeatureIntro);
        _boards.Close(_start);
        bPickGameClickedStart = true;
    }

    public void Btn_PickBubbleGameCollect()
    {
        Press();
        _total.Go!.Interactable = false;
        numAniPickBubbleWin.SetNumberImmediately(numAniPickBubbleWin.m_decEndNum, false);
        bPickGameClickedCollect = true;
    }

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

    private static void Press() => Hub.soundSystemCommon_Slot.Play(SlotCommonAudioSource.SE_Slot_PressButton);

    private void ShowField()
    {
        Hub.gameJpManager!.StandAt(Picks.Jp);
        pickBubbleGame.ShowBackGround(true);
    }

    private void ShowCollect()
    {
        Sounds.Stop(Music.G013_BGM_PickBubbleFeature);
        Sounds.Play(Sound.G013_LSE_PickBubbleFeatureResult);
        _boards.Open(_total);
        numAniPickBubbleWin.SetNumber(0, Hub.gameData.decCollectGameWin, WIN_ROLLING_TIME, true, null, false);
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
        Hub.gameNetwork.SendCollectRequest();
        yield return Wait.Until(() => Hub.gameNetwork.bReceiveCollectResponse);
        Sounds.Stop(Sound.G013_LSE_PickBubbleFeatureResult);
        _boards.Close(_total);
        yield return Wait.While(() => _total.Node.Active);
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
