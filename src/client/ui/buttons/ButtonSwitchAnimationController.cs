/*
 * Flips IsOpen with each click and hands it to the animator; the automatic close is the same click
 * method, called again after waitAutoCloseSeconds.
 */
namespace Kavora.Client;

/// <summary>Opens and closes something with each click, and closes it again by itself.</summary>
public class ButtonSwitchAnimationController(Node node) : Component(node)
{
    /// <summary>The animator's switch.</summary>
    public const string Open = "open";

    [Scene] public Animator animator = null!;
    public bool autoClose;
    public float waitAutoCloseSeconds;

    public bool IsOpen { get; private set; }

    public void OnBtnClicked()
    {
        // Ends a close still pending from an earlier opening, which would otherwise flip the state
        // again.
        StopTasks();
        IsOpen = !IsOpen;
        animator.Node.Active = true;
        animator.SetBool(Open, IsOpen);
        if (IsOpen && autoClose)
        {
            Delay(waitAutoCloseSeconds, OnBtnClicked);
        }
    }

    public void OpenWithAutoClose()
    {
        OnBtnClicked();
        // With autoClose on, OnBtnClicked schedules the close itself.
        if (!autoClose)
        {
            Delay(waitAutoCloseSeconds, OnBtnClicked);
        }
    }
}
