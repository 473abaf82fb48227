namespace Kavora.Client;

/// <summary>An action after a time, without a stepwise task.</summary>
internal static class DelayedCalls
{
    /// <summary>Calls later, in scaled seconds. Unlike a stepwise task this comes also when the object is switched off meanwhile, never when it is gone.</summary>
    public static void CallLater(this Component on, float seconds, Action action) =>
        on.World.Tweens.To(static () => 0f, static _ => { }, 0, seconds, on).OnComplete(action);
}
