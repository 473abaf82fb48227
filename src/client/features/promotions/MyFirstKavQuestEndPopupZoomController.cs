/*
 * Shows the quest's closing popup and tells its listeners once it has gone. The constructor builds
 * the panel and turns the animator's switch on; OnCreated fits the scale to the screen and may
 * plan a close by itself. Both that plan and the button lead to Close, which turns the switch off
 * and runs WaitClose.
 */
using System.Numerics;

namespace Kavora.Client;

/// <summary>The popup that ends the player's first season quest.</summary>
public class MyFirstKavQuestEndPopupZoomController : Component
{
    private const string OpenSwitch = "open";
    private const float UprightScale = .65f;

    public Button btnClose;
    public Button[] otherButtons = [];
    public Animator animator;
    public bool isAutoCose;
    public float autoCloseSeconds = 2.5f;
    /// <summary>
    /// The time between the start of the closing animation and the removal of the node; a shorter
    /// value would cut the animation off sooner.
    /// </summary>
    public float _waitCloseSeconds = .53f;

    private bool _isClosing;

    public MyFirstKavQuestEndPopupZoomController(Node node)
        : base(node)
    {
        PanelKit.Dim(node).Node.SizeDelta = new Vector2(2000);
        var panel = node.Box("panel", 0, 0, 760, 480).Stands(new Place(260, 140, 760, 480), new Place(-20, 400, 760, 480));
        var frame = panel.Bar("kit/panel-nineslice", 0, 0, 760, 480);
        frame.Hit = true;
        EffectKit.Rays(panel, 380, 190, 460, .7f);
        panel.Picture("kit/scroll", 295, 90, 170);
        PanelKit.Ribbon(panel, "", 80, -58, 600).Says("quest_end_title");
        panel.Text("", 380, 310, Looks.Name with { Size = 32 }, fit: 680).Says("quest_end_about");
        btnClose = ButtonKit.Long(panel, Tone.Green, "", 240, 360, 280, 90, Close, 38, true).Says("quest_end_close");
        btnClose.Node.Name = "Button_Close";
        // The closing animation is tied to the switch being off, so the switch is turned on here
        // and Close turns it off.
        animator = PanelKit.Zoom(node).On("!" + OpenSwitch, "Close");
        animator.SetBool(OpenSwitch, true);
    }

    private event Action? OnCloseEvent;

    public void AddListenerOnClose(Action action) => OnCloseEvent += action;

    public void RemoveListenerOnClose(Action action) => OnCloseEvent -= action;

    public void Close()
    {
        // The button and the automatic close may both arrive; only the first one counts, so
        // listeners are called once.
        if (_isClosing)
        {
            return;
        }

        _isClosing = true;
        btnClose.Enabled = false;
        Array.ForEach(otherButtons, static button => button.Enabled = false);
        animator.SetBool(OpenSwitch, false);
        Run(WaitClose());
    }

    protected override void OnCreated()
    {
        // On an upright screen the panel of 760 shrinks to 760 * .65 = 494 wide. A square screen
        // keeps the full scale.
        if (GameTool.fScreenCurrentWidth < GameTool.fScreenCurrentHeight)
        {
            Node.Scale = new Vector2(UprightScale);
        }

        if (isAutoCose)
        {
            Delay(autoCloseSeconds, Close);
        }
    }

    private IEnumerator<Wait> WaitClose()
    {
        yield return _waitCloseSeconds;
        // The node is destroyed before the listeners are called, so they must not count on the
        // popup still being there.
        Node.Destroy();
        OnCloseEvent?.Invoke();
    }
}
