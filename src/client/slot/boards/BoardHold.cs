namespace Kavora.Client;

/// <summary>How long a board stands after something, before it goes.</summary>
/// <param name="FromPress">The time runs beside the server's answer; otherwise it begins when that is here.</param>
public readonly record struct BoardHold(float Seconds, bool FromPress = false);
