using static Kavora.Client.SoundSystemCommon_Slot;

namespace Kavora.Client;

/// <summary>
/// The controller of a slot game: one predicate and one action for each state, and one step for each button of the bottom bar. A game
/// overrides what it needs; one that runs in the scripts takes it as it is.
/// </summary>
public class ISlotMainGameBase(Node node) : Component(node)
{
    [Scene] public ISlotGameManager slotGameManager = null!;
    [Scene] public SlotStateBase slotStateBase = null!;

    private bool _hasResumed;

    /// <summary>A spin was started and the state machine has not taken it yet.</summary>
    public bool bSpinClicked { get; protected set; }

    /// <summary>The player has stopped the reels of this spin.</summary>
    public bool bStopClicked { get; protected set; }

    private BarBottomGame Bar => slotGameManager.barBottomGame;

    /// <summary>Registers the game and prepares bars, bets and the tiers of big wins.</summary>
    public void Init()
    {
        Register(this, slotGameManager);
        var top = slotGameManager.barTopGame;
        top.m_funcCanShowLevelUp = PassWaitStopCB;
        if (slotGameManager.gameRule.Exists())
        {
            top.actGameRule = slotGameManager.gameRule.Show;
        }

        var player = PlayerData.Instance;
        var bets = GameData.Instance.GetGameSlotDataManager();
        Bar.m_vecBetRange = bets.listFinalBets;
        if (player.LvNum < SlotBets.KeepsBetFromLevel)
        {
            Bar.SetTotalBet(0);
        }
        else
        {
            Bar.SetTotalBet(bets.selectButtonBet);
        }

        top.SetUserExpImmediately(player.currentLvExpNum, player.currentLvMaxExpNum, player.LvNum);
        top.SetUserMoney(player.MoneyNum);
        slotGameManager.winEffectManager.TakeTiers();
    }

    public virtual void WaitSpinCB()
    {
    }

    public virtual void WaitStopCB()
    {
    }

    public virtual void ShowResultCB()
    {
    }

    public virtual void ShowWinCB()
    {
    }

    public virtual void CheckStateCB()
    {
    }

    public virtual void CollectedMoneyCB()
    {
    }

    public virtual void WaitShowFreeStartCB()
    {
    }

    public virtual void WaitFreeStartCB()
    {
    }

    public virtual void WaitFreePlayingCB()
    {
    }

    public virtual void WaitFreeFinishCB()
    {
    }

    public virtual void WaitFreeCollectClickedCB()
    {
    }

    public virtual bool PassWaitSpinCB() => true;

    public virtual bool PassWaitStopCB() => true;

    public bool PassShowResultCB() => true;

    public virtual bool PassShowWinCB() => true;

    public virtual bool PassCheckStateCB() => true;

    public bool PassCollectedMoneyCB() => true;

    public bool PassWaitShowFreeStartCB() => true;

    public virtual bool PassWaitFreeStartCB() => true;

    public virtual bool PassWaitFreePlayingCB() => true;

    public virtual bool PassWaitFreeFinishCB() => true;

    public virtual bool PassWaitFreeCollectClickedCB() => true;

    /// <summary>Hangs the game's steps on the bottom bar's buttons.</summary>
    public void SetBarBtnCallBack()
    {
        Bar.m_actBtn_MaxBet = BtnCB_MaxBet;
        Bar.m_actBtn_Negative = BtnCB_Negative;
        Bar.m_actBtn_Positive = BtnCB_Positive;
        Bar.BetRaised = TellJackpots;

        // A feature may have had the bar in between; nothing hangs on it twice.
        Bar.OnBtnSpinClickedEvent -= BtnCB_Spin;
        Bar.OnBtnSpinClickedEvent += BtnCB_Spin;
        Bar.OnBtnSpinClickedEvent -= ResumeAddressableSystem;
        if (!_hasResumed)
        {
            Bar.OnBtnSpinClickedEvent += ResumeAddressableSystem;
        }

        Bar.OnSpinPressShowEvent -= BtnCB_SpinPressShow;
        Bar.OnSpinPressShowEvent += BtnCB_SpinPressShow;
        Bar.m_actBtn_SpinStop = BtnCB_SpinStop;

        // Features hang their own spin here.
        Bar.m_actBtn_Spin = null;
        Bar.m_actBtn_AutoTimes = BtnCB_AutoTimes;
    }

    /// <summary>Lets downloads go on that the game held back while it opened. The first spin does so.</summary>
    public void ResumeAddressableSystem()
    {
        _hasResumed = true;
        Bar.OnBtnSpinClickedEvent -= ResumeAddressableSystem;
        if (AddressableSystem.Instance.Exists())
        {
            AddressableSystem.Instance.Resume();
        }
    }

    public virtual void BtnCB_Spin()
    {
        if (!Bar.m_goAutoSpinBtnPanel.Active)
        {
            Play(SlotCommonAudioSource.SE_Slot_PressButton);
        }
    }

    public void BtnCB_SpinPressShow() => Play(SlotCommonAudioSource.SE_Slot_AutoSpin);

    public virtual void BtnCB_SpinStop() =>
        Bar.SetBtnState(slotStateBase.m_slotState == SlotStateBase.SlotGameState.WaitSpin ? SpinBtnState.WaitSpin : SpinBtnState.Disable);

    public void BtnCB_MaxBet()
    {
        TellJackpots();
        Play(SlotCommonAudioSource.SE_Slot_MaxBet);
        Play(SlotCommonAudioSource.SE_Slot_PressButton);
    }

    public void BtnCB_Positive()
    {
        TellJackpots();
        PosiNega_Sound();
    }

    public void BtnCB_Negative()
    {
        TellJackpots();
        PosiNega_Sound();
    }

    /// <summary>Plays the note of the selected bet; the highest sounds as its button does.</summary>
    public void PosiNega_Sound() =>
        Play(Bar.m_iBetRangeUse == Bar.m_vecBetRange.Count - 1 ? SlotCommonAudioSource.SE_Slot_MaxBet : BetChoices.NoteOf(Bar.m_iBetRangeUse));

    public void BtnCB_AutoTimes(int iTimes)
    {
    }

    protected void Play(SlotCommonAudioSource sound) => slotGameManager.soundSystemCommon_Slot.Play(sound);

    protected void TellJackpots()
    {
        if (slotGameManager.gameJpManager.Exists())
        {
            slotGameManager.gameJpManager.SetCurrentBet(Bar.GetCurrentBet());
        }

        FollowBet();
    }

    /// <summary>The selected bet may have changed, by a button or at the end of a round.</summary>
    protected virtual void FollowBet()
    {
    }

    protected override void OnDestroyed() => Register(game: null, manager: null);

    private static void Register(ISlotMainGameBase? game, ISlotGameManager? manager)
    {
        if (GameManager.Instance is { } root)
        {
            var system = root.GetMainGameSystem();
            system.mainGameManager = system.currentSlotGameManager = manager;
            system.currentSlotMainGame = game;
        }
    }
}
