/*
 * Takes each call and does nothing, so callers need no check once CoroutineRunner is destroyed.
 */
namespace Kavora.Client;

/// <summary>Stands in when the real runner is gone.</summary>
public sealed class NullCoroutineRunner : ICoroutineRunner
{
    public void AddUpdate(Action action)
    {
    }

    public void RemoveUpdate(Action action)
    {
    }

    public void AddFixedUpdate(Action action)
    {
    }

    public void RemoveFixedUpdate(Action action)
    {
    }

    /// <summary>
    /// Callers must expect null here; StopCoroutine accepts it back.
    /// </summary>
    public StepTask? StartCoroutine(IEnumerator<Wait> task) => null;

    public void StopCoroutine(StepTask? handle)
    {
    }
}
