namespace Kavora.Client.Pool;

/// <summary>What a pool and its tasks agree on.</summary>
public interface ITask
{
    /// <summary>Starts the task. It reports <see cref="OnTaskCompleted"/> with false when its worker may move on, inside the call or later.</summary>
    void Run();

    /// <summary>Hears whether the whole pool is being cancelled.</summary>
    event Action<bool>? OnTaskCompleted;

    void Cancel(bool poolCancel);
}
