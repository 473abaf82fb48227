/*
 * Shows a hint above those already visible, fades it in, lets it stay and fades it out. The
 * visible hints share a static list, from which SetSortingLayer works out their draw orders. A
 * hint leaves the list when it hides or is destroyed.
 */
using System.Numerics;

namespace Kavora.Client;

/// <summary>A bubble that says why something is locked. The newest one lies above the others.</summary>
public class LevelLockHint(Node node) : Component(node)
{
    /// <summary>The hints that are shown now, the oldest first.</summary>
    private static readonly List<LevelLockHint> ActiveLevelLockHint = [];

    /// <summary>The object whose place in the draw order decides which hint is on top.</summary>
    public Node canvas = node;
    public Node fader = node;
    public Node entireThingRect = node;
    public Node layoutGroupRect = node;
    public List<Node> contentRectList = [];

    [Scene] public Label hintText = null!;
    public float fadeInTime = 0.5f;
    public float stayTime = 2;
    public float fadeOutTime = 0.5f;
    public int BASE_SORTING_LAYER = 600;

    private Tween? _fade;

    public static bool IsAnyShown => ActiveLevelLockHint.Count > 0;

    private int Order
    {
        get => canvas.Order ?? 0;
        set => canvas.Order = value;
    }

    public void ShowCustomHint(string text)
    {
        SetSortingLayer();
        hintText.Text = text;
        Node.Active = true;
        // The second fade is created when the first completes; with the default times a hint lasts
        // 0.5 + 2 + 0.5 = 3 seconds.
        Fade(1, fadeInTime).OnComplete(() => Fade(0, fadeOutTime).After(stayTime).OnComplete(Hide));
    }

    public void ShowComingSoonHint() => ShowCustomHint(Wording.Of("lobby_features_soon"));

    public void ShowLevelLimitHint(long levelLimit) =>
        ShowCustomHint(LanguageManager.CurrentLanguage == Language.EN ? $"REACH LEVEL {levelLimit} TO\nUNLOCK" : $"解鎖等級 {levelLimit}");

    /// <summary>Turns the bubble to the other side; its words stay readable.</summary>
    public void FlipHorizontal()
    {
        // Content inside the layout group is mirrored twice, -1 × -1 = 1, and so reads normally. A
        // second call turns the bubble back.
        foreach (var part in contentRectList.Prepend(layoutGroupRect))
        {
            part.Scale *= new Vector2(-1, 1);
        }

        entireThingRect.LocalPosition *= new Vector2(-1, 1);
    }

    protected override void OnCreated() => fader.Alpha = 0;

    protected override void OnDestroyed()
    {
        _fade?.Kill();
        // The list is static and would otherwise keep a destroyed hint, whose order the next hint
        // would read.
        ActiveLevelLockHint.Remove(this);
    }

    private Tween Fade(float alpha, float seconds)
    {
        // One tween at a time drives the alpha, so showing a hint again replaces the fade in
        // progress.
        _fade?.Kill();
        return _fade = World.Tweens.Fade(fader, alpha, seconds);
    }

    private void Hide()
    {
        ActiveLevelLockHint.Remove(this);
        Node.Active = false;
    }

    private void SetSortingLayer()
    {
        // Removing it first keeps a hint that is shown again from being listed twice or measured
        // against itself.
        ActiveLevelLockHint.Remove(this);
        if (ActiveLevelLockHint.Count > 0)
        {
            // Shifts the others so that the lowest sits at the base: orders 601 and 602 become 600
            // and 601, and this hint gets 602. A hint shown alone keeps its order.
            int step = BASE_SORTING_LAYER - ActiveLevelLockHint.Min(static hint => hint.Order);
            ActiveLevelLockHint.ForEach(hint => hint.Order += step);
            Order = ActiveLevelLockHint.Max(static hint => hint.Order) + 1;
        }

        ActiveLevelLockHint.Add(this);
    }
}
