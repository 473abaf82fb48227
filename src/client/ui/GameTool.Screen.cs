/*
 * Keeps the screen's measures in static fields and turns the screen. SetScreenSetting measures
 * once and again at each change of the screen. TurnScreen waits for RotateScreenAsync, tells
 * OnOrientationSet and then sets the current width and height from the fields of that orientation.
 * The safe areas are read separately, each until a valid one has been found.
 */
namespace Kavora.Client;

/// <summary>The screen's measures, which follow the window, and its turning.</summary>
public static partial class GameTool
{
    /// <summary>
    /// The preset of 1280 by 720 gives aspects of about 1.78 lying and .5625 upright; both stay 0
    /// until SetScreenSetting has run.
    /// </summary>
    public static float fPresetWidth = 1280;
    public static float fPresetHeight = 720;
    public static float fPresetAspect_Landscape;
    public static float fPresetAspect_Portrait;
    public static float fScreenCurrentWidth;
    public static float fScreenCurrentHeight;
    public static float fScreenWidth_Landscape;
    public static float fScreenHeight_Landscape;
    public static float fScreenWidth_Portrait;
    public static float fScreenHeight_Portrait;
    public static float fScreenAspect_Landscape;
    public static float fScreenAspect_Portrait;
    public static Rect rectSafeArea_Landscape;
    public static Rect rectSafeArea_Portrait;
    public static float fMaxAspect_Landscape = 64f / 27;
    public static float fMaxAspect_Portrait = 27f / 64;
    public static bool bScreenSetOver;
    public static bool bSafeAreaSetOver_Landscape;
    public static bool bSafeAreaSetOver_Portrait;
    /// <summary>
    /// Shared by RotateScreenAsync, which waits for it, and OnRotateComplete, which sets it; being
    /// static, it serves one turn at a time.
    /// </summary>
    public static bool _isRotateCompleted;

    /// <summary>Whether everything is laid out upright; never in the first scene.</summary>
    public static bool IsPortrait => App.World.Scenes.CurrentName != App.FirstScene && (IsPortraitFuncTs?.Invoke() ?? App.World.Screen.Upright);

    public static void SetScreenSetting()
    {
        // A second run would add Measure to the event twice.
        if (bScreenSetOver)
        {
            return;
        }

        bScreenSetOver = true;
        fPresetAspect_Landscape = fPresetWidth / fPresetHeight;
        fPresetAspect_Portrait = fPresetHeight / fPresetWidth;
        Measure();
        App.World.Screen.Changed += Measure;
    }

    public static void SetSafeArea_Landscape() => SetSafeArea(ref rectSafeArea_Landscape, ref bSafeAreaSetOver_Landscape);

    public static void SetSafeArea_Portrait() => SetSafeArea(ref rectSafeArea_Portrait, ref bSafeAreaSetOver_Portrait);

    /// <summary>
    /// Throws while no delegate is set; SetScreenInitialOrientationCs can do without one.
    /// </summary>
    public static void SetScreenInitialOrientation(Orientation orientation, Action? onComplete) =>
        Hook(SetScreenInitialOrientationTs, nameof(SetScreenInitialOrientationTs))(orientation, onComplete);

    public static void SetScreenOrientation(Orientation orientation, Action? onComplete) =>
        Hook(SetScreenOrientationTs, nameof(SetScreenOrientationTs))(orientation, onComplete);

    /// <summary>Turns the screen, also before anybody has set <see cref="SetScreenInitialOrientationTs"/>.</summary>
    public static IEnumerator<Wait> SetScreenInitialOrientationCs(Orientation orientation)
    {
        if (SetScreenInitialOrientationTs is { } take)
        {
            // The delegate gets no callback here, so this routine ends without waiting for the
            // turn; the other branch waits.
            take(orientation, null);
            yield break;
        }

        yield return Wait.For(TurnScreen(orientation));
    }

    /// <summary>Turns the screen and takes over its new measures.</summary>
    public static IEnumerator<Wait> TurnScreen(Orientation orientation)
    {
        // The measures are picked only after the turn has ended. Listeners to OnOrientationSet run
        // before the two current measures are assigned here.
        yield return Wait.For(RotateScreenAsync(orientation));
        bool upright = IsUpright(orientation);
        OnOrientationSet?.Invoke(upright);
        fScreenCurrentWidth = upright ? fScreenWidth_Portrait : fScreenWidth_Landscape;
        fScreenCurrentHeight = upright ? fScreenHeight_Portrait : fScreenHeight_Landscape;
    }

    /// <summary>Told whether the screen now stands upright; the broadcast banner follows it.</summary>
    public static event Action<bool>? OnOrientationSet;

    public static IEnumerator<Wait> RotateScreenAsync(Orientation orientation)
    {
        var screen = App.World.Screen;
        // Only upright or lying counts: from Portrait to PortraitUpsideDown nothing is turned, and
        // the routine ends at once.
        _isRotateCompleted = screen.Upright == IsUpright(orientation);
        if (_isRotateCompleted)
        {
            yield break;
        }

        // Added before the turn is asked for, so that a change reported within Turn is not missed;
        // the loop would then wait on.
        screen.Changed += OnRotateComplete;
        screen.Turn(orientation);
        while (!_isRotateCompleted)
        {
            yield return Wait.Frame;
        }
    }

    /// <summary>
    /// Serves one turn: it takes itself off the event at the first change of the screen, whatever
    /// caused it.
    /// </summary>
    public static void OnRotateComplete()
    {
        App.World.Screen.Changed -= OnRotateComplete;
        _isRotateCompleted = true;
    }

    /// <summary>
    /// Relies on the order of the enum: PortraitUpsideDown and the values below it count as
    /// upright.
    /// </summary>
    private static bool IsUpright(Orientation orientation) => orientation <= Orientation.PortraitUpsideDown;

    private static void Measure()
    {
        var seen = App.World.Screen.Seen;
        fScreenCurrentWidth = seen.W;
        fScreenCurrentHeight = seen.H;
        // The longer side is the width when lying and the height when upright, however the window
        // stands now. A window of 720 by 1280 gives 1280 by 720 lying, with an aspect of 1.78, and
        // .5625 upright.
        fScreenWidth_Landscape = fScreenHeight_Portrait = Math.Max(seen.W, seen.H);
        fScreenHeight_Landscape = fScreenWidth_Portrait = Math.Min(seen.W, seen.H);
        fScreenAspect_Landscape = fScreenWidth_Landscape / fScreenHeight_Landscape;
        fScreenAspect_Portrait = fScreenWidth_Portrait / fScreenHeight_Portrait;
    }

    private static void SetSafeArea(ref Rect area, ref bool isSet)
    {
        if (isSet)
        {
            return;
        }

        area = App.World.Screen.SafeArea;
        // One NaN among the four makes the sum NaN. The whole visible size then stands in, and the
        // flag stays false so that the next call asks again.
        isSet = !float.IsNaN(area.X + area.Y + area.W + area.H);
        if (!isSet)
        {
            var seen = App.World.Screen.Seen;
            area = new Rect(0, 0, seen.W, seen.H);
        }
    }
}
