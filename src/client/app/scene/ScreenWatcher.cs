namespace Kavora.Client;

/// <summary>Tells when the screen has turned: its own rectangle, which fills the screen, has another size then.</summary>
public class ScreenWatcher(Node node) : Component(node)
{
    public static ScreenWatcher? Instance { get; private set; }

    public event Action? OnScreenRotateComplete;

    public void ClearEvent() => OnScreenRotateComplete = null;

    protected override void OnCreated() => Instance = this;

    protected override void OnResized() => OnScreenRotateComplete?.Invoke();
}
