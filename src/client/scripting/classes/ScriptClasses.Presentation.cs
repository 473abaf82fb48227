namespace Kavora.Client;

internal static partial class ScriptClasses
{
    private static readonly Type[] Presentation =
    [
        typeof(ActionTaskCs),
        typeof(CoroutineRunner),
        typeof(ICoroutineRunner),
        typeof(ITimedTaskCs),
        typeof(NullCoroutineRunner),
        typeof(TimedTaskReturnTaskCs),
        typeof(TweenTaskCs),
        typeof(WaitSeconds),
    ];
}
