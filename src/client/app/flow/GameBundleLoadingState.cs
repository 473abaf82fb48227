namespace Kavora.Client;

/// <summary>The scripts lead on to <see cref="SceneFlow.FetchGame"/>.</summary>
public sealed class GameBundleLoadingState : ISceneState
{
    public static Action? StateBeginTs;

    public void StateBegin() => (StateBeginTs ?? throw new InvalidOperationException("the scripts have not set GameBundleLoadingState.StateBeginTs"))();
}
