namespace Kavora.Client;

/// <summary>The handle of one operation of the content delivery. Whoever receives it releases it when the result is no longer needed.</summary>
public abstract class AssetOperation(string debugName)
{
    private Action? _giveBack;
    private Func<float>? _progress;

    public string DebugName { get; } = debugName;

    public OperationStatus Status { get; private set; }

    public Exception? OperationException { get; private set; }

    public bool IsDone => Status != OperationStatus.None;

    /// <summary>False once the operation has been released.</summary>
    public bool IsValid { get; private set; } = true;

    /// <summary>0 to 1, live while a download is under way.</summary>
    public float PercentComplete => IsDone ? 1 : _progress?.Invoke() ?? 0;

    public void Release()
    {
        if (!IsValid)
        {
            return;
        }

        IsValid = false;
        _giveBack?.Invoke();
        _giveBack = null;
    }

    internal void Watch(Func<float> progress) => _progress = progress;

    internal void Fail(Exception error)
    {
        OperationException = error;
        Status = OperationStatus.Failed;
    }

    /// <summary>What was taken for the operation goes back when it is released, at once where that has already happened.</summary>
    protected void Succeed(Action? giveBack)
    {
        Status = OperationStatus.Succeeded;
        if (IsValid)
        {
            _giveBack = giveBack;
        }
        else
        {
            giveBack?.Invoke();
        }
    }
}

public sealed class AssetOperation<T>(string debugName) : AssetOperation(debugName)
{
    public T? Result { get; private set; }

    internal void Complete(T result, Action? giveBack = null)
    {
        Result = result;
        Succeed(giveBack);
    }
}
