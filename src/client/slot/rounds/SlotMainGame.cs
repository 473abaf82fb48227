using static Kavora.Client.SlotStateBase;
using static Kavora.Client.SoundSystemCommon_Slot;

namespace Kavora.Client;

/// <summary>
/// The round as every machine plays it: spin, landing reel after reel, result, win, what comes next, coins. A machine hands over its
/// reels and overrides the steps in which it differs.
/// </summary>
public abstract partial class SlotMainGame : ISlotMainGameBase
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

    protected SlotMainGame(Node node)
        : base(node) => _ = new MachineClock(node);

    protected BarBottomGame Bar => slotGameManager.barBottomGame;

    protected ISlotGameData Data => slotGameManager.slotGameData;

    protected SlotGameNetworkBase Link => slotGameManager.gameNetworkBase;

    /// <summary>The reels stand, nothing is being paid and no feature is played.</summary>
    internal bool IsAtRest =>
        slotStateBase.m_slotState == SlotGameState.WaitSpin && !bSpinClicked && !slotGameManager.IsShowingWin && slotGameManager.Stage.Feature is null;

    /// <summary>The spin that has landed wins nothing great.</summary>
    internal bool IsPoor => !IsBigWin && Data.nextGameType == Data.currentGameType;

    /// <summary>A press on stop clicks, also in the machine's features.</summary>
    protected internal virtual bool IsStopPressHeard => true;

    /// <summary>Seconds until the visit is recorded.</summary>
    protected virtual float RecordedAfter => 0;

    /// <summary>The player spins by himself, without automatic spins.</summary>
    protected bool IsByHand => !Bar.m_bIsAutoSpin;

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
        if (IsStopPressHeard)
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

    protected override void OnFirstFrame()
    {
        TakeReels();
        slotGameManager.Init();
        Run(GameInit());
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

    /// <summary>Hangs the game's steps on the bottom bar's buttons, also after a feature had them.</summary>
    public void SetBarBtnCB() => SetBarBtnCallBack();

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

    /// <summary>Whether a game runs on the main reels; some features have reels and tapes of their own.</summary>
    protected virtual bool RunsOnMainReels(Gs.EnumGameType game) => true;

    /// <summary>Opens the game for the first spin; a machine with features opens it where the player left it.</summary>
    protected virtual void Open()
    {
        Reels.SetFaces(Data.bgScreenTable);
        Bar.SetBtnState(SpinBtnState.WaitSpin);
        slotStateBase.m_slotState = SlotGameState.WaitSpin;
    }

    /// <summary>Chooses the state that follows a spin; a machine with features has more to choose from.</summary>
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

    /// <summary>Changes the spin button; automatic spins keep it as it is.</summary>
    protected void SetButton(SpinBtnState state) => Bar.SetUnlessAutomatic(state);

    /// <summary>Lets the player leave the machine, or keeps him in it while a round is under way.</summary>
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
        if (GameData.Instance.GetGameSlotDataManager().spinResult is not { } entry)
        {
            yield break; // Its screen is shown alone; nobody has entered.
        }

        Init();
        slotStateBase.SetSlotStateCB(this);
        SetBarBtnCB();
        if (slotGameManager.gameJpManager.Exists())
        {
            slotGameManager.gameJpManager.SetJpBase(Bar.GetCurrentBet());
        }

        CellPlaces.Complete(entry);
        AnalysisAPIEntryResponse(entry);
        Open();
        if (StuckRound.TakeNews())
        {
            Run(ShowSettled(entry.PlayerUpdate));
        }

        Repeat(1, 1, LookForStandstill);
        if (GameManager.Instance is { } root)
        {
            yield return RecordedAfter;
            root.GetMainGameSystem().MainGamesStart();
        }
    }
}
