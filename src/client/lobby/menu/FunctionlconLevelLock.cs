/*
 * Fades one of three hints in, and out again after SHOW_TIME. ShowLevelLock sets the timer, whose
 * end calls HideLevelLock; _isOpen and _nowKindID decide between a fresh fade in, a change through
 * ShowLevelLockChange and doing nothing. InitLevelLock gives the resting state, on the first frame
 * and after a fade out.
 */
namespace Kavora.Client;

/// <summary>Tells over the feature icons which of them waits for a higher level, for two seconds.</summary>
public class FunctionlconLevelLock(Node node) : Component(node)
{
    public const int SHOW_STAR_CHALLENGE_ID = 0;
    public const int SHOW_MISSION_ID = 1;
    public const int SHOW_MISSION_MEDAL_ID = 2;

    private const float SHOW_ALPHA = 1;
    private const float HIDE_ALPHA = 0;
    private const float SHOW_TIME = 2;
    private const float ACTIVE_TIME = 0.2f;
    private const float CHANGE_TIME = 0.1f;

    [Scene] public EasingCanvasGroupAlpha esCanvasGroupAlpha = null!;
    [Scene] public Node objStarChallengeLevelLock = null!;
    [Scene] public Node objMissionLevelLock = null!;
    [Scene] public Node objMedalLevelLock = null!;
    [Scene] public EasingTimer esTimer = null!;

    private int _nowKindID = -1;
    private bool _isOpen;

    public bool IsOpen() => _isOpen;

    public void InitLevelLock()
    {
        if (esCanvasGroupAlpha.canvasGroup is { } group)
        {
            group.Alpha = HIDE_ALPHA;
        }

        ShowBody(-1);
    }

    /// <summary>The kind that shows already is left alone.</summary>
    public void ShowLevelLock(int kind)
    {
        // Returns before the timer is touched: a kind shown at 0 and asked for again after 1.5
        // seconds gets no new two seconds.
        if (_isOpen && kind == _nowKindID)
        {
            return;
        }

        if (_isOpen)
        {
            Run(ShowLevelLockChange(kind));
        }
        else
        {
            SetLevelLockKind(kind);
            esCanvasGroupAlpha.From(HIDE_ALPHA).To(SHOW_ALPHA, ACTIVE_TIME);
        }

        _nowKindID = kind;
        _isOpen = true;
        esTimer.After(SHOW_TIME, HideLevelLock);
    }

    public void HideLevelLock()
    {
        if (_isOpen)
        {
            // _isOpen stays true until the fade of 0.2 has ended, and the bodies are switched off
            // only then, when they can no longer be seen.
            esCanvasGroupAlpha.From(SHOW_ALPHA).To(HIDE_ALPHA, ACTIVE_TIME).OnComplete(() =>
            {
                InitLevelLock();
                _isOpen = false;
            });
        }
    }

    public void SetLevelLockKind(int kind)
    {
        // Anything outside 0 to 2 keeps the present body; hiding all three takes ShowBody(-1).
        if (kind is >= SHOW_STAR_CHALLENGE_ID and <= SHOW_MISSION_MEDAL_ID)
        {
            ShowBody(kind);
        }
    }

    protected override void OnFirstFrame() => InitLevelLock();

    private void ShowBody(int kind)
    {
        objStarChallengeLevelLock.Active = kind == SHOW_STAR_CHALLENGE_ID;
        objMissionLevelLock.Active = kind == SHOW_MISSION_ID;
        objMedalLevelLock.Active = kind == SHOW_MISSION_MEDAL_ID;
    }

    private IEnumerator<Wait> ShowLevelLockChange(int kind)
    {
        // The old hint fades out first, so that the body is swapped while nothing shows.
        esCanvasGroupAlpha.From(SHOW_ALPHA).To(HIDE_ALPHA, CHANGE_TIME);
        yield return Wait.Until(() => esCanvasGroupAlpha.bIsFinish);
        SetLevelLockKind(kind);
        yield return 0.05f;
        esCanvasGroupAlpha.From(HIDE_ALPHA).To(SHOW_ALPHA, CHANGE_TIME);
    }
}
