namespace Kavora.Client;

/// <summary>Opens the testers' window in the form that fits the screen, and closes it again.</summary>
public class DebugButton(Node node) : Component(node)
{
    [Scene] public Button button = null!;
    [Scene] public DebugView landscapeView = null!;
    [Scene] public DebugView portraitView = null!;

    protected override void OnCreated() => button.AddClick(OnClicked);

    private void OnClicked()
    {
        bool isOpen = landscapeView.Node.Active || portraitView.Node.Active;
        landscapeView.Node.Active = !isOpen && !GameTool.IsPortrait;
        portraitView.Node.Active = !isOpen && GameTool.IsPortrait;
    }
}
