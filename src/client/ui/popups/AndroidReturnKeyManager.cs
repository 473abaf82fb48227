namespace Kavora.Client;

/// <summary>
/// Gives the back key one meaning at a time: it closes what asked for it last. When nobody has asked, it offers to end the program.
/// </summary>
public class AndroidReturnKeyManager(Node node) : BaseBehaviour(node)
{
    public float CANCEL_ZOOM_OUT_TIME = .3f;

    /// <summary>The name of an unseen button beside a list, which closes it.</summary>
    public const string Beside = "beside";

    /// <summary>The name of a button that leads to the page before.</summary>
    public const string Back = "Button_Back";

    private readonly List<Action> _returnAction = [];
    private PopupInfo? _popupInfo;
    private bool _enableToCreate;
    private bool _isReturnButtonClose;
    private CommonTipUI_TwoButtonWithTitle? _tipUI;
    private StepTask? _closing;

    public static AndroidReturnKeyManager? Instance { get; private set; }

    public void AddEvent(Action e) => _returnAction.Add(e);

    public void RemoveEvent(Action e) => _returnAction.Remove(e);

    public void CallPrefab()
    {
        if (_enableToCreate)
        {
            _enableToCreate = false;
            LoadAsset<Template<Component>>("Msg_App_Quit").ScheduleTask();
        }
    }

    public void OnOKButtonPress() => World.RequestQuit();

    public void OnCancelButtonPress()
    {
        if (_popupInfo is null || _closing is { Done: false })
        {
            return;
        }

        if (_isReturnButtonClose && _tipUI.Exists())
        {
            _tipUI.Close();
        }

        _closing = Delay(CANCEL_ZOOM_OUT_TIME, ForgetPopup);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        if (Instance.Exists() && !Instance.Is(this))
        {
            Node.Destroy();
            return;
        }

        Instance = this;
    }

    protected override void OnFirstFrame() => _enableToCreate = true;

    protected override void OnFrame()
    {
        if (World.Input.BackNow)
        {
            GoBack();
        }
    }

    protected override void OnAssetLoaded(string key, object? o)
    {
        if (!PopupManager.GetInstance().IsScreenFree)
        {
            _enableToCreate = true;
            return;
        }

        _popupInfo = GameTool.NewPopup("QuitGame", nameof(AndroidReturnKeyManager), o);
        _tipUI = _popupInfo?.SceneObject?.Find<CommonTipUI_TwoButtonWithTitle>();
        if (!_tipUI.Exists())
        {
            World.Log.Error("the quit popup could not be shown", this);
            _popupInfo = null;
            _enableToCreate = true;
            return;
        }

        _tipUI.Init();
        _tipUI.SetDelegate(OnOKButtonPress, OnCancelButtonPress);
        _tipUI.SetAutoDestroyAfterClickOK(false);
    }

    private void GoBack()
    {
        string scene = World.Scenes.CurrentName;
        if (scene == App.FirstScene || scene.Contains("Loading"))
        {
            return;
        }

        _isReturnButtonClose = false;
        if (_returnAction.FindLast(static action => !IsCovered(action)) is { } action)
        {
            World.Log.Info($"return {action.Target} On~  {action.Method}");
            RemoveEvent(action);
            action();
            return;
        }

        if (StepOut(World.Root))
        {
            return;
        }

        // A running game is left through its own button, and what covers a panel ends by itself.
        if (scene.Contains("MainGame") || _returnAction.Count > 0)
        {
            return;
        }

        if (_enableToCreate)
        {
            // A screen that loads or closes has no ear for the key, and is not asked over.
            if (PopupManager.GetInstance().IsScreenFree)
            {
                CallPrefab();
            }
        }
        else
        {
            _isReturnButtonClose = true;
            OnCancelButtonPress();
        }
    }

    /// <summary>Something else lies over the screen that asked: its turn comes when it is seen again.</summary>
    private static bool IsCovered(Action action) =>
        action.Target is Component { Destroyed: false } asked
        && asked.Node.FindAll<Button>(false) is { Count: > 0 } buttons
        && !buttons.Exists(static button => button.IsInReach);

    /// <summary>
    /// Presses the button that leads out of what lies uppermost on the screen. It is one step: an open list goes before its page, and a
    /// page before its panel.
    /// </summary>
    internal static bool StepOut(Node screen)
    {
        var ways = WaysOut(screen).FindAll(static way => way.IsInReach);
        if ((ways.FindLast(static way => way.Node.Name == Beside) ?? ways.FindLast(static way => way.Node.Name == Back) ?? ways.LastOrDefault()) is not { } next)
        {
            return false;
        }

        screen.World.Input.Click(next.Node);
        return true;
    }

    internal static List<Button> WaysOut(Node screen) => screen.FindAll<Button>(false).FindAll(static button =>
        button.Face?.Picture?.Name == "kit/close" || button.Node.Name is "Button_Close" or Back or Beside);

    private void ForgetPopup()
    {
        GameTool.ClosePopup(_popupInfo, ClosePopupMethodType.Destroy);
        _popupInfo = null;
        _tipUI = null;
        _enableToCreate = true;
    }
}
