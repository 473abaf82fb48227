namespace Kavora.Client;

/// <summary>Content that is missing, damaged or not what the catalog promised.</summary>
public sealed class ContentException(string message) : Exception(message);
