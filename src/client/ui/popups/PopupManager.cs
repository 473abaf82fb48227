namespace Kavora.Client;

/// <summary>
/// The one place that decides what lies over the screen next. Whatever opens by itself says so here, with its rank. The first one comes
/// when the round is over and nothing else stands there; a level-up that was reported goes before all of them.
/// </summary>
public class PopupManager
{
    /// <summary>So long the player looks at a balance that has just grown.</summary>
    private const float WinStays = .8f;

    private const string AfterWin = "PopupManager, ShowAfterWin()";

    private static PopupManager? _instance;

    private readonly List<string> _showing = [];

    /// <summary>The popups that wait, by rank; within a rank the oldest first.</summary>
    private readonly List<PendingUI> _queue = [];

    private PopupManager() => App.World.Scenes.Loaded += OnSceneLoaded;

    /// <summary>Neither a popup nor a great win, a board or a passage of the machine. Ask it only for something that waits.</summary>
    public bool IsScreenFree => _showing.Count == 0 && PopupLayers.IsClear && !RunningGame.IsUnderway && BarNotices.IsBarInSight;

    public static PopupManager GetInstance() => _instance ??= new PopupManager();

    /// <summary>A key marked twice must be dismissed twice.</summary>
    public void OnShowUI(string key) => _showing.Add(key);

    public void OnDismissUI(string key) => _showing.Remove(key);

    /// <summary>Something shows or waits.</summary>
    public bool NeedPending() => _showing.Count > 0 || _queue.Count > 0;

    public void Enqueue(PendingUI pendingUI)
    {
        int place = _queue.FindIndex(waiting => waiting.Rank > pendingUI.Rank);
        _queue.Insert(place < 0 ? _queue.Count : place, pendingUI);
    }

    /// <summary>Asks for a popup's turn. Who asks again and again waits once; the answer tells whether the turn has come at once.</summary>
    public bool Request(PendingUI pendingUI)
    {
        if (!_queue.Contains(pendingUI))
        {
            Enqueue(pendingUI);
        }

        return ReferenceEquals(ShowFirst(), pendingUI);
    }

    public void DequeueByTag(string tag) => _queue.RemoveAll(pending => pending.Tag == tag);

    /// <summary>The last step of a frame. One that cannot be shown is dropped; the next one has its turn a frame later.</summary>
    public void LateUpdate() => ShowFirst();

    public void Release()
    {
        App.World.Scenes.Loaded -= OnSceneLoaded;
        _instance = null;
    }

    private bool IsTurnOf(PopupRank rank) =>
        (rank == PopupRank.Asked || (!BarNotices.HasLevelUp && RunningGame.IsBetweenRounds && (rank <= PopupRank.Reward || !RunningGame.IsAutomatic)))
        && IsScreenFree;

    private PendingUI? ShowFirst()
    {
        if (_queue.Count == 0 || !IsTurnOf(_queue[0].Rank))
        {
            return null;
        }

        var next = _queue[0];
        _queue.RemoveAt(0);
        if (next.Rank == PopupRank.Asked || BarTopGame.Instance is not { m_unaUserCoinNum: { Enabled: true } balance } bar)
        {
            return Show(next) ? next : null;
        }

        bar.Run(ShowAfterWin(next, balance));
        return next;
    }

    private bool Show(PendingUI next)
    {
        bool isShown = next.Show();
        if (isShown && next.InvokeOnShowUI)
        {
            _showing.Add(next.Key);
        }

        return isShown;
    }

    /// <summary>The round's win reaches the balance first; the machine waits, and no press begins the next round.</summary>
    private IEnumerator<Wait> ShowAfterWin(PendingUI next, NumberAnimation_Base balance)
    {
        var hold = new PauseHold();
        var mask = GameTool.NewMask(AfterWin, true);
        MaskUIManager.Of(mask)?.EndWait();
        OnShowUI(AfterWin);
        try
        {
            hold.Take(AfterWin);
            yield return Wait.While(() => balance.Enabled);
            yield return WinStays;
        }
        finally
        {
            hold.Release();
            GameTool.DestroyMask(mask);
            OnDismissUI(AfterWin);
        }

        Show(next);
    }

    private void OnSceneLoaded(string scene)
    {
        _showing.Clear();
        _queue.RemoveAll(static pending => pending.DestroyOnLoadScene);
    }
}
