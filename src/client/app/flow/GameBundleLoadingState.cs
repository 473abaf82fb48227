namespace Kavora.Client;

/// <summary>The scripts fetch a slot game.</summary>
public sealed class GameBundleLoadingState : ISceneState
{
    public static Action? StateBeginTs;

    public void StateBegin() => (StateBeginTs ?? throw new InvalidOperationException("the scripts have not set GameBundleLoadingState.StateBeginTs"))();
}
