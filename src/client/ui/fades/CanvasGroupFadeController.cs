/*
 * Keeps the alpha in one field, which a single tween drives through Put and SetAlpha to the group
 * and the figure alike. Every new fade kills the one before and goes on from the alpha reached, so
 * fades can be turned round midway.
 */
namespace Kavora.Client;

/// <summary>Fades a group together with the figure on it, and hides it when it is gone.</summary>
public class CanvasGroupFadeController(Node node) : Component(node)
{
    public Node canvasGroup = node;
    public SkeletonGraphicCtrl? skeletonGraphicCtrl;
    public float fadeInSeconds = 0.5f;
    public float fadeOutSeconds = 0.5f;
    public float autoFadeOutWaitSeconds = 3;

    private Tween? _fadeTween;
    private bool _isHiding;
    private float _alpha;

    public void FadeIn()
    {
        _isHiding = false;
        Node.Active = true;
        Fade(1, fadeInSeconds);
    }

    public void FadeOutAndHide()
    {
        // A second call must not restart a fade that is already on its way out.
        if (_isHiding || !Node.IsShown)
        {
            return;
        }

        _isHiding = true;
        Fade(0, fadeOutSeconds).OnComplete(Hide);
    }

    /// <summary>The object stays, unseen, after it has faded out.</summary>
    public void FadeInThenFadeOut()
    {
        FadeIn();
        // FadeIn has just set the tween. The later fade leaves _isHiding false, so FadeOutAndHide
        // can still take over from it.
        _fadeTween!.OnComplete(() => Fade(0, fadeOutSeconds).After(autoFadeOutWaitSeconds));
    }

    public void Hide()
    {
        if (Node.Active)
        {
            _fadeTween?.Kill();
            Node.Active = false;
            _isHiding = false;
        }
    }

    public void SetAlpha()
    {
        canvasGroup.Alpha = _alpha;
        if (skeletonGraphicCtrl.Exists())
        {
            skeletonGraphicCtrl.SetAlpha(_alpha);
        }
    }

    /// <summary>
    /// The alpha is 0 until a fade has run, so the group starts unseen.
    /// </summary>
    protected override void OnCreated() => SetAlpha();

    private Tween Fade(float alpha, float seconds)
    {
        _fadeTween?.Kill();
        return _fadeTween = World.Tweens.To(() => _alpha, Put, alpha, seconds, canvasGroup);
    }

    private void Put(float alpha)
    {
        _alpha = alpha;
        SetAlpha();
    }
}
