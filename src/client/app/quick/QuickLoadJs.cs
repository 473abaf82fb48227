namespace Kavora.Client;

/// <summary>Brings the scripts up for a scene that is started by itself.</summary>
public class QuickLoadJs(Node node) : Component(node)
{
    /// <summary>Read by nobody, like the address below.</summary>
    public bool loadRemoteJs;

    public string remoteJsURL = "";

    public IEnumerator<Wait> WaitLoadJs()
    {
        if (HotfixManager.IsInit)
        {
            yield break;
        }

        HotfixManager.Init();
        yield return Wait.For(HotfixManager.WaitLoadHotfix());
        HotfixManager.Run("modules");
    }

    public void LoadJs(Action? onComplete) => Run(WaitLoadingJs(onComplete));

    public IEnumerator<Wait> WaitLoadingJs(Action? onComplete)
    {
        yield return Wait.For(WaitLoadJs());
        onComplete?.Invoke();
    }
}
