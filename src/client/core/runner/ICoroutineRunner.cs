/*
 * Lets callers hook into frames and fixed steps and run tasks without knowing which runner is
 * behind it.
 */
namespace Kavora.Client;

public interface ICoroutineRunner
{
    void AddUpdate(Action action);

    void RemoveUpdate(Action action);

    void AddFixedUpdate(Action action);

    void RemoveFixedUpdate(Action action);

    StepTask? StartCoroutine(IEnumerator<Wait> task);

    void StopCoroutine(StepTask? handle);
}
