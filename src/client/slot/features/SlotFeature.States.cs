namespace Kavora.Client;

/// <summary>The special states as the state machine and scripts see them. All lead through the feature's three tasks.</summary>
public abstract partial class SlotFeature
{
    /// <summary>Gives this feature the special states without entering them; for scripts.</summary>
    public void SetSpecialCB() => Game.slotStateBase.SetSpecialCB(this);

    public bool PassWaitShowSpecialStartCB() => _steps.PassWaitShowSpecialStartCB();

    public void WaitShowSpecialStartCB() => _steps.WaitShowSpecialStartCB();

    public bool PassWaitSpecialStartCB() => _steps.PassWaitSpecialStartCB();

    public void WaitSpecialStartCB() => _steps.WaitSpecialStartCB();

    public bool PassWaitSpecialPlayingCB() => _steps.PassWaitSpecialPlayingCB();

    public void WaitSpecialPlayingCB() => _steps.WaitSpecialPlayingCB();

    public bool PassWaitSpecialFinishCB() => _steps.PassWaitSpecialFinishCB();

    public void WaitSpecialFinishCB() => _steps.WaitSpecialFinishCB();

    public bool PassWaitSpecialCollectClickedCB() => _steps.PassWaitSpecialCollectClickedCB();

    public void WaitSpecialCollectClickedCB() => _steps.WaitSpecialCollectClickedCB();
}
