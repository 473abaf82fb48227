namespace Kavora.Client;

/// <summary>The scripts lead on to <see cref="SceneFlow.OpenLobby"/>.</summary>
public sealed class GameLobbyState : ISceneState
{
    public static Action? StateBeginTs;

    /// <summary>Only the scripts read and set it.</summary>
    public static bool IsFromLogin;

    public void StateBegin() => (StateBeginTs ?? throw new InvalidOperationException("the scripts have not set GameLobbyState.StateBeginTs"))();
}
