/*
 * Offers short calls over the easing components. After and Every arm a timer, while each From
 * empties a component's segments and returns an EasingSteps that fills them again. Nothing is
 * added by From itself: each To appends a segment and starts the run from the beginning.
 */
using System.Numerics;

namespace Kavora.Client;

/// <summary>
/// Sets easings going: <c>timer.After(2, done)</c>, <c>panel.From(0).To(1.2f, .3f).To(1, .1f).OnComplete(done)</c>. A new run takes the place
/// of the last one, whose callback never comes.
/// </summary>
public static class EasingStart
{
    public static void After(this EasingTimer timer, float seconds, Action done) =>
        timer.SetInformationWithCallback(seconds, bAutoStart: true, bLoop: false, done);

    /// <summary>
    /// The timer starts over at each end; a null action just lets it run.
    /// </summary>
    public static void Every(this EasingTimer timer, float seconds, Action? action) =>
        timer.SetInformationWithCallback(seconds, bAutoStart: true, bLoop: true, action);

    /// <summary>Begins at a place or a size.</summary>
    public static EasingSteps<Vector2> From(this EasingTransform easing, Vector2 start) =>
        Begin(easing, easing.vecObjEasing, start, static (step, seconds, from, to, x, y) => step.SetInformation(seconds, new(from, 0), new(to, 0), x, y, x));

    public static EasingSteps<Vector3> From(this EasingTransform easing, Vector3 start) =>
        Begin(easing, easing.vecObjEasing, start, static (step, seconds, from, to, x, y) => step.SetInformation(seconds, from, to, x, y, x));

    /// <summary>
    /// One number serves all axes, so the object keeps its proportions.
    /// </summary>
    public static EasingSteps<float> From(this EasingScale scale, float start) =>
        Begin(scale, scale.vecObjEasing, start, static (step, seconds, from, to, x, y) => step.SetInformation(seconds, new(from), new(to), x, y, x));

    /// <summary>Begins at an angle in degrees.</summary>
    public static EasingSteps<float> From(this EasingRotate turn, float start) =>
        Begin(turn, turn.vecObjEasing, start, static (step, seconds, from, to, x, y) => step.SetInformation(seconds, new(0, 0, from), new(0, 0, to), x, y, x));

    public static EasingSteps<float> From(this EasingColorAlpha fade, float start) => Fade(fade, fade.vecObjEasingColorAlpha, start);

    public static EasingSteps<float> From(this EasingCanvasGroupAlpha fade, float start) => Fade(fade, fade.vecCanvasGroupAlpha, start);

    /// <summary>
    /// Alpha has a single curve, so the second one given to To is ignored.
    /// </summary>
    private static EasingSteps<float> Fade(EasingRun fade, List<EasingFloat> steps, float start) =>
        Begin(fade, steps, start, static (step, seconds, from, to, ease, _) => step.SetInformation(seconds, from, to, ease));

    private static EasingSteps<T> Begin<TStep, T>(EasingRun run, List<TStep> steps, T start, Action<TStep, float, T, T, EaseType, EaseType> fill)
        where TStep : new()
    {
        // Creation puts a blank segment into an empty list. Done before Clear, that segment is
        // wiped out and cannot stand before the first step.
        run.EnsureCreated();
        run.World.Stir(run.Node);
        run.actFinishCB = null;
        run.bLoop = false;
        steps.Clear();
        // Each step starts where the last one ended: From(0).To(1.2f, .3f).To(1, .1f) adds 0 to
        // 1.2 over .3 seconds, then 1.2 to 1 over .1.
        return new(run, start, (seconds, from, to, x, y) =>
        {
            var step = new TStep();
            fill(step, seconds, from, to, x, y);
            steps.Add(step);
        });
    }
}
