using static Kavora.Client.SlotStateBase;
using static Kavora.Client.SoundSystemCommon_Slot;

namespace Kavora.Client;

/// <summary>
/// The round as every machine plays it: spin, landing reel after reel, result, win, what comes next, coins. A machine hands over its
/// reels and overrides the steps in which it differs.
/// </summary>
public abstract partial class SlotMainGame : ISlotMainGameBase, IStopTiming
{
    private const float CountTime = 1;
    private const float ShortCountTime = .5f;

    /// <summary>The result has been shown.</summary>
    public bool bPassShowWin;

    /// <summary>The win has been shown.</summary>
    public bool bPassCheckState;

    /// <summary>The one-shot timer of <see cref="After"/>.</summary>
    public readonly EasingFloat efWaitTime = new() { bFinish = true };

    /// <summary>Runs once when the timer ends.</summary>
    public Action? actTimeFinishCB;

    private ReelStopTiming _landing = null!;

    protected SlotMainGame(Node node)
        : base(node) => _ = new MachineClock(node);

    /// <summary>The reels that turn now.</summary>
    protected abstract IReelRow Reels { get; }

    protected BarBottomGame Bar => slotGameManager.barBottomGame;

    protected ISlotGameData Data => slotGameManager.slotGameData;

    protected SlotGameNetworkBase Link => slotGameManager.gameNetworkBase;

    /// <summary>No reel lands and none can be stopped before this holds.</summary>
    protected virtual bool MayLand => Link.bReceiveSpinResponse;

    /// <summary>The stop button is offered in this spin.</summary>
    protected virtual bool MayStop => true;

    /// <summary>The reels stand, nothing is being paid and no feature is played.</summary>
    internal bool IsAtRest =>
        slotStateBase.m_slotState == SlotGameState.WaitSpin && !bSpinClicked && !slotGameManager.IsShowingWin && slotGameManager.Stage.Feature is null;

    /// <summary>The reel that lands next, as long as one turns.</summary>
    internal ReelBase? NextToLand
    {
        get
        {
            for (int i = 0; slotStateBase.m_slotState == SlotGameState.WaitStop && i < Reels.Count; i++)
            {
                if (!Reels.At(i).m_bReelStop)
                {
                    return Reels.At(i);
                }
            }

            return null;
        }
    }

    /// <summary>The round that has landed wins nothing great.</summary>
    internal bool IsPoor => !IsBigWin && Data.nextGameType == Data.currentGameType;

    /// <summary>Asks for a player who does not spin by himself.</summary>
    protected bool IsByHand => !Bar.m_bIsAutoSpin;

    bool IStopTiming.IsOver => PassWaitStopCB();

    public override void WaitSpinCB()
    {
        Play(SlotCommonAudioSource.SE_Slot_PressButton);
        bSpinClicked = false;
    }

    public override void WaitStopCB() => SetButton(SpinBtnState.Disable);

    public override void CheckStateCB() => Run(CheckState());

    public override void CollectedMoneyCB()
    {
        slotGameManager.bIsRecover = false;
        SetHome(true);
        LetMusicRest();
        Bar.CheckBetRangeSet();
        TellJackpots();
        if (Data.decTotalWinNum > 0)
        {
            slotGameManager.barTopGame.AddUserMoneyAnimation(Data.decTotalWinNum, IsByHand ? CountTime : ShortCountTime);
        }

        slotGameManager.barTopGame.AddUntold();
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

        OwnSounds?.StopMainMusicFade();
        slotGameManager.winSymbolSystemBase.WinSymbolInit();
        efWaitTime.bFinish = true;
        actTimeFinishCB = null;
        slotGameManager.bShowTotalWin = bPassShowWin = bPassCheckState = false;
        bSpinClicked = true;
        SetHome(false);
        TurnReels();
        SetButton(SpinBtnState.Disable);
        Link.SendSpinRequest(Bar.m_iBetRangeUse);
    }

    /// <summary>Stops the reels; with automatic spins it only ends those.</summary>
    public override void BtnCB_SpinStop()
    {
        if (Cues.IsStopHeard)
        {
            Play(SlotCommonAudioSource.SE_Slot_PressButton);
        }

        if (IsByHand)
        {
            StopReels();
            Bar.SetBtnState(SpinBtnState.Disable);
            return;
        }

        Bar.ShowStopped(
            !bSpinClicked && slotStateBase.m_slotState is SlotGameState.WaitSpin or SlotGameState.WaitFreePlaying,
            slotStateBase.m_slotState == SlotGameState.WaitSpin ? SpinBtnState.WaitSpin : SpinBtnState.OnlySpin);
    }

    void IStopTiming.Spin() => TurnReels();

    void IStopTiming.Step() => MoveReels();

    void IStopTiming.StopNow() => StopReels();

    protected override void OnFirstFrame()
    {
        TakeReels();
        slotGameManager.Init();
        Run(GameInit());
    }

    /// <summary>Ties the landing to the reels that turn now; a machine that changes them calls it again.</summary>
    protected void TakeReels()
    {
        _landing = new ReelStopTiming(Reels)
        {
            HasResult = () => MayLand,
            CanStop = OfferStop,
            FocusBegins = HoldBack,
            IsHeld = HoldsReels,
            MoreWraps = MoreWraps,
        };
        for (int i = 0; i < Reels.Count; i++)
        {
            Reels.At(i).m_iReelNum = i;
            Reels.At(i).m_actWaitStopOver = ReelWaitStopCB;
        }
    }

