/*
 * Contributes the building blocks of scenes to ScriptClasses.All, such as Node, Component and
 * Tween, on which classes from the other arrays build. The using brings in Vector2 and Vector3.
 */
using System.Numerics;

namespace Kavora.Client;

internal static partial class ScriptClasses
{
    private static readonly Type[] Host =
    [
        typeof(Animator),
        typeof(Button),
        typeof(Clip),
        typeof(Color),
        typeof(Component),
        typeof(Ease),
        typeof(Figure),
        typeof(FigureEntry),
        typeof(Image),
        typeof(Label),
        typeof(Node),
        typeof(Orientation),
        typeof(Particles),
        typeof(SoundSource),
        typeof(Sprite),
        typeof(StepTask),
        typeof(Toggle),
        typeof(Tween),
        typeof(Vector2),
        typeof(Vector3),
        typeof(Visual),
    ];
}
