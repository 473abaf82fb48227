/*
 * Drives a round as a state machine that moves when StateUpdate is called. The method of the
 * present state passes its question, its action and mostly a fixed successor to Leave; the two
 * states with a choice go through LeaveToGame, which parks the machine in None until a state is
 * written to m_slotState. A plain round runs WaitSpin, WaitStop, ShowResult, ShowWin and
 * CheckState, and free games and special features branch off where the game chooses. The delegates
 * must be bound before the updates begin, since a missing question counts as a yes.
 */
namespace Kavora.Client;

/// <summary>
/// Sequences the rounds of a game. Each state has a predicate, which says when it may be left, and an action that then runs; both are
/// the game's. Only the actions of <see cref="CheckState"/> and <see cref="WaitSpecialCollectClicked"/> choose the next state.
/// </summary>
public partial class SlotStateBase : Component
{
    public enum SlotGameState
    {
        /// <summary>
        /// Nothing is asked or run here. The machine stands until m_slotState is set from outside
        /// its own transitions.
        /// </summary>
        None = 0,
        WaitSpin = 1,
        WaitStop = 2,
        ShowResult = 3,
        ShowWin = 4,
        CheckState = 5,
        CollectedMoney = 6,
        WaitShowFreeStart = 7,
        WaitFreeStart = 8,
        WaitFreePlaying = 9,
        WaitFreeFinish = 10,
        WaitFreeCollectClicked = 11,
        WaitShowSpecialStart = 12,
        WaitSpecialStart = 13,
        WaitSpecialPlaying = 14,
        WaitSpecialFinish = 15,
        WaitSpecialCollectClicked = 16,
    }

    /// <summary>
    /// Open to writing because the actions of CheckState and WaitSpecialCollectClicked have to put
    /// the next state here. What the action of any other state writes is overwritten by Leave.
    /// </summary>
    public SlotGameState m_slotState;

    /// <summary>
    /// Each action runs once when its state is left, not when it is entered. Null means that the
    /// state has nothing to do on leaving.
    /// </summary>
    public Action? m_actWaitSpin;
    public Action? m_actWaitStop;
    public Action? m_actShowResult;
    public Action? m_actShowWin;
    public Action? m_actCheckState;
    public Action? m_actCollectedMoney;
    public Action? m_actWaitShowFreeStart;
    public Action? m_actWaitFreeStart;
    public Action? m_actWaitFreePlaying;
    public Action? m_actWaitFreeFinish;
    public Action? m_actWaitFreeCollectClicked;
    public Action? m_actWaitShowSpecialStart;
    public Action? m_actWaitSpecialStart;
    public Action? m_actWaitSpecialPlaying;
    public Action? m_actWaitSpecialFinish;
    public Action? m_actWaitSpecialCollectClicked;

    /// <summary>
    /// Asked again at every update while the state lasts, so an answer of false simply means to
    /// wait. Null lets the state pass at once.
    /// </summary>
    public Func<bool>? m_funcWaitSpin;
    public Func<bool>? m_funcWaitStop;
    public Func<bool>? m_funcShowResult;
    public Func<bool>? m_funcShowWin;
    public Func<bool>? m_funcCheckState;
    public Func<bool>? m_funcCollectedMoney;
    public Func<bool>? m_funcWaitShowFreeStart;
    public Func<bool>? m_funcWaitFreeStart;
    public Func<bool>? m_funcWaitFreePlaying;
    public Func<bool>? m_funcWaitFreeFinish;
    public Func<bool>? m_funcWaitFreeCollectClicked;
    public Func<bool>? m_funcWaitShowSpecialStart;
    public Func<bool>? m_funcWaitSpecialStart;
    public Func<bool>? m_funcWaitSpecialPlaying;
    public Func<bool>? m_funcWaitSpecialFinish;
    public Func<bool>? m_funcWaitSpecialCollectClicked;

    /// <summary>
    /// Kept in fields because naming an instance method as an argument makes a new delegate each
    /// time, and these two would be needed at every update of their states.
    /// </summary>
    private readonly Action _waitStopOver;
    private readonly Action _moneyCollected;

    public SlotStateBase(Node node)
        : base(node)
    {
        _waitStopOver = InvokeOnWaitStop;
        _moneyCollected = InvokeOnCollectMoney;
    }

    /// <summary>
    /// Raised after the game's own action for the stopped reels, so listeners find that action
    /// done.
    /// </summary>
    public event Action? OnWaitStop;

    /// <summary>
    /// Raised before the game's own action for the collected money, the other way round than
    /// OnWaitStop.
    /// </summary>
    public event Action? OnCollectedMoney;

    /// <summary>A round has come to its end since the game was opened.</summary>
    public bool HasPaidOut { get; private set; }

    /// <summary>Looks at the present state once; at most one state is left.</summary>
    public void StateUpdate()
    {
        // None has no case, so an update does nothing while the game has yet to choose a state.
        switch (m_slotState)
        {
            case SlotGameState.WaitSpin:
                WaitSpin();
                break;
            case SlotGameState.WaitStop:
                WaitStop();
                break;
            case SlotGameState.ShowResult:
                ShowResult();
                break;
            case SlotGameState.ShowWin:
                ShowWin();
                break;
            case SlotGameState.CheckState:
                CheckState();
                break;
            case SlotGameState.CollectedMoney:
                CollectedMoney();
                break;
            case SlotGameState.WaitShowFreeStart:
                WaitShowFreeStart();
                break;
            case SlotGameState.WaitFreeStart:
                WaitFreeStart();
                break;
            case SlotGameState.WaitFreePlaying:
                WaitFreePlaying();
                break;
            case SlotGameState.WaitFreeFinish:
                WaitFreeFinish();
                break;
            case SlotGameState.WaitFreeCollectClicked:
                WaitFreeCollectClicked();
                break;
            case SlotGameState.WaitShowSpecialStart:
                WaitShowSpecialStart();
                break;
            case SlotGameState.WaitSpecialStart:
                WaitSpecialStart();
                break;
            case SlotGameState.WaitSpecialPlaying:
                WaitSpecialPlaying();
                break;
            case SlotGameState.WaitSpecialFinish:
                WaitSpecialFinish();
                break;
            case SlotGameState.WaitSpecialCollectClicked:
                WaitSpecialCollectClicked();
                break;
        }
    }

