namespace Kavora.Client;

/// <summary>One step of a long wait: its name, its number and the seconds after which it counts as slow.</summary>
public struct TraceConfig
{
    /// <param name="module">Module of the report.</param>
    /// <param name="submodule">The wait that the step belongs to.</param>
    /// <param name="argS1">Name of the step.</param>
    /// <param name="argS2">The kind of the step, where there are several.</param>
    /// <param name="argN1">The number of the step within the wait.</param>
    /// <param name="argN2">Not kept: the report puts the sum of all seconds there.</param>
    /// <param name="timeout">Seconds after which the step counts as slow.</param>
    public TraceConfig(string module, string submodule, string argS1, string argS2, int argN1, int argN2, float timeout)
    {
        _ = argN2;
        Module = module;
        Submodule = submodule;
        ArgS1 = argS1;
        ArgS2 = argS2;
        ArgN1 = argN1;
        Timeout = timeout;
    }

    public readonly string Module { get; }

    public readonly string Submodule { get; }

    public string ArgS1 { get; private set; }

    public string ArgS2 { get; private set; }

    public int ArgN1 { get; private set; }

    public readonly float Timeout { get; }

    public void SetArgS1(string argS1) => ArgS1 = argS1;

    public void SetArgS2(string argS2) => ArgS2 = argS2;

    public void SetArgN1(int argN1) => ArgN1 = argN1;
}