    protected override void OnFrame()
    {
        if (!efWaitTime.bFinish)
        {
            efWaitTime.FloatUpdate();
            if (efWaitTime.bFinish)
            {
                actTimeFinishCB?.Invoke();
            }
        }

        slotStateBase.StateUpdate();
    }

    protected override void OnFixed()
    {
        if (slotStateBase.m_slotState == SlotGameState.WaitStop)
        {
            MoveReels();
        }
    }

    private void TurnReels()
    {
        bStopClicked = false;
        SpinBegins();
        _landing.Spin();
    }

    private void MoveReels()
    {
        _landing.Step();
        FollowSuspense();
    }

    private void StopReels()
    {
        bStopClicked = true;
        _landing.StopNow();
        ReelsStopped();
    }

    /// <summary>Hangs the game's steps on the states.</summary>
    protected virtual void SetSlotStateCB() => slotStateBase.SetSlotStateCB(this);

    /// <summary>Hangs the game's steps on the bottom bar, also after a feature had it.</summary>
    public virtual void SetBarBtnCB() => SetBarBtnCallBack();

    /// <summary>Takes over what the entry reply says.</summary>
    protected virtual void AnalysisAPIEntryResponse(Gs.APIEntryResponse entry)
    {
        Data.currentGameType = entry.CurrGame;
        Data.nextGameType = entry.NextGame;
        Data.nextReelTapeTable = entry.NextReelTapeTable;
        if (RunsOnMainReels(Data.nextGameType))
        {
            Reels.SetTapes(entry.NextReelTapeTable);
        }

        if (entry.ReconnectInfo is { } round)
        {
            Link.UpdateSlotGameDataByReconnectInfo(round);
        }
        else
        {
            Reels.FillFromTapes();
        }
    }

    /// <summary>Some features have reels and tapes of their own.</summary>
    protected virtual bool RunsOnMainReels(Gs.EnumGameType game) => true;

    /// <summary>Opens the game for the first spin; a machine with features opens it where the player left it.</summary>
    protected virtual void Open()
    {
        Reels.SetFaces(Data.bgScreenTable);
        Bar.SetBtnState(SpinBtnState.WaitSpin);
        slotStateBase.m_slotState = SlotGameState.WaitSpin;
    }

    /// <summary>The reels are about to turn.</summary>
    protected virtual void SpinBegins()
    {
    }

    /// <summary>The player has stopped the reels, in whatever is played on them.</summary>
    protected virtual void ReelsStopped()
    {
    }

    /// <summary>A reel begins to be held in suspense; the answer is the next one that is, or -1. None comes after the last.</summary>
    protected virtual int FocusBegins(int reel) => -1;

    /// <summary>Asked with every step once the reply is here; no reel lands by itself as long as it holds.</summary>
    protected virtual bool HoldsReels() => false;

    /// <summary>How much longer or shorter than usual a reel turns after the one before it.</summary>
    protected virtual int MoreWraps(int reel) => 0;

    protected virtual void ReelWaitStopCB(int reel) => Play(SlotCommonAudioSource.SE_Slot_ReelStop);

    /// <summary>Chooses the state that follows a round; a machine with features has more to choose from.</summary>
    protected virtual IEnumerator<Wait> CheckState()
    {
        yield return WinIsShown();
        slotStateBase.m_slotState = SlotGameState.CollectedMoney;
    }

    /// <summary>Lets the timer run and calls at its end, unless a spin comes first.</summary>
    protected void After(float seconds, Action? then)
    {
        efWaitTime.SetInformation(seconds, 0, 1);
        actTimeFinishCB = then;
    }

    /// <summary>Automatic spins keep the button as it is.</summary>
    protected void SetButton(SpinBtnState state)
    {
        if (IsByHand)
        {
            Bar.SetBtnState(state);
        }
    }

    /// <summary>Keeps the player in the machine while a round is under way.</summary>
    protected void SetHome(bool isOn)
    {
        if (slotGameManager.barTopGame.m_btnHome is { Destroyed: false } home)
        {
            home.Interactable = isOn;
        }
    }

    private static void Play(AudioSourceCtrl? sound)
    {
        if (sound.Exists())
        {
            sound.Play();
        }
    }

    private static void Stop(AudioSourceCtrl? sound)
    {
        if (sound.Exists())
        {
            sound.Stop();
        }
    }

    private IEnumerator<Wait> GameInit()
    {
        yield return Wait.EndOfFrame;
        Init();
        SetSlotStateCB();
        SetBarBtnCB();
        if (slotGameManager.gameJpManager.Exists())
        {
            slotGameManager.gameJpManager.SetJpBase(Bar.GetCurrentBet());
        }

        AnalysisAPIEntryResponse(GameData.Instance.GetGameSlotDataManager().spinResult ?? new Gs.APIEntryResponse());
        Open();
        if (GameManager.Instance is { } root)
        {
            root.GetMainGameSystem().MainGamesStart();
        }
    }

    private void OfferStop()
    {
        if (MayStop)
        {
            Bar.OfferStop();
        }
    }
}
