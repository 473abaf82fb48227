namespace Kavora.Client;

/// <summary>An account at another company that stands in for a real one, so that binding works without its owner.</summary>
public sealed record OutsideAccount(string Id, string Name, string Token);
