using static Kavora.Client.SlotStateBase;
using static Kavora.Client.SoundSystemCommon_Slot;

namespace Kavora.Client;

/// <summary>A feature with spins of its own between two boards: one that starts it, and one at which its win is collected.</summary>
public abstract class StagedFeature : SpinLoop
{
    private bool _isPlayed;

    protected StagedFeature(Node node)
        : base(node) => etWait = new EasingTimer(new Node(node, "wait"));

    protected abstract AskingBoard StartDialog { get; }

    protected abstract AskingBoard CollectDialog { get; }

    /// <summary>The feature has been won and takes the machine over.</summary>
    public void Begin() => TakeOver(SlotGameState.WaitShowSpecialStart);

    public override void WaitShowSpecialStartCB() => Run(Introduce());

    public override bool PassWaitSpecialStartCB() => StartDialog.TakePress();

    public override void WaitSpecialStartCB() => Run(Start());

    public override bool PassWaitSpecialPlayingCB() => Now != Step.None;

    public override bool PassWaitSpecialFinishCB() => _isPlayed;

    public override void WaitSpecialFinishCB() => Run(PayOut());

    public override bool PassWaitSpecialCollectClickedCB() => CollectDialog.TakePress();

    public override void WaitSpecialCollectClickedCB() => Run(End());

    public override void BtnCB_SpinStop()
    {
        Play(SlotCommonAudioSource.SE_Slot_PressButton);
        base.BtnCB_SpinStop();
    }

    /// <summary>Ends with the start board open.</summary>
    protected abstract IEnumerator<Wait> Introduce();

    /// <summary>From the start board to the first spin.</summary>
    protected abstract IEnumerator<Wait> Enter();

    /// <summary>From the last spin until the collect board is open.</summary>
    protected abstract IEnumerator<Wait> PayOut();

    /// <summary>The win is collected: leads back to the main game and gives it its next state.</summary>
    protected abstract IEnumerator<Wait> Leave();

    /// <summary>Goes on with the next spin, or after the last one, where the player was cut off.</summary>
    protected void Resume(bool isPlayed)
    {
        TakeOver(SlotGameState.WaitSpecialFinish);
        Now = isPlayed ? Step.WaitFinish : Step.WaitStart;
    }

    /// <summary>Goes on at the collect board, which the caller opens.</summary>
    protected void ResumeAtCollect() => TakeOver(SlotGameState.WaitSpecialCollectClicked);

    protected void Play(SlotCommonAudioSource sound) => Hub.soundSystemCommon_Slot.Play(sound);

    protected override void SpinTaken() => Play(SlotCommonAudioSource.SE_Slot_PressButton);

    protected override void Finish() => _isPlayed = true;

    private void TakeOver(SlotGameState state)
    {
        _isPlayed = false;
        SetSpecialCB();
        SetBottomBarBtnCB();
        SetButton(SpinBtnState.Disable);
        Game.slotStateBase.m_slotState = state;
    }

    private IEnumerator<Wait> Start()
    {
        yield return StartDialog.Close();
        yield return Wait.For(Enter());
        Now = Step.WaitStart;
    }

    private IEnumerator<Wait> End()
    {
        yield return Wait.For(CollectDialog.Collect());
        Game.SetBarBtnCB();
        yield return Wait.For(Leave());
    }
}
