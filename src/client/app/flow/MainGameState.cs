namespace Kavora.Client;

/// <summary>The scripts lead on to <see cref="SceneFlow.OpenGame"/>.</summary>
public sealed class MainGameState : ISceneState
{
    public static Action? StateBeginTs;

    public void StateBegin() => (StateBeginTs ?? throw new InvalidOperationException("the scripts have not set MainGameState.StateBeginTs"))();
}
