namespace Kavora.Client;

/// <summary>The view at the root of a screen: it zooms in and out, closes itself and may hold the game behind it.</summary>
public class BaseUI(Node node) : Component(node)
{
    private const float OpenSeconds = 0.66f;
    private const float CloseSeconds = 0.53f;

    /// <summary>Zooms the screen; without one it comes and goes at once.</summary>
    public Animator? antZoom;
    public float ZOOM_OUT_TIME = 0.31f;
    public string ZOOM_OUT_ANIMATION_NAME = "Fx_Share_Menu_Zoom-out";

    /// <summary>A running slot game stands still as long as the screen lives.</summary>
    public bool pauseBGInGame;

    /// <summary>The identifier that the screen was opened under.</summary>
    public UIControl mUiType;

    private readonly PauseHold _hold = new();
    private bool _leaves;

    /// <summary>The close button was used.</summary>
    public event Action? OnClose;

    /// <summary>A zoom is playing; the close button waits for its end.</summary>
    public bool Zooming { get; private set; }

    public bool IsDestroy { get; private set; }

    public bool IsActive { get; private set; }

    protected UIControlSystem? mUiSystem => UIControlSystem.Current;

    protected SoundSystemCommon? mSoundCommon => SoundSystemCommon.Current;

    public void OnClickClose()
    {
        if (mSoundCommon is { Destroyed: false } sounds)
        {
            sounds.PlayCommonButtonBack();
        }

        if (!antZoom.Exists())
        {
            Leave();
        }
        else if (Zooming)
        {
            return;
        }
        else
        {
            Zooming = true;
            antZoom.Enabled = true;
            antZoom.SetTrigger("Close");
            this.CallLater(CloseSeconds, OnZoomOutFinish);
        }

        OnClose?.Invoke();
    }

    /// <summary>Zooms the screen out and removes it, without the control system. A screen that is already leaving goes on.</summary>
    public void Close()
    {
        if (!antZoom.Exists())
        {
            Node.Destroy();
            return;
        }

        if (_leaves)
        {
            return;
        }

        _leaves = true;
        antZoom.Enabled = true;
        antZoom.Play(ZOOM_OUT_ANIMATION_NAME, 0);
        this.CallLater(ZOOM_OUT_TIME, Node.Destroy);
    }

    public void SetUIActive(bool isActive)
    {
        IsActive = isActive;
        Node.Active = isActive;
    }

    public Node? GetChild(string childName) => UITool.FindChildSceneObject(Node, childName);

    public T? GetChildComponent<T>(string childName)
        where T : class => GetChild(childName) is { Destroyed: false } child ? child.Get<T>() : null;

    /// <summary>The components on the child and below, active ones only.</summary>
    public List<T> GetChildComponents<T>(string childName)
        where T : class => GetChild(childName) is { Destroyed: false } child ? child.FindAll<T>(false) : [];

    /// <summary>Always 0: screens are sorted by their popup layer and zoomed by their animator. The scripts still call this and the next four.</summary>
    public int GetDepth() => 0;

    public void SetDepth(int depth)
    {
    }

    public void SetSortLayer(string name, int order)
    {
    }

    public void AddScaleUI(Action? scaleOverCallback)
    {
    }

    public void AddSclaeCondenseUI(Action? scaleOverCallback)
    {
    }

    public virtual void Init()
    {
    }

    public virtual void UpdateUI()
    {
    }

    /// <summary>Lets a script run what the screen does each time it is enabled.</summary>
    public void OnEnable() => OnEnabled();

    public void OnRecvArgs(object? args)
    {
    }

    /// <summary>The screen's own clean-up.</summary>
    protected virtual void Release()
    {
    }

    protected override void OnCreated()
    {
        if (antZoom.Exists())
        {
            Zooming = true;
            antZoom.Enabled = true;
            this.CallLater(OpenSeconds, OnZoomInFinish);
        }

        if (pauseBGInGame && RunningGame.IsGaming)
        {
            _hold.Take("BaseUI, path: " + ObjectFinder.GetSceneObjectPath(Node));
        }
    }

    protected override void OnDestroyed()
    {
        IsDestroy = true;
        Release();
        _hold.Release();
    }

    private void OnZoomInFinish()
    {
        Zooming = false;
        if (antZoom.Exists())
        {
            antZoom.Enabled = false;
        }
    }

    private void OnZoomOutFinish()
    {
        Zooming = false;
        Leave();
    }

    /// <summary>A screen that nobody has opened by identifier removes itself.</summary>
    private void Leave()
    {
        if (mUiType == UIControl.NONE || mUiSystem is null)
        {
            Node.Destroy();
        }
        else
        {
            mUiSystem.CloseUI(mUiType);
        }
    }
}
