/*
 * Keeps a set of the screen identifiers that were called, which IsCallUI reads. An identifier
 * stays in it until CloseUI empties the whole set, and calling it again adds no second entry.
 */
namespace Kavora.Client;

/// <summary>Opens and closes feature screens by their identifiers.</summary>
public partial class UIControlSystem
{
    private readonly HashSet<UIControl> _open = [];

    public void Update()
    {
    }

    public bool IsCallUI(UIControl type) => _open.Contains(type);

    public void CallUI(UIControl type, Action? onComplete) => CallUI(type, null, onComplete, false, 100);

    public void CallUI(UIControl type, Dictionary<string, object?>? args, Action? onComplete, bool overlayFairy, int depth)
    {
        App.World.Log.Info($"[UIControlSystem] Open UI : {type}");
        _open.Add(type);
    }

    public T? GetCurrentUIManager<T>(UIControl type)
        where T : class => null;

    public void CloseUI()
    {
        App.World.Log.Info("[UIControlSystem] Close All UI");
        _open.Clear();
        // The set is already empty here, and an exception from the script's own CloseUI is only
        // logged, so it does not reach the caller.
        try
        {
            HotfixManager.Get<Action>("GameManagerTS", "GameManagerTS.Instance.GetUIControlSystem().CloseUI")();
        }
        catch (Exception error)
        {
            App.World.Log.Error($"[UIControl] {error}");
        }
    }
}
