/*
 * Forwards calls about popups, masks and canvases to static delegates, so that callers need not
 * know who carries them out. Install in PopupLayers fills the delegates and has to run first.
 * Until then most calls here quietly do nothing or give null or false, while those that go through
 * Hook throw.
 */
namespace Kavora.Client;

/// <summary>Popups, masks and canvases. <see cref="PopupLayers"/> sets these calls, and scripts can set others.</summary>
public static partial class GameTool
{
    /// <summary>
    /// While unset, IsPortrait goes by how the screen stands.
    /// </summary>
    public static Func<bool>? IsPortraitFuncTs;
    public static Action<Orientation, Action?>? SetScreenInitialOrientationTs;
    public static Action<Orientation, Action?>? SetScreenOrientationTs;
    public static Func<string, bool, PopupInfo?>? NewMaskTs;
    public static Action<PopupInfo>? DestroyMaskTs;
    public static Func<string, string, object?, PopupInfo?>? NewPopupTs;
    public static Action<PopupInfo>? OpenPopupTs;
    public static Action<PopupInfo, ClosePopupMethodType>? ClosePopupTs;
    public static Func<Node?>? FindMainCanvasTs;
    public static Func<Node?>? FindPortraitExpandCanvasTs;
    public static Func<Node?>? FindPopupCanvasTs;
    public static Func<bool>? IsTsSlotFuncTs;

    /// <summary>Whether the running game is one whose logic runs in the scripts.</summary>
    public static bool IsTsSlot => IsTsSlotFuncTs?.Invoke() ?? false;

    /// <summary>Blocks the pointer until it is destroyed; a hollow one is not seen.</summary>
    public static PopupInfo? NewMask(string callerName, bool isHollow) => NewMaskTs?.Invoke(callerName, isHollow);

    /// <summary>
    /// Null is let through, so a caller can hand back what NewMask gave without checking it.
    /// </summary>
    public static void DestroyMask(PopupInfo? mask)
    {
        if (mask is not null)
        {
            DestroyMaskTs?.Invoke(mask);
        }
    }

    /// <summary>
    /// Null when no delegate is set or when the delegate refuses, as PopupLayers does for a
    /// template it cannot use. OpenPopup and ClosePopup accept that null.
    /// </summary>
    public static PopupInfo? NewPopup(string systemLabel, string callerName, object? template) => NewPopupTs?.Invoke(systemLabel, callerName, template);

    public static void OpenPopup(PopupInfo? popupInfo)
    {
        if (popupInfo is not null)
        {
            OpenPopupTs?.Invoke(popupInfo);
        }
    }

    public static void ClosePopup(PopupInfo? popupInfo, ClosePopupMethodType closePopupMethodType)
    {
        if (popupInfo is not null)
        {
            ClosePopupTs?.Invoke(popupInfo, closePopupMethodType);
        }
    }

    public static Node? FindMainCanvas() => FindMainCanvasTs?.Invoke();

    public static Node? FindPortraitExpandCanvas() => FindPortraitExpandCanvasTs?.Invoke();

    public static Node? FindPopupCanvas() => FindPopupCanvasTs?.Invoke();

    /// <summary>
    /// Asks the scenes directly, without a delegate. A missing canvas is only logged, so the caller
    /// has to check the result.
    /// </summary>
    public static Node? FindDontDestroyCanvas()
    {
        var canvas = App.World.Scenes.FindByTag("DontDestroyCanvas");
        if (!canvas.Exists())
        {
            App.World.Log.Info("Can't find SceneObject by tag: DontDestroyCanvas");
        }

        return canvas;
    }

    /// <summary>
    /// For calls that take an onComplete: skipping them silently would leave the caller waiting for
    /// it, so a missing delegate throws with its name.
    /// </summary>
    private static T Hook<T>(T? hook, string name)
        where T : Delegate => hook ?? throw new InvalidOperationException($"GameTool.{name} is used before anybody has set it");
}
