/*
 * Plays a list of alpha segments on canvasGroup, which the scene supplies. SetInformation fills a
 * segment and arms the run; each frame that may run then writes the next value.
 */
namespace Kavora.Client;

/// <summary>Fades an object together with everything below it.</summary>
public class EasingCanvasGroupAlpha(Node node) : EasingSegments<EasingFloat>(node)
{
    [Scene] public Node canvasGroup = null!;
    public List<EasingFloat> vecCanvasGroupAlpha = [];

    protected override List<EasingFloat> Segments => vecCanvasGroupAlpha;

    /// <summary>Arms one segment.</summary>
    public void SetInformation(int Count, float time, float start, float end, bool bAutoStart, bool bLoop, EaseType ease = EaseType.Linear)
    {
        // Segment comes first because it may run Create, which can disable the component; Arm then
        // has the last word.
        Segment(Count).SetInformation(time, start, end, ease);
        Arm(bAutoStart, bLoop);
    }

    public void SetInformationWithCallback(
        int Count, float time, float start, float end, bool bAutoStart, bool bLoop, Action? callback, EaseType ease = EaseType.Linear)
    {
        // SetInformation alone keeps the callback that was set before.
        actFinishCB = callback;
        SetInformation(Count, time, start, end, bAutoStart, bLoop, ease);
    }

    protected override void Play(EasingFloat segment) => canvasGroup.Alpha = segment.FloatUpdate();
}
