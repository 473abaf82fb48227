using System.Numerics;

namespace Kavora.Client;

internal static partial class ScriptClasses
{
    private static readonly Type[] Host =
    [
        typeof(Animator),
        typeof(Button),
        typeof(Color),
        typeof(Component),
        typeof(Ease),
        typeof(Image),
        typeof(Label),
        typeof(Node),
        typeof(Orientation),
        typeof(Sprite),
        typeof(StepTask),
        typeof(Toggle),
        typeof(Tween),
        typeof(Vector2),
        typeof(Vector3),
        typeof(Visual),
    ];
}
