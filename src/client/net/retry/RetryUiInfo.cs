namespace Kavora.Client;

/// <summary>One for the whole life of an operation that repeats itself until it succeeds.</summary>
public sealed class RetryUiInfo(string callerName)
{
    public string CallerName { get; } = callerName;

    public bool IsCancel { get; set; }
}
