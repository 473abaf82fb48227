namespace Kavora.Client;

/// <summary>The scripts open a slot game.</summary>
public sealed class MainGameState : ISceneState
{
    public static Action? StateBeginTs;

    public void StateBegin() => (StateBeginTs ?? throw new InvalidOperationException("the scripts have not set MainGameState.StateBeginTs"))();
}
