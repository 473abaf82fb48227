namespace Kavora.Client;

/// <summary>Tells the scripts of an animator that stands because its pause level may not run.</summary>
internal static class FreezeRecord
{
    private const string Module = "AnimatorActionRecorder";

    public static void Send(Node frozen, GamePauseSystem.ActType level)
    {
        if (level != GamePauseSystem.ActType.LowLevel && HotfixManager.JsEnv is { } scripts && HotfixManager.GetPath(Module) is { Length: > 0 } path)
        {
            scripts.Eval<Action<Node>>($"require('{path}').SendAnimatorFreezeRecord")(frozen);
        }
    }
}
