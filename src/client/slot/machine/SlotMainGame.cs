using static Kavora.Client.SlotStateBase;
using static Kavora.Client.SoundSystemCommon_Slot;

namespace Kavora.Client;

/// <summary>
/// The round as every machine plays it: spin, landing reel after reel, result, win, what comes next, coins. A machine hands over its
/// reels and overrides the steps in which it differs.
/// </summary>
public abstract class SlotMainGame(Node node) : ISlotMainGameBase(node)
{
    private const float CountTime = 1;
    private const float ShortCountTime = .5f;
    private const float BeforeBigWin = 1;

    /// <summary>The result has been shown.</summary>
    public bool bPassShowWin;

    /// <summary>The win has been shown.</summary>
    public bool bPassCheckState;

    private ReelStopTiming _landing = null!;

    /// <summary>The reels that turn now.</summary>
    protected abstract IReelRow Reels { get; }

    protected BarBottomGame Bar => slotGameManager.barBottomGame;

    protected ISlotGameData Data => slotGameManager.slotGameData;

    protected SlotGameNetworkBase Link => slotGameManager.gameNetworkBase;

    /// <summary>Asks for a player who does not spin by himself.</summary>
    protected bool IsByHand => !Bar.m_bIsAutoSpin;

    public override void WaitSpinCB()
    {
        Play(SlotCommonAudioSource.SE_Slot_PressButton);
        bSpinClicked = false;
    }

    public override void WaitStopCB() => SetButton(SpinBtnState.Disable);

    public override void ShowResultCB() => Run(ShowResult());

    public override void ShowWinCB() => Run(ShowWin());

    public override void CheckStateCB() => Run(CheckState());

    public override void CollectedMoneyCB()
    {
        slotGameManager.bIsRecover = false;
        Bar.CheckBetRangeSet();
        TellJackpots();
        if (Data.decTotalWinNum > 0)
        {
            slotGameManager.barTopGame.AddUserMoneyAnimation(Data.decTotalWinNum, IsByHand ? CountTime : ShortCountTime);
        }

        if (IsByHand)
        {
            Bar.ChangeBtnTypeAllRoundEnd();
        }
        else
        {
            Bar.WaitAutoSpin();
        }
    }

    public override void WaitFreePlayingCB() => WaitSpinCB();

    public override bool PassWaitSpinCB() => bSpinClicked;

    public override bool PassWaitStopCB() => Reels.At(Reels.Count - 1).m_bReelStop;

    public override bool PassShowWinCB() => bPassShowWin;

    public override bool PassCheckStateCB() => bPassCheckState;

    public override bool PassWaitFreePlayingCB() => bSpinClicked;

    public override void BtnCB_Spin()
    {
        if (slotStateBase.m_slotState is not (SlotGameState.WaitSpin or SlotGameState.WaitFreePlaying) || bSpinClicked)
        {
            return;
        }

        if (Data.nextGameType is Gs.EnumGameType.GameBase && !Bar.CheckUserCoinEnough())
        {
            return;
        }

        slotGameManager.winSymbolSystemBase.WinSymbolInit();
        slotGameManager.bShowTotalWin = bStopClicked = bPassShowWin = bPassCheckState = false;
        bSpinClicked = true;
        SpinBegins();
        _landing.Spin();
        SetButton(SpinBtnState.Disable);
        Link.SendSpinRequest(Bar.m_iBetRangeUse);
    }

    /// <summary>Stops the reels; with automatic spins it only ends those.</summary>
    public override void BtnCB_SpinStop()
    {
        Play(SlotCommonAudioSource.SE_Slot_PressButton);
        if (IsByHand)
        {
            bStopClicked = true;
            _landing.StopNow();
            Bar.SetBtnState(SpinBtnState.Disable);
            return;
        }

        bool canSpin = !bSpinClicked && slotStateBase.m_slotState is SlotGameState.WaitSpin or SlotGameState.WaitFreePlaying;
        Bar.SetBtnState(
            Bar.m_goMoneyRollImmediatelyBtn.Active ? SpinBtnState.OnlySpin
            : !canSpin ? SpinBtnState.Disable
            : slotStateBase.m_slotState == SlotGameState.WaitSpin ? SpinBtnState.WaitSpin
            : SpinBtnState.OnlySpin);
    }

