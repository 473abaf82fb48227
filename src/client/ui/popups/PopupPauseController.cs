/*
 * Takes a pause hold when the popup is enabled and releases it when the popup is disabled or
 * destroyed, so a popup destroyed while it is shown still lets the game go on.
 */
namespace Kavora.Client;

/// <summary>Holds the running game as long as the popup is shown.</summary>
public class PopupPauseController(Node node) : Component(node)
{
    public GamePauseSystem.ActType pauseLevel = GamePauseSystem.ActType.HighLevel;

    private readonly PauseHold _hold = new();

    public void Pause() => _hold.Take("PopupPauseController, path: " + ObjectFinder.GetSceneObjectPath(Node), pauseLevel);

    public void UnPause() => _hold.Release();

    protected override void OnEnabled() => Pause();

    protected override void OnDisabled() => UnPause();

    protected override void OnDestroyed() => UnPause();
}
