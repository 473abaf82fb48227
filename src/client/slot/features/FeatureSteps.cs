using static Kavora.Client.SlotStateBase;

namespace Kavora.Client;

/// <summary>Enters the machine's special states with a feature that is written as three tasks: its start, its play and its end.</summary>
/// <param name="owner">Runs the tasks.</param>
/// <param name="game">Lends its states.</param>
/// <param name="start">Left out when an interrupted feature is taken up again.</param>
/// <param name="play">Ends when the server has nothing more to play.</param>
/// <param name="end">Collects, and chooses the state that follows.</param>
public sealed class FeatureSteps(Component owner, SlotMainGame game, Func<IEnumerator<Wait>> start, Func<IEnumerator<Wait>> play, Func<IEnumerator<Wait>> end)
{
    public void Begin() => Enter(SlotGameState.WaitShowSpecialStart);

    public void Resume() => Enter(SlotGameState.WaitSpecialStart);

    private void Enter(SlotGameState state)
    {
        game.slotStateBase.SetSpecialCB(new SpecialSteps(owner) { Opening = start, Playing = play, Leaving = end });
        game.slotStateBase.m_slotState = state;
    }
}
