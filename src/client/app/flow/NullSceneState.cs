/*
 * Does nothing on beginning, for states that need no step.
 */
namespace Kavora.Client;

public sealed class NullSceneState : ISceneState
{
    public void StateBegin()
    {
    }
}
