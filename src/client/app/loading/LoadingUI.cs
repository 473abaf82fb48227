/*
 * Drives a progress bar and a line of text. Bar values enter through SetProgressBarValue, which
 * sets them at once or lets a tween lead there; both ways go through Show, which keeps
 * _targetProgress equal to the value last drawn. The line carries either the running dots or the
 * download size, and whichever takes it over stops the earlier dots first. OnFrame halts and
 * resumes the bar's tween with the network.
 */
using System.Globalization;

namespace Kavora.Client;

/// <summary>Shown from the start until the lobby stands: a bar that never runs backwards, and a line that tells what goes on.</summary>
public sealed partial class LoadingUI : BaseUI
{
    private const int MostDots = 3;

    [Scene] public AnimatedProgressbar m_progressbarUI = null!;
    [Scene] public Label m_InfoText = null!;

    /// <summary>Seconds between two dots.</summary>
    public float m_LoadingDotInterval = .2f;

    /// <summary>
    /// Not the goal of a tween but the value last shown: Show writes it at each step, and the next
    /// tween starts from it.
    /// </summary>
    private float _targetProgress;
    private Tween? _progressBarTween;
    private int _loadingDotCount;
    private StepTask? _loadingDotCoroutine;
    private bool _isInit;
    private Tween? _infoTextTween;

    private Node m_InfoTextRect => m_InfoText.Node;

    /// <summary>The bar stands because there is no network.</summary>
    public bool IsPauseTween { get; private set; }

    public override void Init()
    {
        if (_isInit)
        {
            return;
        }

        _progressBarTween?.Kill();
        _isInit = true;
        SetProgressBarValue(0, animation: false, .1f, OnComplete: null);
        _targetProgress = 0;
        IsPauseTween = false;
    }

    /// <summary>The loading screen has given way to the lobby.</summary>
    public bool HasFaded => _infoTextTween is not null;

    /// <summary>What the bar shows now, also in the middle of an animation.</summary>
    public float GetProgress() => _targetProgress;

    /// <summary>
    /// Animated growth of more than .001 runs as a tween; anything else is drawn at once, and
    /// OnComplete is called before the method returns. From .4, an animated .7 glides, while .4005
    /// is set directly. The tween before is killed first, or both would write to the bar.
    /// </summary>
    public void SetProgressBarValue(float value, bool animation, float time, Action? OnComplete)
    {
        const float Least = .001f;
        bool grows = animation && value - _targetProgress > Least;
        try
        {
            _progressBarTween?.Kill();
            if (!grows)
            {
                Show(value);
                OnComplete?.Invoke();
                return;
            }

            _progressBarTween = World.Tweens.To(() => _targetProgress, Show, value, time, this).OnComplete(OnComplete);
        }
        catch (Exception error)
        {
            World.Log.Exception(error, this);
            // Tells the report which way failed: 1 the tween, 2 an animated call without enough
            // growth, 3 a call without animation.
            int branch = grows ? 1 : animation ? 2 : 3;
            ActionRecordCenter.SendErrorMessageToServer(
                ClientErrorModuleEnum.LoadingUIError, ClientErrorSubModEnum.RuntimeExceptionError, null, -1, 0, $"SetProgressBarValue {branch} error: {error}");
        }
    }

    public void PauseProgressBarTween() => _progressBarTween?.Pause();

    public void ResumeProgressBarTween() => _progressBarTween?.Play();

    public void SetDebugLogText(string log)
    {
    }

    public void ShowBar(bool show) => Node.Active = show;

    public void ShowFileSizeInfo(long downloadedFileSize, long totalFileSize)
    {
        if (totalFileSize == 0)
        {
            return;
        }

        // Takes back the alignment and shift that LoadingDots sets. The coroutine has to stop as
        // well, or its next step would write over the sizes.
        m_InfoText.Align = Align.Middle;
        m_InfoTextRect.Shift = default;
        _loadingDotCoroutine?.Stop();
        m_InfoText.Text = Wording.Of("loading_size", Kilobytes(downloadedFileSize), Kilobytes(totalFileSize));

        static string Kilobytes(long bytes) => (bytes / 1000).ToString(CultureInfo.InvariantCulture);
    }

    public void ShowLoadingDotAnimation(LoadingTextType loadingTextType)
    {
        _loadingDotCoroutine?.Stop();
        _loadingDotCoroutine = Run(LoadingDots(loadingTextType));
    }

    public void FadeOut(float duration)
    {
        m_progressbarUI.FadeOut(duration);
        _infoTextTween = World.Tweens.Fade(m_InfoText.Node, 0, duration);
    }

    protected override void Release()
    {
    }

    protected override void OnFrame()
    {
        bool isReachable = World.Online;
        // The two are equal just when something has changed: online but still marked as paused, or
        // offline and not yet marked. So the tween is touched once per change and not in every
        // frame.
        if (isReachable != IsPauseTween)
        {
            return;
        }

        IsPauseTween = !isReachable;
        if (IsPauseTween)
        {
            World.Log.Info("[LoadingUI]偵測到斷網，暫停進度條讀取動畫");
            PauseProgressBarTween();
        }
        else
        {
            World.Log.Info("[LoadingUI]偵測到網路恢復，繼續進度條讀取動畫");
            ResumeProgressBarTween();
        }
    }

    protected override void OnDestroyed()
    {
        _loadingDotCoroutine?.Stop();
        _progressBarTween?.Kill();
        _infoTextTween?.Kill();
        base.OnDestroyed();
    }

    private void Show(float value)
    {
        m_progressbarUI.SetProgress(value);
        _targetProgress = value;
    }

    private IEnumerator<Wait> LoadingDots(LoadingTextType type)
    {
        m_InfoText.Align = Align.Left;
        (string text, float width) = type switch
        {
            LoadingTextType.LOADING => (Wording.Of("loading_loading"), 160),
            LoadingTextType.CHECKING_UPDATE => (Wording.Of("loading_checking"), 301),
            _ => ("", m_InfoTextRect.SizeDelta.X),
        };
        m_InfoTextRect.SizeDelta = m_InfoTextRect.SizeDelta with { X = width };
        // Written without dots first, so that PreferredWidth measures the words alone: words 100
        // wide in a line of 160 give a shift of 30, which stays while the dots come and go.
        m_InfoText.Text = text;

        // The words stand in the middle; the dots grow to their right.
        m_InfoTextRect.Shift = new((width - m_InfoText.PreferredWidth) / 2, 0);
        _loadingDotCount = 0;
        while (true)
        {
            m_InfoText.Text = text + new string('.', _loadingDotCount);
            yield return m_LoadingDotInterval;
            _loadingDotCount = _loadingDotCount == MostDots ? 0 : _loadingDotCount + 1;
        }
    }
}
