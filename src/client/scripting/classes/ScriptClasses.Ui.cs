/*
 * Contributes the easing classes, the pop-up types and GameTool to ScriptClasses.All. EaseType is
 * a type apart from Ease in the Host array, and scripts see both.
 */
namespace Kavora.Client;

internal static partial class ScriptClasses
{
    private static readonly Type[] Ui =
    [
        typeof(ClosePopupMethodType),
        typeof(EaseType),
        typeof(EasingCanvasGroupAlpha),
        typeof(EasingColor),
        typeof(EasingColorAlpha),
        typeof(EasingColorAlphaMeshRenderer),
        typeof(EasingFloat),
        typeof(EasingMove),
        typeof(EasingRotate),
        typeof(EasingScale),
        typeof(EasingTimer),
        typeof(EasingVector2),
        typeof(EasingVector3),
        typeof(EasingWidthHeight),
        typeof(GameTool),
        typeof(PopupInfo),
    ];
}
