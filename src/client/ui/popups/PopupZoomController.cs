/*
 * Runs a popup's opening and closing. Open announces the popup, turns its buttons on, listens for
 * the back key and starts the countdown; Close, reached by a call, the back key or the countdown,
 * then triggers the animator or shrinks the parts itself. Both ways end in EndClose, which removes
 * or hides the popup, tells onCloseEvent and lets Close run again.
 */
namespace Kavora.Client;

/// <summary>Closes a popup by its animator or by zooming its parts out, by hand, by the back key or after a time.</summary>
public class PopupZoomController(Node node) : Component(node)
{
    private const float FadeSeconds = 0.53f;

    public Action? onCloseEvent;
    public List<Node> zoomRectTransforms = [];
    public List<Button> buttonList = [];
    public SkeletonGraphicFader? skeletonGraphicFader;
    public Node canvasGroup = node;

    [Scene] public Animator animator = null!;
    public string closeAnimationKey = "Close";
    public bool autoClose = true;
    public float closeAnimationSeconds = 0.53f;
    public float waitAutoCloseSeconds = 2.5f;

    /// <summary>The popup is destroyed when it is closed; else it is switched off and kept.</summary>
    public bool destroyWhenClosed = true;
    public bool supportReturnKey;
    public bool closeByTriggerAnimator;
    public bool playCloseSound;

    private float _openAnimationTime;
    private bool _isClosing;
    private PopupInfo? _popupInfo;

    /// <summary>
    /// Must come before Open, which hands the info on; it also decides how EndClose removes the
    /// popup.
    /// </summary>
    public void SetPopupInfo(PopupInfo? popupInfo) => _popupInfo = popupInfo;

    public void Open()
    {
        GameTool.OpenPopup(_popupInfo);
        buttonList.ForEach(static button => button.Enabled = true);
        if (supportReturnKey && AndroidReturnKeyManager.Instance is { Destroyed: false } keys)
        {
            keys.AddEvent(Close);
        }

        if (skeletonGraphicFader.Exists())
        {
            skeletonGraphicFader.Alpha = 0;
            skeletonGraphicFader.DOFade(1, FadeSeconds);
        }

        StartAutoClose();
    }

    public void Close()
    {
        // Key, countdown and a press may each ask for the close; the first wins until EndClose
        // clears the flag.
        if (_isClosing)
        {
            return;
        }

        _isClosing = true;
        buttonList.ForEach(static button => button.Enabled = false);
        ForgetBackKey();
        if (playCloseSound && SoundSystemCommon.Current is { } sounds)
        {
            sounds.PlayCommonButtonBack();
        }

        if (skeletonGraphicFader.Exists())
        {
            skeletonGraphicFader.DOFade(0, FadeSeconds);
        }

        if (closeByTriggerAnimator)
        {
            animator.SetTrigger(closeAnimationKey);
            this.CallLater(closeAnimationSeconds, EndClose);
        }
        else
        {
            ZoomOut();
        }
    }

    protected override void OnFirstFrame()
    {
        _openAnimationTime = animator.StateSeconds;
        // Covers a popup that is shown without a call to Open.
        StartAutoClose();
    }

    /// <summary>
    /// A popup destroyed from elsewhere would otherwise leave its Close with the key manager.
    /// </summary>
    protected override void OnDestroyed() => ForgetBackKey();

    private void ForgetBackKey()
    {
        if (AndroidReturnKeyManager.Instance is { Destroyed: false } keys)
        {
            keys.RemoveEvent(Close);
        }
    }

    private void StartAutoClose()
    {
        if (autoClose && Node.IsShown)
        {
            // An opening of 0.5 seconds and the default wait of 2.5 close the popup after 3
            // seconds.
            Delay(_openAnimationTime + waitAutoCloseSeconds, Close);
        }
    }

    private void ZoomOut()
    {
        // Switched off so that it can't write the same values as the tweens below.
        animator.Enabled = false;
        // One holder lets a single tween shrink the parts together towards one point.
        var holder = new Node(Node, "zoom") { LocalPosition = default };
        foreach (var part in zoomRectTransforms)
        {
            part.MoveTo(holder, true);
        }

        World.Tweens.Scale(holder, 0, closeAnimationSeconds);
        // Both tweens last equally long, so the end of the fade stands for both.
        World.Tweens.Fade(canvasGroup, 0, closeAnimationSeconds).OnComplete(EndClose);
    }

    private void EndClose()
    {
        if (_popupInfo is not null)
        {
            GameTool.ClosePopup(_popupInfo, destroyWhenClosed ? ClosePopupMethodType.Destroy : ClosePopupMethodType.SetInactive);
        }
        else if (destroyWhenClosed)
        {
            Node.Destroy();
        }
        else
        {
            Node.Active = false;
        }

        onCloseEvent?.Invoke();
        // Cleared last: a listener that calls Close again is ignored, while a popup that is kept
        // can be closed the next time.
        _isClosing = false;
    }
}