    public void WaitSpin() => Leave(m_funcWaitSpin, m_actWaitSpin, SlotGameState.WaitStop);

    /// <summary>
    /// Passes the wrapper instead of m_actWaitStop, so that the event and the notification go out
    /// even when no action is bound.
    /// </summary>
    public void WaitStop() => Leave(m_funcWaitStop, _waitStopOver, SlotGameState.ShowResult);

    public void ShowResult() => Leave(m_funcShowResult, m_actShowResult, SlotGameState.ShowWin);

    public void ShowWin() => Leave(m_funcShowWin, m_actShowWin, SlotGameState.CheckState);

    /// <summary>
    /// The crossroads of a round: the action decides whether money is collected, free games go on
    /// or a feature starts.
    /// </summary>
    public void CheckState() => LeaveToGame(m_funcCheckState, m_actCheckState);

    /// <summary>
    /// Closes the circle: 6 leads back to 1, where the next spin is awaited.
    /// </summary>
    public void CollectedMoney() => Leave(m_funcCollectedMoney, _moneyCollected, SlotGameState.WaitSpin);

    public void WaitShowFreeStart() => Leave(m_funcWaitShowFreeStart, m_actWaitShowFreeStart, SlotGameState.WaitFreeStart);

    public void WaitFreeStart() => Leave(m_funcWaitFreeStart, m_actWaitFreeStart, SlotGameState.WaitFreePlaying);

    /// <summary>
    /// A free game joins the common path behind WaitSpin: 9, 2, 3, 4, then 5, where the game
    /// chooses again.
    /// </summary>
    public void WaitFreePlaying() => Leave(m_funcWaitFreePlaying, m_actWaitFreePlaying, SlotGameState.WaitStop);

    public void WaitFreeFinish() => Leave(m_funcWaitFreeFinish, m_actWaitFreeFinish, SlotGameState.WaitFreeCollectClicked);

    /// <summary>
    /// Goes back to ShowWin, not to CollectedMoney, so the states 4 and 5 are passed once more
    /// after the free games and CheckState can choose anew.
    /// </summary>
    public void WaitFreeCollectClicked() => Leave(m_funcWaitFreeCollectClicked, m_actWaitFreeCollectClicked, SlotGameState.ShowWin);

    public void WaitShowSpecialStart() => Leave(m_funcWaitShowSpecialStart, m_actWaitShowSpecialStart, SlotGameState.WaitSpecialStart);

    public void WaitSpecialStart() => Leave(m_funcWaitSpecialStart, m_actWaitSpecialStart, SlotGameState.WaitSpecialPlaying);

    public void WaitSpecialPlaying() => Leave(m_funcWaitSpecialPlaying, m_actWaitSpecialPlaying, SlotGameState.WaitSpecialFinish);

    public void WaitSpecialFinish() => Leave(m_funcWaitSpecialFinish, m_actWaitSpecialFinish, SlotGameState.WaitSpecialCollectClicked);

    /// <summary>
    /// A feature has no fixed way out; its action must set the state that follows, or the machine
    /// stays in None.
    /// </summary>
    public void WaitSpecialCollectClicked() => LeaveToGame(m_funcWaitSpecialCollectClicked, m_actWaitSpecialCollectClicked);

    /// <summary>The reels have stopped.</summary>
    public void InvokeOnWaitStop()
    {
        m_actWaitStop?.Invoke();
        OnWaitStop?.Invoke();
        NotificationCenter.Notify(SlotEventKey.SlotOnReelStop);
    }

    /// <summary>The round is paid out.</summary>
    public void InvokeOnCollectMoney()
    {
        // Set before anything is called, so that listeners already see it. Nothing sets it back to
        // false.
        HasPaidOut = true;
        // The pattern also matches when there is no GameManager instance. The panel is passed over
        // here only if the flag is there and true.
        if (GameManager.Instance is not { bShowSuggestionAfterLevelUp: true })
        {
            SuggestionAndRateSystem.Instance.CheckShowSuggestionAndRatePanel();
        }

        OnCollectedMoney?.Invoke();
        NotificationCenter.Notify(SlotEventKey.SlotOnMoneyCollected);
        m_actCollectedMoney?.Invoke();
    }

    protected override void OnCreated() => m_slotState = SlotGameState.None;

    /// <summary>Leaves a state, if it may be left, for its fixed successor, whatever the action chose.</summary>
    private void Leave(Func<bool>? pass, Action? action, SlotGameState next)
    {
        if (pass is null || pass())
        {
            // During the action m_slotState still names the state that is being left. If the
            // action throws, the successor is not set, and the next update asks and runs the same
            // state again.
            action?.Invoke();
            m_slotState = next;
        }
    }

    /// <summary>Leaves a state, if it may be left, for one that the action chooses, at once or later.</summary>
    private void LeaveToGame(Func<bool>? pass, Action? action)
    {
        if (pass is null || pass())
        {
            // None must come before the action. Set afterwards, it would wipe out a state that the
            // action chose at once; left out, an action that chooses later would run again at the
            // next update.
            m_slotState = SlotGameState.None;
            action?.Invoke();
        }
    }
}
