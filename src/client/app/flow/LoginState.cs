namespace Kavora.Client;

/// <summary>The scripts lead on to <see cref="SceneFlow.SignIn"/>.</summary>
public sealed class LoginState : ISceneState
{
    public static Action? StateBeginTs;

    public void StateBegin() => (StateBeginTs ?? throw new InvalidOperationException("the scripts have not set LoginState.StateBeginTs"))();
}
