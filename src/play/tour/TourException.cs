namespace Kavora.Play;

/// <summary>A step did not hold. The message says what was waited for and what was there instead.</summary>
public sealed class TourException(string message) : Exception(message);
