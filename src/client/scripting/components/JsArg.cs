namespace Kavora.Client;

/// <summary>A value that a scene names for a script.</summary>
public sealed record JsArg(string name, object? value);
