namespace Kavora.Client;

/// <summary>One step of a long wait: its name, its number and the seconds after which it counts as slow.</summary>
public struct TraceConfig(string module, string submodule, string argS1, string argS2, int argN1, int argN2, float timeout)
{
    public readonly string Module { get; } = module;

    public readonly string Submodule { get; } = submodule;

    public string ArgS1 { get; private set; } = argS1;

    public string ArgS2 { get; private set; } = argS2;

    public int ArgN1 { get; private set; } = argN1;

    public readonly float Timeout { get; } = timeout;

    public void SetArgS1(string argS1) => ArgS1 = argS1;

    public void SetArgS2(string argS2) => ArgS2 = argS2;

    public void SetArgN1(int argN1) => ArgN1 = argN1;
}
