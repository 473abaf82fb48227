/*
 * Holds the current pause level and a stack of earlier ones. SetActType replaces the level, saving
 * the old one on request, and then tells the two run checks and the registered listeners;
 * PopActType brings back the level saved last by the same path. Pushes and pops must pair up,
 * since a pop takes the top entry whoever pushed it. All state is static and has no lock.
 */
namespace Kavora.Client;

/// <summary>One level for the whole program says which kinds of activity may run at this moment.</summary>
public static class GamePauseSystem
{
    public enum ActType
    {
        LowLevel = 0,
        MidLevel = 1,
        HighLevel = 2,
        HighestLevel = 3,

        /// <summary>For an object's own use: it never runs by the check, and the system never takes this level.</summary>
        PauseLevel = 4,
    }

    public readonly record struct PauseInfo(string CallerName, ActType PauseLevel);

    public static Action<bool>? m_actMainGameRunCheck;
    public static Action<bool>? m_actExtraGameRunCheck;

    private static PauseInfo _currentPauseInfo = new("Default", ActType.LowLevel);
    private static readonly Stack<PauseInfo> PauseInfoStack = new();
    private static readonly List<IPauseSystemListener> Listeners = [];

    /// <summary>
    /// At LowLevel everything but PauseLevel may run; above it, only types at or over the current
    /// level. With HighLevel (2) set, MidLevel (1) is refused and HighestLevel (3) runs.
    /// </summary>
    public static bool CheckActTypeCanRun(ActType checkType)
    {
        if (checkType == ActType.PauseLevel)
        {
            return false;
        }

        var level = _currentPauseInfo.PauseLevel;
        if (level == ActType.LowLevel)
        {
            return true;
        }

        if (level is > ActType.LowLevel and < ActType.PauseLevel)
        {
            return checkType >= level && checkType < ActType.PauseLevel;
        }

        App.World.Log.Error("目前的ActType為不明或不正確的狀態 : " + level);
        return false;
    }

    public static void SetActType(string callerName, ActType toType, bool bPush)
    {
        App.World.Log.Info($"GamePauseSystem, callerName: {callerName}, SetActType: {toType}, bPush: {bPush}");
        if (toType == ActType.PauseLevel)
        {
            App.World.Log.Error("不可設定目前暫停系統的階層為PauseLevel，該階層是給物件自身使用");
            return;
        }

        if (bPush)
        {
            // Saves the level that is being left, not the new one, so that a pop returns to it.
            PauseInfoStack.Push(_currentPauseInfo);
        }

        _currentPauseInfo = new PauseInfo(callerName, toType);
        if (toType is >= ActType.LowLevel and < ActType.PauseLevel)
        {
            // The main game's check gets true only at LowLevel, the extra game's check up to
            // MidLevel: at MidLevel they receive false and true.
            m_actMainGameRunCheck?.Invoke(toType == ActType.LowLevel);
            m_actExtraGameRunCheck?.Invoke(toType <= ActType.MidLevel);
        }

        // A copy: a listener may add or remove listeners while it is told.
        foreach (var listener in Listeners.ToArray())
        {
            Tell(listener);
        }
    }

    public static void PopActType()
    {
        App.World.Log.Info("PopActType");
        if (PauseInfoStack.TryPop(out var before))
        {
            // Must not push: the level just left would land on the stack and the next pop would
            // return to it. With an empty stack the level stays as it is.
            SetActType(before.CallerName, before.PauseLevel, false);
        }
    }

    /// <summary>
    /// Forgets the saved levels but keeps the current one, so a later pop changes nothing.
    /// </summary>
    public static void ClearStack() => PauseInfoStack.Clear();

    public static PauseInfo GetCurrentPauseInfo() => _currentPauseInfo;

    public static void RegisterListener(IPauseSystemListener? listener)
    {
        if (listener is null)
        {
            return;
        }

        // Comes before the check for duplicates, so registering again still brings the listener in
        // line with the current level without a second entry.
        Tell(listener);
        if (Listeners.Contains(listener))
        {
            App.World.Log.Info("已經有註冊過該Listener");
            return;
        }

        Listeners.Add(listener);
    }

    public static void UnregisterListener(IPauseSystemListener? listener)
    {
        if (listener is not null)
        {
            Listeners.Remove(listener);
        }
    }

    private static void Tell(IPauseSystemListener listener)
    {
        // An equal level resumes: a MidLevel listener goes on at MidLevel and is paused from
        // HighLevel up.
        if (listener.GetPauseLevel() < _currentPauseInfo.PauseLevel)
        {
            listener.Pause();
        }
        else
        {
            listener.Resume();
        }
    }
}
