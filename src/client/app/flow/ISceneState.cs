/*
 * One step of the client's flow, set going by a single call.
 */
namespace Kavora.Client;

public interface ISceneState
{
    void StateBegin();
}
