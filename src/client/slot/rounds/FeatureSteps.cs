using static Kavora.Client.SlotStateBase;

namespace Kavora.Client;

/// <summary>Leads the machine's special states through a feature that is written as three tasks: its start, its play and its end.</summary>
/// <param name="owner">Runs the tasks.</param>
/// <param name="game">Lends its states.</param>
/// <param name="start">Left out when an interrupted feature is taken up again.</param>
/// <param name="play">Ends when the server has nothing more to play.</param>
/// <param name="end">Collects, and chooses the state that follows.</param>
public sealed class FeatureSteps(Component owner, SlotMainGame game, Func<IEnumerator<Wait>> start, Func<IEnumerator<Wait>> play, Func<IEnumerator<Wait>> end)
    : ISpecialGameInterface
{
    private StepTask? _step;

    private bool IsStepOver => _step is not { Done: false };

    public void Begin() => Enter(SlotGameState.WaitShowSpecialStart);

    public void Resume() => Enter(SlotGameState.WaitSpecialStart);

    public bool PassWaitShowSpecialStartCB() => true;

    public void WaitShowSpecialStartCB() => _step = owner.Run(start());

    public bool PassWaitSpecialStartCB() => IsStepOver;

    public void WaitSpecialStartCB() => _step = owner.Run(play());

    public bool PassWaitSpecialPlayingCB() => true;

    public void WaitSpecialPlayingCB()
    {
    }

    public bool PassWaitSpecialFinishCB() => IsStepOver;

    public void WaitSpecialFinishCB()
    {
    }

    public bool PassWaitSpecialCollectClickedCB() => true;

    public void WaitSpecialCollectClickedCB() => _step = owner.Run(end());

    private void Enter(SlotGameState state)
    {
        game.slotStateBase.SetSpecialCB(this);
        game.slotStateBase.m_slotState = state;
    }
}
