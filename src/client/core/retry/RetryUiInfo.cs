namespace Kavora.Client;

/// <summary>Stands for an operation that repeats itself until it succeeds, as long as that goes on.</summary>
public sealed class RetryUiInfo(string callerName)
{
    public string CallerName { get; } = callerName;

    public bool IsCancel { get; set; }
}
