namespace Kavora.Client;

/// <summary>Base of every promotion popup: its zoom, its sounds, the back key and the end of its event.</summary>
public class AdPopupWindow(Node node) : Component(node), IReferenceFinder
{
    private const string CloseTrigger = "Close";
    private const float FigureFadeSeconds = .53f;
    private const float CloseCheckSeconds = .53333336f;
    private const uint RecordClass = 11;
    private const uint RecordAction = 2;

    public Button[] allButtons = [];
    public ParticleSystemController? particleSystemController;
    [Scene] public Animator antZoom = null!;
    public UICountDown? m_CountDown;

    /// <summary>The popup's own way on was taken.</summary>
    public Action? EnterButtonClicked;

    /// <summary>Type of the server event that the popup belongs to; empty when there is none.</summary>
    public string m_EventType = "";

    /// <summary>A zoom is playing.</summary>
    public bool IsScaling;
    public int CloseAnimationIndex;
    public float _zoomInTime = .6666667f;
    public float _zoomOutTime = .53333336f;
    public SkeletonGraphicFader? spineFader;

    /// <summary>This popup holds back others.</summary>
    private bool _isMarkedShowing;

    /// <summary>Closing begins.</summary>
    public event Action? OnCloseWithoutSound;

    /// <summary>The popup is gone from the screen.</summary>
    public event Action? OnClose;

    public void FindAllReference()
    {
        allButtons = [.. Node.FindAll<Button>()];
        antZoom = Node.Find<Animator>()!;
        particleSystemController = Node.Get<ParticleSystemController>();
    }

    public void Open()
    {
        if (!IsScaling)
        {
            PressSound();
            OpenWithoutSound();
        }
    }

    public virtual void OpenWithoutSound()
    {
        if (IsScaling)
        {
            return;
        }

        IsScaling = true;
        Node.Active = true;
        Mark(true);
        ActionRecordCenter.SendRecord(RecordClass, RecordAction, "1", Node.Name);
        antZoom.Play(antZoom.State, 0);
        this.CallLater(_zoomInTime, WaitScaleFinish);
        particleSystemController?.DOFadeIn(_zoomInTime);
        spineFader?.DOFade(1, FigureFadeSeconds);
        AndroidReturnKeyManager.Instance?.AddEvent(CloseWithoutSound);
    }

    public void Btn_Close()
    {
        ActionRecordCenter.CloseCheck(Node, Node.Name, CloseCheckSeconds);
        SoundSystemCommon.Sound(SoundSystemCommon.CommonAudioSource.SE_Common_BackButton);
        CloseWithoutSound();
    }

    public void CloseWithoutSound()
    {
        foreach (var button in allButtons)
        {
            if (button is { Destroyed: false, Interactable: true })
            {
                button.Enabled = false;
            }
        }

        IsScaling = true;
        antZoom.Enabled = true;
        antZoom.SetTrigger(CloseTrigger);
        this.CallLater(_zoomOutTime, WaitClose);
        particleSystemController?.DOFadeOut(_zoomOutTime);
        spineFader?.DOFade(0, FigureFadeSeconds);
        ForgetBackKey();
        OnCloseWithoutSound?.Invoke();
    }

    /// <summary>Hides the popup at once. It stays in memory; its owner destroys it.</summary>
    public void Close() => Node.Active = false;

    /// <summary>Called once after the popup was made, before it is hidden until its turn.</summary>
    public virtual void InitWindowUI()
    {
    }

    public void InvokeOnEnterButtonClicked() => EnterButtonClicked?.Invoke();

    /// <summary>Called when the popup's event ends; the popup stays open.</summary>
    public virtual void OnEventEnd()
    {
        World.Log.Info($"[Advertisement] {m_EventType} event end");
        if (m_CountDown.Exists())
        {
            m_CountDown.Enabled = false;
        }
    }

    /// <summary>The curtain closes at once, but below the popup: that is not seen to leave in front of it.</summary>
    protected void EnterGame(int game)
    {
        if (GameManager.Instance is { Destroyed: false } manager)
        {
            manager.EnterGame(game, 0);
            Node.Visible = manager.CurtainController is not { Destroyed: false, curtainControllerGO.Active: true };
        }
    }

    /// <summary>While a zoom plays, the popup's own buttons take no notice of a click.</summary>
    protected bool IgnoresClick()
    {
        if (IsScaling)
        {
            World.Input.IgnoreClick();
        }

        return IsScaling;
    }

    protected static void PressSound() => SoundSystemCommon.Sound(SoundSystemCommon.CommonAudioSource.SE_Common_PressButton);

    protected override void OnCreated()
    {
        if (m_EventType.Length > 0 && m_CountDown.Exists())
        {
            Follow(EventManager.GetInstance().GetActiveEvent(m_EventType), m_CountDown, OnEventEnd);
        }
    }

    protected override void OnDestroyed()
    {
        ForgetBackKey();
        Mark(false);
        ActionRecordCenter.SendRecord(RecordClass, RecordAction, "99", Node.Name);
    }

    /// <summary>Counts down to the end of an event; without one the time is up.</summary>
    internal static void Follow(Ss.Event? row, UICountDown countDown, Action timesUp)
    {
        countDown.Enabled = row is not null;
        if (row is null)
        {
            countDown.SetTimesUpText();
            return;
        }

        countDown.SetEndTime(row.End);
        countDown.OnTimesUp = timesUp;
    }

    private void WaitScaleFinish() => IsScaling = false;

    private void WaitClose()
    {
        IsScaling = false;
        Close();
        Mark(false);
        OnClose?.Invoke();
    }

    private void Mark(bool isShowing)
    {
        if (isShowing == _isMarkedShowing)
        {
            return;
        }

        _isMarkedShowing = isShowing;
        if (isShowing)
        {
            PopupManager.GetInstance().OnShowUI(Node.Name);
        }
        else
        {
            PopupManager.GetInstance().OnDismissUI(Node.Name);
        }
    }

    private void ForgetBackKey()
    {
        if (AndroidReturnKeyManager.Instance is { Destroyed: false } keys)
        {
            keys.RemoveEvent(CloseWithoutSound);
        }
    }
}
