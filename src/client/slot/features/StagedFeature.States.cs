namespace Kavora.Client;

/// <summary>The special states as the state machine and scripts see them. All lead through the feature's three tasks.</summary>
public abstract partial class StagedFeature
{
    /// <summary>Gives this feature the special states without entering them; for scripts.</summary>
    public void SetSpecialCB() => Game.slotStateBase.SetSpecialCB(this);

    public bool PassWaitShowSpecialStartCB() => Steps.PassWaitShowSpecialStartCB();

    public void WaitShowSpecialStartCB() => Steps.WaitShowSpecialStartCB();

    public bool PassWaitSpecialStartCB() => Steps.PassWaitSpecialStartCB();

    public void WaitSpecialStartCB() => Steps.WaitSpecialStartCB();

    public bool PassWaitSpecialPlayingCB() => Steps.PassWaitSpecialPlayingCB();

    public void WaitSpecialPlayingCB() => Steps.WaitSpecialPlayingCB();

    public bool PassWaitSpecialFinishCB() => Steps.PassWaitSpecialFinishCB();

    public void WaitSpecialFinishCB() => Steps.WaitSpecialFinishCB();

    public bool PassWaitSpecialCollectClickedCB() => Steps.PassWaitSpecialCollectClickedCB();

    public void WaitSpecialCollectClickedCB() => Steps.WaitSpecialCollectClickedCB();
}
