namespace Kavora.Client;

/// <summary>Follows one state of an animator: unfinished inside it, finished once it was left.</summary>
public class TrackableStateMachine
{
    public TrackableStateMachine(Animator animator, string state)
    {
        animator.Entered += entered => Finished = entered == state ? false : Finished;
        animator.Left += left => Finished = left == state || Finished;
    }

    /// <summary>The state was left. All state machines share this flag.</summary>
    public static bool Finished { get; private set; }
}
