namespace Kavora.Client;

/// <summary>What scripts use of a hub: how far an animation has come.</summary>
public abstract partial class FeatureHub
{
    /// <summary>Whether a state has played to its end; without a name, whichever plays.</summary>
    public bool AnimationStop(Animator? animator, string state) =>
        animator.Exists() && animator.NormalizedTime >= 1 && (state.Length == 0 || animator.IsState(state));

    public bool AnimationPlayTo(Animator? animator, string state, float time) =>
        animator.Exists() && state.Length > 0 && animator.IsState(state) && animator.NormalizedTime >= time;

    public bool CheckState(AnimatorCtrl control, string state) => control.GetCurrentAnimator().IsState(state);

    public bool CheckStateBeFinish(AnimatorCtrl control, string state) => AnimationStop(control.GetCurrentAnimator(), state);

    /// <summary>Plays a state and calls back, unless the state plays already.</summary>
    public void CheckStateAndPlay(AnimatorCtrl control, string state, Action? callback)
    {
        if (!CheckState(control, state))
        {
            control.Play(state);
            callback?.Invoke();
        }
    }
}
