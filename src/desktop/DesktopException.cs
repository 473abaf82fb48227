namespace Kavora.Desktop;

/// <summary>The machine lacks something that a window needs. The message is for the player.</summary>
public sealed class DesktopException(string message) : Exception(message);
