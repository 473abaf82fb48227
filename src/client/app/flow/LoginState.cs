namespace Kavora.Client;

/// <summary>The scripts sign the player in.</summary>
public sealed class LoginState : ISceneState
{
    public static Action? StateBeginTs;

    public void StateBegin() => (StateBeginTs ?? throw new InvalidOperationException("the scripts have not set LoginState.StateBeginTs"))();
}
