/*
 * Turns the animator's speed negative, waits for as long as the opening took, then tells
 * onReversedEvent and destroys the node if asked to. The length is read on the first frame, so
 * PlayReverse has to come after it; earlier the wait would be zero seconds.
 */
namespace Kavora.Client;

/// <summary>Closes a popup by playing its opening backwards.</summary>
public class PopupReverseController(Node node) : Component(node)
{
    public Action? onReversedEvent;

    [Scene] public Animator animator = null!;

    /// <summary>The number that the scene's animator takes its speed from.</summary>
    public string parameter = "speed";
    public string animationName = "Open";
    public bool destroySceneObjectWhenFinished;
    public bool autoPlayReverse;
    public float waitAutoPlayReverseSeconds;
    public List<Button> buttonList = [];

    private bool _isClosing;
    private float _animationTime;

    public void PlayReverse()
    {
        buttonList.ForEach(static button => button.Enabled = false);
        _isClosing = true;
        animator.SetFloat(parameter, -1);
        animator.Speed = -1;
        animator.Play(animationName, 1);
        this.CallLater(_animationTime, Finish);
    }

    protected override void OnFirstFrame()
    {
        _animationTime = animator.StateSeconds;
        if (autoPlayReverse)
        {
            Delay(_animationTime + waitAutoPlayReverseSeconds, PlayReverseByItself);
        }
    }

    private void PlayReverseByItself()
    {
        // A close by hand may have begun during the wait; a second run would raise the event
        // twice.
        if (!_isClosing)
        {
            PlayReverse();
        }
    }

    private void Finish()
    {
        if (destroySceneObjectWhenFinished)
        {
            Node.Destroy();
        }

        // Comes after Node.Destroy, so listeners must not count on the popup still being there.
        onReversedEvent?.Invoke();
    }
}