    protected override void OnFirstFrame()
    {
        _landing = new ReelStopTiming(Reels)
        {
            HasResult = () => Link.bReceiveSpinResponse,
            CanStop = OfferStop,
            FocusBegins = FocusBegins,
        };
        for (int i = 0; i < Reels.Count; i++)
        {
            Reels.At(i).m_iReelNum = i;
            Reels.At(i).m_actWaitStopOver = ReelLands;
        }

        slotGameManager.Init();
        Run(GameInit());
    }

    protected override void OnFrame()
    {
        if (GamePauseSystem.CheckActTypeCanRun(GamePauseSystem.ActType.LowLevel))
        {
            slotStateBase.StateUpdate();
        }
    }

    protected override void OnFixed()
    {
        if (slotStateBase.m_slotState == SlotGameState.WaitStop && GamePauseSystem.CheckActTypeCanRun(GamePauseSystem.ActType.LowLevel))
        {
            _landing.Step();
        }
    }

    /// <summary>Takes over what the entry reply says and opens the game for the first spin, or where the player left it.</summary>
    protected virtual void Enter(Gs.APIEntryResponse entry)
    {
        Data.currentGameType = entry.CurrGame;
        Data.nextGameType = entry.NextGame;
        Data.nextReelTapeTable = entry.NextReelTapeTable;
        Reels.SetTapes(entry.NextReelTapeTable);
        if (entry.ReconnectInfo is { } round)
        {
            Link.UpdateSlotGameDataByReconnectInfo(round);
        }

        Reels.SetFaces(Data.bgScreenTable);
        Bar.SetBtnState(SpinBtnState.WaitSpin);
        slotStateBase.m_slotState = SlotGameState.WaitSpin;
    }

    /// <summary>The reels are about to turn.</summary>
    protected virtual void SpinBegins()
    {
    }

    /// <summary>A reel begins to be held in suspense; the answer is the next one that is, or -1.</summary>
    protected virtual int FocusBegins(int reel) => -1;

    protected virtual void ReelLands(int reel) => Play(SlotCommonAudioSource.SE_Slot_ReelStop);

    /// <summary>What the landed reels mean, before the win is counted.</summary>
    protected virtual IEnumerator<Wait> ShowResult()
    {
        if (Data.decWinNum > 0 && Data.vecWinFacePos.Count > 0)
        {
            slotGameManager.winSymbolSystemBase.ShowWinSymbol();
        }

        bPassShowWin = true;
        yield break;
    }

    protected virtual IEnumerator<Wait> ShowWin()
    {
        if (Data.bigWinType != Gs.EnumBigWinType.BigwinNone)
        {
            yield return Seconds(BeforeBigWin);
        }

        if (Data.decWinNum > 0)
        {
            var show = Bar.GetShowWinTaskCs(slotGameManager);
            if (Data.currentGameType == Gs.EnumGameType.GameBase)
            {
                // The last round's win may still be fading.
                show.SetInitialMoneyZero();
            }

            show.Start();
        }

        bPassCheckState = true;
    }

    /// <summary>The state that follows a round; a machine with features answers for them.</summary>
    protected virtual SlotGameState After(Gs.EnumGameType next) => SlotGameState.CollectedMoney;

    /// <summary>Counts only while the game may run.</summary>
    protected Wait Seconds(float seconds) => Wait.For(new WaitSeconds(GamePauseSystem.ActType.LowLevel).WaitWithStaticSeconds(seconds));

    /// <summary>Automatic spins keep the button as it is.</summary>
    protected void SetButton(SpinBtnState state)
    {
        if (IsByHand)
        {
            Bar.SetBtnState(state);
        }
    }

    private IEnumerator<Wait> GameInit()
    {
        yield return Wait.EndOfFrame;
        Init();
        slotStateBase.SetSlotStateCB(this);
        SetBarBtnCallBack();
        if (slotGameManager.gameJpManager.Exists())
        {
            slotGameManager.gameJpManager.SetJpBase(Bar.GetCurrentBet());
        }

        Enter(GameData.Instance.GetGameSlotDataManager().spinResult ?? new Gs.APIEntryResponse { NextGame = Gs.EnumGameType.GameBase });
    }

    private IEnumerator<Wait> CheckState()
    {
        yield return Wait.Until(() => !slotGameManager.winEffectManager.m_rimgDarkBg.Enabled && !Bar.m_unaTotalWin.Enabled);
        slotStateBase.m_slotState = After(Data.nextGameType);
    }

    private void OfferStop()
    {
        if (IsByHand && Bar.m_SpinBtnType != SpinBtnState.Stop)
        {
            Bar.SetBtnState(SpinBtnState.Stop);
        }
    }
}
