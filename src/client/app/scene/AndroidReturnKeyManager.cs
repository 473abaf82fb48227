/*
 * Turns a press of the back key into one action per press. OnFrame polls the input and GoBack
 * tries the newest registered action, then a close button within reach, then the quit popup. That
 * popup runs in a cycle guarded by _enableToCreate: CallPrefab clears it and starts the load,
 * OnAssetLoaded wires the popup, and OnCancelButtonPress schedules ForgetPopup, which sets it
 * again. Whoever uses AddEvent has to call RemoveEvent when it closes by another way, or the next
 * press runs a stale action.
 */
namespace Kavora.Client;

/// <summary>
/// Gives the back key one meaning at a time: it closes what asked for it last. When nobody has asked, it offers to end the program.
/// </summary>
public class AndroidReturnKeyManager(Node node) : BaseBehaviour(node)
{
    public float CANCEL_ZOOM_OUT_TIME = .3f;

    /// <summary>The name of an unseen button beside a list, which closes it.</summary>
    public const string Beside = "beside";

    private readonly List<Action> ReturnAction = [];
    private PopupInfo? _popupInfo;
    /// <summary>
    /// True while no quit popup is loading or showing; false until the first frame.
    /// </summary>
    private bool _enableToCreate;
    private bool IsReturnButtonClose;
    private CommonTipUI_TwoButtonWithTitle? tipUI;
    private StepTask? _closing;

    public static AndroidReturnKeyManager? Instance { get; private set; }

    public void AddEvent(Action e) => ReturnAction.Add(e);

    /// <summary>
    /// Delegates compare by target and method, so a new delegate of the same method finds the entry
    /// added before; an unknown one changes nothing.
    /// </summary>
    public void RemoveEvent(Action e) => ReturnAction.Remove(e);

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
        // Covers a call with no popup, as at each start from GodSceneCreator, and a second cancel
        // while the first still waits out its delay.
        if (_popupInfo is null || _closing is { Done: false })
        {
            return;
        }

        if (IsReturnButtonClose && tipUI.Exists())
        {
            tipUI.Close();
        }

        _closing = Delay(CANCEL_ZOOM_OUT_TIME, ForgetPopup);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        // A later copy gives way to the living one, whose registered actions are thereby kept.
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
        _popupInfo = GameTool.NewPopup("QuitGame", nameof(AndroidReturnKeyManager), o);
        tipUI = _popupInfo?.SceneObject?.Find<CommonTipUI_TwoButtonWithTitle>();
        if (!tipUI.Exists())
        {
            World.Log.Error("the quit popup could not be shown", this);
            _popupInfo = null;
            // Lets the next press try the load again.
            _enableToCreate = true;
            return;
        }

        tipUI.Init();
        tipUI.SetDelegate(OnOKButtonPress, OnCancelButtonPress);
        tipUI.SetAutoDestroyAfterClickOK(false);
    }

    private void GoBack()
    {
        string scene = World.Scenes.CurrentName;
        if (scene == GodScene.Key || scene.Contains("Loading"))
        {
            return;
        }

        IsReturnButtonClose = false;
        if (ReturnAction.Count > 0)
        {
            var action = ReturnAction[^1];
            World.Log.Info($"return {action.Target} On~  {action.Method}");
            // Taken off before it runs, so an action that registers itself anew keeps its new
            // entry.
            RemoveEvent(action);
            action();
            return;
        }

        if (CloseButton() is { } close)
        {
            World.Input.Click(close.Node);
            return;
        }

        // A running game is left through its own button.
        if (scene.Contains("MainGame"))
        {
            return;
        }

        if (_enableToCreate)
        {
            CallPrefab();
        }
        else
        {
            // A press while the popup still loads also lands here and ends at the null check in
            // OnCancelButtonPress.
            IsReturnButtonClose = true;
            OnCancelButtonPress();
        }
    }

    /// <summary>What has not asked for the key is closed by its own button, unless something lies over that. An open list goes before its panel.</summary>
    private Button? CloseButton()
    {
        var buttons = World.Root.FindAll<Button>(false).FindAll(static button =>
            (button.Face?.Picture?.Name == "kit/close" || button.Node.Name is "Button_Close" or Beside) && button.IsInReach);
        return buttons.FindLast(static button => button.Node.Name == Beside) ?? buttons.LastOrDefault();
    }

    private void ForgetPopup()
    {
        GameTool.ClosePopup(_popupInfo, ClosePopupMethodType.Destroy);
        _popupInfo = null;
        tipUI = null;
        _enableToCreate = true;
    }
}
