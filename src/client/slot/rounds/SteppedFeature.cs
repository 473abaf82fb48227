using static Kavora.Client.SlotStateBase;
using static Kavora.Client.SoundSystemCommon_Slot;

namespace Kavora.Client;

/// <summary>
/// A feature whose whole way is one task. It has the machine's special states meanwhile, and finds out from the last reply where a player
/// who comes back goes on.
/// </summary>
public abstract class SteppedFeature : Component, ISpecialGameInterface
{
    private readonly EasingTimer _timer;
    private bool _isResumed;
    private bool _isOver;

    protected SteppedFeature(Node node, ReturningGame game)
        : base(node)
    {
        Game = game;
        _timer = new EasingTimer(new Node(node, "wait"));
    }

    protected ReturningGame Game { get; }

    protected BarBottomGame Bar => Game.slotGameManager.barBottomGame;

    protected SlotGameNetworkBase Link => Game.slotGameManager.gameNetworkBase;

    /// <param name="isResumed">The player was cut off in it, so nothing leads in.</param>
    public void Begin(bool isResumed = false)
    {
        _isResumed = isResumed;
        _isOver = Game.bPassCheckState = false;
        SetSpecialCB();
        Game.slotStateBase.m_slotState = SlotGameState.WaitShowSpecialStart;
    }

    public void SetSpecialCB() => Game.slotStateBase.SetSpecialCB(this);

    public bool PassWaitShowSpecialStartCB() => true;

    public void WaitShowSpecialStartCB()
    {
    }

    public bool PassWaitSpecialStartCB() => true;

    public void WaitSpecialStartCB() => Run(PlayToEnd());

    public bool PassWaitSpecialPlayingCB() => true;

    public void WaitSpecialPlayingCB()
    {
    }

    public bool PassWaitSpecialFinishCB() => _isOver;

    public void WaitSpecialFinishCB()
    {
    }

    public bool PassWaitSpecialCollectClickedCB() => true;

    /// <summary>The main game shows the round's total.</summary>
    public virtual void WaitSpecialCollectClickedCB() => Game.ShowTotalWin();

    protected abstract IEnumerator<Wait> Play(bool isResumed);

    /// <summary>The main game goes on with what the last reply leads to, without a total.</summary>
    protected void LeadOn()
    {
        Game.slotStateBase.m_slotState = SlotGameState.CheckState;
        Game.bPassCheckState = true;
    }

    /// <summary>Counts only while the game may run.</summary>
    protected Wait Seconds(float seconds)
    {
        var isOver = After(seconds);
        return Wait.Until(isOver);
    }

    /// <summary>Starts the timer; the answer tells whether it has run out.</summary>
    protected Func<bool> After(float seconds)
    {
        _timer.SetInformationWithCallback(seconds, true, false, null);
        return () => !_timer.Enabled;
    }

    protected void SendSpin() => Link.SendSpinRequest(Bar.m_iBetRangeUse);

    protected Wait SpinReply() => Wait.Until(() => Link.bReceiveSpinResponse);

    protected void PressSound() => Game.slotGameManager.soundSystemCommon_Slot.Play(SlotCommonAudioSource.SE_Slot_PressButton);

    private IEnumerator<Wait> PlayToEnd()
    {
        yield return Wait.For(Play(_isResumed));
        _isOver = true;
    }
}
