namespace Kavora.Client;

/// <summary>A bar that fills, with a strip over it whose width follows.</summary>
public class AnimatedProgressbar(Node node) : Component(node)
{
    /// <summary>The group whose opacity covers the whole bar.</summary>
    public Node canvasGroup = node;
    [Scene] public Image m_FillBar = null!;
    [Scene] public Visual m_Strip = null!;

    /// <summary>The strip's width when the bar is full.</summary>
    public float m_StripFullWidth = 8.238517f;

    private Tween? _canvasGroupFadeOutTween;
    private Tween? _stripFadeOutTween;

    /// <summary>Told of every change, for what else shows the progress.</summary>
    public Action<float>? Shown { get; set; }

    public void SetProgress(float progress)
    {
        try
        {
            Show(progress);
        }
        catch (Exception error)
        {
            World.Log.Exception(error, this);
            ActionRecordCenter.SendErrorMessageToServer(
                ClientErrorModuleEnum.AnimateProgressbarError, ClientErrorSubModEnum.RuntimeExceptionError, null, -1, 0, $"SetProgress error: {error}");
        }
    }

    public void FadeOut(float duration)
    {
        _canvasGroupFadeOutTween = World.Tweens.Fade(canvasGroup, 0, duration);
        _stripFadeOutTween = World.Tweens.Fade(m_Strip.Node, 0, duration);
    }

    protected override void OnCreated() => Show(Const.ZERO);

    protected override void OnDestroyed()
    {
        _canvasGroupFadeOutTween?.Kill();
        _stripFadeOutTween?.Kill();
    }

    private void Show(float progress)
    {
        m_FillBar.Fill = progress;
        m_Strip.Node.SizeDelta = m_Strip.Node.SizeDelta with { X = m_StripFullWidth * progress };
        Shown?.Invoke(progress);
    }
}
